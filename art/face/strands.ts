import { blob, blur, inside, lit, relief, tube, type Point } from '../style';
import { many, range, shape } from '../shapes';

/** From the light to the shade, and the light on it. */
export type HairColour = readonly [light: string, middle: string, dark: string, shine: string];

export const hairColours = {
  black: ['#5a4650', '#3a2a33', '#221820', '#a48c9c'],
  brown: ['#a06a4c', '#75452f', '#4d2a20', '#e0a880'],
  chestnut: ['#b8704a', '#8c4a2c', '#5e2e1e', '#f0b084'],
  ginger: ['#f2a055', '#d9742f', '#a84f1e', '#ffd49a'],
  blond: ['#ffe09a', '#f0bd62', '#cc8f3c', '#fff6d0'],
  grey: ['#d9d4da', '#b3acb8', '#8a8294', '#ffffff'],
  white: ['#ffffff', '#ece6ee', '#c6bccc', '#ffffff'],
  pink: ['#ffb3cc', '#f583ab', '#d0588a', '#ffe6f0'],
  blue: ['#8ec4f0', '#5a94d8', '#3a68a8', '#dcf0ff'],
} satisfies Record<string, HairColour>;

/** The way that a strand lies, from its root to its tip. */
export type Way = readonly Point[];

/** The way of a strand among others: 0 is like the first of them, 1 like the last. */
function among(ways: readonly Way[], part: number): Point[] {
  const at = part * (ways.length - 1);
  const [one, other] = [ways[Math.floor(at)]!, ways[Math.ceil(at)]!];
  return one.map(([x, y], index) => [x + (other[index]![0] - x) * (at % 1), y + (other[index]![1] - y) * (at % 1)]);
}

/** So many points that two neighbours are close. */
function along(way: Way, count: number): Point[] {
  return range(count).map((index) => {
    const at = (index / (count - 1)) * (way.length - 1);
    const [from, to] = [way[Math.floor(at)]!, way[Math.ceil(at)]!];
    return [from[0] + (to[0] - from[0]) * (at % 1), from[1] + (to[1] - from[1]) * (at % 1)];
  });
}

interface Combed {
  strands?: number;
  /** Where light falls across it: parts of its length. */
  shine?: readonly [from: number, to: number] | null;
  depth?: number;
}

/** Strands along some ways, which all have the same number of points, and evenly between them. */
export function strandsAlong(ways: readonly Way[], [light, , dark, shine]: HairColour, { strands = 9, shine: lights = [0.2, 0.5] }: Combed = {}): string {
  const [first, last] = [ways[0]!, ways.at(-1)!];
  const width = Math.hypot(first[1]![0] - last[1]![0], first[1]![1] - last[1]![1]) / strands;
  const lines = many(range(strands), (index) =>
    shape(tube(among(ways, (index + 0.5) / strands), 1, width * 0.5, width * 0.34, 1), index % 2 ? dark : light, `opacity="${index % 2 ? 0.3 : 0.28}"`));
  const gleam = (index: number): string => {
    const stray = ((index * 7) % 5) * 0.02;
    const [from, to] = lights!.map((part, end) => Math.round((part + (end ? -stray : stray)) * 24)) as [number, number];
    return shape(tube(along(among(ways, (index + 0.5) / strands / 2), 25).slice(from, to + 1), 1, width * 0.32, 1), shine, 'opacity=".42"');
  };
  return lines + (lights ? `<g ${blur(2.5)}>${many(range(strands * 2), gleam)}</g>` : '');
}

/** Hair that is combed along some ways, and ends where they do. */
export function combed(ways: readonly Way[], colour: HairColour, { depth = 6, ...how }: Combed = {}): string {
  const [light, middle, dark, shine] = colour;
  const [first, last, inner] = [ways[0]!, ways.at(-1)!, ways.slice(1, -1)];
  const outline = blob([...first, ...inner.map((way) => way.at(-1)!), ...[...last].reverse(), ...inner.map((way) => way[0]!).reverse()]);
  return `<g ${relief({ depth, light: `${shine} 0.5`, dark: `${dark} 0.55` })}>${shape(outline, lit(light, middle, dark))}</g>${inside(outline, strandsAlong(ways, colour, how))}`;
}

/** A single lock with a round tip. */
export function lock(way: Way, widths: readonly [number, ...number[]], [light, middle, dark, shine]: HairColour, depth = 4): string {
  const outline = tube(way, ...widths);
  const line = widths.map((width) => width * 0.16) as unknown as readonly [number, ...number[]];
  const aside = way.map(([x, y], index): Point => [x - widths[Math.min(index, widths.length - 1)]! * 0.14, y]);
  return `<g ${relief({ depth, light: `${shine} 0.5`, dark: `${dark} 0.55` })}>${shape(outline, lit(light, middle, dark))}</g>` +
    inside(outline, `<g ${blur(1.5)}>${shape(tube(aside, ...line), shine, 'opacity=".45"')}</g>`);
}

/** What hair throws on the skin under it. */
export const castShadow = (face: string, markup: string): string =>
  inside(face, `<g opacity=".3" ${blur(7)} transform="translate(5 16)">${markup}</g>`);
