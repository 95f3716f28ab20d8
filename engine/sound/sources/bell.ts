import { RATE } from '../rate';
import type { Bell } from '../recipe';
import type { Source } from './source';

/** The overtone dies away this much faster than the tone below it. */
const OVERTONE_HURRY = 3;

export function bell({ bell: overtone, bright = 1, ring = 1 }: Bell): Source {
  const fade = 10 ** ((-3 * OVERTONE_HURRY) / (ring * RATE));
  let wake = bright;
  let turn = 0;
  return (hz) => {
    turn += (2 * Math.PI * hz) / RATE;
    wake *= fade;
    return Math.sin(turn + wake * Math.sin(turn * overtone));
  };
}
