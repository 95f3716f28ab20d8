import type { Place } from '../../../engine';

/** The box of the mirror, and from its middle to the middle of its rim, in which the jewels sit. */
export const size = [540, 540] as const;
const rim = 222;

/** Around the rim, from the top, clockwise: opposite ones are alike. */
const kinds = ['红宝石', '珍珠', '翡翠', '青金石'] as const;
export const settings = Array.from({ length: 8 }, (_, index) => {
  const turn = Math.PI / 2 - (index * Math.PI) / 4;
  return { name: kinds[index % kinds.length]!, at: [Math.cos(turn) * rim, Math.sin(turn) * rim] as Place };
});
