import { change } from '../actions/basic';
import { sineOut } from '../actions/easing';
import type { Running } from '../actions/runner';
import { Component } from '../scene/component';
import type { Point } from '../scene/matrix';
import type { Node } from '../scene/node';
import type { TouchEvent } from '../touch/touch-event';
import { touches } from '../touch/touches';
import { Rail } from './rail';

/** A finger that moves less still taps the thing it is on. */
const TAP_REACH = 12;
/** A touch stops a list that runs faster, and opens no card with it. */
const TOO_FAST_TO_TAP = 80;

const nothing = (): boolean => false;

/**
 * Moves its content under the finger. The content's parent is the window through which it is seen; a mask there
 * hides what lies outside. The content may grow and shrink at any time.
 */
export class ScrollView extends Component {
  content!: Node;
  direction: 'horizontal' | 'vertical' = 'vertical';
  private readonly rail = new Rail();
  private finger: number | null = null;
  private origin: Point = { x: 0, y: 0 };
  private glide: Running | null = null;

  /** 0 at the left or upper end, 1 at the other. */
  get fraction(): number {
    return this.rail.length === 0 ? 0 : this.rail.at / this.rail.length;
  }
  set fraction(fraction: number) {
    this.measure();
    this.rail.at = Math.min(1, Math.max(0, fraction)) * this.rail.length;
    this.place();
  }

  scrollTo(fraction: number, seconds = 0): void {
    this.halt();
    if (seconds <= 0) this.fraction = fraction;
    else
      this.glide = this.node.run(
        change(
          seconds,
          () => this.fraction,
          Math.min(1, Math.max(0, fraction)),
          (value) => (this.fraction = value),
          sineOut,
        ),
      );
  }

  override onLoad(): void {
    this.content.events.on('size', this.resized, this);
    this.content.parent!.events.on('size', this.resized, this);
    this.measure();
    this.place();
  }

  override onEnable(): void {
    this.node.events.on('touchpass', this.hear, this);
  }

  override onDisable(): void {
    this.node.events.off('touchpass', this.hear, this);
    this.letGo();
  }

  override onDestroy(): void {
    this.content.events.off('size', this.resized, this);
    this.content.parent?.events.off('size', this.resized, this);
  }

  private hear(event: TouchEvent): void {
    if (event.type === 'touchstart') {
      this.halt();
      this.finger = event.finger;
      this.origin = event.location;
    } else if (event.finger !== this.finger) return;
    else if (event.type !== 'touchmove') this.letGo();
    else if (this.rail.held) this.rail.pull(this.along(event.previous, event.location));
    else this.grab(event);
  }

  /** Once the finger has clearly set out this way, the touch is the list's and no longer the card's. */
  private grab(event: TouchEvent): void {
    const across = Math.abs(event.location.x - this.origin.x);
    const down = Math.abs(event.location.y - this.origin.y);
    const [own, other] = this.direction === 'horizontal' ? [across, down] : [down, across];
    if (own < TAP_REACH || own < other || this.rail.length === 0) return;
    if (!touches.takeOver(event.finger, this.node)) return this.letGo();
    event.stopPropagation();
    this.rail.held = true;
    this.schedule(this.run);
  }

  private letGo(): void {
    this.finger = null;
    this.rail.held = false;
  }

  private halt(): void {
    this.rail.speed = 0;
    if (this.glide) this.glide.stopped = true;
    this.glide = null;
  }

  /** Scheduled only while something moves. */
  private readonly run = (dt: number): void => {
    if (!this.rail.run(dt)) this.unschedule(this.run);
    this.content.touchLimit = !this.rail.held && Math.abs(this.rail.speed) > TOO_FAST_TO_TAP ? nothing : null;
    this.place();
  };

  private along(from: Point, to: Point): number {
    const one = this.node.toLocal(from);
    const other = this.node.toLocal(to);
    return this.direction === 'horizontal' ? one.x - other.x : other.y - one.y;
  }

  private resized(): void {
    this.measure();
    this.place();
    // What now lies beyond the end comes back.
    this.schedule(this.run);
  }

  private measure(): void {
    const window = this.content.parent!;
    const spare = this.direction === 'horizontal' ? this.content.width - window.width : this.content.height - window.height;
    this.rail.length = Math.max(0, spare);
  }

  private place(): void {
    const { content, rail } = this;
    const window = content.parent!.box;
    const own = content.box;
    if (this.direction === 'horizontal') content.x = window.x - own.x - rail.at;
    else content.y = window.y + window.height - (own.y + own.height) + rail.at;
    this.node.events.emit('scrolling');
  }
}
