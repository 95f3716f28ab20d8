import type { Picture, Pictures } from '../picture';
import { down, gloss, gradient, groundShadow, inside, lit, paint, relief } from '../style';
import { bar, both, many, oval, range, shape, stroke } from '../shapes';
import { vessels, type VesselSize } from './sizes';

/** Light, middle and dark of a glaze or a metal. */
export type Glaze = readonly [light: string, middle: string, dark: string];

export const glazes = {
  steel: ['#ffffff', '#d5dbe4', '#8f9bb0'],
  iron: ['#8a8796', '#54525f', '#2f2d38'],
  clay: ['#f0b88a', '#c9774a', '#8a4526'],
  white: ['#ffffff', '#f6eee6', '#d9c9bc'],
  teal: ['#bff0e8', '#5cc3bd', '#2a8f96'],
  coral: ['#ffc9b4', '#f58a72', '#c9503f'],
  blue: ['#cfe9ff', '#7fb9ea', '#3f79b8'],
  bamboo: ['#ffe9b4', '#e9b866', '#b97f36'],
  wood: ['#ffd9a4', '#dc9c62', '#9c5f36'],
} as const satisfies Record<string, Glaze>;

type GlazeName = keyof typeof glazes;

interface Shape {
  /** How much narrower it is at its foot, in parts of the opening. */
  foot: number;
  /** So far its foot bulges to the front, where that is seen: it stands in another vessel, and not on a table. */
  bulge?: number;
  handles?: 'ears' | 'long';
  /** A band around its belly. */
  band?: string;
}

function drawn({ size: [width, height], inside: { at, half } }: VesselSize, [light, middle, dark]: Glaze, { foot, bulge = 0, handles, band }: Shape): Picture {
  const top = height / 2 - at[1];
  const [a, b] = half;
  const [x, low] = [width / 2, height - 26 - bulge];
  const base = a * foot;
  const body = `M${x - a - 12} ${top}C${x - a - 6} ${top + (low - top) * 0.62} ${x - base - 20} ${low} ${x - base} ${low}Q${x} ${low + bulge * 2} ${x + base} ${low}` +
    `C${x + base + 20} ${low} ${x + a + 6} ${top + (low - top) * 0.62} ${x + a + 12} ${top}Z`;
  const ears = both(stroke(`M${a + 4} ${top + 26}C${a + 56} ${top + 16} ${a + 56} ${top + 58} ${a - 2} ${top + 62}`, 17, dark));
  const long = stroke(`M${x + a + 8} ${top + 8}L${width - 14} ${top - 16}`, 24, '#5a4038');
  const held = handles === 'ears' ? `<g transform="translate(${x} 0)">${ears}</g>` : handles === 'long' ? long : '';
  return paint(width, height,
    `${groundShadow(x, low + 6, a * 1.02, 18, 0.4)}<g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#3a2018 0.35' })}>${held}</g>` +
      `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#3a2018 0.4' })}>${shape(body, gradient([dark, middle, light, middle, dark], { to: [1, 0], at: [0, 0.18, 0.36, 0.66, 1] }))}` +
      `${oval(x, top, a + 13, b + 9, lit(light, middle))}</g>` +
        `${band ? inside(body, stroke(`M${x - a * 1.2} ${top + b + 20}Q${x} ${top + b * 2 + 26} ${x + a * 1.2} ${top + b + 20}`, 10, band, 'opacity=".85"')) : ''}` +
      `${oval(x, top + 2, a, b, down(dark, middle))}${oval(x, top + 8, a - 10, b - 10, '#3a2018', 'opacity=".22"')}` +
      gloss(x - a * 0.72, top + (low - top) * 0.5, 15, (low - top) * 0.2, { turn: -8, opacity: 0.55 }), 1.2);
}

