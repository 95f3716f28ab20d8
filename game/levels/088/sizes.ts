/** The shelves, seen from the middle of the screen. */
export const unit = { left: -420, right: 570, top: 262, frame: 20 } as const;
export const ROW = 118;
export const BOARD = 14;
/** How many compartments each row has. */
const rows = [6, 6, 5] as const;
export const bottom = unit.top - 2 * unit.frame - rows.length * (ROW + BOARD) + BOARD;

interface Compartment {
  /** The middle of its floor. */
  x: number;
  floor: number;
  width: number;
}

export const compartments: readonly Compartment[] = rows.flatMap((columns, row) => {
  const width = (unit.right - unit.left - 2 * unit.frame) / columns;
  const floor = unit.top - unit.frame - row * (ROW + BOARD) - ROW;
  return Array.from({ length: columns }, (_, column) => ({ x: unit.left + unit.frame + (column + 0.5) * width, floor, width }));
});
