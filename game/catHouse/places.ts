import type { Place } from '../../engine';
import type { RoadKey } from './cat/road';

/*
 * The plan of the floor, from the middle of its front edge. What stands further back comes first; the cat walks in front
 * of all of it.
 */
interface Spot {
  /** What is made for it: a row of the furniture sheet. */
  piece: number;
  /** Where the piece stands. */
  at: Place;
  /** Where the cat sits on it, or beside it. */
  seat: Place;
  /** Where its button hangs. */
  button: Place;
}

/** By the number of the slot. */
export const spots: Readonly<Record<number, Spot>> = {
  5: { piece: 1005, at: [-430, 250], seat: [-372, 346], button: [-372, 394] },
  2: { piece: 1003, at: [405, 240], seat: [405, 332], button: [380, 388] },
  4: { piece: 1004, at: [0, 232], seat: [10, 286], button: [0, 392] },
  1: { piece: 1002, at: [-470, 66], seat: [-424, 132], button: [-408, 184] },
  3: { piece: 1001, at: [440, 58], seat: [304, 62], button: [380, 186] },
};

/** One round over the rug, ten seconds long. */
export const road: readonly RoadKey[] = [
  {
    value: [0, 62],
    motionPath: [
      [-250, 122, -250, 88, -250, 156],
      [0, 186, -138, 186, 138, 186],
      [250, 122, 250, 156, 250, 88],
    ],
  },
  { value: [0, 62], motionPath: [] },
];

/** A mystery box hangs from its balloons at one of these. */
export const boxes = [
  [-222, 440],
  [264, 466],
  [-590, 404],
] as const;
