import type { Point } from '../../../engine';

/** `ID` is the number of the stroke that the point belongs to; absent, it is the first. */
export interface StrokePoint extends Point {
  ID?: number;
}

/** A point of a cloud, with how sharply the pen turned there: 0 straight on, 1 back. */
interface CloudPoint extends Point {
  turn: number;
}

/** A drawing brought to one size, place and number of points, so that it can be compared. */
export type Cloud = readonly CloudPoint[];

const SIZE = 32;

export function cloudOf(points: readonly StrokePoint[]): Cloud {
  const even = centred(resample(points));
  return even.map((point, index) => ({ ...point, turn: turnAt(even, index) }));
}

/** How unlike two clouds are: the way from every point to its counterpart, in the better of the two directions. */
export function distance(one: Cloud, other: Cloud): number {
  const toOther = one.map((point) => nearest(point, other));
  const toOne = other.map((point) => nearest(point, one));
  return Math.min(total(toOther, toOne), total(toOne, toOther));
}

interface Nearest {
  index: number;
  way: number;
}

function nearest(point: CloudPoint, cloud: Cloud): Nearest {
  let index = 0;
  let least = Infinity;
  for (let i = 0; i < cloud.length; i++) {
    const other = cloud[i]!;
    const square = (point.x - other.x) ** 2 + (point.y - other.y) ** 2 + (point.turn - other.turn) ** 2;
    if (square >= least) continue;
    least = square;
    index = i;
  }
  return { index, way: Math.sqrt(least) };
}

/** All ways there, and the ways back of the points that nobody went to. */
function total(there: readonly Nearest[], back: readonly Nearest[]): number {
  const met = new Set(there.map(({ index }) => index));
  const sum = (ways: readonly Nearest[]) => ways.reduce((all, { way }) => all + way, 0);
  return sum(there) + sum(back.filter((_, index) => !met.has(index)));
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
  const xs = points.map(({ x }) => x);
  const ys = points.map(({ y }) => y);
  const side = Math.max(Math.max(...xs) - Math.min(...xs), Math.max(...ys) - Math.min(...ys)) || 1;
  const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
  const [middleX, middleY] = [mean(xs), mean(ys)];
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
