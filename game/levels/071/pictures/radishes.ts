import { dice } from '../../../../art/dice';
import type { Picture, Pictures } from '../../../../art/picture';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { cropped, down, glow, gloss, inside, lit, mirrored, paint, relief, type Curve, type Point } from '../../../../art/style';
import { pieces } from '../places';

/** A radish that is cut through at y = 0. */
interface Radish {
  half: number;
  /** From the cut to its shoulder, and to its root. */
  above: number;
  below: number;
  outline: readonly [Point, ...Curve[]];
  skin: string;
  /** Once it is sanded. */
  raw: string;
  flesh: string;
  leaves: string;
  marks: string;
}

const leaf = (turn: number, length: number, hue: string): string => `<g transform="rotate(${turn})">` +
  `${shape(`M0 6C-26 ${-length * 0.3} -24 ${-length * 0.8} 0 ${-length}C24 ${-length * 0.8} 26 ${-length * 0.3} 0 6Z`, hue)}` +
  `${stroke(`M0 0V${-length * 0.8}`, 3, '#ffffff', 'opacity=".35"')}</g>`;

const red: Radish = {
  half: 80, above: 78, below: 92,
  outline: [[0, -78], [46, -80, 80, -44, 80, 0], [80, 42, 48, 66, 18, 76], [8, 80, 4, 86, 0, 94]],
  skin: lit('#ff9aa4', '#e8455e', '#a81f44'), raw: '#e79aa0', flesh: '#fff4f2',
  leaves: `<g transform="translate(0 -74)">${leaf(-34, 62, '#5fae4e')}${leaf(32, 66, '#6fbe58')}${leaf(0, 76, '#8fd070')}</g>`,
  marks: '',
};
const white: Radish = {
  half: 104, above: 112, below: 172,
  outline: [[0, -112], [66, -114, 104, -70, 104, 0], [104, 76, 60, 130, 22, 154], [10, 162, 5, 168, 0, 176]],
  skin: lit('#ffffff', '#f6f3ea', '#cfc7b4'), raw: '#ddd3bd', flesh: '#fffdf6',
  leaves: `<g transform="translate(0 -106)">${many([-22, 0, 22], (x) => bar(x - 9, -22, 18, 34, 8, down('#a5d678', '#6fae4c')))}</g>`,
  marks: shape('M-130 -130H130V-62Q70 -30 0 -44Q-70 -58 -130 -34Z', down('#9ccf6c', '#cfe6a8 0.5'), 'opacity=".8"') +
    both(stroke('M64 60Q80 62 92 56M54 104Q64 106 74 100', 4, '#c9bfa8', 'opacity=".8"')),
};

const rim = (half: number): number => half * 0.23;
const body = ({ outline: [start, ...curves] }: Radish): string => mirrored(start, ...curves);
/** The front edge of the cut. */
const cut = (half: number, ry = rim(half)): string => `M${-half} 0A${half} ${ry} 0 0 0 ${half} 0`;
const soft = relief({ depth: 7, light: '#ffffff 0.6', dark: '#5a1a3a 0.35' });

const drawn = (radish: Radish): string => {
  const { half, above, skin, marks } = radish;
  return `<g ${soft}>${shape(body(radish), skin)}</g>${inside(body(radish), marks)}${gloss(-half * 0.42, -above * 0.5, half * 0.26, half * 0.1, { turn: -38, opacity: 0.7 })}`;
};
const whole = (radish: Radish): string => radish.leaves + drawn(radish);
const lower = (radish: Radish): string => inside(`M-200 0H200V300H-200Z`, drawn(radish)) +
  `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#5a1a3a 0.3' })}>${oval(0, 0, radish.half, rim(radish.half), radish.flesh)}</g>` +
  oval(0, 1, radish.half * 0.78, rim(radish.half) * 0.74, down('#8a6a5a', '#d9b8a4'));
const upper = (radish: Radish): string => radish.leaves + inside(`M-200 -300H200V0H${radish.half}A${radish.half} ${rim(radish.half)} 0 0 1 ${-radish.half} 0H-200Z`, drawn(radish) +
  shape(`${cut(radish.half)}Z`, radish.skin));

const cropTo = (piece: keyof typeof pieces, markup: string): Picture => cropped(pieces[piece], markup, 1.2);
/** What sticks out of the lower half. */
const stuck = (radish: Radish, markup: string): string => {
  const [half, ry] = [radish.half * 0.78, rim(radish.half) * 0.74];
  return inside(`M-200 -300H200V0H${half}A${half} ${ry} 0 0 1 ${-half} 0H-200Z`, markup);
};

