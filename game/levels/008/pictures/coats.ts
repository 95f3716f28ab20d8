import type { Picture, Pictures } from '../../../../art/picture';
import { fadeOut, gradient, paint, relief } from '../../../../art/style';
import { dirtFor } from '../../../../art/dirt';
import { many, range, shape, stroke } from '../../../../art/shapes';
import { isOnPaw, size, toes } from '../outline';
import { onPaw } from './paw';

const [width, pawHeight] = size;

/** A tuft, from its root downwards. */
const tufts = [
  'M-17 -8C-22 14 -18 34 -5 52C-4 40 0 34 5 31C6 40 11 46 17 49C23 28 21 6 17 -8Q0 -18 -17 -8Z',
  'M-17 -8C-20 12 -20 26 -13 42C-8 38 -5 34 -3 28C-2 42 3 51 9 57C13 44 16 38 18 33C22 20 20 4 17 -8Q0 -18 -17 -8Z',
];
const strands = stroke('M-6 6C-7 16 -6 24 -3 32M7 4C9 14 9 22 9 30', 2.6, '#c98a4c', 'opacity=".3"');
const cream = gradient(['#efcb9c', '#f9e2bd', '#fff1da', '#fff7ea'], { at: [0.08, 0.36, 0.66, 1] });
const ginger = gradient(['#c87430', '#ee9c50', '#fdbd78', '#ffd6a2'], { at: [0.08, 0.36, 0.66, 1] });

/** How far it hangs over the paw's picture on both sides. */
const OVERHANG = 40;

interface Cushion {
  x: number;
  y: number;
  wide: number;
  high: number;
}
/** The pads: hair grows away from them, and half hides them. */
const cushions: Cushion[] = [...toes.map(([x, y]) => ({ x, y, wide: 40, high: 48 })), { x: 286, y: 380, wide: 118, high: 82 }];

interface Tuft {
  /** From the nearest pad: the outer ones lie below, for each covers the roots of the next. */
  off: number;
  markup: string;
}

/** What grows at a place of the paw: from the toes all round, over the large pad like a fringe. */
function tuftAt(x: number, y: number, dice: number): Tuft | null {
  const distance = ({ x: left, y: top, wide, high }: Cushion): number => Math.hypot((x - left) / wide, (y - top) / high);
  const near = cushions.reduce((nearest, one) => (distance(one) < distance(nearest) ? one : nearest));
  const off = distance(near);
  const isHeel = near.wide > 100;
  if (!isOnPaw(x, y) || off < (!isHeel || y < near.y ? 0.66 : 0.92)) return null;
  const [aside, down] = isHeel ? [(x - near.x) * 0.5, 70] : [x - near.x, y - near.y + 14];
  const turn = (Math.atan2(down, aside) * 180) / Math.PI - 90 + (dice - 4) * 5;
  const fromMiddle = Math.abs(x - 286);
  const isStriped = isHeel && fromMiddle > 88 && (y + 300 - fromMiddle * 0.25) % 62 < 24;
  const place = `translate(${x} ${y}) rotate(${turn.toFixed(0)}) scale(${(0.62 + (dice % 4) * 0.07).toFixed(2)})`;
  return { off: isHeel ? y / 100 : off, markup: `<g transform="${place}">${shape(tufts[dice % 2]!, isStriped ? ginger : cream)}${strands}</g>` };
}

/** A few months without a barber: four shaggy toes, and a hint of what is pink under them. */
function mop(): Picture {
  const [across, down] = [18, 17];
  const grown = range(27).flatMap((row) => range(32).map((column) =>
    tuftAt(286 + (column - 15.5 + (row % 2) * 0.5) * across, 46 + row * down, (row * 7 + column * 5) % 9)));
  const sorted = grown.filter((one) => one !== null).sort((one, other) => other.off - one.off);
  return paint(width + 2 * OVERHANG, pawHeight,
    `<g transform="translate(${OVERHANG} 0)"><g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#a8622c 0.35' })}>${many(sorted, ({ markup }) => markup)}</g></g>`, 1.5);
}

/** What lies on the paw ends softly above the leg. */
const coat = (markup: string): Picture => paint(width, pawHeight, fadeOut(onPaw(markup), [0, 500], [0, 560]), 1);

const dirt = coat(`<g opacity=".7">${dirtFor([width, pawHeight], { kind: 'mud', colour: '#966f50', covers: 0.4, seed: 8 })}</g>`);

/** A claw that has grown for far too long: horn, bent like a sickle, darker towards its point. */
const claw = paint(64, 104,
  `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#7a4a1e 0.4' })}>${shape('M6 98C0 62 12 34 50 20C40 38 40 66 46 98Q26 106 6 98Z',
    gradient(['#a87442', '#d9ae78', '#f3dcb4', '#fff1d8'], { at: [0, 0.3, 0.66, 1] }))}</g>` +
  stroke('M15 80C14 60 20 46 32 36', 4, '#ffffff', 'opacity=".75"'));

/** Smoothed on in broad waves. */
const thick = relief({ depth: 5, light: '#ffffff 1', dark: '#c3a9cc 0.42' });
const waves = many(range(11), (row) => many(range(4), (index) => {
  const [x, y] = [index * 190 + (row % 2) * 95 - 60, row * 62 + 4];
  return `<g ${thick}>${stroke('M-92 12C-50 -20 -16 -20 22 0C50 14 76 12 98 -6', 58, '#fffdfd', `transform="translate(${x} ${y}) rotate(${((row * 5 + index * 3) % 5) * 5 - 10})"`)}</g>`;
}));
const balm = coat(`<rect width="${width}" height="${pawHeight}" fill="#fffdfd"/>${waves}`);

export const coatPictures: Pictures = { hair: mop(), dirt, claw, cream: balm };
