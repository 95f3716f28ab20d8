import type { Place } from '../../../engine';

/** Its half width at each height, from its foot up: the glass is as thick as the lines are apart. */
const OUTER = [
  [140, 0],
  [160, 18],
  [160, 286],
  [150, 314],
  [112, 346],
  [108, 384],
] as const;
const INNER = [
  [99, 384],
  [101, 344],
  [136, 312],
  [148, 284],
  [148, 30],
  [132, 14],
] as const;

/** Round the glass, its right side up to the rim, then down the inside, and the same back on the left. */
const right = [...OUTER, ...INNER];
export const glass: readonly Place[] = [...right, ...[...right].reverse().map(([x, y]) => [-x, y] as const)];

export const JAR = { at: [-212, -236] as Place, width: 320, height: 390, mouth: 384 };
/** Fruit comes from here, above the mouth. */
export const DROP = 66;
/** Just as wide as the jar: what falls beside it falls down. */
export const STOOL = { at: [-212, -250] as Place, width: 290, height: 24 };
export const FLOOR = { at: [0, -356] as Place, width: 2600, height: 40 };
/** Before the cat, on its shelf. */
export const ORANGE: Place = [-428, 101];
