import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, colour, down, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';

/* A child's desk from above, in the light of a summer morning, and what one needs for homework. */

const solid = relief({ depth: 4, light: '#ffffff 0.6', dark: '#8a3a1e 0.32' });
const lies = softShadow({ y: 6, soft: 5, opacity: 0.3 });

const planks = many(range(6), (row) => {
  const y = row * 128 - 10;
  const grain = many(range(3), (index) => {
    const x = 90 + ((row * 517 + index * 611) % 1500);
    return stroke(`M${x} ${y + 44}q90 -14 190 2t170 0M${x + 40} ${y + 62}q80 -10 150 0`, 4, '#c98b57', 'opacity=".16"');
  });
  return `<rect x="0" y="${y}" width="1700" height="126" fill="${down('#f7d9b4', '#f1cda2')}"/><rect x="0" y="${y + 123}" width="1700" height="5" fill="#c08a5a" opacity=".34"/>${grain}`;
});
const panes = many([0, 1, 2, 3], (index) => {
  const [x, y] = [-40 + (index % 2) * 330, -40 + Math.floor(index / 2) * 250];
  return `<path d="M${x} ${y}H${x + 300}L${x + 420} ${y + 226}H${x + 120}Z" fill="#fff8e0" opacity=".38"/>`;
});
const crayon = (x: number, y: number, turn: number, hue: string, tip: string): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})" ${softShadow({ y: 4, soft: 3, opacity: 0.2 })}>${bar(-13, -80, 26, 150, 8, hue)}${shape('M-11 -78H11L4 -104H-4Z', tip)}` +
    `${bar(-13, -56, 26, 96, 3, '#ffffff', 'opacity=".4"')}</g>`;

const desk = paint(
  1700,
  750,
  planks +
    panes +
    crayon(70, 300, 24, '#f3a79c', '#e98d80') +
    crayon(122, 560, -14, '#a9d8cd', '#86c4b6') +
    crayon(1600, 330, -20, '#f8d58c', '#efbf62') +
    crayon(1640, 610, 32, '#c3b3e8', '#a997da') +
    `<g ${softShadow({ y: 4, soft: 4, opacity: 0.18 })}>${bar(1480, 690, 340, 64, 8, '#fbeebd', 'transform="rotate(-8 1640 720)"')}</g>`,
  1,
);

/** Wooden, sharp, its point at the lower end. */
const pencil = paint(
  52,
  330,
  `<g ${lies}><g ${solid}>${bar(8, 6, 36, 34, 12, down('#ff9fa0', '#f07c83'))}${bar(8, 34, 36, 20, 3, across('#f6f0ff', '#c9c0d8', '#9b90b0'))}` +
    `${shape('M8 52H44V262L26 316L8 262Z', across('#ffd45e', '#ffc233', '#ee9f22'))}</g>` +
    `${shape('M8 262Q14 254 20 262T32 262T44 262L31 302H21Z', '#fbe0bb')}${shape('M21 302H31L26 317Z', '#3b3b4f')}${bar(17, 54, 6, 204, 3, '#fff2c0', 'opacity=".8"')}` +
    `${bar(33, 54, 5, 204, 2, '#d98518', 'opacity=".35"')}</g>`,
);

const block = 'M18 16H152Q168 16 168 32V82Q168 98 152 98H18Q2 98 2 82V32Q2 16 18 16Z';
const eraser = paint(
  172,
  116,
  `<g ${lies}><g ${solid}>${shape(block, down('#ffffff', '#f4eee9'))}</g>` +
    `${inside(block, `${shape('M62 0H180V120H46Z', down('#7ecbe6', '#3fa3cd'))}${shape('M62 0H80L64 120H46Z', '#ffffff')}${shape('M96 0H104L88 120H80Z', '#ffffff', 'opacity=".55"')}`)}` +
    `${gloss(32, 34, 14, 6, { turn: 0, opacity: 0.9 })}</g>`,
);

/** It stands at the upper edge of the book; its display is empty. */
const ear = (turn: number): string =>
  `<g transform="translate(132 76) rotate(${turn}) translate(0 -74)">${oval(0, 0, 30, 21, lit(colour.coralLight, colour.coral, colour.coralDark))}${bar(-4, 12, 8, 22, 3, '#b9aecb')}</g>`;
const clock = paint(
  264,
  150,
  `<g ${lies}><g ${solid}>${ear(-52)}${ear(52)}${bar(50, 122, 34, 16, 8, colour.coralDark)}${bar(180, 122, 34, 16, 8, colour.coralDark)}` +
    `${bar(14, 28, 236, 102, 40, down('#fffdf8', '#ffe9cf'))}</g>` +
    `${bar(30, 43, 204, 72, 26, down('#d9eee4', '#eef8f0'), relief({ depth: 4, light: '#8ab8a6 0.5', dark: '#ffffff 0.6' }))}</g>`,
);

const markerShape = 'M10 22Q120 10 250 18T494 12Q510 16 506 40T508 92Q506 108 486 106Q360 114 240 108T20 112Q4 110 8 84T4 40Q4 24 10 22Z';

export const deskPictures: Pictures = {
  desk,
  pencil,
  eraser,
  clock,
  /** Text marker over the question that is due, with a place for its answer. */
  marker: paint(
    514,
    124,
    shape(markerShape, gradient(['#ffe98a', '#ffdf66', '#ffe98a'], { to: [1, 0.4] }), 'opacity=".62"') +
      bar(340, 17, 156, 90, 20, '#fffef9', 'stroke="#f0b53a" stroke-width="4" stroke-dasharray="13 9" stroke-linecap="round"'),
  ),
};
