/** Left, top, width and height of each part in the drawing of the whole motorcycle, which is 620 × 420 units. */
export const boxes = {
  rearWheel: [36, 206, 188, 188],
  frontWheel: [396, 206, 188, 188],
  frame: [92, 92, 352, 262],
  fork: [404, 84, 104, 236],
  engine: [226, 190, 150, 158],
  fender: [8, 178, 204, 104],
  mudguard: [388, 178, 216, 104],
  seat: [104, 132, 194, 66],
  sideCover: [190, 194, 92, 88],
  tank: [258, 98, 178, 104],
  exhaust: [56, 252, 300, 106],
  windscreen: [430, 26, 84, 106],
  handlebar: [362, 36, 104, 92],
  dashboard: [404, 88, 64, 64],
  headlight: [448, 120, 60, 60],
  rearLight: [4, 216, 60, 60],
} as const satisfies Record<string, readonly [number, number, number, number]>;

export type Part = keyof typeof boxes;

/** How large it stands in the level, and where its middle is. */
export const SCALE = 0.88;
export const middle = [-40, 18] as const;
const drawing = [620, 420] as const;

/** From the middle of the motorcycle, for a point of its drawing. */
export const onBike = (x: number, y: number): [number, number] => [(x - drawing[0] / 2) * SCALE, (drawing[1] / 2 - y) * SCALE];

/** The middle of a part in the level. */
export function placeOf(part: Part): [number, number] {
  const [left, top, width, height] = boxes[part];
  const [x, y] = onBike(left + width / 2, top + height / 2);
  return [middle[0] + x, middle[1] + y];
}
