import { boxAround, type Point } from '../../../engine';

/** `ID` is the number of the stroke that the point belongs to; absent, it is the first. */
export interface StrokePoint extends Point {
  ID?: number;
}

/**
 * A drawing brought to one size, place and number of points, so that it can be compared: x, y and how sharply the pen
 * turned (0 straight on, 1 back), point after point.
 */
export type Cloud = Float64Array;

const SIZE = 32;

export function cloudOf(points: readonly StrokePoint[]): Cloud {
  const even = centred(resample(points));
  return Float64Array.from(even.flatMap(({ x, y }, index) => [x, y, turnAt(even, index)]));
}

/** For each point of two clouds the nearest one of the other: its index, and the way there. */
const nearest = [0, 1].map(() => ({ index: new Uint8Array(SIZE), way: new Float64Array(SIZE) })) as [Nearest, Nearest];

interface Nearest {
  index: Uint8Array;
  way: Float64Array;
}

/** How unlike two clouds are: the way from every point to its counterpart, in the better of the two directions. */
export function distance(one: Cloud, other: Cloud): number {
  const [there, back] = nearest;
  there.way.fill(Infinity);
  back.way.fill(Infinity);
  for (let i = 0; i < SIZE; i++) {
    for (let j = 0; j < SIZE; j++) {
      const x = one[i * 3]! - other[j * 3]!;
      const y = one[i * 3 + 1]! - other[j * 3 + 1]!;
      const turn = one[i * 3 + 2]! - other[j * 3 + 2]!;
      const square = x * x + y * y + turn * turn;
      if (square < there.way[i]!) {
        there.way[i] = square;
        there.index[i] = j;
      }
      if (square < back.way[j]!) {
        back.way[j] = square;
        back.index[j] = i;
      }
    }
  }
  return Math.min(total(there, back), total(back, there));
}

/** All ways there, and the ways back of the points that nobody went to. */
function total(there: Nearest, back: Nearest): number {
  let met = 0;
  let sum = 0;
  for (let i = 0; i < SIZE; i++) {
    sum += Math.sqrt(there.way[i]!);
    met |= 1 << there.index[i]!;
  }
  for (let i = 0; i < SIZE; i++) if (!(met & (1 << i))) sum += Math.sqrt(back.way[i]!);
  return sum;
}

/** Spreads the points evenly along the strokes; the jump from one stroke to the next has no length. */
function resample(points: readonly StrokePoint[]): Point[] {
  const step = pathLength(points) / (SIZE - 1);
  const even: Point[] = [{ x: points[0]!.x, y: points[0]!.y }];
  let walked = 0;
  for (let i = 1; i < points.length && step > 0; i++) {
    let from: Point = points[i - 1]!;
    const to = points[i]!;
    if (!sameStroke(points[i - 1]!, to)) continue;
    let left = Math.hypot(to.x - from.x, to.y - from.y);
    while (walked + left >= step && even.length < SIZE) {
      const part = (step - walked) / left;
      from = { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part };
      even.push(from);
      left = Math.hypot(to.x - from.x, to.y - from.y);
      walked = 0;
    }
    walked += left;
  }
  // Rounding may lose the last point, and a drawing without length has only one.
  while (even.length < SIZE) even.push({ x: points.at(-1)!.x, y: points.at(-1)!.y });
  return even;
}

function pathLength(points: readonly StrokePoint[]): number {
  let length = 0;
  for (let i = 1; i < points.length; i++) {
    const [from, to] = [points[i - 1]!, points[i]!];
    if (sameStroke(from, to)) length += Math.hypot(to.x - from.x, to.y - from.y);
  }
  return length;
}

function sameStroke(one: StrokePoint, other: StrokePoint): boolean {
  return (one.ID ?? 0) === (other.ID ?? 0);
}

/** Scaled so that the longer side is 1, with the middle of all points at the origin. */
function centred(points: readonly Point[]): Point[] {
  const { width, height } = boxAround(points);
  const side = Math.max(width, height) || 1;
  const mean = (axis: 'x' | 'y') => points.reduce((sum, point) => sum + point[axis], 0) / points.length;
  const [middleX, middleY] = [mean('x'), mean('y')];
  return points.map(({ x, y }) => ({ x: (x - middleX) / side, y: (y - middleY) / side }));
}

function turnAt(points: readonly Point[], index: number): number {
  const [before, here, after] = [points[index - 1], points[index]!, points[index + 1]];
  if (!before || !after) return 0;
  const [inX, inY, outX, outY] = [here.x - before.x, here.y - before.y, after.x - here.x, after.y - here.y];
  const lengths = Math.hypot(inX, inY) * Math.hypot(outX, outY);
  if (lengths === 0) return 0;
  return Math.acos(Math.min(1, Math.max(-1, (inX * outX + inY * outY) / lengths))) / Math.PI;
}
