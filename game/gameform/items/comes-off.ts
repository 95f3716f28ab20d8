import {
  by,
  call,
  Component,
  easeIn,
  part,
  sequence,
  to,
  together,
  TREMBLE,
  type Action,
  type PartSpec,
  type Point,
  type Props,
  type TouchEvent,
} from '../../../engine';
import { Lite } from '../../core/lite';
import { land, nudge, twist } from './feedback';

/** Beyond every screen. */
const FAR = 1500;
/** It slips out so far to show that it is loose. */
const LOOSE = 30;
/** While it is pulled, nothing of its like is in its way. */
const IN_HAND = 50;
/** What lies on it: a child of this name. */
const DIRT = 'dirt';

type Way = 'left' | 'right' | 'up' | 'down' | 'falls' | 'fades' | 'away' | 'aside' | 'lifts' | 'turns' | 'out';

/**
 * A lid, a part, a crust, a piece of tape: a tap, a pull or a swipe takes it off, once that is due. It is gone then, but keeps
 * its place: what is put back there later shows it again, without the dirt that lay on it.
 */
export class ComesOff extends Component {
  /**
   * A pull takes it along with the finger, a swipe only says that it shall go; some come off by a tap or a pull, as one likes.
   * What a tap takes off is gone after any touch: whoever pulls means the same.
   */
  by: 'tap' | 'pull' | 'swipe' | 'either' = 'pull';
  /** So far it has to be moved. */
  way = 60;
  /**
   * `away`: on, the way it was pulled; `aside`: to the left or right, as it was pulled. What `lifts` is raised first, a
   * screw `turns`, and a drawer comes `out`, before they leave to the left.
   */
  goes: Way = 'falls';
  /** Let go too early it stays there, and the next pull goes on from where it lies. */
  rests = false;
  clip = '拖动音效';
  private done: (() => void) | null = null;
  private from: Point = { x: 0, y: 0 };
  /** How far it had been pulled when it was taken. */
  private before: Point = { x: 0, y: 0 };
  protected home: Point = { x: 0, y: 0 };

  /** From now on it can be taken off. */
  begin(done: () => void): void {
    const { node } = this;
    this.done = done;
    this.home = node.position;
    node.isDraggable = this.by !== 'tap';
    node.events.on('touchstart', this.take, this);
    node.events.on('touchmove', this.move, this);
    node.events.on(['touchend', 'touchcancel'], this.letGo, this);
  }

  get isOff(): boolean {
    return this.done === null;
  }

  /** Where it gives way. */
  get looseTowards(): Point {
    return this.goes === 'away' ? this.node.position : HINTS[this.goes];
  }

  /** Shows that it can come off, and where to: parts of a machine move away from its middle, all at once. */
  beckon(): void {
    if (this.goes === 'turns') {
      twist(this.node);
      return;
    }
    const { x, y } = this.looseTowards;
    const length = Math.hypot(x, y) || 1;
    nudge(this.node, (x / length) * LOOSE, (y / length) * LOOSE);
  }

  override onDisable(): void {
    this.stop();
  }

  private take(event: TouchEvent): void {
    event.stopPropagation();
    this.from = event.location;
    const { x, y } = this.node.position;
    if (this.rests) this.before = { x: x - this.home.x, y: y - this.home.y };
    if (this.node.isDraggable) this.node.zIndex = IN_HAND;
  }

  private move({ location }: TouchEvent): void {
    if (!this.done || this.by === 'tap') return;
    const { node, from, before } = this;
    const [there, here] = [node.parent!.toLocal(location), node.parent!.toLocal(from)];
    const [x, y] = [before.x + there.x - here.x, before.y + there.y - here.y];
    if (this.by !== 'swipe') this.follow({ x, y });
    if (this.lengthOf({ x, y }) > this.way) this.comeOff({ x, y });
  }

  private letGo({ location }: TouchEvent): void {
    if (!this.done) return;
    const moved = Math.hypot(location.x - this.from.x, location.y - this.from.y);
    if (this.by === 'tap' || (this.by === 'either' && moved < TREMBLE * 2)) this.comeOff();
    else if (moved < TREMBLE) this.tell();
    else this.stay();
  }

  /** A tap on what wants to be pulled shows the way. */
  private tell(): void {
    this.lie();
    this.beckon();
  }

  /** How far a pull has got. */
  protected lengthOf({ x, y }: Point): number {
    return Math.hypot(x, y);
  }

  /** How it gives way to a pull. */
  protected follow({ x, y }: Point): void {
    this.node.position = { x: this.home.x + x, y: this.home.y + y };
  }

  /** Let go too early. */
  protected stay(): void {
    land(this.node, () => this.lie());
  }

  private lie(): void {
    if (!this.rests) this.node.position = this.home;
    this.node.zIndex = 0;
  }

  protected flight(pulled: Point): Action {
    return ways[this.goes](pulled);
  }

  private comeOff(pulled: Point = { x: 0, y: 1 }): void {
    const { node, home, done } = this;
    this.stop();
    Lite.audio?.playAudio(this.clip);
    const isGone = (): void => {
      Object.assign(node, { active: false, position: home, angle, opacity: 255, scale, zIndex: 0 });
      const dirt = node.child(DIRT);
      if (dirt) dirt.active = false;
    };
    const { angle, scale } = node;
    node.run(this.flight(pulled), call(isGone));
    done?.();
  }

  private stop(): void {
    this.done = null;
    this.node.events.offAll(this);
  }
}

const HINTS: Readonly<Record<Exclude<Way, 'away'>, Point>> = {
  left: { x: -1, y: 0 },
  right: { x: 1, y: 0 },
  up: { x: 0, y: 1 },
  down: { x: 0, y: -1 },
  falls: { x: 0, y: 0.5 },
  fades: { x: 0, y: 0.5 },
  aside: { x: 1, y: 0 },
  lifts: { x: 0, y: 0.5 },
  turns: { x: 0, y: 0 },
  out: { x: 0, y: -0.5 },
};

const thenLeft = (first: Action): Action => sequence(first, by(0.5, { x: -FAR }, easeIn(2)));
const raised = (turn: number): Action => thenLeft(together(by(0.3, { y: LOOSE, angle: turn }), to(0.3, { scale: 1.2 })));

const ways: Readonly<Record<Way, (pulled: Point) => Action>> = {
  left: () => by(0.5, { x: -FAR, angle: 40 }, easeIn(2)),
  right: () => by(0.5, { x: FAR, angle: -40 }, easeIn(2)),
  up: () => by(0.5, { y: FAR, angle: 20 }, easeIn(2)),
  down: () => by(0.5, { y: -FAR, angle: 20 }, easeIn(2)),
  falls: () => by(0.6, { y: -FAR, angle: 50 }, easeIn(2)),
  fades: () => together(by(0.4, { y: 50, angle: 20 }), to(0.4, { opacity: 0 })),
  aside: ({ x }) => by(0.5, { x: x > 0 ? FAR : -FAR }, easeIn(2)),
  lifts: () => raised(0),
  turns: () => raised(360),
  out: () => thenLeft(by(0.3, { y: -LOOSE })),
  away: ({ x, y }) => {
    const far = FAR / Math.hypot(x, y);
    return by(0.6, { x: x * far, y: y * far, angle: Math.sign(x) * 40 }, easeIn(2));
  },
};

/** How a part comes off, when that is not by a pull that lets it fall. */
export const comesOff = (how: Props<ComesOff>): PartSpec => part(ComesOff, how);
