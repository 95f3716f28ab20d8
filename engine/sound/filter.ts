import { RATE } from './rate';

/** A filter whose pitch may move while it sounds; it gives all that lies below, around and above that pitch. */
export class Filter {
  low = 0;
  band = 0;
  private hz = 0;
  private g = 0;
  private scale = 0;
  private held1 = 0;
  private held2 = 0;

  constructor(private readonly damping: number) {}

  tune(hz: number): void {
    if (hz === this.hz) return;
    this.hz = hz;
    this.g = Math.tan((Math.PI * Math.min(hz, RATE * 0.45)) / RATE);
    this.scale = 1 / (1 + this.g * (this.g + this.damping));
  }

  /** Returns what lies above; `low` and `band` hold the rest. */
  pass(input: number): number {
    const high = (input - (this.g + this.damping) * this.held1 - this.held2) * this.scale;
    this.band = this.g * high + this.held1;
    this.held1 = this.g * high + this.band;
    this.low = this.g * this.band + this.held2;
    this.held2 = this.g * this.band + this.low;
    return high;
  }
}
