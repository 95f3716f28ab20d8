import type { Point } from '../scene/matrix';

/** Numbers kept of each stroke: centre, half of its long axis as a vector, half its height, its rounding. */
export const STROKE_SIZE = 6;

/** In place of a rounding: the shape is an ellipse. */
const ELLIPSE = -1;

/**
 * Marks drawn on a mask, in its node's space: discs, ellipses, boxes and segments with round ends. All are kept, 24
 * bytes each, so that the drawing can be made again.
 */
export class Strokes {
  records = new Float32Array(STROKE_SIZE * 64);
  count = 0;
  /** How often all were taken away: whoever has counted some begins anew then. */
  clearings = 0;

  constructor(private readonly changed: () => void = () => {}) {}

  disc(x: number, y: number, diameter: number): void {
    this.add(x, y, 0, 0, 0, diameter / 2);
  }

  ellipse(x: number, y: number, width: number, height: number): void {
    this.add(x, y, width / 2, 0, height / 2, ELLIPSE);
  }

  /** Around its centre, with round corners if they have a radius. */
  rectangle(x: number, y: number, width: number, height: number, corner = 0): void {
    this.add(x, y, width / 2 - corner, 0, height / 2 - corner, corner);
  }

  segment(fromX: number, fromY: number, toX: number, toY: number, width: number): void {
    this.add((fromX + toX) / 2, (fromY + toY) / 2, (toX - fromX) / 2, (toY - fromY) / 2, 0, width / 2);
  }

  clear(): void {
    if (this.count === 0) return;
    this.count = 0;
    this.clearings += 1;
    this.changed();
  }

  /** Whether a point lies in a stroke, or no farther than `room` from it. `from` passes over the first ones. */
  holds(x: number, y: number, room = 0, from = 0): boolean {
    for (let index = from; index < this.count; index++) if (this.covers(index, x, y, room)) return true;
    return false;
  }

  middle(index: number): Point {
    return { x: this.records[index * STROKE_SIZE]!, y: this.records[index * STROKE_SIZE + 1]! };
  }

  /** How far a stroke reaches from its middle. */
  reach(index: number): number {
    const at = index * STROKE_SIZE;
    const { records } = this;
    return Math.hypot(records[at + 2]!, records[at + 3]!) + records[at + 4]! + Math.max(0, records[at + 5]!);
  }

  private add(x: number, y: number, axisX: number, axisY: number, halfHeight: number, rounding: number): void {
    const at = this.count * STROKE_SIZE;
    if (at === this.records.length) {
      const longer = new Float32Array(at * 2);
      longer.set(this.records);
      this.records = longer;
    }
    const { records } = this;
    records[at] = x;
    records[at + 1] = y;
    records[at + 2] = axisX;
    records[at + 3] = axisY;
    records[at + 4] = halfHeight;
    records[at + 5] = rounding;
    this.count += 1;
    this.changed();
  }

  covers(index: number, x: number, y: number, room = 0): boolean {
    const { records } = this;
    const at = index * STROKE_SIZE;
    const axisX = records[at + 2]!;
    const axisY = records[at + 3]!;
    const halfHeight = records[at + 4]!;
    const rounding = records[at + 5]!;
    const halfWidth = Math.hypot(axisX, axisY);
    const cos = halfWidth > 0 ? axisX / halfWidth : 1;
    const sin = halfWidth > 0 ? axisY / halfWidth : 0;
    const dx = x - records[at]!;
    const dy = y - records[at + 1]!;
    const along = Math.abs(dx * cos + dy * sin);
    const across = Math.abs(dy * cos - dx * sin);
    if (rounding === ELLIPSE) return (along / (halfWidth + room)) ** 2 + (across / (halfHeight + room)) ** 2 <= 1;
    return Math.hypot(Math.max(0, along - halfWidth), Math.max(0, across - halfHeight)) <= rounding + room;
  }
}
