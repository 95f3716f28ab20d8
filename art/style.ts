import { createHash } from 'node:crypto';
import { draw, type Picture } from './picture';

/**
 * The shared manner of all pictures: soft rounded things without outlines, lit from the upper left.
 *
 *   paint(90, 60, `<path d="${blob([[10, 30], [45, 8], [80, 30], [45, 52]])}" fill="${lit('#8fd0ff', '#3b8fe0')}" ${relief()}/>`)
 *
 * Fills and filters are plain attribute values; `paint` adds the definitions that they need.
 */
export const colour = {
  cream: '#fff7ea',
  creamShade: '#ffe6cb',
  coralLight: '#ff9d7e',
  coral: '#f2675c',
  coralDark: '#d94a4a',
  brown: '#7a4a2a',
  brownSoft: '#b98a66',
  goldLight: '#ffe27a',
  gold: '#f7b733',
  goldDark: '#e08a1e',
  tealLight: '#7fd6d0',
  teal: '#3aa9ae',
  tealDark: '#23808c',
  greyLight: '#e4dcd4',
  grey: '#b9aca1',
  pink: '#ffb3ab',
  leafLight: '#a9dc84',
  leaf: '#5fae5a',
  woodLight: '#f6c48e',
  wood: '#d9955f',
  woodDark: '#b06c3f',
  /** Colour of every shadow: warm, never black. */
  shadow: '#7a3b1e',
};

export type Point = readonly [x: number, y: number];

const definitions = new Map<string, string>();

/** Equal definitions share an id, so that the same drawing always gives the same markup. */
function define(element: string, attributes: string, body: string): string {
  const id = `${element[0]}${createHash('sha1').update(attributes + body).digest('hex').slice(0, 8)}`;
  definitions.set(id, `<${element} id="${id}" ${attributes}>${body}</${element}>`);
  return `url(#${id})`;
}

