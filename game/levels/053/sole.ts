/** The foot as one looks at its sole. All places are from the upper left of its picture. */
export const FOOT = { width: 440, height: 600 } as const;

/** From the big toe to the little one; a half of each one's size. */
export const toes = [
  { x: 350, y: 96, across: 57, up: 66 },
  { x: 259, y: 78, across: 37, up: 47 },
  { x: 192, y: 98, across: 33, up: 43 },
  { x: 133, y: 129, across: 30, up: 39 },
  { x: 81, y: 173, across: 28, up: 34 },
] as const;

/** How far a nail that nobody has cut looks over its toe. */
export const NAIL = 34;

/** The spots that need care. */
export const spots = {
  ball: [128, 256],
  rough: [314, 248],
  heel: [232, 510],
} as const;

/** From the middle of the foot. */
export const onFoot = ([x, y]: readonly [number, number]): [number, number] => [x - FOOT.width / 2, FOOT.height / 2 - y];
