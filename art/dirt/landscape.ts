import { dice, type Roll } from '../dice';
import type { Point } from '../style';

/** An oval that has to stay free. */
export type Spare = readonly [x: number, y: number, halfWidth: number, halfHeight: number];

export interface Ground {
  width: number;
  height: number;
  seed: number;
  /** Of a lump, in units. */
  size: number;
  /** How much longer than wide lumps are, and where they lean. */
  stretch?: number;
  turn?: number;
  spares?: readonly Spare[];
}

/** Of a grid over the picture, in units: finer than any lump. */
const MESH = 7;
/** How far it reaches beyond the picture, in meshes: no edge of a patch is seen there. */
const MARGIN = 5;
/** Where a spared place ends, lumps grow again within this part of its size. */
const SHORE = 0.35;

/**
 * How high dirt lies at every place. Its contour lines are the edges of patches: the higher the line, the smaller they are,
 * each within what it was before. So a thing gets cleaner without a spot coming where none has been.
 */
export class Landscape {
  readonly columns: number;
  readonly rows: number;
  private readonly heights: Float32Array;
  private readonly sorted: Float32Array;

  constructor(private readonly ground: Ground) {
    const { width, height } = ground;
    this.columns = Math.ceil(width / MESH) + 1 + 2 * MARGIN;
    this.rows = Math.ceil(height / MESH) + 1 + 2 * MARGIN;
    this.heights = new Float32Array(this.columns * this.rows);
    this.pile();
    this.spare();
    this.sorted = this.heights.filter((_, index) => !this.isOutside(index)).sort();
  }

  /** The contour line that has so much of the picture above it. */
  lineFor(share: number): number {
    const { sorted } = this;
    return Math.max(sorted[Math.floor((1 - share) * (sorted.length - 1))]!, 0.02);
  }

  heightAt(x: number, y: number): number {
    return this.heights[(Math.round(y / MESH) + MARGIN) * this.columns + Math.round(x / MESH) + MARGIN] ?? 0;
  }

  /** The closed lines at this height, each in steps of about a mesh; what is higher lies to their left. */
  contours(line: number): Point[][] {
    const { columns, rows, heights } = this;
    const next = new Map<number, number>();
    const places = new Map<number, Point>();
    const crossing = (from: number, to: number): number => {
      const first = Math.min(from, to);
      const id = first * 2 + (Math.abs(from - to) === 1 ? 0 : 1);
      const part = (line - heights[from]!) / (heights[to]! - heights[from]!);
      const at = (index: number, axis: 0 | 1) => ((axis === 0 ? index % columns : Math.floor(index / columns)) - MARGIN) * MESH;
      places.set(id, [at(from, 0) + (at(to, 0) - at(from, 0)) * part, at(from, 1) + (at(to, 1) - at(from, 1)) * part]);
      return id;
    };
    for (let row = 0; row < rows - 1; row++) {
      for (let column = 0; column < columns - 1; column++) {
        const corner = row * columns + column;
        const around = [corner, corner + 1, corner + columns + 1, corner + columns];
        const isHigh = around.map((index) => heights[index]! > line);
        for (let side = 0; side < 4; side++) {
          if (isHigh[side] || !isHigh[(side + 1) % 4]) continue;
          let out = (side + 1) % 4;
          while (isHigh[(out + 1) % 4]) out = (out + 1) % 4;
          next.set(crossing(around[side]!, around[(side + 1) % 4]!), crossing(around[out]!, around[(out + 1) % 4]!));
        }
      }
    }
    return loops(next).map((loop) => loop.map((id) => places.get(id)!));
  }

  private isOutside(index: number): boolean {
    const [column, row] = [index % this.columns, Math.floor(index / this.columns)];
    return Math.min(column, row, this.columns - 1 - column, this.rows - 1 - row) < MARGIN;
  }

  /** Round lumps of many sizes that melt into each other, and small ones that make their edges lively. */
  private pile(): void {
    const { size, seed } = this.ground;
    this.strew(size, 1, dice(seed));
    this.strew(size * 0.42, 0.3, dice(seed + 0.5));
  }

  private strew(size: number, height: number, roll: Roll): void {
    const { ground, heights } = this;
    const { stretch = 1, turn = 0 } = ground;
    const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
    const step = size * 0.55;
    for (let y = -size; y < ground.height + size; y += step) {
      for (let x = -size; x < ground.width + size; x += step) {
        const [middleX, middleY] = [x + roll(-0.6, 0.6) * step, y + roll(-0.6, 0.6) * step];
        const [reach, weight] = [size * roll(0.5, 1.2), height * roll(0.1, 1)];
        this.eachWithin(middleX, middleY, reach * Math.max(stretch, 1), (index, dx, dy) => {
          const across = (dx * cos + dy * sin) / reach;
          const along = (dy * cos - dx * sin) / reach / stretch;
          const near = 1 - across * across - along * along;
          if (near > 0) heights[index]! += weight * near * near;
        });
      }
    }
  }

  private spare(): void {
    for (const [x, y, halfWidth, halfHeight] of this.ground.spares ?? []) {
      const reach = Math.max(halfWidth, halfHeight) * (1 + SHORE);
      this.eachWithin(x, y, reach * 1.2, (index, dx, dy) => {
        // A clean circle would look like a hole in a stencil.
        const angle = Math.atan2(dy, dx);
        const bay = 1 + 0.1 * Math.sin(3 * angle + x) + 0.08 * Math.sin(5 * angle + y);
        const away = (Math.hypot(dx / halfWidth, dy / halfHeight) - bay) / SHORE;
        this.heights[index]! *= Math.min(Math.max(away, 0), 1);
      });
    }
  }

  private eachWithin(x: number, y: number, reach: number, visit: (index: number, dx: number, dy: number) => void): void {
    const { columns, rows } = this;
    const clamp = (value: number, last: number) => Math.min(Math.max(Math.round(value / MESH) + MARGIN, 1), last);
    for (let row = clamp(y - reach, rows - 2); row <= clamp(y + reach, rows - 2); row++) {
      for (let column = clamp(x - reach, columns - 2); column <= clamp(x + reach, columns - 2); column++) {
        visit(row * columns + column, (column - MARGIN) * MESH - x, (row - MARGIN) * MESH - y);
      }
    }
  }
}

function loops(next: Map<number, number>): number[][] {
  const found: number[][] = [];
  for (const start of next.keys()) {
    const loop: number[] = [];
    for (let at: number | undefined = start; at !== undefined && next.has(at);) {
      loop.push(at);
      const following: number = next.get(at)!;
      next.delete(at);
      at = following;
    }
    if (loop.length > 5) found.push(loop);
  }
  return found;
}
