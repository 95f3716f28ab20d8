import { boxAround, type Box, type Point, type Strokes } from '../../../engine';
import { pointInBox } from '../../core/common/geometry';
import { clumps, neighbours } from './clumps';

/** Of a layer's points, every second one across and down is looked at: the share is the same. */
export const EVERY = 2;
/** Holes smaller than this many points belong to the thing that the layer lies on. */
const COARSE = 10;
/** Units across such a cell, and the share of its points that somebody sees. */
const CELL = COARSE * EVERY;
const SEEN = 0.15;
/** A piece is worth showing from this share of the largest one on. */
const COUNTS = 0.25;
/** What fills less of its box than this is a border, not a piece. */
const FILLS = 0.45;
/** Nobody sees what is paler than this share of the strongest point: the soft end of a shadow, a breath of dust. */
const FAINT = 0.1;
/** Pieces smaller than this share of the whole can't hold themselves up. */
const HOLDS = 0.08;

const [EMPTY, THERE, CROSSED] = [0, 1, 2] as const;

/**
 * What there is to see of a layer while it is whole, and how much of that tools have crossed. Counting along while they
 * move costs next to nothing, and the answer is there when one is let go; reading pixels back then would hold up the
 * very frame in which the player is rewarded.
 */
export class Coverage {
  readonly whole: number;
  private crossed = 0;
  /** Where tools must not go: what is left there counts for no piece. */
  spared: readonly Box[] = [];
  /** The strokes that were counted. */
  private counted = 0;
  private clearings = 0;
  private readonly columns: number;
  private readonly rows: number;
  private readonly points: Uint8Array;
  private readonly shapeColumns: number;
  /** Points of each coarse cell: all that there are, and those that are still to be crossed. */
  private readonly full: Uint8Array;
  private readonly rest: Uint8Array;
  /** Cells that hang on something while it is whole. */
  private held: ReadonlySet<number> | null = null;

  /** `pixels` are those of every second column and row. */
  constructor(
    pixels: Uint8Array,
    private readonly box: Box,
  ) {
    this.columns = Math.ceil(Math.floor(box.width) / EVERY);
    this.rows = Math.ceil(Math.floor(box.height) / EVERY);
    this.shapeColumns = Math.ceil(this.columns / COARSE);
    this.full = new Uint8Array(this.shapeColumns * Math.ceil(this.rows / COARSE));
    this.points = new Uint8Array(pixels.length / 4);
    const opacityAt = (index: number): number => pixels[index * 4 + 3]!;
    let strongest = 0;
    for (let index = 0; index < this.points.length; index++) strongest = Math.max(strongest, opacityAt(index));
    let whole = 0;
    for (let index = 0; index < this.points.length; index++) {
      if (opacityAt(index) <= strongest * FAINT) continue;
      this.points[index] = THERE;
      this.full[this.shapeIndex(index % this.columns, Math.floor(index / this.columns))]! += 1;
      whole += 1;
    }
    this.whole = whole;
    this.rest = this.full.slice();
  }

  get isBegun(): boolean {
    return this.crossed > 0;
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
    return column >= 0 && row >= 0 && column < this.columns && row < this.rows && this.full[this.shapeIndex(column, row)]! > 0;
  }

  /** Whether it lies there, or between two parts of the thing: what is dirty here and there is dirty. */
  spans({ x, y }: Point): boolean {
    if (this.whole === 0) return true;
    const [column, row] = [Math.floor(this.columnAt(x) / COARSE), Math.floor(this.rowAt(y) / COARSE)];
    const isTowards = (right: number, down: number): boolean => this.hasShape(column, row, right, down);
    return (isTowards(-1, 0) && isTowards(1, 0)) || (isTowards(0, -1) && isTowards(0, 1));
  }

  /** What is still to be crossed: the boxes of its larger pieces, the largest first. */
  get pieces(): Box[] {
    const { spared } = this;
    const rest = this.rest.map((count, cell) => (spared.some((box) => pointInBox(this.middleOf(cell), box)) ? 0 : count));
    const clumps = this.clumpsIn(rest);
    const found = this.isBegun ? clumps.flatMap((cells) => this.inParts(cells)) : clumps;
    found.sort((one, other) => sizeIn(rest, other) - sizeIn(rest, one));
    return found.filter((cells) => sizeIn(rest, cells) > sizeIn(rest, found[0]!) * COUNTS).map((cells) => this.boxAround(cells));
  }

  /** A border left around a thing lies everywhere and nowhere: it is cut up until each part fills its box. */
  private inParts(cells: readonly number[]): (readonly number[])[] {
    const { x, y, width, height } = this.boxAround(cells);
    if (cells.length * CELL ** 2 >= width * height * FILLS) return [cells];
    const isFirst = (cell: number): boolean => {
      const middle = this.middleOf(cell);
      return width > height ? middle.x < x + width / 2 : middle.y < y + height / 2;
    };
    return [cells.filter(isFirst), cells.filter((cell) => !isFirst(cell))].flatMap((half) => this.inParts(half));
  }

  private boxAround(cells: readonly number[]): Box {
    const { x, y, width, height } = boxAround(cells.map((cell) => this.middleOf(cell)));
    return { x: x - CELL / 2, y: y - CELL / 2, width: width + CELL, height: height + CELL };
  }

  /** Where strokes have left crumbs that hung on the rest, and now hang on nothing. */
  get crumbs(): Point[] {
    const { rest, full } = this;
    this.held ??= this.heldIn(full);
    const held = this.heldIn(rest);
    const isCut = (cell: number): boolean => this.around(cell).some((one) => rest[one]! < full[one]!);
    return [...this.held].filter((cell) => rest[cell]! > 0 && !held.has(cell) && isCut(cell)).map((cell) => this.middleOf(cell));
  }

  /** From a coarse cell on, in one direction. */
  private hasShape(column: number, row: number, right: number, down: number): boolean {
    const { full, shapeColumns: columns } = this;
    for (; column >= 0 && column < columns && row >= 0 && row * columns < full.length; column += right, row += down)
      if (full[row * columns + column]! > 0) return true;
    return false;
  }

  private clumpsIn(grid: Uint8Array): number[][] {
    return clumps(grid, this.shapeColumns, SEEN * COARSE ** 2);
  }

  /** Cells of large pieces, and what lies next to them. */
  private heldIn(grid: Uint8Array): Set<number> {
    const large = this.clumpsIn(grid).filter((cells) => sizeIn(grid, cells) >= this.whole * HOLDS);
    return new Set(large.flat().flatMap((cell) => this.around(cell)));
  }

  private around(cell: number): number[] {
    return neighbours(cell, this.shapeColumns, this.full.length);
  }

  private middleOf(cell: number): Point {
    const [column, row] = [cell % this.shapeColumns, Math.floor(cell / this.shapeColumns)];
    return { x: this.box.x + (column + 0.5) * CELL, y: this.box.y + this.box.height - (row + 0.5) * CELL };
  }

  private startAfresh(): void {
    const { points } = this;
    this.rest.set(this.full);
    for (let index = 0; index < points.length; index++) if (points[index] !== EMPTY) points[index] = THERE;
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
        points[index] = CROSSED;
        this.rest[this.shapeIndex(column, row)]! -= 1;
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

const sizeIn = (grid: Uint8Array, cells: readonly number[]): number => cells.reduce((sum, cell) => sum + grid[cell]!, 0);
