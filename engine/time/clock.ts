/**
 * The one source of the game's time. Only what waits for the network asks the system, so a test can run hours of play in
 * milliseconds and a hidden tab loses none.
 */
class Clock {
  private source: () => number = Date.now;
  private offset = 0;

  /** Milliseconds since the epoch. */
  now(): number {
    return this.source() + this.offset;
  }

  date(): Date {
    return new Date(this.now());
  }

  /** From here on time stands still and moves only by `advance`. */
  takeOver(start: number = this.now()): void {
    this.offset = 0;
    this.source = () => start;
  }

  advance(milliseconds: number): void {
    this.offset += milliseconds;
  }

  get isTakenOver(): boolean {
    return this.source !== Date.now;
  }

  /** Back to the system's time. */
  release(): void {
    this.offset = 0;
    this.source = Date.now;
  }
}

export const clock = new Clock();
