import type { Box, Point, Strokes } from '../../../engine';

/** Of a layer's points, every second one across and down is looked at: the share is the same. */
export const EVERY = 2;
/** Holes smaller than this many points belong to the thing that the layer lies on. */
const COARSE = 10;

const [EMPTY, THERE, CROSSED] = [0, 1, 2];

/**
 * What there is to see of a layer while it is whole, and how much of that tools have crossed. Counting along while they
 * move costs next to nothing, and the answer is there when one is let go; reading pixels back then would hold up the
 * very frame in which the player is rewarded.
 */
export class Coverage {
  readonly whole: number;
  private crossed = 0;
  /** The strokes that were counted. */
  private counted = 0;
  private clearings = 0;
  private readonly columns: number;
  private readonly rows: number;
  private readonly points: Uint8Array;
  private readonly shape: Uint8Array;
  private readonly shapeColumns: number;

  /** `pixels` are those of every second column and row. */
  constructor(
    pixels: Uint8Array,
    private readonly box: Box,
  ) {
    this.columns = Math.ceil(Math.floor(box.width) / EVERY);
    this.rows = Math.ceil(Math.floor(box.height) / EVERY);
    this.shapeColumns = Math.ceil(this.columns / COARSE);
    this.shape = new Uint8Array(this.shapeColumns * Math.ceil(this.rows / COARSE));
    const words = new Uint32Array(pixels.buffer);
    this.points = new Uint8Array(words.length);
    let whole = 0;
    for (let index = 0; index < words.length; index++) {
      if (words[index] === 0) continue;
      this.points[index] = THERE!;
      this.shape[this.shapeIndex(index % this.columns, Math.floor(index / this.columns))] = 1;
      whole += 1;
    }
    this.whole = whole;
  }

  /** How much of it strokes have crossed, from 0 to 1; not a number when there is nothing to cross. */
  share(strokes: Strokes): number {
    this.follow(strokes);
    return this.crossed / this.whole;
  }

  /** Takes in what was drawn since. */
  follow(strokes: Strokes): void {
    if (strokes.clearings !== this.clearings) this.startAfresh();
    this.clearings = strokes.clearings;
    for (; this.counted < strokes.count; this.counted++) this.cross(strokes, this.counted);
  }

  /** Whether a point of the layer lies on the thing; without anything to see, all do. */
  holds({ x, y }: Point): boolean {
    if (this.whole === 0) return true;
    const [column, row] = [this.columnAt(x), this.rowAt(y)];
    return column >= 0 && row >= 0 && column < this.columns && row < this.rows && this.shape[this.shapeIndex(column, row)] === 1;
  }

  /** Whether it lies there, or between two parts of the thing: what is dirty here and there is dirty. */
  spans({ x, y }: Point): boolean {
    if (this.whole === 0) return true;
    const [column, row] = [Math.floor(this.columnAt(x) / COARSE), Math.floor(this.rowAt(y) / COARSE)];
    const { shape, shapeColumns: columns } = this;
    if (column < 0 || row < 0 || column >= columns || row >= shape.length / columns) return false;
    const isBetween = (line: Uint8Array, at: number): boolean => line.indexOf(1) <= at && line.lastIndexOf(1) >= at && line.includes(1);
    const across = shape.subarray(row * columns, (row + 1) * columns);
    return (
      isBetween(across, column) ||
      isBetween(
        shape.filter((_, index) => index % columns === column),
        row,
      )
    );
  }

  private startAfresh(): void {
    const { points } = this;
    for (let index = 0; index < points.length; index++) if (points[index] !== EMPTY) points[index] = THERE!;
    this.counted = this.crossed = 0;
  }

  private cross(strokes: Strokes, stroke: number): void {
    const { points, columns, rows, box } = this;
    const { x, y } = strokes.middle(stroke);
    const reach = strokes.reach(stroke);
    const firstRow = Math.max(0, this.rowAt(y + reach));
    const lastRow = Math.min(rows - 1, this.rowAt(y - reach));
    const firstColumn = Math.max(0, this.columnAt(x - reach));
    const lastColumn = Math.min(columns - 1, this.columnAt(x + reach));
    for (let row = firstRow; row <= lastRow; row++) {
      const up = box.y + box.height - row * EVERY - 0.5;
      for (let column = firstColumn; column <= lastColumn; column++) {
        const index = row * columns + column;
        if (points[index] !== THERE || !strokes.covers(stroke, box.x + column * EVERY + 0.5, up)) continue;
        points[index] = CROSSED!;
        this.crossed += 1;
      }
    }
  }

  private columnAt(x: number): number {
    return Math.floor((x - this.box.x) / EVERY);
  }
  private rowAt(y: number): number {
    return Math.floor((this.box.y + this.box.height - y) / EVERY);
  }
  private shapeIndex(column: number, row: number): number {
    return Math.floor(row / COARSE) * this.shapeColumns + Math.floor(column / COARSE);
  }
}
