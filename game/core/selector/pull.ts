/** One finger's pull on a wheel, and how fast it has been lately. */
export class Pull {
  /** None: nobody pulls. */
  finger: number | null = null;
  hasMoved = false;
  /** Units per second. */
  speed = 0;
  private sinceFrame = 0;

  begin(finger: number | null): void {
    this.finger = finger;
    this.hasMoved = false;
    this.speed = this.sinceFrame = 0;
  }

  add(way: number): void {
    this.hasMoved = true;
    this.sinceFrame += way;
  }

  /** Once per frame: a finger that rests before it lifts throws nothing. */
  measure(dt: number): void {
    if (dt > 0) this.speed += (this.sinceFrame / dt - this.speed) / 2;
    this.sinceFrame = 0;
  }
}
