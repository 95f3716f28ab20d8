import type { Node, Point } from '../../../engine';

const COLUMNS = 8;
const ROWS = 7;

export interface Hole {
  vec: Point;
  /** Its centre, as the pegs see it. */
  pos: Point;
  /** The peg that stands in it. */
  bindNode: Node | null;
}

/** The holes of a pegboard by "column-row", row by row from the lower left. */
export function holesOf({ width, height }: Node): Record<string, Hole> {
  const holes: Record<string, Hole> = {};
  for (let row = 0; row < ROWS; row++) {
    for (let column = 0; column < COLUMNS; column++) {
      const pos = { x: column * (width / 8 + 6.2) - width / 2 + 15.5, y: row * (height / 8 + 15) - height / 2 + 15 };
      holes[`${column}-${row}`] = { vec: { x: column, y: row }, pos, bindNode: null };
    }
  }
  return holes;
}

/** A peg finds a hole from a little way off. */
export const isWithinReach = ({ x, y, width, height }: Node, { pos }: Hole): boolean =>
  Math.abs(x - pos.x) < width && Math.abs(y - pos.y) < height;
