import { clock, Component, type Node } from '../../../engine';

/** Degrees by which a lock leans in the wind, more on the far side of the head, and by which it waves. */
const LEAN = { lock: 62, far: 30, tip: 16 };
const WAVE = { lock: 9, tip: 24 };
/** From the middle of the head to its side. */
const SIDE = 190;
/** So much of the way to its strength the wind goes in a second, and so long it blows on when nobody blows. */
const GROWS = 3.5;
const LASTS = 150;

/** Long locks that hang, and fly when warm air comes. */
export class FlyingHair extends Component {
  private strength = 0;
  private way = -1;
  private blownAt = -Infinity;

  /** For a moment, to the left or to the right. */
  blow(way: -1 | 1): void {
    this.blownAt = clock.now();
    this.way = way;
  }

  override update(seconds: number): void {
    const goal = clock.now() - this.blownAt < LASTS ? this.way : 0;
    if (goal === 0 && Math.abs(this.strength) < 0.002) return;
    this.strength += (goal - this.strength) * Math.min(1, GROWS * seconds);
    const time = clock.now() / 1000;
    for (const [index, lock] of this.node.children.entries()) this.bend(lock, index, time);
  }

  private bend(lock: Node, index: number, time: number): void {
    const { strength } = this;
    const force = Math.abs(strength);
    const far = (lock.x / SIDE) * Math.sign(strength);
    lock.angle = strength * (LEAN.lock + far * LEAN.far) + force * WAVE.lock * Math.sin(time * 6 + index * 1.3);
    lock.need('tip').angle = strength * LEAN.tip + force * WAVE.tip * Math.sin(time * 8 + index * 1.9);
  }
}
