import type { Point } from '../../../engine';

type Pair = readonly [x: number, y: number];

const STEPS = 6;

/** A smooth line through the points. One that is given twice is a corner. */
export function curve(points: readonly Pair[]): Point[] {
  const line: Point[] = [];
  for (let i = 0; i + 1 < points.length; i++) {
    const [from, to] = [points[i]!, points[i + 1]!];
    if (isSame(from, to)) continue;
    const [before, after] = [points[i - 1] ?? from, points[i + 2] ?? to];
    for (let step = 0; step < STEPS; step++) {
      const t = step / STEPS;
      line.push({ x: between(t, before[0], from[0], to[0], after[0]), y: between(t, before[1], from[1], to[1], after[1]) });
    }
  }
  const [x, y] = points.at(-1)!;
  line.push({ x, y });
  return line;
}

function isSame(one: Pair, other: Pair): boolean {
  return one[0] === other[0] && one[1] === other[1];
}

/** The value at `t` on the curve from `a` to `b`, whose direction at each end follows the neighbours. */
function between(t: number, before: number, a: number, b: number, after: number): number {
  const start = (b - before) / 2;
  const end = (after - a) / 2;
  return a + t * (start + t * (3 * (b - a) - 2 * start - end + t * (2 * (a - b) + start + end)));
}
