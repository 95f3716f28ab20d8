import { cats } from '../../../../art/cat';
import { place, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, down, gradient, inside, paint, relief, star } from '../../../../art/style';
import { fabric, planks } from '../../../../art/textures';
import { basin, dirtBeforeWashes, pool, wetness } from '../../../gameform/carpet/pictures/dirt';

const width = 620;
const height = 430;

/** Between the fringes. */
const cloth = { x: 34, y: 10, width: width - 68, height: height - 20 };
const box = (inset: number, radius: number, fill: string, more = ''): string =>
  bar(cloth.x + inset, cloth.y + inset, cloth.width - 2 * inset, cloth.height - 2 * inset, radius, fill, more);
const outline = `M${cloth.x + 18} ${cloth.y}H${cloth.x + cloth.width - 18}q18 0 18 18V${cloth.y + cloth.height - 18}q0 18 -18 18H${cloth.x + 18}q-18 0 -18 -18V${cloth.y + 18}q0 -18 18 -18Z`;

const fringe = (x: number, way: number): string =>
  many(range(20), (index) => stroke(`M${x} ${26 + index * 20}q${way * 14} ${index % 2 ? 6 : -4} ${way * 26} ${index % 3 ? 3 : -3}`, 8, index % 2 ? '#fff0d2' : '#f3d9ae'));

const fish = (x: number, y: number, turn: number, hue: string): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${shape('M-26 0C-14 -16 12 -16 24 0C12 16 -14 16 -26 0ZM22 0L40 -13Q36 0 40 13Z', hue)}${oval(-14, -3, 3, 3, '#ffffff')}</g>`;
const pattern = many([[120, 108, 20], [500, 108, 160], [120, 322, -20], [500, 322, 200]] as const, ([x, y, turn]) => fish(x, y, turn, '#3fb3b5')) +
  many([[112, 215], [508, 215]] as const, ([x, y]) => shape(star(x, y, 26), '#f7b733')) + many([[210, 92], [410, 92], [210, 338], [410, 338]] as const, ([x, y]) => oval(x, y, 9, 9, '#f2675c'));

const face = cats['cat-happy']!;
const medallion = `${oval(310, 215, 118, 118, '#f2675c')}${oval(310, 215, 104, 104, '#fff3dc')}` +
    `${inside('M210 215a100 100 0 1 0 200 0a100 100 0 1 0 -200 0Z', place(face, 310 - face.width * 0.32, 226 - face.height * 0.32, 0.64))}`;

const carpet = paint(width, height,
  fringe(40, -1) + fringe(width - 40, 1) +
    `<g ${relief({ depth: 5 })}>${box(0, 18, gradient(['#ff8f7c', '#f2675c', '#d94a4a'], { to: [1, 1] }))}</g>${box(16, 12, '#ffd98a')}${box(26, 10, '#2f98a2')}${box(40, 8, '#fff3dc')}` +
    `${pattern}${medallion}${inside(outline, `<g opacity=".22">${place(fabric(width, height, { colours: ['#ffffff', '#b98a66'] }), 0, 0)}</g>`)}`);

/** A piece of the living room's floor: the carpet lies there upright. */
const floor = paint(330, 500,
  `<g ${relief({ depth: 6, dark: '#8a4a1e 0.35' })}>${bar(4, 4, 322, 488, 40, down('#ffe3bb', '#f0c08c'))}</g>` +
    inside('M52 18H278Q312 18 312 52V444Q312 478 278 478H52Q18 478 18 444V52Q18 18 52 18Z', place(planks(330, 500), 0, 0)), 1);
const spot = paint(302, 434, bar(8, 8, 286, 418, 18, '#8a4a26', 'opacity=".34"') +
    `<rect x="12" y="12" width="278" height="410" rx="16" fill="none" stroke="#fff3dc" stroke-width="6" stroke-dasharray="16 12"/>`, 1);
const shade = paint(width, height, `<g ${blur(8)}>${shape(outline, '#1f5f86', 'opacity=".4" transform="translate(4 8)"')}</g>`, 0.4);

/** Years of muddy boots and dinners. The cat in the middle stays free, and some of the fish. */
const spares = [[310, 215, 112, 112], [500, 108, 46, 34], [120, 322, 46, 34]] as const;
const dirt = dirtBeforeWashes(carpet, [0.12, 0.32, 0.54, 0.76, 1],
  { kind: 'haze', colour: '#8f7660', covers: 0.22 },
  { kind: 'smears', colour: '#a98a5e', covers: 0.22, seed: 6, spares },
  { kind: 'splashes', colour: '#b0503c', covers: 0.12, seed: 12, spares },
  { kind: 'mud', covers: 0.42, seed: 3, spares },
  { kind: 'crumbs', covers: 0.24, seed: 2, spares });

export const carpetPictures: Pictures = { carpet, shade, floor, spot, basin, pool, wet: wetness(carpet), ...dirt };
