import { touches, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { land } from '../../gameform/items/feedback';
import { levelItem } from '../../gameform/items/level-item';

/** Held over something for so long, it is used without being let go. */
const HOLD = 1;
/** From its middle to that of what it is used on. */
const REACH = 100;
/** A finger that has moved less than this has tapped. */
export const TAP = 16;

/** Works on what it is let go over, and goes home. A tap turns it. */
export class Utensil extends levelItem {
  /** What it can be used on now. */
  targets: () => readonly Node[] = () => [];
  use: (target: Node, isHeldLong: boolean) => void = () => {};
  /** What is due shows itself as it is taken. */
  taken: () => void = () => {};
  /** It has come over something that it can be used on. */
  hovers: (target: Node) => void = () => {};
  /** After so many degrees it lies as at first. */
  fullTurn = 360;
  private over: Node | null = null;
  private way = 0;
  private isHeldLong = false;

  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen) return;
    this.over = null;
    this.way = touches.way;
    super.onTouchStart(event);
    this.taken();
  }

  override onTouchMove(event: TouchEvent): void {
    if (this.isFrozen || this.isTap) return;
    super.onTouchMove(event);
    const over = this.nearest();
    if (over === this.over) return;
    this.over = over;
    this.unschedule(this.letGo);
    if (!over) return;
    this.hovers(over);
    this.scheduleOnce(this.letGo, HOLD);
  }

  override onTouchEnd(event?: TouchEvent): void {
    const { node, over } = this;
    this.unschedule(this.letGo);
    land(node, () => {
      super.onTouchEnd(event);
      node.position = this.initPos;
    });
    this.over = null;
    // A touch that something else has ended was no decision.
    const isMeant = event?.type !== 'touchcancel' || this.isHeldLong;
    if (!isMeant || this.isFrozen) return;
    if (over) this.use(over, this.isHeldLong);
    else if (this.isTap) this.turn();
  }

  private get isTap(): boolean {
    return touches.way - this.way < TAP;
  }

  private turn(): void {
    const { node } = this;
    Lite.audio?.playAudio('btnClick');
    land(node, () => (node.angle = (node.angle + 90) % this.fullTurn));
  }

  private readonly letGo = (): void => {
    this.isHeldLong = true;
    touches.cancelAll();
    this.isHeldLong = false;
  };

  private nearest(): Node | null {
    const { x, y } = this.node.worldPosition;
    const distance = ({ worldPosition }: Node): number => Math.hypot(worldPosition.x - x, worldPosition.y - y);
    const near = this.targets().filter((target) => distance(target) < REACH * this.levelMap!.view.scale);
    return near.sort((a, b) => distance(a) - distance(b))[0] ?? null;
  }
}
