import { createHash } from 'node:crypto';
import { dice } from './dice';
import type { Picture } from './picture';
import { colour, down, glow, gradient, lit, paint, relief } from './style';
import { bar, many, oval, range, shape, stroke } from './shapes';

/*
 * What surfaces are made of, and water, foam and hair on them; `dirt` has all that makes them dirty. Each texture fills a box;
 * clip it with the shape that it lies on:
 *
 *   inside(shoe, place(lather(400, 220), 0, 0))
 */
export interface Covering {
  /** From the lighter to the darker. */
  colours?: readonly [string, string];
  /** Part of the surface under it, 0 to 1. */
  cover?: number;
  /** Another number gives another pattern. */
  seed?: number;
}

/** An element that others refer to, and its id; equal ones share it. */
function shared(element: string, attributes: string, body: string): { id: string; markup: string } {
  const id = `t${createHash('sha1').update(element + attributes + body).digest('hex').slice(0, 8)}`;
  return { id, markup: `<${element} id="${id}" ${attributes}>${body}</${element}>` };
}

const channels = (hue: string): number[] => [1, 3, 5].map((start) => parseInt(hue.slice(start, start + 2), 16) / 255);

interface Grain extends Required<Covering> {
  /** Size of the patches in units, across and down. */
  size: readonly [number, number];
  /** How hard their edges are: 2 is a haze, 20 is paint. */
  edge: number;
  detail?: number;
}

/** Cloudy edges of a thousand shades cost more to load than all colours together; nobody sees the difference to these. */
const SHADES = [0, 0.14, 0.29, 0.43, 0.57, 0.71, 0.86, 1].join(' ');

/** Patches of cloudy noise that blend two colours. */
function patches(width: number, height: number, { colours, cover, seed, size, edge, detail = 4 }: Grain): string {
  const [light, dark] = colours.map(channels) as [number[], number[]];
  // Noise lies around 0.5 and seldom leaves 0.3 to 0.7. Its alpha makes the edge: the only channel that is not coarse where alpha is low.
  const blend = light.map((value, index) => `0 ${((dark[index]! - value) * 3.2).toFixed(2)} 0 0 ${(value - (dark[index]! - value) * 1.1).toFixed(2)}`).join(' ');
  const threshold = 0.72 - cover * 0.44;
  const noise = shared(
    'filter',
    'x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"',
    `<feTurbulence type="fractalNoise" baseFrequency="${(1 / size[0]).toFixed(4)} ${(1 / size[1]).toFixed(4)}" numOctaves="${detail}" seed="${seed}"/>` +
      `<feColorMatrix values="${blend} 0 0 0 ${edge} ${(-edge * threshold).toFixed(2)}"/>` +
      `<feComponentTransfer><feFuncA type="discrete" tableValues="${SHADES}"/></feComponentTransfer>`,
  );
  return `${noise.markup}<rect width="${width}" height="${height}" filter="url(#${noise.id})"/>`;
}

/** A tile that repeats over the whole box. */
function tiled(width: number, height: number, tile: readonly [number, number], markup: string, turn = 0): string {
  const pattern = shared('pattern', `width="${tile[0]}" height="${tile[1]}" patternUnits="userSpaceOnUse"${turn ? ` patternTransform="rotate(${turn})"` : ''}`, markup);
  return `${pattern.markup}<rect width="${width}" height="${height}" fill="url(#${pattern.id})"/>`;
}

interface Spot {
  x: number;
  y: number;
  size: number;
  index: number;
}

/** One place in each cell of a grid, a little off its middle. */
function strewn(width: number, height: number, cell: number, seed: number, sizes: readonly [number, number]): Spot[] {
  const roll = dice(seed);
  const columns = Math.ceil(width / cell) + 1;
  return range(columns * (Math.ceil(height / cell) + 1)).map((index) => ({
    x: Math.round(((index % columns) + roll(-0.45, 0.45)) * cell),
    y: Math.round((Math.floor(index / columns) + roll(-0.45, 0.45)) * cell),
    size: Number(roll(...sizes).toFixed(2)),
    index,
  }));
}

