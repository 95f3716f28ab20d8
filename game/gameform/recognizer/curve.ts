import type { Point } from '../../../engine';
import type { StrokePoint } from './cloud';

interface Knot extends Point {
  isCorner?: boolean;
}

/**
 * The strokes of a drawing that is written as text: "0,75 30,100! 30,0 | 10,50 50,50". The pen goes smoothly through
 * the points, turns sharply at those with "!" and is lifted at "|".
 */
export function drawn(text: string): StrokePoint[][] {
  return text.split(' | ').map((stroke, ID) => smooth(stroke.split(' ').map(knot)).map((point) => ({ ...point, ID })));
}

function knot(text: string): Knot {
  const [x, y] = text.replace('!', '').split(',').map(Number) as [number, number];
  return { x, y, isCorner: text.endsWith('!') };
}

/** A round line through all points, with `steps` pieces from one to the next. */
export function smooth(knots: readonly Knot[], steps = 6): Point[] {
  const line: Point[] = [];
  for (let i = 0; i + 1 < knots.length; i++) {
    const [from, to] = [knots[i]!, knots[i + 1]!];
    const before = from.isCorner ? from : (knots[i - 1] ?? from);
    const after = to.isCorner ? to : (knots[i + 2] ?? to);
    for (let step = 0; step < steps; step++) {
      const t = step / steps;
      line.push({ x: between(t, before.x, from.x, to.x, after.x), y: between(t, before.y, from.y, to.y, after.y) });
    }
  }
  const { x, y } = knots.at(-1)!;
  return [...line, { x, y }];
}

/** The value at `t` between `a` and `b`, on a curve whose direction at each end follows the neighbours. */
function between(t: number, before: number, a: number, b: number, after: number): number {
  const start = (b - before) / 2;
  const end = (after - a) / 2;
  return a + t * (start + t * (3 * (b - a) - 2 * start - end + t * (2 * (a - b) + start + end)));
}
