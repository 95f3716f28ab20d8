import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { gloss, lit, paint, relief, star } from '../../../../art/style';
import type { Picture, Pictures } from '../../../../art/picture';

/** Exactly as large as its body: it touches its neighbours. */
const round = (radius: number, hues: readonly string[], more: string): Picture =>
  paint(2 * radius, 2 * radius, `<g ${relief({ depth: radius / 9, light: '#ffffff 0.4', dark: '#2a0a2a 0.3' })}>${oval(radius, radius, radius - 0.5, radius - 0.5, lit(...hues))}</g>${more}`);

const blueberry = round(20, ['#8fa2e6', '#5566c0', '#39479a'], `${shape(star(20, 17, 9, { waist: 0.45 }), '#2b3580')}${oval(20, 17, 3, 3, '#5566c0')}${gloss(12, 11, 4, 2)}`);

const kiwi = round(43, ['#b98a56', '#96683a', '#7a5230'],
  oval(43, 43, 36, 36, '#d7ec9a') + oval(43, 43, 34, 34, lit('#b7dd5e', '#8fc63a', '#74ac2c')) + oval(43, 43, 12, 15, '#f2f6cf') +
  many(range(14), (index) => `<g transform="rotate(${(index * 360) / 14} 43 43)">${oval(43, 21, 2.6, 4.6, '#2f3a1a')}${stroke('M43 15V27', 1.2, '#d7ec9a', 'opacity=".5"')}</g>`) + gloss(29,
    20, 9, 4));

const leaf = (turn: number): string => `<g transform="rotate(${turn} 46 30)">${shape('M46 30C34 26 28 14 34 6C46 4 56 16 46 30Z', '#7cb35a')}</g>`;
const mangosteen = round(46, ['#a05a9a', '#74346f', '#4e1f4e'],
  `<g ${relief({ depth: 2, light: '#d8f0b0 0.7', dark: '#2a3a1a 0.4' })}>${leaf(-20)}${leaf(60)}${leaf(150)}${leaf(240)}</g>${bar(42, 24, 8, 12, 4, '#5c8a3e')}` +
    `${gloss(24, 50, 6, 12, { turn: 20, opacity: 0.35 })}`);

const orange = round(57, ['#ffc45e', '#fb9a2c', '#ee7a16'],
  many(range(26), (index) => oval(57 + Math.cos(index * 2.4) * (8 + index * 1.7), 57 + Math.sin(index * 2.4) * (8 + index * 1.7), 1.6, 1.6, '#d96a10', 'opacity=".45"')) +
  shape('M57 22C68 6 88 8 94 16C86 30 68 32 57 22Z', '#6fb04c') + shape(star(57, 23, 8, { tips: 5 }), '#4f8a38') + gloss(34, 28, 13, 6));

export const fruitPictures: Pictures = { blueberry, kiwi, mangosteen, orange };
