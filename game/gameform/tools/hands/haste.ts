import { clock, type Point } from '../../../../engine';

/** How fast a hand is that only passes, in units a second, and for how many seconds it is watched. */
const FAST = 350;
const GLANCE = 0.08;

/** Tells a hand that only passes from one that slows down. */
export class Haste {
  private seen = { x: 0, y: 0, time: 0 };
  private isPassing = true;

  /** Asked again and again on its way. */
  passes({ x, y }: Point): boolean {
    const { seen } = this;
    const time = clock.now();
    const seconds = (time - seen.time) / 1000;
    if (seconds >= GLANCE) {
      this.isPassing = Math.hypot(x - seen.x, y - seen.y) / seconds > FAST;
      this.seen = { x, y, time };
    }
    return this.isPassing;
  }
}
