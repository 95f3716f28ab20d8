import { Component, hide, repeat, sineInOut, Sprite, to, touches, wait, type Node } from '../../../engine';
import type { levelMap } from '../../gameform/level/level-map';
import { Lite } from '../../script/lite';

/** Seconds without a touch until somebody seems to wonder what to do. */
const PATIENCE = 3.5;

/** Shows a hesitating player the way, without words: a shade of the next thing glides to where that belongs. */
export class guide extends Component {
  shade!: Node;
  /** While it is open there is only one thing to do. */
  panel!: Node;
  private waited = 0;
  private touchesSeen = 0;

  override update(dt: number): void {
    this.waited += dt;
    if (touches.count !== this.touchesSeen || this.panel.active) {
      this.touchesSeen = touches.count;
      this.waited = 0;
      this.shade.active = false;
    }
    if (this.waited < PATIENCE) return;
    this.waited = 0;
    this.showNext();
  }

  private showNext(): void {
    const map = Lite.myGame.currentLevelMap as levelMap | null;
    if (!map || map.isSettled) return;
    const { showItemNode, hideItemNode } = map;
    const next = hideItemNode.children.find((slot) => !slot.lock);
    const thing = next && showItemNode.child(next.name);
    // A thing in the hand is nowhere to be found, and needs no help.
    if (!thing) return;
    const wrap = thing.child('泡泡纸');
    if (wrap?.active) wrap.run(repeat(3, to(0.09, { scale: 1.07 }), to(0.11, { scale: 0.98 })), to(0.1, { scale: 1 }));
    else this.glide(thing, next);
  }

  private glide(thing: Node, { x, y, angle }: Node): void {
    const { shade } = this;
    shade.getComponent(Sprite)!.frame = thing.getComponent(Sprite)!.frame;
    shade.position = thing.position;
    shade.angle = thing.angle;
    shade.opacity = 0;
    shade.active = true;
    shade.stopActions();
    shade.run(to(0.25, { opacity: 170 }), to(0.9, { x, y, angle }, sineInOut), wait(0.25), to(0.35, { opacity: 0 }), hide);
  }
}
