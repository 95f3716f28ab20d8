/** A point in some node's space: x to the right, y up. */
export interface Point {
  x: number;
  y: number;
}

/** x' = a·x + c·y + tx, y' = b·x + d·y + ty. */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export function apply(m: Matrix, x: number, y: number): Point {
  return { x: m.a * x + m.c * y + m.tx, y: m.b * x + m.d * y + m.ty };
}

/** Squashed to a line or a point, as by a scale of 0. */
export const isFlat = ({ a, b, c, d }: Matrix): boolean => a * d === b * c;

/** The point that `m` carries to (x, y). A matrix squashed flat has none: its origin is the nearest answer. */
export function applyInverse(m: Matrix, x: number, y: number): Point {
  if (isFlat(m)) return { x: 0, y: 0 };
  const determinant = m.a * m.d - m.b * m.c;
  const dx = x - m.tx;
  const dy = y - m.ty;
  return { x: (m.d * dx - m.c * dy) / determinant, y: (m.a * dy - m.b * dx) / determinant };
}

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The smallest one around all of these points or boxes. */
export function boxAround(things: readonly (Point & Partial<Box>)[]): Box {
  const [x, y] = [Math.min(...things.map((one) => one.x)), Math.min(...things.map((one) => one.y))];
  const right = Math.max(...things.map((one) => one.x + (one.width ?? 0)));
  const top = Math.max(...things.map((one) => one.y + (one.height ?? 0)));
  return { x, y, width: right - x, height: top - y };
}
