import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, colour, down, gloss, gradient, inside, lit, paint, quiet, relief, softShadow } from '../../../../art/style';
import { milk } from '../../../../art/kitchen';
import { pecan } from '../../../../art/kitchen/glasses';

type Hues = readonly [light: string, middle: string, dark: string];

const solid = relief({ depth: 5, light: '#ffffff 0.65', dark: '#4a1a2e 0.3' });
const fine = relief({ depth: 2.5 });
const metal = across('#d5cfe0', '#ffffff', '#b5aac6');
const turned = (hues: Hues): string => gradient([...hues], { to: [1, 0.3] });

/** A barrel of tea, whose tap ends at the lower edge. Its glass shows the tea, its label says which one it is. */
const leaf = (x: number, y: number, turn: number, hue: string, size = 1): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"><g ${fine}>${shape('M0 20C-16 8 -14 -12 0 -24C14 -12 16 8 0 20Z', hue)}</g>` +
    `${stroke('M0 26V-12M0 4L-7 -4M0 4L7 -4M0 14L-6 8M0 14L6 8', 2.4, '#ffffff', 'opacity=".65"')}</g>`;
const barrel = (body: Hues, tea: Hues): Picture => {
  const glass = 'M36 32H82Q88 32 88 38V76Q88 82 82 82H36Q30 82 30 76V38Q30 32 36 32Z';
  return paint(118, 206,
    `<g ${softShadow({ y: 4, soft: 4 })}><g ${fine}>${bar(46, 2, 26, 14, 7, metal)}</g><g ${solid}>` +
      `${shape('M18 20Q18 12 28 12H90Q100 12 100 20C114 66 114 128 100 174Q99 182 90 182H28Q19 182 18 174C4 128 4 66 18 20Z', turned(body))}</g></g>` +
      `${inside(glass, `${bar(28, 30, 64, 56, 0, '#f2fbff')}${bar(28, 44, 64, 44, 0, down(tea[1], tea[2]))}${oval(59, 44, 32, 4, tea[0])}`)}` +
        `<path d="${glass}" fill="none" stroke="#ffffff" stroke-width="4" opacity=".9"/>` +
        `${gloss(39, 56, 3, 14, { turn: 0 })}${bar(12, 90, 94, 62, 12, '#fffaf0')}${leaf(59, 106, 40, tea[2], 0.66)}` +
          `<g ${fine}>${bar(44, 160, 30, 18, 8, metal)}${bar(51, 172, 16, 30, 6, metal)}${bar(38, 154, 42, 10, 5, body[2])}</g>`, 1.5);
};

/** Pumped from its head, which is a picture of its own and goes down. */
const syrupBottle = paint(100, 200, `<g transform="translate(0 50)"><g ${softShadow({ y: 4, soft: 4 })}><g ${fine}>${bar(34, 2, 32, 18, 6, across('#fffaf0', '#e9d5c4'))}</g><g ${solid}>` +
  `${shape('M30 18H70C74 34 90 36 90 56V128Q90 142 76 142H24Q10 142 10 128V56C10 36 26 34 30 18Z', gradient(['#ffe08a', '#fbb034', '#d97a14'], { to: [1, 0.4] }))}</g></g>` +
    `${bar(15, 66, 70, 56, 12, '#fffaf0')}<g ${fine}>${shape('M50 72C58 84 68 92 68 102A18 16 0 0 1 32 102C32 92 42 84 50 72Z', down('#ffcf4f', '#ef931e'))}</g>` +
      `${gloss(42, 100, 3.5, 7, { turn: 10 })}${gloss(23, 52, 4, 12, { turn: 10 })}</g>`, 1.8);
const pumpHead = paint(84, 62, `<g ${fine}>${bar(26, 24, 12, 38, 3, across('#ffffff', '#cfc4d8'))}` +
  `${shape('M14 10Q14 4 20 4H58C74 4 80 14 80 30H68C68 22 64 20 56 20H20Q14 20 14 14Z', gradient(['#ffffff', '#f4e8dc', '#d5bfae'], { to: [0.3, 1] }))}</g>`, 1.8);

/** It stands on its foot, with the nozzle up. */
const canister = (hues: Hues): string => `<g ${softShadow({ y: 4, soft: 4 })}><g ${solid}>${shape('M20 66C20 48 76 48 76 66V160Q76 172 64 172H32Q20 172 20 160Z', turned(hues))}</g></g>`;
const cream = paint(96, 180, `${canister(['#ffe0ea', '#ff9fbe', '#e0668f'])}<g ${fine}>${shape('M40 30L45 4H51L56 30Z', '#ffffff')}${bar(32, 28, 32, 26, 7, metal)}` +
  `${shape('M62 34H82Q88 34 88 40V62H80V46H62Z', metal)}</g>` +
  `${oval(48, 112, 25, 25, '#fffaf0')}${place(emoji('soft-ice-cream', 42), 27, 91)}${gloss(30, 100, 3.5, 26, { turn: 0 })}`, 1.8);
