import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { across, colour, down, gloss, gradient, inside, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

type Hues = readonly [light: string, middle: string, dark: string];

const solid = relief({ depth: 5, light: '#ffffff 0.65', dark: '#4a1a2e 0.3' });
const fine = relief({ depth: 2.5 });
const turned = (hues: Hues): string => gradient([...hues], { to: [1, 0.25] });
const emblem = (icon: string, size: number, y: number): string =>
  oval(52, y, size * 0.62, size * 0.62, '#fffaf0') + place(emoji(icon, size), 52 - size / 2, y - size / 2);
const pack = (markup: string): Picture => paint(104, 150, markup, 1.8);
const metal = across('#d5cfe0', '#ffffff', '#b5aac6');

const carton = (hues: Hues, icon: string): Picture =>
  pack(`<g ${solid}>${bar(24, 4, 56, 18, 5, hues[0])}${shape('M24 18H80L94 50H10Z', down(hues[0], hues[1]))}${bar(10, 46, 84, 100, 9, turned(hues))}</g>` +
    `${stroke('M14 50H90', 3, '#ffffff', 'opacity=".5"')}${emblem(icon, 52, 98)}`);
const tin = (hues: Hues, icon: string): Picture =>
  pack(`<g ${solid}>${bar(8, 18, 88, 128, 14, turned(hues))}</g><g ${fine}>${bar(5, 6, 94, 24, 10, metal)}${bar(8, 136, 88, 10, 5, metal)}</g>${emblem(icon, 54, 84)}` +
    gloss(20, 80, 4, 34, { turn: 0, opacity: 0.5 }));
const bag = (hues: Hues, icon: string): Picture =>
  pack(`<g ${solid}>${shape('M14 22H90Q84 60 94 100Q98 130 90 144H14Q6 130 10 100Q20 60 14 22Z', turned(hues))}` +
    `${shape(`M12 26V8${range(8).map((index) => `L${17 + index * 10} ${index % 2 ? 8 : 3}`).join('')}L92 8V26Z`, hues[0])}</g>${emblem(icon, 52, 88)}`);

/** Cream stands on its foot and has its nozzle at the top. */
const cream = pack(`<g ${fine}>${shape('M42 34L47 4H57L62 34Z', '#ffffff')}${bar(34, 28, 36, 16, 6, colour.coral)}</g>` +
  `<g ${solid}>${shape('M30 42H74Q94 50 94 72V134Q94 146 82 146H22Q10 146 10 134V72Q10 50 30 42Z', turned(['#ffe0ea', '#ff9fbe', '#e0668f']))}</g>${emblem('soft-ice-cream', 54, 98)}`);

/** Condensed milk stands on its cap. */
const tubeShape = 'M8 6H96L78 116H26Z';
const condensed = pack(`<g ${fine}>${bar(42, 112, 20, 22, 4, '#fffaf0')}</g><g ${solid}>${shape(tubeShape, turned(['#fff0b8', '#ffcf5c', '#e79f34']))}</g>` +
  `${inside(tubeShape, bar(0, 0, 104, 18, 0, '#ffffff', 'opacity=".5"') + many(range(13), (index) => bar(index * 8, 0, 2, 18, 0, '#c98a2b', 'opacity=".4"')))}${emblem('cow-face', 46, 62)}`);
const cap = paint(44, 28, `<g ${fine}>${bar(3, 3, 38, 22, 7, gradient(['#ff9d7e', '#e0554f'], { to: [1, 0.5] }))}</g>` +
  `${many([13, 21, 29], (x) => bar(x, 7, 2.5, 14, 1, '#a8323c', 'opacity=".4"'))}`, 1.8);

export const packages: Pictures = {
  纯牛奶: carton(['#ffffff', '#cfe8fb', '#8fc0e8'], 'glass-of-milk'),
  奶油: cream,
  炼乳: condensed,
  盖子: cap,
  奶粉: tin(['#a9d4ff', '#5b9fe8', '#3970bd'], 'baby-bottle'),
  椰浆: carton(['#d6f5c8', '#8fd08a', '#4f9f62'], 'coconut'),
  全脂奶粉: bag(['#ffe2b0', '#ffb657', '#e0862e'], 'cow-face'),
  可可粉: tin(['#c99274', '#8f5a42', '#5f3527'], 'chocolate-bar'),
  果冻粉: bag(['#e6d2ff', '#b48cf0', '#8259c4'], 'custard'),
};
