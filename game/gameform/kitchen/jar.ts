import { Component, type Node, type TouchEvent } from '../../../engine';
import { refuse } from '../items/feedback';
import type { levelMap } from '../level/level-map';
import { levelToolItem, type ToolData } from '../tools/level-tool-item';

/** Until a scoop that nobody wanted is back in its jar. */
const BACK_SECONDS = 0.24;

/** A scoop of what is in a jar: it is there as long as a finger holds it. */
export abstract class Scoop<Level extends levelMap = levelMap, Data extends ToolData = ToolData> extends levelToolItem<Level, Data> {
  /** Whether the jar gives anything now. */
  get isReady(): boolean {
    return true;
  }

  override onTouchStart(event: TouchEvent): void {
    this.unschedule(this.vanish);
    super.onTouchStart(event);
    this.onTouchMove(event);
  }

  override onHoming(): void {
    super.onHoming();
    this.scheduleOnce(this.vanish, BACK_SECONDS);
  }

  /** What was on it has fallen where it belongs. */
  protected empty(): void {
    this.onTouchEnd();
    this.vanish();
  }

  private readonly vanish = (): void => {
    this.node.active = false;
  };
}

/** A jar, a box, a machine: it stays where it is, and a finger takes a scoop out of it. */
export class Jar extends Component {
  /** Hidden inside it; the level gives it its own `Scoop`. */
  scoop!: Node;

  override onLoad(): void {
    const { node } = this;
    node.isDraggable = true;
    node.events.on('touchstart', this.take, this);
    node.events.on('touchmove', (event) => this.held.onTouchMove(event), this);
    node.events.on(['touchend', 'touchcancel'], (event) => this.held.onTouchEnd(event), this);
  }

  private take(event: TouchEvent): void {
    const { scoop, node, held } = this;
    if (held.isReady) {
      scoop.active = true;
      held.onTouchStart(event);
    } else refuse(node);
  }

  private get held(): Scoop {
    return this.scoop.getComponent(Scoop)!;
  }
}
