/** Beyond the ends the finger moves a list by this part only. */
const RESISTANCE = 0.4;
/** What is left of the speed after a second of running free. */
const KEPT_SPEED = 0.12;
/** How hard the ends pull back. */
const SPRING = 14;
const STILL = 8;

/** The way of a list: pulled by a finger, it runs on when let go and comes back softly from beyond its ends. */
export class Rail {
  /** The list may stand anywhere from 0 to here. */
  length = 0;
  at = 0;
  /** Units per second. */
  speed = 0;
  held = false;
  private pulled = 0;

  pull(distance: number): void {
    const step = this.beyond === 0 ? distance : distance * RESISTANCE;
    this.at += step;
    this.pulled += step;
  }

  /** Moves on by `dt` seconds; false once it stands still. */
  run(dt: number): boolean {
    if (dt <= 0) return true;
    if (this.held) {
      this.speed += (this.pulled / dt - this.speed) * 0.4;
      this.pulled = 0;
      return true;
    }
    const { beyond } = this;
    if (beyond === 0) {
      this.at += this.speed * dt;
      this.speed *= KEPT_SPEED ** dt;
    } else this.springBack(beyond, dt);
    if (Math.abs(this.speed) > STILL || Math.abs(this.beyond) > 0.5) return true;
    this.at -= this.beyond;
    this.speed = 0;
    return false;
  }

  private get beyond(): number {
    return this.at < 0 ? this.at : Math.max(0, this.at - this.length);
  }

  /** A critically damped spring, solved exactly: long frames do not make it swing. */
  private springBack(beyond: number, dt: number): void {
    const push = this.speed + SPRING * beyond;
    const fade = Math.exp(-SPRING * dt);
    this.at += (beyond + push * dt) * fade - beyond;
    this.speed = (this.speed - SPRING * push * dt) * fade;
  }
}