/** Like `draw`, for markup that uses the fills, filters and clips of this file. */
export function paint(width: number, height: number, markup: string, density = 2): Picture {
  const needed = new Set<string>();
  const collect = (text: string): void => {
    for (const [, id = ''] of text.matchAll(/url\(#([^)]+)\)/g)) {
      const definition = definitions.get(id);
      if (!definition || needed.has(id)) continue;
      needed.add(id);
      collect(definition);
    }
  };
  collect(markup);
  const defs = [...needed].map((id) => definitions.get(id)).join('');
  return draw(width, height, defs ? `<defs>${defs}</defs>${markup}` : markup, density);
}

/** What a box of [left, top, width, height] shows of a drawing that has its origin elsewhere. */
export const cropped = ([left, top, width, height]: readonly [number, number, number, number], markup: string, density = 1.3): Picture =>
  paint(width, height, `<g transform="translate(${-left} ${-top})">${markup}</g>`, density);

/** A drawing around the middle of its picture. */
export const centred = ([width, height]: readonly [number, number], markup: string, density = 1): Picture =>
  paint(width, height, `<g transform="translate(${width / 2} ${height / 2})">${markup}</g>`, density);

/** `'#fff'`, or `'#fff 0.4'` with an opacity. */
type Stop = string;

function stops(colours: Stop[], at?: number[]): string {
  return colours
    .map((stop, index) => {
      const [hue, opacity] = stop.split(' ');
      const offset = at?.[index] ?? index / (colours.length - 1);
      return `<stop offset="${offset}" stop-color="${hue}"${opacity ? ` stop-opacity="${opacity}"` : ''}/>`;
    })
    .join('');
}

/** A fill that changes along a line from `from` to `to`, both in parts of the shape's box (0 to 1). */
export function gradient(colours: Stop[], { from = [0, 0] as Point, to = [0, 1] as Point, at = undefined as number[] | undefined } = {}): string {
  return define('linearGradient', `x1="${from[0]}" y1="${from[1]}" x2="${to[0]}" y2="${to[1]}"`, stops(colours, at));
}

/** A fill from top to bottom. */
export const down = (...colours: Stop[]): string => gradient(colours);

/** A fill from left to right: tubes, handles, posts. */
export const across = (...colours: Stop[]): string => gradient(colours, { to: [1, 0] });

/** The usual fill of a round thing: light at the upper left, darker away from it. */
export const lit = (...colours: Stop[]): string => define('radialGradient', 'cx=".34" cy=".22" r=".95"', stops(colours));

/** A fill from the middle outwards; end with an opacity of 0 for a glow. */
export const glow = (...colours: Stop[]): string => define('radialGradient', 'cx=".5" cy=".5" r=".5"', stops(colours));

/** In parts of the element's own box, which keeps big pictures fast; an exactly straight line has no box, so put one beside it. */
const filterBox = 'x="-60%" y="-60%" width="220%" height="220%" color-interpolation-filters="sRGB"';

/** Attribute: blurs the element. */
export const blur = (radius: number): string => `filter="${define('filter', filterBox, `<feGaussianBlur stdDeviation="${radius}"/>`)}"`;

/** Attribute: the shadow under a thing that lies or hangs on something. Leave 3 × `soft` units of room below it. */
export const softShadow = ({ y = 5, soft = 5, opacity = 0.28 } = {}): string =>
  `filter="${define('filter', filterBox, `<feDropShadow dx="0" dy="${y}" stdDeviation="${soft}" flood-color="${colour.shadow}" flood-opacity="${opacity}"/>`)}"`;

/**
 * Attribute: gives a flat shape (or a group) volume, with a light rim at the upper left and a dark one at the
 * lower right. `depth` is the width of the rims in units.
 */
export function relief({ depth = 4, light = '#ffffff 0.55', dark = '#8a3a1e 0.3' } = {}): string {
  const rim = (name: string, offset: number, stop: Stop): string => {
    const [hue, opacity = 1] = stop.split(' ');
    return (
      `<feOffset in="SourceAlpha" dx="${offset * 0.7}" dy="${offset}"/><feGaussianBlur stdDeviation="${depth * 0.6}" result="moved"/>` +
      `<feFlood flood-color="${hue}" flood-opacity="${opacity}"/><feComposite in2="SourceAlpha" operator="in"/><feComposite in2="moved" operator="out" result="${name}"/>`
    );
  };
  const merge = '<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="dark"/><feMergeNode in="light"/></feMerge>';
  return `filter="${define('filter', filterBox, rim('light', depth, light) + rim('dark', -depth, dark) + merge)}"`;
}

/** Attribute: takes colour out and light in, for things that only furnish a room. */
export const quiet = ({ saturation = 0.72, lift = 0.12 } = {}): string => {
  const lighter = ['R', 'G', 'B'].map((channel) => `<feFunc${channel} type="linear" slope="${1 - lift}" intercept="${lift}"/>`).join('');
  return `filter="${define('filter', filterBox, `<feColorMatrix type="saturate" values="${saturation}"/><feComponentTransfer>${lighter}</feComponentTransfer>`)}"`;
};

/** The soft pool of shade under a thing that stands on a floor. */
export const groundShadow = (x: number, y: number, halfWidth: number, halfHeight: number, opacity = 0.35): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${halfWidth}" ry="${halfHeight}" fill="${glow(`${colour.shadow} ${opacity}`, `${colour.shadow} ${opacity * 0.6}`, `${colour.shadow} 0`)}"/>`;

/** A shine on glass, glaze or plastic: a soft white ellipse, turned by `turn` degrees. */
export const gloss = (x: number, y: number, halfWidth: number, halfHeight: number, { turn = -30, opacity = 0.75 } = {}): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${halfWidth}" ry="${halfHeight}" fill="${down(`#ffffff ${opacity}`, `#ffffff ${opacity * 0.3}`)}" transform="rotate(${turn} ${x} ${y})"/>`;

/** Shows `markup` only where the path `d` is: patterns, stripes, shades that must not leave a shape. */
export const inside = (d: string, markup: string): string => `<g clip-path="${define('clipPath', '', `<path d="${d}"/>`)}">${markup}</g>`;

const round = (value: number): number => Math.round(value * 10) / 10;

function curve(points: readonly Point[], closed: boolean): string {
  const count = points.length;
  const at = (index: number): Point => points[closed ? (index + count) % count : Math.min(Math.max(index, 0), count - 1)]!;
  const segments = Array.from({ length: closed ? count : count - 1 }, (_, index) => {
    const [before, start, end, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const handles = [start[0] + (end[0] - before[0]) / 6, start[1] + (end[1] - before[1]) / 6, end[0] - (after[0] - start[0]) / 6, end[1] - (after[1] - start[1]) / 6, ...end];
    return `C${handles.map(round).join(' ')}`;
  });
  return `M${points[0]!.map(round).join(' ')}${segments.join('')}${closed ? 'Z' : ''}`;
}

/** Path data of a closed, smooth shape through the points. */
export const blob = (points: readonly Point[]): string => curve(points, true);

/** Path data of an open, smooth line through the points. */
export const line = (points: readonly Point[]): string => curve(points, false);

/** Path data of a star with soft tips; `waist` is how deep it is cut, `tips` how many it has. */
export function star(x: number, y: number, radius: number, { waist = 0.56, tips = 5, soft = 0.3 } = {}): string {
  const corners = Array.from({ length: tips * 2 }, (_, index): Point => {
    const angle = (index * Math.PI) / tips - Math.PI / 2;
    const reach = index % 2 ? radius * waist : radius;
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
  });
  return rounded(corners, soft);
}

/** Path data of a polygon with rounded corners; `soft` is the part of each edge that the corners take (0 to 0.5). */
export function rounded(corners: readonly Point[], soft = 0.3): string {
  const toward = (from: Point, to: Point): string => `${round(from[0] + (to[0] - from[0]) * soft)} ${round(from[1] + (to[1] - from[1]) * soft)}`;
  const parts = corners.map((corner, index) => {
    const before = corners[(index + corners.length - 1) % corners.length]!;
    const after = corners[(index + 1) % corners.length]!;
    return `${index ? 'L' : 'M'}${toward(corner, before)}Q${round(corner[0])} ${round(corner[1])} ${toward(corner, after)}`;
  });
  return `${parts.join('')}Z`;
}

/** One piece of an outline, as in a path's C command: two handles and the end. */
export type Curve = readonly [number, number, number, number, number, number];

/** Path data of a shape that is the same left and right of x = 0: give its right half, from top to bottom. */
export function mirrored(start: Point, ...half: readonly Curve[]): string {
  const ends = [start, ...half.map(([, , , , x, y]): Point => [x, y])];
  const back = half.map(([ax, ay, bx, by], index) => `C${-bx} ${by} ${-ax} ${ay} ${-ends[index]![0]} ${ends[index]![1]}`).reverse();
  return `M${start.join(' ')}${half.map((piece) => `C${piece.join(' ')}`).join('')}L${-ends.at(-1)![0]} ${ends.at(-1)![1]}${back.join('')}Z`;
}

/** Path data of a soft tube along the points, as wide as `widths` say from its start to its end: tails, hoses, handles. */
export function tube(points: readonly Point[], ...widths: readonly [number, ...number[]]): string {
  const last = points.length - 1;
  const sides = points.map(([x, y], index) => {
    const [ax, ay] = points[Math.max(index - 1, 0)]!;
    const [bx, by] = points[Math.min(index + 1, last)]!;
    const length = Math.hypot(bx - ax, by - ay);
    const along = (index / last) * (widths.length - 1);
    const [from, to] = [widths[Math.floor(along)]!, widths[Math.ceil(along)]!];
    const half = (from + (to - from) * (along % 1)) / 2;
    return { x, y, dx: ((bx - ax) / length) * half, dy: ((by - ay) / length) * half };
  });
  const [first, end] = [sides[0]!, sides[last]!];
  return blob([
    ...sides.map(({ x, y, dx, dy }): Point => [x + dy, y - dx]),
    [end.x + end.dx, end.y + end.dy],
    ...sides.map(({ x, y, dx, dy }): Point => [x - dy, y + dx]).reverse(),
    [first.x - first.dx, first.y - first.dy],
  ]);
}

/** Lets the markup vanish softly between two points: where a limb or an ear grows out of a body. */
export function fadeOut(markup: string, solidAt: Point, goneAt: Point): string {
  const way = `x1="${solidAt[0]}" y1="${solidAt[1]}" x2="${goneAt[0]}" y2="${goneAt[1]}"`;
  const fade = define('linearGradient', `gradientUnits="userSpaceOnUse" ${way}`, stops(['#fff', '#fff 0']));
  const mask = define('mask', 'maskUnits="userSpaceOnUse" x="-2000" y="-2000" width="4000" height="4000"', `<rect x="-2000" y="-2000" width="4000" height="4000" fill="${fade}"/>`);
  return `<g mask="${mask}">${markup}</g>`;
}

/** Shows `markup` only where `stencil` is white: rust on wires, frost on twigs. */
export const through = (stencil: string, markup: string): string =>
  `<g mask="${define('mask', 'maskUnits="userSpaceOnUse" x="-2000" y="-2000" width="4000" height="4000"', stencil)}">${markup}</g>`;
