import { colour, down, gradient, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

/* The corner of the room: a pegboard over the desk, and a bookcase beside it. */

const body = relief({ depth: 5, light: '#ffffff 0.85', dark: '#a8642e 0.3' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#8a4a1e 0.35' });
const wood = down('#fbd6a8', colour.woodLight, '#e2a670');
const felt = down('#fdeedb', '#fff6e8');
const dark = '#8a4a1e';

/** A hollow in which no light falls from above. */
const hollow = (x: number, y: number, width: number, height: number, fill: string): string =>
  bar(x, y, width, height, 16, fill) + bar(x, y, width, 46, 16, down(`${dark} 0.2`, `${dark} 0`));

/** Two notes and a snapshot of the cat: they belong to the wall, so they keep quiet. */
const keepsakes =
  `<g opacity=".62"><g transform="rotate(-5 700 104)">${bar(664, 70, 66, 66, 5, '#ffe39c')}${stroke('M676 90H716M676 106H704', 4, '#d9a860')}</g>` +
  `<g transform="rotate(6 780 96)">${bar(744, 60, 70, 66, 5, '#ffc9bb')}${shape('M779 108C764 98 762 92 762 86C762 78 773 76 779 84C785 76 796 78 796 86C796 92 794 98 779 108Z', '#f59a8a')}</g></g>`;

/** Every second hole of a row can hold a peg. */
const holes = range(17 * 7).map((index): Point => [66 + (index % 17) * 48, 63 + Math.floor(index / 17) * 48]);

const pegboard = paint(900, 420,
  `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${bar(10, 8, 880, 398, 30, wood)}</g></g>${hollow(34, 32, 832, 350, felt)}` +
    `<g fill="#dcb993">${many(holes, ([x, y]) => `<circle cx="${x}" cy="${y}" r="5.5"/>`)}</g><g fill="#ffffff" opacity=".8">` +
    `${many(holes, ([x, y]) => `<circle cx="${x}" cy="${y + 2.2}" r="4"/>`)}</g>${keepsakes}`);

/** Sticks out of its hole towards the player. */
const peg = paint(28, 28, `<g ${softShadow({ y: 4, soft: 2.5, opacity: 0.4 })}><g ${thin}>${oval(14, 11, 9, 9, lit('#fff7d8', colour.goldLight, colour.goldDark))}</g></g>`);

const board = (y: number): string => `<rect x="22" y="${y + 12}" width="356" height="20" fill="${down(`${dark} 0.26`, `${dark} 0`)}"/><g ${thin}>${bar(14, y, 372, 18, 8, wood)}</g>`;

/** Books above, and a den for the cat below. */
const bookcase = paint(400, 424,
  `<g ${softShadow({ y: 6, soft: 8 })}><g ${body}>${bar(8, 8, 384, 406, 26, down('#bfe6dd', '#8fcfc8'))}</g></g>${hollow(26, 26, 348, 198, down('#ddf1ea', '#f0faf4'))}` +
    `${hollow(26, 236, 348, 162, down('#cfe9e1', '#e2f4ec'))}${board(220)}${oval(200, 392, 150, 22, down('#ffcfc0', '#ffb3a4'))}${oval(200, 386, 128, 14, '#ffe0d4')}`);

/** A strip of the desk, from its back edge to far below the screen; it is stretched to any width. */
const desk = paint(64, 460,
  bar(0, 0, 64, 460, 0, down('#ffe9cf', '#fbd9b2', '#f3c694')) + bar(0, 0, 64, 6, 0, '#ffffff', 'opacity=".9"') + bar(0, 6, 64, 30, 0, down('#9a4f32 0.2', '#9a4f32 0')), 1);

const mat = paint(870, 200,
  `<g ${softShadow({ y: 3, soft: 4, opacity: 0.16 })}>${bar(14, 8, 842, 180, 30, gradient(['#d8efe8', '#c3e3da'], { to: [0.3, 1] }))}</g>` +
  `<rect x="28" y="22" width="814" height="152" rx="20" fill="none" stroke="#fff" stroke-width="4" opacity=".7"/>` +
    `<path d="${range(19).map((index) => `M${62 + index * 41.5} 22v${index % 5 ? 10 : 20}`).join('')}" stroke="#fff" stroke-width="3" opacity=".8"/>`, 1);

export const corner: Pictures = { pegboard, peg, bookcase, desk, mat };