const creamShut = paint(96, 180, `<g ${quiet()}>${canister(['#ffe9d6', '#f9c9a8', '#dd9a78'])}<g ${fine}>${shape('M28 52C28 20 68 20 68 52Z', across('#fffaf0', '#f0dccb'))}</g>` +
  `${oval(48, 112, 25, 25, '#fffaf0')}${place(emoji('soft-ice-cream', 42), 27, 91)}</g>`, 1);

const jarShape = 'M20 26H104Q118 34 118 52V112Q118 128 102 128H22Q6 128 6 112V52Q6 34 20 26Z';
const jar = (markup: string, lid: string): string => `<g ${softShadow({ y: 4, soft: 4 })}>${shape(jarShape, across('#d3eaf3', '#f6fdff', '#b9dcea'))}</g>${inside(jarShape, markup)}` +
  `${shape(jarShape, across('#8fc4dc 0.4', '#ffffff 0.03', '#7fb4d0 0.4'))}${lid}${gloss(22, 74, 4, 28, { turn: 0 })}`;
const pecanJar = paint(124, 136, jar(many(range(14), (index) =>
  `<g transform="translate(${26 + (index % 4) * 24 + (Math.floor(index / 4) % 2) * 10} ${116 - Math.floor(index / 4) * 20}) rotate(${(index * 53) % 90 - 45})">${place(pecan, -24, -17, 0.8)}</g>`),
  `<ellipse cx="62" cy="26" rx="44" ry="8" fill="none" stroke="#ffffff" stroke-width="5"/>`), 1.6);
const jelly = (light: string, dark: string): Picture => paint(124, 136, `<g ${quiet()}>${jar(many(range(16), (index) =>
  `<g ${fine}>${bar(8 + (index % 4) * 27, 100 - Math.floor(index / 4) * 20, 24, 22, 6, gradient([light, dark], { to: [1, 1] }), `transform="rotate(${(index * 29) % 30 - 15} ${20 +
    (index % 4) * 27} ${110 - Math.floor(index / 4) * 20})"`)}</g>`),
  `<g ${fine}>${bar(16, 8, 92, 24, 10, across('#fffaf0', '#f0d2b8'))}</g>`)}</g>`, 1);

/** Full to the brim, and open. */
const heap = [[40, 140, 12], [70, 146, -16], [102, 142, 10], [132, 146, -8], [56, 122, -12], [86, 126, 18], [118, 122, -20], [72, 104, 8], [102, 106, -10]] as const;
const cube = (size: number): string => place(emoji('ice', size), -size / 2, -size / 2);
const iceMaker = paint(176, 212, `<g ${softShadow({ y: 5, soft: 5 })}><g ${solid}>${bar(8, 8, 160, 196, 26, gradient(['#d3f0f7', '#8fd0e2', '#5fa8c8'], { to: [0.5, 1] }))}</g></g>` +
  `${bar(22, 70, 132, 104, 18, down('#3f7f9c', '#6fb4cc'))}${inside('M22 70H154V174H22Z', many(heap, ([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${cube(42)}</g>`))}` +
    `<g ${fine}>${bar(14, 158, 148, 34, 13, across('#ffffff', '#e3f4fa', '#a9cfe0'))}</g>${oval(88, 40, 23, 23, '#ffffff')}${place(emoji('snowflake', 34), 71, 23)}` +
      `${oval(38, 40, 7, 7, lit('#b9f0a8', '#5fae5a'))}${oval(138, 40, 7, 7, lit('#ffb59c', colour.coral))}`, 1.5);

/** A strip of the board on which all that stands; stretch it to any width. */
const ledge = paint(64, 40, `${bar(0, 14, 64, 26, 0, down('#7a3b1e 0.2', '#7a3b1e 0'))}${bar(0, 0, 64, 18, 0, down('#fbd9ac', '#e0a874'))}${bar(0, 0, 64, 4, 0, '#fff3e0')}`, 1);

const splashback = paint(110, 110, `${bar(0, 0, 110, 110, 0, '#fff3df')}${many([[4, 4], [59, 4], [4, 59], [59, 59]], ([x, y]) => bar(x!, y!, 47, 47, 8, down('#fffaf0', '#fdebd0')))}`, 1);

export const shop: Pictures = {
  splashback,
  blackBarrel: barrel(['#ffb9a6', '#e0705e', '#a83c3c'], ['#d9694a', '#b5432c', '#8a2a1e']),
  greenBarrel: barrel(['#cfeebc', '#8ccb7c', '#4f9658'], ['#cfe07a', '#a9c64e', '#6f9a34']),
  oolongBarrel: barrel(['#ffe3a6', '#f2b95a', '#c98428'], ['#f7cf6a', '#e5a83a', '#b5781c']),
  syrupBottle, pumpHead, milk, cream, creamShut, pecanJar, redJelly: jelly('#ff9aa6', '#e2485e'), yellowJelly: jelly('#ffe27a', '#f2a52a'), iceMaker, ice: { ...emoji('ice', 66), density: 1.8 }, ledge,
};
