import { dice } from './dice';
import type { Pictures } from './picture';
import { blob, down, gloss, lit, paint, relief, type Point } from './style';
import { many, oval, range, shape, stroke } from './shapes';

const thick = relief({ depth: 7, light: '#ffe2bd 0.45', dark: '#3a1a10 0.5' });
const earth = lit('#b98356', '#8f5c38', '#6d4228');

/** Heavy and wet, with lobes and a run or two: each has something in it. */
const lump = (seed: number, holds = ''): string => {
  const roll = dice(seed);
  const points = range(12).map((index): Point => {
    const turn = (index * Math.PI) / 6;
    const reach = (index % 2 ? 0.86 : 1) * roll(0.88, 1.08);
    return [70 + Math.cos(turn) * 60 * reach, 60 + Math.sin(turn) * 42 * reach];
  });
  const splashes = many([[14, 20], [128, 30], [116, 104]] as const, ([x, y]) => oval(x + roll(-8, 8), y + roll(-8, 8), 7, 6, '#8f5c38'));
  return `<g ${thick}>${shape(blob(points), earth)}${splashes}</g>${gloss(52, 38, 20, 6, { turn: -14, opacity: 0.4 })}${holds}`;
};
const blades = many([-26, -6, 16, 34], (turn, index) => `<path d="M0 0Q-6 -24 ${index * 3} -${38 + (index % 2) * 10}Q8 -20 8 0Z" fill="` +
  `${index % 2 ? '#7cc46a' : '#5fae5a'}" transform="translate(74 34) rotate(${turn})"/>`);
const worm = `<g ${relief({ depth: 3, dark: '#a03a4a 0.4' })}>${stroke('M84 62C96 30 112 40 112 22', 15, '#ff9d9a')}</g>${oval(108, 20, 2.6, 3.4, '#4a2418')}` +
  `${oval(117, 20, 2.6, 3.4, '#4a2418')}${stroke('M109 27Q113 30 117 27', 2.4, '#4a2418')}`;
const pebble = `<g ${relief({ depth: 3 })}>${oval(88, 48, 18, 13, '#cfc6dc')}</g>`;

const puddle = blob([[20, 70], [110, 30], [300, 22], [520, 26], [690, 40], [770, 76], [700, 118], [520, 132], [330, 126], [150, 134], [50, 108]]);

/** What lies on a thing that has fallen into a puddle, and the puddle. */
export const mud: Pictures = {
  lump1: paint(140, 116, lump(3, blades), 1.1),
  lump2: paint(140, 116, lump(5, worm), 1.1),
  lump3: paint(140, 116, lump(8, pebble), 1.1),
  lump4: paint(140, 116, lump(13), 1.1),
  puddle: paint(790, 150, `<g ${thick}>${shape(puddle, down('#a9764c', '#845433'))}</g>${gloss(230, 62, 120, 10, { turn: -3, opacity: 0.3 })}` +
    `${gloss(600, 84, 70, 8, { turn: 4, opacity: 0.25 })}`, 0.8),
};
