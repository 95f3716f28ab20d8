import { touches } from '../touch/touches';

/** Units a second. A slower finger is heard less, and below the second one not at all. */
const BRISK = 1100;
const RESTS = 40;

/** Finer ones can't be told apart, and each costs the speaker something. */
const STEPS = 32;

/** Moves reach the game in bursts, and a hand that turns round is not silent: seconds over which its pace is taken. */
const INERTIA = 0.07;

/** Where no finger is on the glass, what rubs is moved by the game. */
const OWN_PACE = 0.7;

/** The player's finger, as a rubbing sound follows it. */
export class Hand {
  private way = 0;
  private pace = 0;

  /** From 0 to 1. */
  get loudness(): number {
    if (!touches.areHeld) return OWN_PACE;
    return Math.min(1, Math.round(STEPS * Math.sqrt(Math.max(0, this.pace - RESTS) / BRISK)) / STEPS);
  }

  update(seconds: number): void {
    if (seconds <= 0) return;
    const pace = (touches.way - this.way) / seconds;
    this.way = touches.way;
    this.pace += (pace - this.pace) * (1 - Math.exp(-seconds / INERTIA));
  }
}
