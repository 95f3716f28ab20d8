import { repeat, to, type Node } from '../../../engine';
import { EntityLogic } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { tintOf, type Colour } from './colour';

export const SQUARE = 125;
const PRESSED = 0.9;

/** One of many alike, or the one that is not. It tells its parent when it is tapped. */
export class level21Item extends EntityLogic {
  sprNode!: Node;
  /** Around it while a finger is on it. */
  ring!: Node;
  /** It is the odd one out. */
  isUse = false;

  override onLoad(): void {
    const { events } = this.node;
    events.on('touchstart', this.press, this);
    events.on('touchend', this.choose, this);
    events.on('touchcancel', this.release, this);
  }

  override onShow(): void {
    this.hold(false);
  }

  override willHide(): void {
    this.node.stopActions();
  }

  setData({ color, isUse }: { color: Colour; isUse: boolean }): void {
    this.sprNode.color = tintOf(color);
    this.isUse = isUse;
  }

  /** Shows where it was. */
  onCorrect(): void {
    this.node.run(repeat(2, to(0.2, { scale: 0.8 }), to(0.2, { scale: 1 })));
  }

  private press(): void {
    this.hold(true);
  }

  private release(): void {
    this.hold(false);
  }

  private hold(isHeld: boolean): void {
    this.sprNode.parent!.scale = isHeld ? PRESSED : 1;
    this.ring.active = isHeld;
  }

  private choose(): void {
    this.release();
    Lite.audio?.playAudio('点击');
    this.node.parent?.events.emit('onToch', this);
  }
}
