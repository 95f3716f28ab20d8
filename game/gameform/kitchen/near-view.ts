import { Component, HIGHEST_Z, type Node, type Point, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { follow, land } from '../items/feedback';

/** An order, a recipe: a tap brings it near to be read, and a finger anywhere else sends it back. */
export class NearView extends Component {
  /** Hears of fingers everywhere. */
  level!: Node;
  /** Where it can be read: over the place where it hangs, so that the finger that fetches it lies on it. */
  near: Point = { x: 0, y: 0 };
  size = 1.2;
  private rest: { position: Point; scale: number; angle: number; zIndex: number } | null = null;

  override onLoad(): void {
    this.node.events.on('touchstart', this.onFetch, this);
  }

  override onDisable(): void {
    this.putBack();
  }

  /** For good: whatever a finger does that was still busy elsewhere. */
  bringNear(forGood = false): void {
    if (forGood) this.level.events.offAll(this);
    if (this.rest) return;
    const { node, near, size, level } = this;
    this.rest = { position: node.position, scale: node.scale, angle: node.angle, zIndex: node.zIndex };
    // Only now: whoever listens for all touches takes those that just miss a thing.
    if (!forGood) level.events.on('touchpass', this.onTouch, this);
    Lite.audio?.playAudio('物品吸附音效');
    land(node, () => Object.assign(node, { position: near, scale: size, angle: 0, zIndex: HIGHEST_Z - 1 }));
  }

  private onFetch(event: TouchEvent): void {
    event.stopPropagation();
    this.bringNear();
  }

  private onTouch({ type, location }: TouchEvent): void {
    if (type !== 'touchmove' && !this.node.holds(location)) this.putBack();
  }

  private putBack(): void {
    const { node, rest, level } = this;
    if (!rest) return;
    this.rest = null;
    level.events.offAll(this);
    follow(node, () => Object.assign(node, rest));
  }
}
