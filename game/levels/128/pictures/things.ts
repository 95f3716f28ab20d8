import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, gloss, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { RADIUS } from '../places';

const sweet = (name: string, turn = 0): Picture => emoji(name, 64, { turn });

/** A pearl with its hole, white: the scene colours it. */
const bead = paint(48, 48, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#4a2a4a 0.5' })}>${oval(24, 24, 21, 21, lit('#ffffff', '#f6f1f4', '#d6ccd4'))}</g>` +
  oval(24, 24, 4.6, 4.6, '#5a3a4a', 'opacity=".45"') + gloss(16, 14, 7, 4), 1.8);

// ---- the box: a compartment for each, and a large one for the bear

const CELL = 68;
const cells = range(25).map((index) => [index % 5, Math.floor(index / 5)] as const).filter(([column, row]) => column > 1 || row > 1);
const velvet = (x: number, y: number, size: number): string =>
  bar(x + 3, y + 3, size - 6, size - 6, 13, '#c9688a') + bar(x + 3, y + 7, size - 6, size - 10, 12, down('#f7a9c0', '#ffc9d8'));
const box = paint(384, 384, `<g ${relief({ depth: 7, light: '#fff3d8 0.9', dark: '#6a2f14 0.45' })}>${bar(4, 4, 376, 376, 36, down('#f0b878', '#d9935a'))}</g>` +
  bar(17, 17, 350, 350, 22, '#e58fa8') + velvet(22, 22, CELL * 2) + many(cells, ([column, row]) => velvet(22 + column * CELL, 22 + row * CELL, CELL)), 0.9);

// ---- the cord, its places, its needle

const M = 150;
const point = (degrees: number, radius = RADIUS): string => {
  const turn = (degrees * Math.PI) / 180;
  return `${M + Math.cos(turn) * radius} ${M - Math.sin(turn) * radius}`;
};
const arc = (from: number, to: number, isLarge: 0 | 1): string => `<path d="M${point(from)}A${RADIUS} ${RADIUS} 0 ${isLarge} ${isLarge ? 0 : 1} ${point(to)}"` +
  ` fill="none" stroke="#f2675c" stroke-width="6" stroke-linecap="round"/>`;
const [knotX, knotY] = point(126).split(' ').map(Number);
const thread = paint(M * 2, M * 2, arc(126, 52, 1) + `<g ${relief({ depth: 3 })}>${oval(knotX!, knotY!, 12, 12, '#f2675c')}</g>`, 1.2);
const closing = paint(M * 2, M * 2, arc(126, 52, 0), 1.2);
const ring = (size: number): Picture => paint(size, size, oval(size / 2, size / 2, size / 2 - 3, size / 2 - 3, '#fff7ea', 'opacity=".9"') +
  `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 4}" fill="none" stroke="#c98a5a" stroke-width="3.4" stroke-dasharray="7 6" stroke-linecap="round"/>`, 1.4);
const needle = paint(150, 150, `<g ${softShadow({ y: 4, soft: 3 })}>${stroke('M52 98L112 38', 9, '#9aa8bd')}${stroke('M52 98L118 32', 5, '#f4f8ff')}</g>` +
  `<path d="M44 106L56 94" stroke="#6a7890" stroke-width="4" stroke-linecap="round"/>`, 1.2);

// ---- tools

