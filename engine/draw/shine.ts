import type { Effect, Matrix, ViewContainer } from 'pixi.js';
import { clock } from '../time/clock';

/** How a sprite's picture is coloured. Looks keep nothing of who wears them: any number of sprites can share one. */
export interface Look {
  /** 0 to 1, from full colour to none. */
  gray: number;
  /** A band of light that passes over the picture. */
  band: { seconds: number; pause: number; times: number; width: number; strength: number } | null;
}

export const gray: Look = { gray: 1, band: null };

/** A band of light, once or as often as wanted, with a pause in between. */
export function shine({ seconds = 1, pause = 1, times = Infinity, width = 0.25, strength = 0.6 } = {}): Look {
  return { gray: 0, band: { seconds, pause, times, width, strength } };
}

/** How far the slanting band has to go, in widths of the picture. */
const WAY = 1.4;

/** A look as it is worn by one picture since a certain moment. */
export class LookEffect implements Effect {
  readonly pipe = 'mask';
  readonly priority = 0;
  private readonly since = clock.now();

  constructor(
    private readonly look: Look,
    private readonly picture: ViewContainer,
  ) {}

  /** The matrix to 0…1 over the picture; grayness, and the band's place, width and strength. */
  write(matrix: Matrix, values: Float32Array): void {
    const { look, picture } = this;
    const { gray, band } = look;
    const { minX, minY, maxX, maxY } = picture.bounds;
    matrix
      .copyFrom(picture.groupTransform)
      .invert()
      .translate(-minX, -minY)
      .scale(1 / (maxX - minX), 1 / (maxY - minY));
    values[0] = gray;
    if (!band) return;
    const passed = (clock.now() - this.since) / 1000;
    const round = band.seconds + band.pause;
    const part = (passed % round) / band.seconds;
    if (passed >= round * band.times || part >= 1) return;
    values[1] = part * (WAY + band.width * 2) - band.width;
    values[2] = band.width;
    values[3] = band.strength;
  }

  destroy(): void {}
}