/** Places copies of a few drawings; each is drawn in units around its own middle. */
function copies(drawings: string[], spots: Spot[]): string {
  const originals = drawings.map((markup) => shared('g', '', markup));
  const uses = spots.map(({ x, y, size, index }) => `<use xlink:href="#${originals[index % originals.length]!.id}" transform="translate(${x} ${y})scale(${size})"/>`);
  return `<defs>${originals.map(({ markup }) => markup).join('')}</defs>${uses.join('')}`;
}

const raised = (markup: string, depth: number, light: string, dark: string): string => `<g ${relief({ depth, light, dark })}>${markup}</g>`;

/** Ice ferns on a cold haze. */
export function frost(width: number, height: number, { colours = ['#ffffff', '#b9e2fa'], cover = 0.75, seed = 19 }: Covering = {}): Picture {
  const arm = 'M0 0V-30M0 -11L-8 -19M0 -11L8 -19M0 -20L-6 -26M0 -20L6 -26';
  const crystal = many(range(6), (index) => `<path d="${arm}" transform="rotate(${index * 60})" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round"/>`);
  const haze = patches(width, height, { colours, cover, seed, size: [60, 60], edge: 7, detail: 3 });
  return paint(width, height, raised(haze, 2, '#ffffff 0.9', '#3b8fcf 0.35') + copies([crystal], strewn(width, height, 84, seed, [0.4, 1])));
}

/** A wet sheen with standing and running drops. */
export function water(width: number, height: number, { colours = ['#d4f2ff', '#5cb6ee'], cover = 0.5, seed = 23 }: Covering = {}): Picture {
  const body = gradient([`${colours[1]} 0.75`, `${colours[0]} 0.55`, '#ffffff 0.8'], { from: [0.2, 0], to: [0.8, 1] });
  const drops = [
    `<circle r="11" fill="${body}"/>${oval(-4, -4.5, 3, 2.2, '#fff')}`,
    shape('M-3 -34C-2 -14 -10 -6 -10 4A10 10 0 0 0 10 4C10 -6 3 -14 3 -34C3 -38 -3 -38 -3 -34Z', body) + oval(-4, 0, 2.6, 3.4, '#fff'),
    `<circle r="6" fill="${body}"/><circle cx="-2" cy="-2" r="1.8" fill="#fff"/>`,
  ];
  const sheen = `<g opacity=".5">${patches(width, height, { colours, cover, seed, size: [110, 160], edge: 8, detail: 2 })}</g>`;
  return paint(width, height, `<rect width="${width}" height="${height}" fill="${colours[0]}" opacity=".22"/>${sheen}${copies(drops, strewn(width, height, 44, seed, [0.4, 1.15]))}`);
}

/** A coat of hair that falls downward. */
export function fur(width: number, height: number, { colours = ['#ffdca6', '#e8924a'], seed = 29 }: Covering = {}): Picture {
  const strands = patches(width, height, { colours, cover: 1, seed, size: [7, 80], edge: 9, detail: 2 });
  const tuft = (hue: string, lean: number): string => shape(`M-9 -16C-8 0 ${lean - 6} 8 ${lean} 20C${lean + 1} 8 8 0 9 -16Q0 -8 -9 -16Z`, down(`${hue} 0`, hue));
  const tufts = copies([tuft(colours[0], -3), tuft(colours[1], 3), tuft(colours[0], 2), tuft(colours[1], -2)], strewn(width, height, 26, seed, [0.7, 1.3]));
  return paint(width, height, `<rect width="${width}" height="${height}" fill="${colours[1]}"/>${strands}<g opacity=".7">${tufts}</g>`);
}

