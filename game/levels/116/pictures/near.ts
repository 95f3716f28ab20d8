import { coat } from '../../../../art/coats';
import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, blur, down, gradient, paint, relief, through, type Point } from '../../../../art/style';

export const tear = [680, 300] as const;
const [width, height] = tear;

const [wide, high] = [1800, 1000];
const thread = relief({ depth: 5, light: '#ffffff 0.6', dark: '#6a4420 0.4' });

/** From so near, canvas is a basket: every other thread lies on top. */
const STEP = 50;
const woven = (columns: number, rows: number): string => `<g ${thread}>${many(range(columns * rows), (index) => {
  const [column, row] = [index % columns, Math.floor(index / columns)];
  const [x, y] = [column * STEP, row * STEP];
  return (column + row) % 2 ? bar(x - 4, y + 5, STEP + 8, STEP - 10, 16, '#efd9b2') : bar(x + 5, y - 4, STEP - 10, STEP + 8, 16, '#e2c696');
})}</g>`;

const edge: readonly Point[] = [[30, 160], [110, 118], [170, 130], [236, 70], [330, 84], [420, 46], [500, 96], [596, 90], [652, 146], [570, 190], [480, 206], [410, 256], [320, 226], [226,
  244], [150, 198]];
const gap = blob(edge);
const frays = many(edge, ([x, y], index) => {
  const inward = [x + (width / 2 - x) * 0.24 + ((index * 13) % 22) - 11, y + (height / 2 - y) * 0.5];
  return stroke(`M${x} ${y}Q${(x + inward[0]!) / 2 + 10} ${(y + inward[1]!) / 2 - 12} ${inward.join(' ')}`, 13, index % 2 ? '#efd9b2' : '#d9b884');
});
/** Just what covers the hole. */
const patch = paint(width, height, shape(gap, '#fff', 'stroke="#fff" stroke-width="44" stroke-linejoin="round"'));

export const nearPictures: Pictures = {
  weave: paint(wide, high, `<rect width="${wide}" height="${high}" fill="#b8935c"/>${woven(36, 20)}`, 0.3),
  tear: paint(width, height, `${shape(gap, down('#2a1408', '#5a3418'))}<g ${relief({ depth: 3, light: '#ffffff 0.5', dark: '#3a1c08 0.5' })}>${frays}</g>`, 0.9),
  mended: { ...paint(width, height, through(patch.markup, `<rect width="${width}" height="${height}" fill="#b8935c"/>${woven(14, 6)}`)), density: 0.5 },
  glue: coat(patch, 'cream', { colour: '#fffaf0', seed: 3 }),
  flask: paint(110, 170, `<g ${relief({ depth: 6, light: '#ffffff 0.8', dark: '#0e4a5c 0.45' })}>${bar(14, 46, 82, 116, 22, gradient(['#a5ebe2', '#3fb3b5', '#1f7a88'], { to: [1, 0] }))}` +
    `${bar(28, 24, 54, 28, 9, '#f2675c')}</g>` +
    `${bar(14, 92, 82, 26, 0, '#ffffff', 'opacity=".85"')}${stroke('M40 112q6 -7 0 -14M55 112q6 -7 0 -14M70 112q6 -7 0 -14', 4, '#f2675c')}`, 1.3),
  nozzle: paint(80, 90, `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#4a4a5a 0.45' })}>${shape('M14 8H66L56 50H24Z', gradient(['#ffffff', '#d5cfe0', '#9a90ac'], { to: [1, 0] }))}` +
    `${bar(28, 46, 24, 38, 9, '#f2675c')}</g>${many([24, 36, 48, 60], (x) => oval(x - 2, 15, 2.6, 2.6, '#6f6685'))}`, 1.3),
  oilBottle: paint(104, 150, `<g ${relief({ depth: 6, light: '#ffffff 0.8', dark: '#6a3a08 0.45' })}>` +
    `${shape('M36 14H68V40C90 48 94 62 94 80V128Q94 144 78 144H26Q10 144 10 128V80C10 62 14 48 36 40Z', gradient(['#ffdf8a', '#f0a83a', '#c07a1c'], { to: [1, 0.4] }))}</g>` +
    `${bar(20, 76, 64, 44, 8, '#fffaf0')}` +
    `${shape('M52 82C60 94 64 98 64 104A12 12 0 0 1 40 104C40 98 44 94 52 82Z', '#f0a83a')}`, 1.3),
  /** Three hundred years of it, on cotton. */
  smoke: paint(44, 44, `<g ${blur(1.6)}>${oval(22, 22, 10, 17, '#9a6428', 'opacity=".8" transform="rotate(-45 22 22)"')}</g>`),
  pipette: paint(50, 130, `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#5a1a20 0.45' })}>${bar(12, 84, 26, 42, 13, '#f2675c')}${bar(8, 74, 34, 14, 6, '#f7c14a')}</g>` +
    `${shape('M19 6Q25 0 31 6L33 76H17Z', '#d3edf6', 'opacity=".9" stroke="#7fb6cc" stroke-width="2"')}${shape('M20 10H30L31.5 50H18.5Z', '#f0a83a')}`, 1.3),
};
