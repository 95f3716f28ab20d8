import { random, type Point } from '../../engine';
import { drawn } from '../../game/gameform/recognizer/curve';

/** Ranges that one writer's habits and one digit's accidents are drawn from. */
const HAND = {
  /** Height in units. */
  size: [110, 380],
  /** Width to height, times that of the style. */
  aspect: [0.7, 1.35],
  /** Sideways shift per height, and degrees: a right-hander leans to the right. */
  slant: [-0.12, 0.35],
  turn: [-8, 8],
  /** How far each point of the path strays, in its own units. */
  stray: [0, 5],
  /** Units between two reports of the finger: slow and fast. */
  pace: [5, 45],
  /** Units: a child's or a shaky hand. */
  wobble: [0, 3],
  /** Strokes begin and end early or late, as a share of their length. */
  ends: [-0.04, 0.06],
  /** A hurried finger cuts corners: how much of the height it leaves out at each. */
  haste: [0, 0.16],
} as const;

/** Writes a digit's path as one person does: the points that a touch screen would report, stroke by stroke. */
export type Hand = (path: string) => Point[][];

/** Somebody, none like the one before. */
export function someone(): Hand {
  const size = pick(HAND.size);
  const wide = pick(HAND.aspect);
  const slant = pick(HAND.slant);
  const turn = (pick(HAND.turn) * Math.PI) / 180;
  const stray = pick(HAND.stray);
  const pace = pick(HAND.pace);
  const wobble = pick(HAND.wobble);
  const haste = pick(HAND.haste) * size;
  const place = ({ x, y }: Point): Point => {
    const flat = { x: ((x * wide + y * slant) * size) / 100, y: (y * size) / 100 };
    return { x: flat.x * Math.cos(turn) - flat.y * Math.sin(turn), y: flat.x * Math.sin(turn) + flat.y * Math.cos(turn) };
  };
  return (path) => drawn(strayed(path, stray)).map((stroke) => report(hurried(slip(stroke.map(place)), haste), pace, wobble));
}

/** Every point moves to the middle of the line around it. */
function hurried(line: Point[], reach: number): Point[] {
  const even = evenly(line, 4);
  const half = Math.round(reach / 8);
  return even.map((_, index) => {
    const side = Math.min(half, index, even.length - 1 - index);
    const around = even.slice(index - side, index + side + 1);
    return { x: mean(around.map(({ x }) => x)), y: mean(around.map(({ y }) => y)) };
  });
}

function evenly(line: Point[], step: number): Point[] {
  return line.flatMap((from, index) => {
    const to = line[index + 1];
    if (!to) return [from];
    const pieces = Math.max(1, Math.round(Math.hypot(to.x - from.x, to.y - from.y) / step));
    return Array.from({ length: pieces }, (_, piece) => ({
      x: from.x + ((to.x - from.x) * piece) / pieces,
      y: from.y + ((to.y - from.y) * piece) / pieces,
    }));
  });
}

const mean = (values: readonly number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;

function strayed(path: string, stray: number): string {
  return path.replace(/-?\d+/g, (number) => String(Number(number) + Math.round(normal() * stray)));
}

/** Begins and ends a little early or late. */
function slip(line: Point[]): Point[] {
  const ends = (points: Point[]) => {
    const share = pick(HAND.ends);
    const length = points.reduce((sum, point, i) => sum + (i ? Math.hypot(point.x - points[i - 1]!.x, point.y - points[i - 1]!.y) : 0), 0);
    const [first, second] = points as [Point, Point];
    const way = Math.hypot(second.x - first.x, second.y - first.y) || 1;
    if (share > 0)
      return [
        { x: first.x + ((first.x - second.x) / way) * share * length, y: first.y + ((first.y - second.y) / way) * share * length },
        ...points,
      ];
    return points.slice(Math.floor(-share * points.length));
  };
  return ends(ends(line).reverse()).reverse();
}

/** What the screen reports: points at a certain pace, slower in curves, each a little off. */
function report(line: Point[], pace: number, wobble: number): Point[] {
  const reported: Point[] = [line[0]!];
  let walked = 0;
  let [driftX, driftY] = [0, 0];
  for (let i = 1; i < line.length; i++) {
    const [from, to] = [line[i - 1]!, line[i]!];
    const length = Math.hypot(to.x - from.x, to.y - from.y);
    let at = pace * (0.6 + 0.8 * random()) - walked;
    for (; at < length; at += pace * (0.6 + 0.8 * random())) {
      driftX = driftX * 0.7 + normal() * wobble * 0.7;
      driftY = driftY * 0.7 + normal() * wobble * 0.7;
      const part = Math.max(0, at) / length;
      reported.push({ x: from.x + (to.x - from.x) * part + driftX, y: from.y + (to.y - from.y) * part + driftY });
      walked = 0;
    }
    const last = reported.at(-1)!;
    walked = Math.hypot(to.x - last.x, to.y - last.y);
  }
  return [...reported, line.at(-1)!];
}

function pick([low, high]: readonly [number, number]): number {
  return low + (high - low) * random();
}

/** Mostly near 0, seldom beyond 2. */
function normal(): number {
  return Math.sqrt(-2 * Math.log(1 - random())) * Math.cos(2 * Math.PI * random());
}
