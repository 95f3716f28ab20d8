import { emoji, place, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, glow, lit, paint, relief, softShadow } from '../../../../art/style';
import { bottom, BOARD, compartments, ROW, unit } from '../sizes';
import { openTin, snacks } from './snacks';

const { left, right, top, frame } = unit;
const ROOM = 12;
const [width, height] = [right - left, top - bottom];
const solid = relief({ depth: 6, light: '#ffffff 0.85', dark: '#1f6f66 0.35' });
const edge = relief({ depth: 3, light: '#ffffff 0.9', dark: '#1f6f66 0.35' });
const mint = down('#a8e3d6', '#7acabf');

const walls = many(compartments, ({ x, floor, width: wide }) => {
  const [from, upper] = [x - wide / 2 - left + ROOM + 3, top - floor - ROW + ROOM];
  return bar(from, upper, wide - 6, ROW, 9, down('#fdf0dc', '#fff8ea')) + bar(from, upper, wide - 6, 30, 9, down('#7a3b1e 0.2', '#7a3b1e 0'));
});
/** A price on the edge of its board. */
const tags = many(compartments, ({ x, floor }, index) => {
  const [cx, cy] = [x - left + ROOM, top - floor + ROOM + BOARD / 2];
  return `<g ${softShadow({ y: 2, soft: 1.5, opacity: 0.3 })}>${bar(cx - 21, cy - 8, 42, 18, 5, '#ffffff')}</g>${oval(cx - 10, cy + 1, 4.5, 4.5, ['#f2675c', '#f7b733', '#4aa6ea'][index % 3]!)}` +
    stroke(`M${cx} ${cy + 1}h11`, 4, '#c9b3a2');
});
const shelves = paint(width + 2 * ROOM, height + 2 * ROOM + 8,
  `<g ${softShadow({ y: 8, soft: 6 })}><g ${solid}>${bar(ROOM, ROOM, width, height, 24, mint)}</g></g>${walls}` +
    `<g ${edge}>${many([0, 1], (row) => bar(ROOM + frame - 6, ROOM + frame + (row + 1) * ROW + row * BOARD, width - 2 * frame + 12, BOARD, 5, mint))}</g>${tags}`, 1.2);

const rope = (x: number, long: number): string => stroke(`M${x} 0V${long}`, 5, '#c98d62');
const ears = shape('M44 74C36 34 48 18 62 22C78 28 92 44 98 58ZM196 74C204 34 192 18 178 22C162 28 148 44 142 58Z', down('#ffb35a', '#f0923a'));
/** The shop's own cat, with room for its name. */
const shopSign = paint(240, 190, `${rope(84, 40)}${rope(156, 40)}<g ${softShadow({ y: 6, soft: 5 })}><g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#8a3a1e 0.35' })}>${ears}` +
  `${bar(10, 54, 220, 122, 40, down('#ffb35a', '#f0923a'))}</g></g>${bar(22, 66, 196, 98, 30, '#fff7ea')}` +
  `${stroke('M2 104L26 108M2 128L26 126M238 104L214 108M238 128L214 126', 4, '#fffaf0')}`, 1.4);
const plate = (hue: readonly [string, string]): string => `${stroke('M40 34L85 4L130 34', 4, '#c98d62')}${oval(85, 5, 5, 5, '#e08a1e')}` +
  `<g ${softShadow({ y: 4, soft: 3 })}><g ${relief({ depth: 4 })}>${bar(8, 30, 154, 62, 18, down(...hue))}</g></g>`;

const { fishChips, noodles, sticks, lemonSoda } = snacks;
const peeping = [[fishChips!, 48, -12], [sticks!, 100, -3], [lemonSoda!, 146, 8], [noodles!, 194, 14]] as const;

/** Three bows of a string of lamps. */
const hangs = (x: number): number => 6 + Math.abs(Math.sin((x / 1000) * 3 * Math.PI)) * 30;

export const shop: Pictures = {
  shelves,
  shopSign,
  plateShut: paint(170, 104, plate(['#b9aab0', '#94848e']), 1.4),
  plateOpen: paint(170, 104, plate(['#ff9d7e', '#f2675c']), 1.4),
  bell: { ...emoji('bellhop-bell', 96), density: 1.6 },
  openTin,
  bowl: paint(116, 54, `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#8a2a3a 0.4' })}>${shape('M8 14H108L98 44Q96 51 88 51H28Q20 51 18 44Z', down('#ff9d7e', '#ea5c58'))}` +
    `${oval(58, 14, 52, 10, '#c23f4a')}</g>` +
    `${oval(58, 34, 8, 6.5, '#fff3e6')}${many([[46, 27], [54, 23], [62, 23], [70, 27]], ([x, y]) => oval(x!, y!, 3.2, 4, '#fff3e6'))}`, 1.6),
  lamps: paint(1000, 84, stroke(`M${range(41).map((step) => `${step * 25} ${hangs(step * 25)}`).join('L')}`, 4, '#a8623a') +
    many(range(14), (index) => {
      const x = 36 + index * 71.4;
      const hue = ['#ffd23f', '#ff7f6e', '#3fc6b8'][index % 3]!;
      return oval(x, hangs(x) + 17, 24, 24, glow(`${hue} 0.55`, `${hue} 0`)) + bar(x - 5, hangs(x), 10, 8, 3, '#8a5a3c') + oval(x, hangs(x) + 18, 10, 12, lit('#fffbe0', hue));
    }), 1),
  snacksPeep: paint(240, 110, many(peeping, ([picture, x, turn]) =>
    `<g transform="rotate(${turn} ${x} 90)">${place(picture, x - picture.width / 2, 14)}</g>`), 1.6),
};
