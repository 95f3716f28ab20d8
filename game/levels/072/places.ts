import { footNails, type NailPlace } from '../../../art/body/places';

/** The pictures of the foot, and of its toes, twice as large. */
export const FOOT = [450, 730] as const;
export const TOES = [900, 480] as const;
const NEAR = 2;
/** How wide a nail is that was drawn from near, in those of art/body. */
const DRAWN = 30 / 78;

/** On the whole foot, from the big toe to the little one. */
export const smallNails: readonly NailPlace[] = footNails.map((nail) => ({ ...nail, size: nail.size * DRAWN }));
/** On the toes: their middle lies higher than that of the foot. */
export const nails: readonly NailPlace[] = footNails.map(({ at: [x, y], size, angle }) => ({
  at: [x * NEAR, (y - (FOOT[1] - TOES[1] / NEAR) / 2) * NEAR],
  size: size * DRAWN * NEAR,
  angle,
}));

/** Lumps under two of the nails, from the middle of the toes. */
export const lumps: readonly (readonly [x: number, y: number, angle: number])[] = [
  [-50, 146, 0],
  [230, 26, -50],
];

/** Damp places between toes, where something has come up. */
export const mushrooms: readonly (readonly [x: number, y: number, scale: number])[] = [
  [-134, 34, 1.1],
  [26, 22, 0.95],
  [164, -24, 0.9],
  [276, -104, 0.85],
];
