import type { Place } from '../../../engine';

/** The leg is drawn so much larger than in `art/people.ts`: one works on its shin. */
export const NEAR = 1.5;
export const leg = [960 * NEAR, 400 * NEAR] as const;

/** From a point on the drawing of the leg to a place on the node. */
const on = (x: number, y: number): Place => [(x - 480) * NEAR, (200 - y) * NEAR];

/** The box on that drawing in which all layers lie: left, top, width, height. */
export const field = [346, 56, 484, 320] as const;
export const shin = { at: on(field[0] + field[2] / 2, field[1] + field[3] / 2), size: [field[2] * NEAR, field[3] * NEAR] } as const;

/** A strip of the full size. */
export const strip = [116, 400] as const;
/** From the knee to the ankle, where the leg is slim. */
export const strips: readonly { at: Place; scale: number; angle: number }[] = [
  { at: on(410, 222), scale: 1, angle: 1.5 },
  { at: on(485, 235), scale: 0.98, angle: -1 },
  { at: on(558, 237), scale: 0.93, angle: 1 },
  { at: on(627, 238), scale: 0.87, angle: -1.5 },
  { at: on(690, 234), scale: 0.81, angle: 1.5 },
  { at: on(748, 233), scale: 0.76, angle: -1 },
];

export const moles: readonly Place[] = [on(428, 178), on(498, 296), on(556, 182), on(622, 288), on(688, 204), on(742, 268)];
export const scratches: readonly (readonly [at: Place, angle: number])[] = [
  [on(470, 234), 10],
  [on(592, 236), -14],
  [on(690, 254), 6],
];
export const dots: readonly Place[] = [on(490, 216), on(646, 232)];