const roll = dice(5);
const clipped = (radish: Radish, markup: string): string => inside(body(radish), markup);
const glue = ({ half }: Radish): string => `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#a87a3a 0.5' })}>${stroke(cut(half), 24, '#fff0b8')}` +
  `${many(range(7), (index) => {
    const x = (index - 3) * half * 0.28;
    return oval(x, rim(half) * Math.sqrt(1 - (x / half) ** 2) + roll(4, 16), roll(9, 15), roll(10, 20), '#fff0b8');
  })}</g>`;
const sanded = ({ half, raw }: Radish): string => stroke(cut(half), 54, raw) + many(range(46), () => {
  const x = roll(-half, half);
  const y = rim(half) * Math.sqrt(1 - (x / half) ** 2) + roll(-22, 20);
  return stroke(`M${x.toFixed(0)} ${y.toFixed(0)}l${roll(8, 18).toFixed(0)} -4`, 2.4, roll() > 0.5 ? '#ffffff' : '#a87a6a', 'opacity=".45"');
});

const note = (turn: number): string => `<g transform="rotate(${turn} 0 50)"><g ${relief({ depth: 3, light: '#ffffff 0.6', dark: '#1e4a2a 0.4' })}>` +
  `${bar(-31, -62, 62, 106, 6, down('#c4ebb4', '#7cc47e'))}</g>` +
  `<rect x="-24" y="-55" width="48" height="92" rx="4" fill="none" stroke="#4f9a5a" stroke-width="3"/>${oval(0, -20, 15, 19, '#4f9a5a')}${pawPrint(0, -20, '#e6f7dc', 0.5, 0)}</g>`;
/** All that has been saved, with a rubber band. */
const money = `${note(-17)}${note(15)}${note(-2)}${bar(-35, 14, 70, 11, 5, '#f2675c')}`;

const closed = (radish: Radish): string => whole(radish) + stroke(cut(radish.half), 7, '#5a2030', 'opacity=".8"') + stroke(cut(radish.half), 2, '#ffffff', 'opacity=".5" transform="translate(0 4)"');

/** What the cat knows: one in the other, and money in both. */
const secret = paint(270, 250, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#7a5aa0 0.35' })}>` +
  `${many([[135, 110, 118, 96], [60, 90, 52, 50], [212, 92, 52, 54], [90, 170, 60, 40], [186, 170, 60, 40], [34, 214, 18, 14], [14, 238, 9, 7]],
  ([x, y, a, b]) => oval(x!, y!, a!, b!,
    '#ffffff'))}</g><g transform="translate(135 96) scale(.62)">${whole(white)}${oval(0, 8, 80, 92, '#fffaf0')}${oval(0, 8, 80, 92, glow('#ffe9b8 0.9', '#ffe9b8 0'))}` +
  `<g transform="translate(0 12) scale(.8)">${whole(red)}${oval(0, 2, 54, 56, '#fff4f2')}<g transform="translate(0 8) scale(.84)">${money}</g></g></g>`, 1.1);

export const radishPictures: Pictures = {
  money: paint(124, 130, `<g transform="translate(62 76)">${money}</g>`, 1.3),
  moneyInside: cropTo('moneyInside', stuck(red, `<g transform="translate(0 -18)">${money}</g>`)),
  redCup: cropTo('redCup', lower(red)), redCap: cropTo('redCap', upper(red)), redClosed: cropTo('redWhole', closed(red)), redWhole: cropTo('redWhole', whole(red)),
  redInside: cropTo('redInside', stuck(white, `<g transform="translate(0 6) scale(.92)">${whole(red)}</g>`)),
  whiteCup: cropTo('whiteCup', lower(white)), whiteCap: cropTo('whiteCap', upper(white)), whiteClosed: cropTo('whiteWhole', closed(white)), whiteWhole: cropTo('whiteWhole', whole(white)),
  redGlue: cropTo('redSeam', clipped(red, glue(red))), redSanded: cropTo('redSeam', clipped(red, sanded(red))), redPaint: cropTo('redSeam', drawn(red)),
  whiteGlue: cropTo('whiteSeam', clipped(white, glue(white))), whiteSanded: cropTo('whiteSeam', clipped(white, sanded(white))), whitePaint: cropTo('whiteSeam', drawn(white)),
  secret,
};