/** A vessel in any glaze: `pot('steel')`. What is in it goes over its picture, within `vessels.pot.inside`. */
export const pot = (glaze: GlazeName = 'steel'): Picture => drawn(vessels.pot, glazes[glaze], { foot: 0.86, handles: 'ears' });
export const wok = (glaze: GlazeName = 'iron'): Picture => drawn(vessels.wok, glazes[glaze], { foot: 0.34, handles: 'ears' });
export const pan = (glaze: GlazeName = 'iron'): Picture => drawn(vessels.pan, glazes[glaze], { foot: 0.84, handles: 'long' });
export const bowl = (glaze: GlazeName = 'white', band?: string): Picture => drawn(vessels.bowl, glazes[glaze], { foot: 0.42, band });
export const bigBowl = (glaze: GlazeName = 'white', band?: string): Picture => drawn(vessels.bigBowl, glazes[glaze], { foot: 0.4, band });
/** A large jar of glazed clay, for what has to stand and wait. */
export const vat = (glaze: GlazeName = 'clay'): Picture => drawn(vessels.vat, glazes[glaze], { foot: 0.66, band: glazes[glaze][0] });
/** It stands in a wok. */
export const steamer = (): Picture => drawn(vessels.pot, glazes.bamboo, { foot: 0.98, bulge: 44, band: glazes.bamboo[2] });
export const saucer = (glaze: GlazeName = 'white'): Picture => drawn(vessels.saucer, glazes[glaze], { foot: 0.5 });

/** The surface of a liquid in a vessel, with light on it: soup, oil, milk, dough. */
export function surface({ inside: { half } }: VesselSize, [light, middle, dark]: Glaze, more = '', fills = 0.94): Picture {
  const [a, b] = [half[0] * fills, half[1] * fills];
  const [width, height] = [Math.ceil(a * 2 + 4), Math.ceil(b * 2 + 4)];
  return paint(width, height,
    `${oval(width / 2, height / 2, a, b, lit(light, middle, dark))}<ellipse cx="${width / 2}" cy="${height / 2}" rx="${a - 7}" ry="${b - 5}" fill="none" stroke="` +
      `${light}" stroke-width="3" opacity=".6"/>` +
      `${more}${gloss(width * 0.3, height * 0.3, a * 0.28, b * 0.12, { turn: -6, opacity: 0.7 })}`, 1.1);
}

/** Streaks of one thing in another, seen from above: `stirring` lays them into a vessel and turns them. */
export const swirl = (...hues: readonly string[]): Picture => paint(300, 300,
  many(range(10), (arm) => {
    const [from, bend] = [arm * 36, 60 + (arm % 3) * 24];
    return `<g transform="rotate(${from} 150 150)">` +
      `${stroke(`M${168 + (arm % 4) * 8} 150C${196} ${150 + bend * 0.5} ${230} ${150 + bend} ${276 - (arm % 3) * 18} ${150 + bend * 0.9}`, 9 + (arm % 3) * 6,
      hues[arm % hues.length]!, 'opacity=".75"')}</g>`;
  }), 0.8);

/** An induction stove, with a dark plate on which any vessel stands. */
const stove = paint(640, 190,
  `${groundShadow(320, 168, 310, 18)}<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#5a3a2a 0.35' })}>` +
    `${shape('M70 14H570Q590 14 600 34L630 122Q634 140 614 140H26Q6 140 10 122L40 34Q50 14 70 14Z', lit('#ffffff', '#f3ebe4', '#d2c4ba'))}` +
    `${bar(8, 116, 624, 50, 18, down('#fffaf4', '#dccfc5'))}</g>${shape('M92 24H548Q560 24 566 36L588 98Q592 108 580 108H60Q48 108 52 98L74 36Q80 24 92 24Z', lit('#5c5a6a', '#3a3846', '#262430'))}` +
    `<ellipse cx="320" cy="66" rx="196" ry="34" fill="none" stroke="#8a88a0" stroke-width="3" opacity=".7"/>` +
      `<ellipse cx="320" cy="66" rx="130" ry="22" fill="none" stroke="#8a88a0" stroke-width="2" opacity=".5"/>`, 1.1);

/** Its round switch, off and on. */
const knob = (hue: readonly [string, string, string], lamp: string): Picture => paint(84, 84,
  `<g ${relief({ depth: 4 })}>${oval(42, 42, 36, 36, lit(...hue))}</g>${stroke('M42 24V42M29 30A18 18 0 1 0 55 30', 6, lamp)}`, 1.6);

export const stoves: Pictures = {
  stove,
  stoveOff: knob(['#ffffff', '#efe4da', '#c9b8aa'], '#b98a66'),
  stoveOn: knob(['#ffd0a0', '#ff8a5c', '#d94a3a'], '#fffbe6'),
  heat: paint(420, 90, `<ellipse cx="210" cy="45" rx="190" ry="36" fill="${lit('#ffd28a 0.9', '#ff7a4a 0.75', '#ff4a2a 0')}"/>`, 0.6),
};
