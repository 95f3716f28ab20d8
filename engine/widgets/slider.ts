import { Component } from '../scene/component';
import type { Node } from '../scene/node';
import type { TouchEvent } from '../touch/touch-event';

/** A thin track is taken by a finger this far above, below and beside it. */
const REACH = 36;

/** A value from 0 to 1 along the node's width. A finger anywhere on the track moves it. */
export class Slider extends Component {
  handle: Node | null = null;
  /** Hears of every move by a finger, not of values set by code. */
  moved: ((progress: number) => void) | null = null;
  private value = 0;

  get progress(): number {
    return this.value;
  }
  set progress(progress: number) {
    this.value = Math.min(1, Math.max(0, progress));
    this.place();
  }

  override onLoad(): void {
    this.node.touchShape ??= ({ x, y }) => {
      const { box } = this.node;
      return x >= box.x - REACH && x <= box.x + box.width + REACH && y >= box.y - REACH && y <= box.y + box.height + REACH;
    };
    this.place();
  }

  override onEnable(): void {
    this.node.events.on(['touchstart', 'touchmove'], this.follow, this);
  }

  override onDisable(): void {
    this.node.events.offAll(this);
  }

  private follow(event: TouchEvent): void {
    event.stopPropagation();
    const { box } = this.node;
    this.progress = (this.node.toLocal(event.location).x - box.x) / box.width;
    this.moved?.(this.value);
  }

  private place(): void {
    if (this.handle) this.handle.x = this.node.box.x + this.node.width * this.value;
  }
}
