import { Ticker } from 'pixi.js';
import { display } from './draw/display';
import { advance } from './frame';

/** After a stall the game goes on where it was instead of jumping. */
const LONGEST_FRAME = 0.1;

// The renderer's housekeeping comes along with our frames: by itself it would keep the browser drawing where nobody looks.
Ticker.system.autoStart = false;

/** Runs and draws the game once per screen frame; a hidden tab sends none, so time stands still there. */
class Loop {
  private last: number | null = null;
  private request = 0;

  start(): void {
    this.stop();
    this.request = requestAnimationFrame(this.frame);
  }

  /** From here on somebody else moves the time. */
  stop(): void {
    cancelAnimationFrame(this.request);
    this.last = null;
  }

  private readonly frame = (now: number): void => {
    this.request = requestAnimationFrame(this.frame);
    const passed = this.last === null ? 0 : (now - this.last) / 1000;
    this.last = now;
    advance(Math.min(passed, LONGEST_FRAME));
    display.draw();
    Ticker.system.update(now);
  };
}

export const loop = new Loop();
