import { emoji, place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { colour, down, glow, gradient, groundShadow, paint, relief, softShadow, star } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { over, type Dirt } from '../../../../art/dirt';
import { coat } from '../../../../art/coats';
import { pawPrint } from '../../../../art/ui';
import { keyHeight, keys, size, type Key } from '../keys';
import { letters } from './letters';

const [width, height] = size;
const volume = relief({ depth: 5, light: '#ffffff 0.4', dark: '#1a1030 0.5' });

/** From the left: each with its light top and its darker sides. */
const rainbow = [
  ['#ff9d8e', '#e8625f'], ['#ffab84', '#ee7a4c'], ['#ffc077', '#f29a35'], ['#ffd967', '#eab021'], ['#cfe072', '#9fbd3c'],
  ['#9cdd94', '#5cb56a'], ['#84dcc9', '#3dac9f'], ['#8fd2f4', '#4a9fd8'], ['#a9b8f7', '#7183dc'], ['#d0aef2', '#a274d6'],
] as const;

const white = '#ffffff';
const signs: Readonly<Record<string, string>> = {
  star: shape(star(0, 0, 15), white),
  up: stroke('M0 12V-10M-9 0L0 -11L9 0', 5.5, white),
  paw: pawPrint(0, 0, white, 0.9),
  heart: shape('M0 14C-22 -2 -14 -16 -6 -14Q-1 -13 0 -7Q1 -13 6 -14C14 -16 22 -2 0 14Z', white),
  fish: shape('M-20 0Q-4 -18 12 -2L22 -10V12L12 3Q-4 18 -20 0Z', white),
  space: bar(-60, 2, 120, 6, 3, white, 'opacity=".8"'),
  moon: shape('M4 -14A14 14 0 1 0 14 6A12 12 0 0 1 4 -14Z', white),
  bell: shape('M0 -15Q11 -13 11 2L15 9H-15L-11 2Q-11 -13 0 -15Z', white) + oval(0, 13, 4, 3.5, white),
};
const letter = (name: string): string => `<g transform="translate(-10 -12)">${stroke(letters[name]!, 5, white)}</g>`;

const cap = ({ name, width: wide, hue }: Key): Picture => {
  const [top, side] = rainbow[hue]!;
  return paint(wide, keyHeight, `<g ${relief({ depth: 3, light: '#ffffff 0.35', dark: '#3a1a4a 0.35' })}>${bar(1, 1, wide - 2, keyHeight - 2, 15, side)}</g>` +
    `<g ${relief({ depth: 2, light: '#ffffff 0.8', dark: '#3a1a4a 0.12' })}>${bar(8, 4, wide - 16, keyHeight - 18, 12, top)}</g>` +
    `<g transform="translate(${wide / 2} ${keyHeight / 2 - 5})">${signs[name] ?? letter(name)}</g>`, 1.3);
};

/** What a key stands on, seen when that is gone. */
const stem = ({ at: [x, y] }: Key): string =>
  `<g transform="translate(${width / 2 + x} ${height / 2 - y})">${bar(-22, -22, 44, 44, 9, '#2b1f42')}<g ${relief({ depth: 2 })}>${bar(-15, -15, 30, 30, 8, down('#8a74a8', '#6a5488'))}</g>` +
  `${bar(-10, -3, 20, 6, 2, '#ffe1a0')}${bar(-3, -10, 6, 20, 2, '#ffe1a0')}</g>`;

const body = paint(width, height,
  `<g ${volume}>${bar(2, 2, width - 4, height - 4, 42, gradient(['#7d6599', '#574272'], { to: [0.4, 1] }))}</g>${bar(20, 20, width - 40, height - 40, 26, '#3d2d58')}${many(keys, stem)}`, 1.1);

/** The light that shines out from under it when it works again. */
const halo = (hue: number): Picture => paint(190, 560, oval(95, 280, 95, 280, glow(`${rainbow[hue]![1]} 1`, `${rainbow[hue]![0]} 0.9`, `${rainbow[hue]![0]} 0`)), 0.25);

/** Enough of it to see what it is. */
const spares = [[250, 110, 130, 70], [470, 220, 140, 60]] as const;
const soiled = (...dirt: readonly Dirt[]): Picture => over(body, ...dirt);

const face = `${oval(-13, 0, 5, 7, '#4a2418')}${oval(13, 0, 5, 7, '#4a2418')}${oval(-14.5, -2.5, 1.8, 2.4, white)}${oval(11.5, -2.5, 1.8, 2.4, white)}` +
  `${stroke('M-6 9Q0 15 6 9', 3, '#4a2418')}${oval(-23, 8, 5, 3.5, colour.pink)}${oval(23, 8, 5, 3.5, colour.pink)}`;
/** It has been here for a while, and likes it. */
const mushroom = paint(170, 176, `${groundShadow(85, 158, 62, 14, 0.5)}${place(emoji('mushroom', 160), 5, 4)}<g transform="translate(85 124)">${face}</g>`, 1.4);

export const keyboardPictures: Pictures = {
  mat: paint(960, 500, `<g ${softShadow({ y: 6, soft: 6, opacity: 0.2 })}>${bar(20, 14, 920, 464, 54, gradient(['#fff3df', '#ffe3c8'], { to: [0.5, 1] }))}</g>` +
    `<rect x="36" y="30" width="888" height="432" rx="42" fill="none" stroke="#f2b890" stroke-width="4" stroke-dasharray="14 12" opacity=".7"/>` +
      `${oval(480, 262, 420, 190, '#b8733f', 'opacity=".08"')}`, 0.7),
  body,
  ...Object.fromEntries(keys.map((key) => [`key-${key.name}`, cap(key)])),
  ...Object.fromEntries(range(10).map((hue) => [`halo${hue}`, halo(hue)])),
  suds: coat(body, 'foam'),
  brushed: coat(body, 'foam', { colour: '#ffe3d2', seed: 9, size: 0.5 }),
  web: soiled({ kind: 'dust', covers: 0.3, seed: 4, spares }, { kind: 'cobweb', covers: 0.7 }),
  mud: soiled({ kind: 'mud', covers: 0.22, seed: 3, size: 0.7, spares }, { kind: 'crumbs', covers: 0.25 }),
  jam: soiled({ kind: 'splashes', covers: 0.12, colour: '#e0567e', seed: 8, size: 0.8, spares }),
  gum: soiled({ kind: 'glue', covers: 0.18, colour: '#ff9ccb', seed: 5, size: 0.8 }),
  gumRest: soiled({ kind: 'smears', covers: 0.1, colour: '#d98ab0', seed: 5, size: 0.8 }),
  coffee: soiled({ kind: 'drips', covers: 0.2, colour: '#b98250', seed: 6, size: 0.8 }),
  mushroom,
  crumb: paint(14, 12, shape('M1 7L5 1L12 3L13 9L6 11Z', '#d99a5a')),
};

/** What falls between the keys while somebody works and eats. */
export const findings: Pictures = Object.fromEntries(
  ['cookie', 'peanuts', 'paperclip', 'candy', 'pretzel', 'coin', 'fish-cake-with-swirl', 'feather'].map((name) => [name, resize(emoji(name, 58), 1)]),
);
