import { Armature, call, hide, sineInOut, to, touches, wait, type Node } from '../../../engine';
import { LevelGuide } from '../../gameform/level/level-guide';
import type { levelMap } from '../../gameform/level/level-map';
import { doll } from './figures';
import { isInRow } from './row';

const CLEARANCE = 36;
/** Until the row stands still. */
const ROW_SETTLES = 0.4;

/** A doll rises and comes down over a smaller one. */
export class guide extends LevelGuide {
  protected override readonly patience = 3;

  /** Somebody has tried it from the side, or the other way round. */
  correct(...pair: readonly Node[]): void {
    const { count } = touches;
    this.scheduleOnce(() => touches.count === count && this.nestFirstOf(pair), ROW_SETTLES);
  }

  protected override showNext({ showItemNode }: levelMap): void {
    this.nestFirstOf(showItemNode.children.filter(isInRow));
  }

  private nestFirstOf(dolls: readonly Node[]): void {
    const [smaller, bigger] = [...dolls].sort((one, other) => Number(one.name) - Number(other.name));
    if (smaller && bigger) this.nest(bigger, smaller);
  }

  private nest(bigger: Node, smaller: Node): void {
    const figure = this.shade.getComponent(Armature)!;
    figure.puppet = doll(Number(bigger.name));
    this.showShade(bigger);
    this.shade.run(
      to(0.3, { opacity: 180 }),
      to(0.5, { y: smaller.y + smaller.height + CLEARANCE }, sineInOut),
      to(0.6, { x: smaller.x }, sineInOut),
      call(() => figure.play('opens')),
      wait(0.2),
      to(0.5, { y: smaller.y }, sineInOut),
      call(() => figure.play('closes')),
      wait(0.5),
      to(0.3, { opacity: 0 }),
      hide,
    );
  }
}