/** A piping bag, full of cream, its nozzle down. */
function bag(left: string, right = left): Picture {
  const body = 'M16 26C28 18 64 18 76 26L54 104H38Z';
  return paint(92, 134, `<g ${relief({ depth: 4, light: '#ffffff 0.95', dark: '#7a3a3a 0.4' })}>${shape(body, left)}</g>` +
    inside(body, shape('M46 0H92V120H46Z', right) + stroke('M24 34L40 98M68 34L52 98', 3, '#ffffff', 'opacity=".6"')) +
    `<g ${relief({ depth: 3, light: '#ffffff 0.95', dark: '#5a4a6a 0.4' })}>${shape('M36 100H56L51 130L46 122L41 130Z', across('#ffffff', '#c6cfdd', '#8f9db4'))}` +
    `${shape('M18 28C8 14 20 2 32 10C40 0 54 0 60 10C74 2 84 14 74 28C58 20 34 20 18 28Z', '#fff7ea')}${bar(18, 21, 56, 10, 5, '#f2675c')}</g>`, 1.6);
}
const scraper = paint(120, 130, `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#5a3a2a 0.45' })}>${stroke('M62 62L104 18', 20, '#f2675c')}` +
  `${shape('M8 74L52 34Q60 28 66 35L86 56Q92 63 86 70L44 114Q38 120 32 114L7 86Q2 80 8 74Z', down('#ffffff', '#cfd9e6'))}</g>` + stroke('M14 82L40 108', 4, '#8f9db4', 'opacity=".6"'), 1.5);

// ---- the desk, with a mat for handwork

const DESK = [1624, 750] as const;
const lines = [...range(26).map((index) => `M${86 + index * 58} 34V716`), ...range(12).map((index) => `M44 ${58 + index * 58}H1580`)];
const deskFromAbove = paint(...DESK, bar(0, 0, ...DESK, 0, down('#f3dcc2', '#ebcdae')) +
  `<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#7a5a8a 0.25' })}>${bar(22, 12, 1580, 726, 44, down('#ece6fa', '#dfd6f3'))}</g>` +
  many(lines, (d) => stroke(d, 2, '#ffffff', 'opacity=".55"')) + `<rect x="44" y="34" width="1536" height="682" rx="30" fill="none" stroke="#ffffff" stroke-width="4" opacity=".7"/>`, 0.8);

// ---- the hand that holds it up

const skin = ['#ffe0c4', '#f7bd94'] as const;
const volume = relief({ depth: 5, light: '#fff4e6 0.8', dark: '#b5603a 0.35' });
const hand = paint(190, 260, `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#1f4a50 0.35' })}>${shape('M36 -10H154L148 74Q95 92 42 74Z', down('#8fe0da', '#45adb0'))}</g>` +
  `<g ${volume}>${shape('M52 70Q95 88 138 70C158 96 160 130 146 152C126 178 70 176 52 152C36 126 38 94 52 70Z', down(...skin))}</g>` +
  many([[134, 142, 118, 178], [116, 150, 108, 190]], ([x, y, toX, toY]) => `<g ${volume}>${stroke(`M${x} ${y}L${toX} ${toY}`, 32, '#f9c7a0')}</g>`) +
  `<g ${volume}>${stroke('M92 136C100 168 100 186 96 208', 33, '#fcd0ac')}</g><g ${volume}>${stroke('M60 120C58 158 70 186 86 206', 34, '#ffdcc0')}</g>` +
  shape('M76 196C82 190 92 196 94 206C92 214 84 214 80 208Z', '#ffb9b0'), 1.1);

export const thingPictures: Pictures = {
  bear: emoji('teddy-bear', 122), ribbon: sweet('ribbon'), strawberry: sweet('strawberry'), doughnut: sweet('doughnut'), cherries: sweet('cherries'),
  cookie: sweet('cookie'), cupcake: sweet('cupcake'), candy: sweet('candy'), blossom: sweet('cherry-blossom'), softIce: sweet('soft-ice-cream', 16),
  starCharm: emoji('star', 60), heartCharm: emoji('pink-heart', 60), butterflyCharm: emoji('butterfly', 60),
  deskFromAbove, bead, box, thread, closing, needle, smallRing: ring(46), largeRing: ring(60), hand,
  白胶: bag('#fffaf0'), 黄胶: bag('#ffbe2e'), 红胶: bag('#ff9db4'), 棕胶: bag('#b98262'), 双色胶: bag('#ffbe2e', '#ff9db4'), 刮刀: scraper,
};
