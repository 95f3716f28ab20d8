import { boxAround, type Point } from '../../../engine';
import { drawn } from '../recognizer/curve';
import { neatDigits } from './neat-digits';

export type Line = readonly Point[];

/** Points of each line, so that any can pass into any other. */
const POINTS = 24;
/** A ring may begin anywhere: so many places are tried. */
const STARTS = 8;
const MIDDLE = { x: 36, y: 50 };

/** Where a neat digit stands: its middle, and its height in hundreds. */
export interface Place {
  at: Point;
  scale: number;
}

/** Spreads its points along the whole line. */
export function evenly(points: Line): Point[] {
  const ways = points.map((point, index) => (index === 0 ? 0 : Math.hypot(point.x - points[index - 1]!.x, point.y - points[index - 1]!.y)));
  const whole = ways.reduce((sum, way) => sum + way, 0);
  let [index, walked] = [1, 0];
  return Array.from({ length: POINTS }, (_, place) => {
    const goal = (whole * place) / (POINTS - 1);
    while (index < points.length - 1 && walked + ways[index]! < goal) walked += ways[index++]!;
    const [from, to] = [points[index - 1]!, points[index]!];
    const part = ways[index]! === 0 ? 0 : Math.min(1, (goal - walked) / ways[index]!);
    return { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part };
  });
}

/** Where something was written, as the place of a neat digit. */
export function placeOf(strokes: readonly Line[]): Place {
  const { x, y, width, height } = boxAround(strokes.flat());
  return { at: { x: x + width / 2, y: y + height / 2 }, scale: Math.max(width, height) / 100 };
}

export const put = (line: Line, { at, scale }: Place): Point[] =>
  line.map(({ x, y }) => ({ x: at.x + (x - MIDDLE.x) * scale, y: at.y + (y - MIDDLE.y) * scale }));

/** For each written stroke the line of the neat digit that it becomes, point by point on the shortest way. */
export function neatLines(digit: string, strokes: readonly Line[]): Line[] {
  const place = placeOf(strokes);
  const ways = (neatDigits[digit] ?? []).map((path) => drawn(path).map(evenly));
  const way = ways.find(({ length }) => length === strokes.length) ?? ways[0] ?? [];
  // Some put the hat of a 5 on first.
  const orders = [way, [...way].reverse()].map((lines) => strokes.map((stroke, index) => inStep(lines[index] ?? lines[0]!, stroke, place)));
  return least(orders, (lines) => lines.reduce((sum, line, index) => sum + away(put(line, place), strokes[index]!), 0));
}

function inStep(line: Line, stroke: Line, place: Place): Line {
  const [first, last] = [line[0]!, line.at(-1)!];
  const isRing = Math.hypot(first.x - last.x, first.y - last.y) < 1;
  const starts = Array.from({ length: isRing ? STARTS : 1 }, (_, index) => Math.round((index * (POINTS - 1)) / STARTS));
  const turned = starts.map((start) => (start === 0 ? line : [...line.slice(start, -1), ...line.slice(0, start + 1)]));
  return least([...turned, ...turned.map((one) => [...one].reverse())], (one) => away(put(one, place), stroke));
}

const away = (one: Line, other: Line): number =>
  one.reduce((sum, { x, y }, index) => sum + Math.hypot(x - other[index]!.x, y - other[index]!.y), 0);

function least<Item>(items: readonly Item[], cost: (item: Item) => number): Item {
  return items.reduce<{ item: Item; cost: number }>((best, item) => (cost(item) < best.cost ? { item, cost: cost(item) } : best), {
    item: items[0]!,
    cost: Infinity,
  }).item;
}
