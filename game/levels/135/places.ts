import type { Place } from '../../../engine';

/** The part of the back that is worked on: left, top, width and height in its picture. */
export const field = [130, 190, 460, 500] as const;
const BACK = [720, 820] as const;

/** The same, as a scene places it. */
export const [at, size]: readonly [Place, Place] = [
  [field[0] + field[2] / 2 - BACK[0] / 2, BACK[1] / 2 - field[1] - field[3] / 2],
  [field[2], field[3]],
];

/** Where it hurts most, from the middle of the back. */
export const knots: readonly Place[] = [
  [-104, 92],
  [104, 92],
  [-104, -30],
  [104, -30],
  [-104, -152],
  [104, -152],
];

/** Three times somebody with claws had something to say. */
export const scratches: readonly (readonly [x: number, y: number, angle: number])[] = [
  [2, 52, 0],
  [-186, 132, 24],
  [8, -196, -14],
];

export const dryPatches: readonly (readonly [x: number, y: number, angle: number])[] = [
  [4, -76, 0],
  [190, 130, 40],
  [-4, 152, 80],
];
