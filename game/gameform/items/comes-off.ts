import {
  by,
  call,
  Component,
  easeIn,
  part,
  to,
  together,
  type Action,
  type PartSpec,
  type Point,
  type Props,
  type TouchEvent,
} from '../../../engine';
import { Lite } from '../../core/lite';
import { hop, land, nudge } from './feedback';

/** Beyond every screen. */
const FAR = 1500;
/** A finger that only taps still moves so far. */
const TREMBLE = 14;

type Way = 'left' | 'right' | 'up' | 'falls' | 'fades';

/**
 * A lid, a part, a crust, a piece of tape: a tap, a pull or a swipe takes it off, once that is due. It is gone then, but keeps
 * its place: what is put back there later shows it again.
 */
export class ComesOff extends Component {
  /** A pull takes it along with the finger, a swipe only says that it shall go. */
  by: 'tap' | 'pull' | 'swipe' = 'pull';
  /** So far it has to be moved. */
  way = 60;
  goes: Way = 'falls';
  clip = '拖动音效';
  private done: (() => void) | null = null;
  private from: Point = { x: 0, y: 0 };
  private home: Point = { x: 0, y: 0 };

  /** From now on it can be taken off. */
  begin(done: () => void): void {
    const { node } = this;
    this.done = done;
    this.home = node.position;
    node.isDraggable = this.by !== 'tap';
    node.events.on('touchstart', this.take, this);
    node.events.on('touchmove', this.move, this);
    for (const end of ['touchend', 'touchcancel'] as const) node.events.on(end, this.letGo, this);
  }

  get isOff(): boolean {
    return this.done === null;
  }

  /** Shows that it can come off, and how. */
  callOut(): void {
    if (this.by === 'swipe') nudge(this.node, this.goes === 'left' ? -24 : 24);
    else hop(this.node, 14);
  }

  override onDisable(): void {
    this.stop();
  }

  private take(event: TouchEvent): void {
    event.stopPropagation();
    this.from = event.location;
  }

  private move({ location }: TouchEvent): void {
    if (!this.done || this.by === 'tap') return;
    const { node, from, home } = this;
    const [there, here] = [node.parent!.toLocal(location), node.parent!.toLocal(from)];
    const [x, y] = [there.x - here.x, there.y - here.y];
    if (this.by === 'pull') node.position = { x: home.x + x, y: home.y + y };
    if (Math.hypot(x, y) > this.way) this.comeOff();
  }

  private letGo({ location }: TouchEvent): void {
    if (!this.done) return;
    const moved = Math.hypot(location.x - this.from.x, location.y - this.from.y);
    if (this.by === 'tap' && moved < TREMBLE * 2) this.comeOff();
    else land(this.node, () => (this.node.position = this.home));
  }

  private comeOff(): void {
    const { node, home, done } = this;
    this.stop();
    Lite.audio?.playAudio(this.clip);
    const isGone = (): void => {
      Object.assign(node, { active: false, position: home, angle, opacity: 255, scale });
    };
    const { angle, scale } = node;
    node.run(ways[this.goes](), call(isGone));
    done?.();
  }

  private stop(): void {
    this.done = null;
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const) this.node.events.off(type, undefined, this);
  }
}

const ways: Readonly<Record<Way, () => Action>> = {
  left: () => by(0.5, { x: -FAR, angle: 40 }, easeIn(2)),
  right: () => by(0.5, { x: FAR, angle: -40 }, easeIn(2)),
  up: () => by(0.5, { y: FAR, angle: 20 }, easeIn(2)),
  falls: () => by(0.6, { y: -FAR, angle: 50 }, easeIn(2)),
  fades: () => together(by(0.4, { y: 50, angle: 20 }), to(0.4, { opacity: 0 })),
};

/** How a part comes off, when that is not by a pull that lets it fall. */
export const comesOff = (how: Props<ComesOff>): PartSpec => part(ComesOff, how);
