import type { Point } from '../../../engine';

/** A point of the curve, and how far it is from the one before. */
export interface Sample extends Point {
  length: number;
}

/** By the number of control points. */
const WEIGHTS = [[], [1], [1, 1], [1, 2, 1], [1, 3, 3, 1]] as const;

/** A curve by one to four control points; any more have no say. */
export class Bezier {
  totalLength = 0;
  private readonly samples: Sample[] = [];
  private readonly weights: readonly number[];

  constructor(private readonly points: readonly Point[]) {
    this.weights = WEIGHTS[Math.min(points.length, 4)]!;
  }

  /** So many pieces, and both ends. The list is the same one each time, filled anew. */
  getPoints(count = 200): readonly Sample[] {
    const { samples } = this;
    samples.length = 0;
    this.totalLength = 0;
    for (let index = 0; index <= count; index++) {
      const { x, y } = this.at(index / count || 0);
      const before = samples.at(-1);
      const length = before ? Math.hypot(x - before.x, y - before.y) : 0;
      samples.push({ x, y, length });
      this.totalLength += length;
    }
    return samples;
  }

  /** As its samples were last taken. */
  getCurveLength(): number {
    return this.totalLength;
  }

  private at(part: number): Point {
    const { points, weights } = this;
    const place = { x: 0, y: 0 };
    for (const [index, weight] of weights.entries()) {
      const share = weight * (1 - part) ** (weights.length - 1 - index) * part ** index;
      place.x += points[index]!.x * share;
      place.y += points[index]!.y * share;
    }
    return place;
  }
}
