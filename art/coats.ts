import { dice } from './dice';
import { balls, type Ball } from './foam';
import { place, silhouette, type Picture } from './picture';
import { gradient, paint, relief, through } from './style';
import { bar, many, oval, range, stroke } from './shapes';

interface Spot {
  x: number;
  y: number;
  luck: number;
}

/** One place in each cell of a grid, a little off its middle, in no order. */
function strewn({ width, height }: Picture, cell: number, seed: number): Spot[] {
  const roll = dice(seed);
  const columns = Math.ceil(width / cell) + 1;
  return range(columns * (Math.ceil(height / cell) + 1))
    .map((index) => ({ x: Math.round(((index % columns) + roll(-0.4, 0.4)) * cell), y: Math.round((Math.floor(index / columns) + roll(-0.4, 0.4)) * cell), luck: roll() }))
    .sort((one, other) => one.luck - other.luck);
}

type Kind = (thing: Picture, hue: string, size: number, seed: number) => string;

const film = ({ width, height }: Picture, hue: string, opacity: number): string => bar(0, 0, width, height, 0, hue, `opacity="${opacity}"`);

/** One puff: its balls, from the middle, by the size of the largest. */
const puff: readonly Ball[] = [[-0.5, -0.7, 0.76], [0.55, -0.62, 0.84], [-1.05, 0.1, 0.8], [1.05, 0.2, 0.7], [-0.5, 0.75, 0.62], [0.6, 0.7, 0.74], [0, 0.1, 1]];

/** Puffs of several sizes, with gaps through which the thing looks. */
const foam: Kind = (thing, hue, size, seed) => {
  const puffs = strewn(thing, 54 * size, seed).filter(({ luck }) => luck < 0.88);
  return film(thing, hue, 0.45) + balls(puffs.flatMap(({ x, y, luck }) => {
    const largest = (12 + luck * 12) * size;
    const way = luck * 100 % 2 < 1 ? largest : -largest;
    return puff.map(([across, down, r]): Ball => [x + across * way, y + down * largest, r * largest]);
  }));
};

const powder: Kind = (thing, hue, size, seed) => {
  const grains = strewn(thing, 15 * size, seed);
  const heaps = strewn(thing, 62 * size, seed + 1);
  return `${film(thing, '#ffffff', 0.4)}<g opacity=".85">${many(heaps, ({ x, y, luck }) => oval(x, y, (26 + luck * 18) * size, (18 + luck * 12) * size, '#ffffff', 'opacity=".5"'))}</g>` +
    `<g ${relief({ depth: 1.5, light: '#ffffff 1', dark: '#7a8ab0 0.5' })}>` +
      `${many(grains, ({ x, y, luck }) => oval(x, y, (3 + luck * 3) * size, (2.6 + luck * 2.4) * size, luck > 0.72 ? hue : '#ffffff'))}</g>`;
};

/** Fine drops that stand on it, each with its light. */
const spray: Kind = (thing, hue, size, seed) => {
  const body = gradient(['#ffffff 0.75', `${hue} 0.75`], { from: [0.2, 0], to: [0.8, 1] });
  return film(thing, hue, 0.2) + many(strewn(thing, 25 * size, seed), ({ x, y, luck }) => {
    const r = (3.5 + luck * luck * 9) * size;
    return oval(x, y, r, r * 1.08, body) + oval(x - r * 0.32, y - r * 0.4, r * 0.28, r * 0.22, '#ffffff');
  });
};

/** Spread with a brush or a finger: thick, in strokes that gleam. */
const cream: Kind = (thing, hue, size, seed) =>
  film(thing, hue, 0.62) + `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#8a6a4a 0.35' })}>${many(strewn(thing, 46 * size, seed), ({ x, y, luck }) =>
    stroke(`M${x - 44 * size} ${y + 8 * size}Q${x} ${y - (8 + luck * 12) * size} ${x + 44 * size} ${y + 4 * size}`, (8 + luck * 8) * size, luck > 0.6 ? '#ffffff' : hue, 'opacity=".7"'))}</g>`;

/** Oil and varnish: one sees through it, and it gleams. */
const gloss: Kind = (thing, hue, size, seed) =>
  film(thing, hue, 0.3) + many(strewn(thing, 84 * size, seed), ({ x, y, luck }) =>
    stroke(`M${x - 40 * size} ${y + 16 * size}Q${x} ${y - 6 * size} ${x + 46 * size} ${y - 12 * size}`, (4 + luck * 9) * size, '#ffffff', `opacity="${0.25 + luck * 0.3}"`));

const kinds = {
  foam: { colour: '#dff1fb', draw: foam },
  powder: { colour: '#6fb4f0', draw: powder },
  spray: { colour: '#a5dcf5', draw: spray },
  cream: { colour: '#fff3dc', draw: cream },
  gloss: { colour: '#f6c45a', draw: gloss },
} satisfies Record<string, { colour: string; draw: Kind }>;

interface Coat {
  colour?: string;
  seed?: number;
  /** Of its grains, drops and puffs: 1 suits a thing of 500 units. */
  size?: number;
  density?: number;
}

/** What a tool spreads over a thing, in a picture of its own for its layer. The thing is still to be seen under it. */
export function coat(thing: Picture, kind: keyof typeof kinds, { colour, seed = 1, size = 1, density = 0.5 }: Coat = {}): Picture {
  const { width, height } = thing;
  const { colour: usual, draw } = kinds[kind];
  return paint(width, height, through(place(silhouette(thing, '#ffffff', 1), 0, 0), draw(thing, colour ?? usual, size, seed)), density);
}
