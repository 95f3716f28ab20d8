import { Component, type Node, type TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';

/** So far it has to be drawn. */
const WAY = 290;

/** Half a stem. Drawn to the right, it pulls silk out of the half that stays. */
export class Stem extends Component {
  private drawn = 0;
  private last = 0;
  private done: (() => void) | null = null;
  private silk: readonly Node[] = [];

  begin(silk: readonly Node[], done: () => void): void {
    Object.assign(this, { silk, done });
    const { events } = this.node;
    this.node.isDraggable = true;
    events.on('touchstart', this.take, this);
    events.on('touchmove', this.move, this);
    events.on(['touchend', 'touchcancel'], this.letGo, this);
  }

  private take(event: TouchEvent): void {
    event.stopPropagation();
    this.last = this.across(event);
    if (this.done) loop(this.node, '涂抹保湿霜');
  }

  /** It gives nothing back: silk that is out is out. */
  private move(event: TouchEvent): void {
    const here = this.across(event);
    const way = Math.min(Math.max(0, here - this.last), WAY - this.drawn);
    this.last = here;
    if (!this.done) return;
    this.drawn += way;
    this.node.x += way;
    for (const strand of this.silk) strand.width += way;
    if (this.drawn < WAY) return;
    this.letGo();
    this.done();
    this.done = null;
  }

  private letGo(): void {
    hush(this.node);
  }

  private across({ location }: TouchEvent): number {
    return this.node.parent!.toLocal(location).x;
  }
}
