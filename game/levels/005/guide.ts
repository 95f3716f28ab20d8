import { Armature, call, Component, hide, sineInOut, to, touches, wait, type Node } from '../../../engine';
import type { levelMap } from '../../gameform/level/level-map';
import { Lite } from '../../script/lite';
import { doll } from './figures';
import { isInRow } from './row';

/** Seconds without a touch until somebody seems to wonder what to do. */
const PATIENCE = 5;
const CLEARANCE = 36;

/** Shows a hesitating player how it goes, without words: the shade of a doll rises and comes down over a smaller one. */
export class guide extends Component {
  shade!: Node;
  private waited = 0;
  private touchesSeen = 0;

  override update(dt: number): void {
    this.waited += dt;
    if (touches.count !== this.touchesSeen) {
      this.touchesSeen = touches.count;
      this.waited = 0;
      this.shade.active = false;
    }
    if (this.waited < PATIENCE) return;
    this.waited = 0;
    const map = Lite.myGame.currentLevelMap as levelMap | null;
    if (!map || map.isSettled) return;
    const [smaller, bigger] = map.showItemNode.children.filter(isInRow).sort((one, other) => Number(one.name) - Number(other.name));
    if (smaller && bigger) this.nest(bigger, smaller);
  }

  private nest(bigger: Node, smaller: Node): void {
    const { shade } = this;
    const figure = shade.getComponent(Armature)!;
    figure.puppet = doll(Number(bigger.name));
    shade.position = bigger.position;
    shade.opacity = 0;
    shade.active = true;
    shade.stopActions();
    shade.run(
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
