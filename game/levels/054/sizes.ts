import type { Place } from '../../../engine';

/*
 * What the scene and its pictures must agree on, in units of the screen.
 */
/** The car from the side, on its wheels, and seen from above and from below. It heads to the left. */
export const side: Place = [840, 380];
export const plan: Place = [810, 500];

/** A place in a drawing (y down) as the scene sees it from the middle of that (y up). */
const fromMiddle =
  ([width, height]: Place) =>
  (x: number, y: number): Place => [x - width / 2, height / 2 - y];
export const onSide = fromMiddle(side);
export const onPlan = fromMiddle(plan);

/** Of the wheels, from the side. */
export const axles = { y: 304, x: [200, 640] } as const;

/** The seats, from above, and how high the clean ones wait. The bench is for those who travel in the back. */
export const seat: Place = [156, 166];
export const bench: Place = [156, 372];
export const seats = [
  { name: '前座', shows: 'seat', at: [410, 146], waits: 170 },
  { name: '前座', shows: 'seat', at: [410, 354], waits: 58 },
  { name: '后座', shows: 'bench', at: [614, 250], waits: -112 },
] as const;

/** All seats together: what lies on them covers this box. */
export const upholstery = { at: [512, 250], size: [380, 400] } as const;
/** The floor, as far as it is seen. */
export const cabin = { at: [484, 250], size: [440, 404] } as const;

/** Where somebody sits who looks out of the front window, from the middle of the car. */
export const driversSeat: Place = [-30, -38];
