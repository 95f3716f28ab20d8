/** Width and height of the paw's picture. All places are seen from its upper left corner. */
export const size = [572, 620] as const;

/** Their middles. */
export const toes = [
  [101, 231],
  [216, 143],
  [356, 143],
  [471, 231],
] as const;
const toe = 74;
const heel = { x: 286, y: 345, halfWidth: 188, halfHeight: 138 };

/** Hair and foam reach this far: over toes and heel, and a little beyond. */
export const isOnPaw = (x: number, y: number): boolean =>
  toes.some(([toeX, toeY]) => Math.hypot(x - toeX, y - toeY) < toe) ||
  Math.hypot((x - heel.x) / heel.halfWidth, (y - heel.y) / heel.halfHeight) < 1;
