import type { Place } from '../../../engine';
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

/** The free end of a nail, so far from its middle. */
export const endOf = ({ at: [x, y], size, angle }: NailPlace): { at: Place; angle: number; scale: number } => {
  const turn = (angle * Math.PI) / 180;
  return { at: [x + Math.sin(turn) * 66 * size, y + Math.cos(turn) * 66 * size], angle: -angle, scale: size };
};

/** Damp places between toes, where something has come up. */
export const mushrooms: readonly (readonly [x: number, y: number, scale: number])[] = [
  [-134, 34, 1.1],
  [26, 22, 0.95],
  [164, -24, 0.9],
  [276, -104, 0.85],
];
