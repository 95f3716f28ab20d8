import type { Picture, Pictures } from '../../../../art/picture';
import { gradient, groundShadow, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, scattered, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';

const silk = gradient(['#e4faf6', '#8fdcd2', '#4fb4b4'], { to: [1, 0.4] });
const soft = relief({ depth: 4, light: '#ffffff 0.7', dark: '#1f5a66 0.35' });
/** Hung up by its band: 190 × 420. */
const leg = 'M34 22H124C126 120 112 200 116 290C118 322 166 330 176 362C180 390 150 404 112 400C70 396 44 372 42 330C38 240 30 130 34 22Z';
/** Its lower half, bent over an edge. */
const draped = 'M40 222C44 196 108 196 114 222C118 250 112 270 116 290C118 322 166 330 176 362C180 390 150 404 112 400C70 396 44 372 42 330Z';
const band = `${bar(28, 12, 102, 52, 12, gradient(['#ffffff', '#ffd9dc', '#f7a9b0'], { to: [1, 0.4] }))}${many(range(8), (index) => oval(36 + index * 12.4, 62, 7, 7, '#ffeef0'))}`;
/** Thin silk with cream stripes, across whatever it is drawn on. */
const stripes = (d: string, upright: boolean, from = 0, to = 26): string =>
  inside(d, many(range(to - from), (index) => (upright ? bar((from + index) * 44, 0, 22, 420, 0, '#fffaf0', 'opacity=".75"') : bar(0, (from + index) * 44, 640, 22, 0, '#fffaf0', 'opacity=".75"'))));
const whole = `<g ${soft}>${shape(leg, silk)}${stripes(leg, false)}${band}</g>${stroke('M52 96C52 180 60 250 62 320', 8, '#ffffff', 'opacity=".4"')}`;
/** Where claws went through. */
const slash = (x: number, y: number, long: number): string => `M${x} ${y}C${x + 16} ${y + long * 0.3} ${x - 6} ${y + long * 0.6} ${x + 22} ${y + long}C${x - 16} ${y + long * 0.7} ${x - 12} ` +
  `${y + long * 0.3} ${x} ${y}Z`;
const cuts = [slash(58, 108, 150), slash(82, 96, 176), slash(104, 116, 130)].join('');
const torn = whole + shape(cuts, '#1f5a66', 'opacity=".9"') + many(range(9), (index) => stroke(`M${56 + (index % 3) * 24} ${130 + index * 13}l16 ${index % 2 ? 4 : -4}`, 1.8, '#2a8f96',
  'opacity=".7"'));
const hung = (markup: string): Picture => paint(190, 420, markup, 1.3);

/** The same leg, cut out: it lies on the table, and its ends come off. */
const lying = (d: string, more = ''): Picture => paint(640, 190, `<g ${soft}>${shape(d, silk)}${stripes(d, true)}${more}</g>`, 1.2);
const tube = 'M146 44H432V150H146Z';
const dashes = paint(30, 200, many(range(6), (index) => bar(9, 8 + index * 32, 12, 20, 6, '#fff7ea') + bar(11.5, 10 + index * 32, 7, 16, 3.5, '#f2675c')), 1.2);

/** A strainer out of it: the silk hangs from a ring with a handle, wide above and narrow below. */
const ring = `<g ${relief({ depth: 3 })}><ellipse cx="110" cy="40" rx="92" ry="22" fill="none" stroke="${gradient(['#ffffff', '#b8b0c6', '#8f86a3'])}" stroke-width="10"/>` +
  `${bar(194, 28, 66, 22, 11, gradient(['#ffd9a4', '#e2a166', '#a9673c']))}</g>`;
const cone = 'M20 44C40 66 180 66 200 44C190 130 164 210 134 252Q110 276 86 252C56 210 30 130 20 44Z';
const strainer = (tint: string, leaves = ''): Picture => paint(264, 280,
  `<g ${soft}>${shape(cone, silk)}${inside(cone, many([70, 114, 158, 202, 246], (y) => stroke(`M0 ${y}Q110 ${y + 34} 220 ${y}`, 20, '#fffaf0', 'opacity=".75"')))}${shape(cone, tint)}</g>` +
    `${leaves}${stroke('M42 84C54 140 70 190 90 226', 7, '#ffffff', 'opacity=".6"')}${ring}`, 1.2);
const leaves = inside(cone, `<g opacity=".75">${many(scattered(52), ([across, down], index) => {
  const [x, y] = [Math.round(66 + across * 90), Math.round(168 + down * 84)];
  return bar(x - 10, y - 3, 20, 7, 3.5, ['#4a2418', '#6a3420', '#8a4a2a'][index % 3]!, `transform="rotate(${(index * 53) % 180} ${x} ${y})"`);
})}</g>`);

/** Nobody saw whose it was. */
const paw = paint(1000, 240,
  `<g ${relief({ depth: 7, light: '#fff0d0 0.7', dark: '#a04a10 0.4' })}>${shape('M1000 60H150C60 50 20 84 20 130S60 208 150 196H1000Z', gradient(['#ffd08a', '#fba94c', '#ee8a34']))}</g>` +
    `${many([230, 340, 450, 560, 670, 780], (x) => shape(`M${x} 60C${x + 20} 84 ${x + 16} 106 ${x + 4} 122C${x + 34} 108 ${x + 46} 84 ${x + 42} 60Z`, '#e07a2a', 'opacity=".75"'))}` +
    `${many([[24, 84], [2, 118], [10, 156]], ([x, y]) => shape(`M${x! + 26} ${y! - 10}L${x! - 2} ${y! + 2}L${x! + 26} ${y! + 10}Z`, '#fffaf0'))}` +
      `${many([[54, 84], [34, 122], [52, 164]], ([x, y]) => oval(x!, y!, 26, 22, '#ffd9a0'))}` +
    pawPrint(112, 130, '#f79a8a', 1.6, -90), 1);

const wicker = `<g ${relief({ depth: 6 })}>${shape('M20 120H310L282 222Q278 238 260 238H70Q52 238 48 222Z', lit('#ffdca0', '#e2a35a', '#a9692e'))}` +
    `${bar(10, 102, 310, 34, 17, gradient(['#ffe6b8', '#dba05a']))}</g>` +
  many(range(4), (row) => many(range(12 - row), (index) => bar(40 + row * 9 + index * 22, 146 + row * 22, 16, 11, 5, index % 2 === row % 2 ? '#8a5220' : '#ffe6b8', 'opacity=".4"')));
const basket = (within = '', over = ''): Picture => paint(330, 260, `${groundShadow(165, 238, 150, 16, 0.45)}${within}${wicker}${over}`, 1.2);
/** One stocking looks out, torn as it is, the other hangs over the rim with its foot. */
const fullBasket = basket(inside('M0 -40H330V130H0Z', `<g transform="translate(172 -6) rotate(13) scale(.78)">${torn}</g>`),
  `<g ${softShadow({ y: 5, soft: 4 })}><g transform="translate(32 -46) scale(.66)"><g ${soft}>${shape(draped, silk)}${stripes(draped, false)}</g></g></g>`);

export const stockingPictures: Pictures = {
  stocking: hung(whole), tornStocking: hung(torn), paw, basket: basket(), fullBasket, dashes,
  line: paint(1700, 60, `${stroke('M-10 10Q850 56 1710 10', 7, '#d9a878')}`, 0.6),
  peg: paint(26, 60, `<g ${relief({ depth: 3 })}>${bar(4, 4, 18, 52, 7, gradient(['#ffe0ac', '#d9a468'], { to: [1, 0] }))}</g>${bar(6, 24, 14, 5, 2, '#8f86a3')}`, 1.3),
  lyingTop: lying('M20 40H146V154H20Z', `${bar(10, 32, 56, 130, 14, '#ffd9dc')}${many(range(9), (index) => oval(66, 42 + index * 14, 8, 8, '#ffeef0'))}`),
  lyingTube: lying(tube, many([[220, 60], [260, 74], [300, 62]], ([x, y]) => shape(`M${x} ${y}q30 14 64 46q-44 -12 -64 -46Z`, '#2a7a82', 'opacity=".5"'))),
  lyingFoot: lying('M432 44C520 40 560 30 596 12C628 6 636 50 620 96C600 146 540 156 432 150Z'),
  bag: strainer('none'), bagFull: strainer('none', leaves), bagWet: strainer(lit('#e2884a 0.5', '#b8502a 0.7'), leaves),
};
