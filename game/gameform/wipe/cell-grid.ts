import type { Box } from '../../../engine';

/** Square cells over a centred rectangle, from its lower left corner; the last column and row may stick out of it. */
export class CellGrid {
  private readonly hit: Uint8Array;
  private readonly columns: number;
  private readonly rows: number;
  private readonly left: number;
  private readonly bottom: number;
  private hits = 0;

  constructor(
    private readonly size: number,
    width: number,
    height: number,
  ) {
    this.columns = Math.ceil(width / size);
    this.rows = Math.ceil(height / size);
    this.left = -width / 2;
    this.bottom = -height / 2;
    this.hit = new Uint8Array(this.columns * this.rows);
  }

  /** A whole percentage, rounded up. Without cells it is not a number, which passes no test. */
  get progress(): number {
    return Math.ceil((this.hits * 100) / this.hit.length);
  }

  /** Hits the cell around a point; a point on a border lies in none. */
  hitPoint(x: number, y: number): boolean {
    const column = (x - this.left) / this.size;
    const row = (y - this.bottom) / this.size;
    if (Number.isInteger(column) || Number.isInteger(row)) return false;
    return this.take(Math.floor(column), Math.floor(row));
  }

  /** Hits every cell that has a side which the segment crosses: within one cell it hits nothing. */
  hitSegment(fromX: number, fromY: number, toX: number, toY: number): boolean {
    const { size, left, bottom } = this;
    const firstColumn = Math.max(0, Math.ceil((Math.min(fromX, toX) - left) / size) - 1);
    const lastColumn = Math.min(this.columns - 1, Math.floor((Math.max(fromX, toX) - left) / size));
    const firstRow = Math.max(0, Math.ceil((Math.min(fromY, toY) - bottom) / size) - 1);
    const lastRow = Math.min(this.rows - 1, Math.floor((Math.max(fromY, toY) - bottom) / size));
    let fresh = false;
    for (let column = firstColumn; column <= lastColumn; column++) {
      const x = left + column * size;
      for (let row = firstRow; row <= lastRow; row++) {
        const y = bottom + row * size;
        const crosses =
          meets(fromX, fromY, toX, toY, x, y, size) ||
          meets(fromX, fromY, toX, toY, x + size, y, size) ||
          meets(fromY, fromX, toY, toX, y, x, size) ||
          meets(fromY, fromX, toY, toX, y + size, x, size);
        if (crosses && this.take(column, row)) fresh = true;
      }
    }
    return fresh;
  }

  /** The cells that are still to be hit. */
  get missed(): readonly Box[] {
    const { size, left, bottom, columns } = this;
    return [...this.hit].flatMap((hit, index) =>
      hit ? [] : { x: left + (index % columns) * size, y: bottom + Math.floor(index / columns) * size, width: size, height: size },
    );
  }

  /** Calls back with the lower left corner of every cell that was hit. */
  forEachHit(callback: (x: number, y: number, size: number) => void): void {
    this.hit.forEach((hit, index) => {
      if (hit)
        callback(this.left + (index % this.columns) * this.size, this.bottom + Math.floor(index / this.columns) * this.size, this.size);
    });
  }

  private take(column: number, row: number): boolean {
    if (column < 0 || row < 0 || column >= this.columns || row >= this.rows) return false;
    const index = row * this.columns + column;
    if (this.hit[index]) return false;
    this.hit[index] = 1;
    this.hits += 1;
    return true;
  }
}

/** Whether a segment meets the side at `x` that goes from `y` up by `size`. With x and y exchanged, a level side. */
function meets(fromX: number, fromY: number, toX: number, toY: number, x: number, y: number, size: number): boolean {
  if (fromX === toX) return false;
  const part = (x - fromX) / (toX - fromX);
  if (part < 0 || part > 1) return false;
  const crossing = fromY + (toY - fromY) * part;
  return crossing >= y && crossing <= y + size;
}
