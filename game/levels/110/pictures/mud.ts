import { dice } from '../../../../art/dice';
import { emoji, resize, type Pictures } from '../../../../art/picture';
import { blob, down, gloss, lit, paint, relief, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { solid, steel, tool, wood } from '../../../../art/props/prop';
import { props } from '../../../../art/props';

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

const trowel = tool(170, 170, { tip: [26, 26], turn: -45 },
  solid(bar(-9, 108, 18, 76, 9, wood), 4),
  solid(bar(-5, 78, 10, 38, 4, steel), 3),
  solid(shape('M0 0C20 18 30 44 26 78Q0 92 -26 78C-30 44 -20 18 0 0Z', steel), 4)).picture;

/** It colours what it is sprayed at. */
const can = tool(110, 190, { tip: [16, 30] },
  solid(bar(20, 10, 56, 144, 16, down('#ff8da6', '#c963cf', '#7a6be0')), 5),
  solid(bar(26, -8, 44, 22, 8, '#fff7ea'), 3),
  solid(bar(4, -4, 26, 12, 5, '#f2675c'), 2),
  solid(shape('M48 62C62 84 66 94 66 102A18 18 0 0 1 30 102C30 94 34 84 48 62Z', '#fff7ea'), 2)).picture;

export const mudPictures: Pictures = {
  lump1: paint(140, 116, lump(3, blades), 1.1),
  lump2: paint(140, 116, lump(5, worm), 1.1),
  lump3: paint(140, 116, lump(8, pebble), 1.1),
  lump4: paint(140, 116, lump(13), 1.1),
  puddle: paint(790, 150, `<g ${thick}>${shape(puddle, down('#a9764c', '#845433'))}</g>${gloss(230, 62, 120, 10, { turn: -3, opacity: 0.3 })}` +
    `${gloss(600, 84, 70, 8, { turn: 4, opacity: 0.25 })}`, 0.8),
  towel: paint(760, 130, `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#2a6a70 0.3' })}>${shape('M60 24H700L750 104Q380 128 10 104Z', down('#a5e3dc', '#6cc4c0'))}</g>` +
    `${shape('M46 46H714L722 60H38Z', '#fff7ea', 'opacity=".8"')}${shape('M28 78H732L738 88H22Z', '#fff7ea', 'opacity=".8"')}`, 0.8),
  binBag: resize(props['rubbishBag']!, 0.74),
  gum: paint(120, 90, `<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#b03a6a 0.35' })}>` +
    `${shape(blob([[12, 56], [30, 28], [58, 34], [76, 12], [104, 30], [108, 60], [80, 64], [60, 82], [36, 70]]), '#ff8fbe')}</g>` +
    gloss(48, 42, 12, 5, { opacity: 0.8 }), 1.2),
  leaf1: emoji('maple-leaf', 100),
  leaf2: emoji('fallen-leaf', 96),
  /** On the bristles. */
  dab: paint(60, 44, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#6a8ad0 0.3' })}>` +
    `${many([[16, 26, 13], [32, 17, 15], [46, 27, 12], [30, 30, 12]], ([x, y, r]) => oval(x!, y!, r!, r!, '#ffffff'))}</g>`),
  铲子: trowel,
  染剂: can,
};
