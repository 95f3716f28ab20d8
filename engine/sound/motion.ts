import { meanOf, valueAt } from './curve';
import { ownLength } from './length';
import type { Instrument } from './recipe';

/** A part that fills a loop runs on for so long, and fades out there while its start fades in. */
const JOIN = 0.08;

/** Long enough that no sound begins or ends with a click. */
const ATTACK = 0.002;
const RELEASE = 0.012;

/** How the pitch and the volume of one part move. */
export class Motion {
  /** When its last sample sounds. */
  readonly end: number;
  private readonly length: number;
  private readonly isEndless: boolean;
  private readonly fit: number;

  constructor(
    private readonly part: Instrument,
    loop: number | undefined,
  ) {
    const length = ownLength(part) ?? loop;
    if (!length) throw new Error('Only a loop has parts without a length');
    this.length = length;
    this.isEndless = ownLength(part) === undefined;
    this.end = this.isEndless ? length + JOIN : length;
    const mean = meanOf(part.hz);
    this.fit = 'noise' in part ? 1 : this.whole(mean) / mean;
  }

  /** From 0 to 1; a part that fills a loop then begins anew. */
  progressAt(at: number): number {
    return this.isEndless ? (at / this.length) % 1 : at / this.length;
  }

  hzAt(at: number): number {
    const [rate, depth] = this.part.vibrato ?? [0, 0];
    return valueAt(this.part.hz, this.progressAt(at)) * this.fit * (1 + depth * this.swing(rate, at));
  }

  volumeAt(at: number): number {
    const { volume = 1, ring, swell: [rate, depth] = [0, 0] } = this.part;
    const rung = ring ? 10 ** ((-3 * at) / ring) : 1;
    const swell = 1 - (depth * (1 + this.swing(rate, at))) / 2;
    return valueAt(volume, this.progressAt(at)) * rung * swell * this.edgeAt(at);
  }

  private edgeAt(at: number): number {
    const { attack = ATTACK, release = RELEASE } = this.part;
    const left = Math.max(0, this.end - at);
    if (!this.isEndless) return Math.min(1, at / attack, left / release);
    const share = Math.min(1, at / JOIN, left / JOIN);
    // Where two waves meet in step their sizes add up, but of two noises only the power does.
    return 'noise' in this.part ? Math.sqrt(share) : share;
  }

  private swing(rate: number, at: number): number {
    return Math.sin(2 * Math.PI * this.whole(rate) * at);
  }

  /** What fills a loop must come round to where it began, so its waves have to fit in whole. */
  private whole(perSecond: number): number {
    return this.isEndless ? Math.round(perSecond * this.length) / this.length : perSecond;
  }
}