/** Lost hairs and a little fluff, as on a sofa. */
export function looseHair(width: number, height: number, { colours = ['#fff1dc', '#8a5a3c'], seed = 31 }: Covering = {}): Picture {
  const hairs = ['M-26 6C-14 -16 8 18 26 -8', 'M-20 -12C4 -18 -6 16 22 10', 'M-14 14C-24 -10 16 -16 12 4C10 14 -4 8 2 -2', 'M-24 0Q0 -14 24 2'];
  const drawn = hairs.map((d, index) => `<g transform="translate(.6 1.4)">${stroke(d, 2.2, colour.shadow, 'opacity=".3"')}</g>${stroke(d, 2.2, colours[index % 2]!)}`);
  return paint(width, height, copies(drawn, strewn(width, height, 34, seed, [0.5, 1.05])));
}

/** Woven cloth. */
export function fabric(width: number, height: number, { colours = ['#8fd0e8', '#5aa8cc'] }: Covering = {}): Picture {
  const weave = `<rect width="12" height="12" fill="${colours[1]}"/>${bar(0.5, 0.5, 5, 5, 2, colours[0])}${bar(6.5, 6.5, 5, 5, 2, colours[0])}` +
    `<path d="M7 3H11M1 9H5" stroke="${colours[0]}" stroke-width="1.6" opacity=".45"/>`;
  return paint(width, height, tiled(width, height, [12, 12], weave, 45));
}

/** Boards with grain, lying across. */
export function planks(width: number, height: number, { colours = [colour.woodLight, colour.wood], seed = 37 }: Covering = {}): Picture {
  const board = 74;
  const grain = patches(width, height, { colours: [colours[1], colour.woodDark], cover: 0.5, seed, size: [260, 9], edge: 5, detail: 3 });
  const boards = many(range(Math.ceil(height / board)), (row) => {
    const joint = ((row * 0.37 + 0.22) % 1) * width;
    return `<path d="M0 ${row * board}H${width}M${joint.toFixed(0)} ${row * board}` +
      `v${board}" stroke="${colour.woodDark}" stroke-width="3" opacity=".55"/><path d="M0 ${row * board + 3}H${width}" stroke="#fff" stroke-width="2" opacity=".35"/>`;
  });
  return paint(width, height, `<rect width="${width}" height="${height}" fill="${colours[0]}"/><g opacity=".38">${grain}</g>${boards}`);
}

/** Glazed tiles, `size` units wide. */
export function tiles(width: number, height: number, { colours = ['#e2f6f7', '#bfe4e9'], size = 96 }: Covering & { size?: number } = {}): Picture {
  const glaze = bar(3, 3, size - 6, size - 6, 10, gradient([colours[0], colours[1]], { to: [0.6, 1] })) + stroke(`M14 ${size * 0.4}V20Q14 14 20 14H${size * 0.4}`, 4, '#fff', 'opacity=".7"');
  return paint(width, height, `<rect width="${width}" height="${height}" fill="#ffffff"/>${tiled(width, height, [size, size], glaze)}`);
}

// Foam.

const thickFroth = lit('#ffffff', '#ffffff', '#e2f2ff', '#86b9e6');
const puffs = [
  `<circle r="20" fill="${thickFroth}"/>`,
  `<circle r="20" fill="${thickFroth}"/><circle cx="-14" cy="12" r="9" fill="${thickFroth}"/><circle cx="15" cy="13" r="6" fill="${thickFroth}"/>`,
  `<circle r="19" fill="${thickFroth}"/><circle cx="16" cy="-10" r="9" fill="${thickFroth}"/>${oval(-6, -7, 5, 3, '#fff')}`,
];

/** Thick lather from edge to edge. */
export function lather(width: number, height: number, { colours = ['#ffffff', '#cfe8fa'], seed = 41 }: Covering = {}): Picture {
  const clear = `<circle r="10" fill="${glow('#ffffff 0.2', '#dff3ff 0.4', '#ffffff 0.95')}"/>${oval(-3, -4, 2.6, 1.8, '#fff')}`;
  const layers = copies(puffs, strewn(width, height, 32, seed, [0.6, 1.5])) + copies([clear], strewn(width, height, 64, seed + 1, [0.4, 1.1]));
  return paint(width, height, `<rect width="${width}" height="${height}" fill="${colours[1]}"/>${layers}`);
}
