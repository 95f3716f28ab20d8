import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { heap, surface, turned, vessels, type Bit, type Glaze } from '../../../../art/kitchen';
import type { VesselSize } from '../../../../art/kitchen/sizes';
import { blob, gloss, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const soft = relief({ depth: 2.5, light: '#ffffff 0.6', dark: '#7a3a10 0.4' });

const strand = (index: number): string => {
  const y = -52 + (index % 13) * 8.6;
  const bend = ((index * 37) % 30) - 15;
  return `M${-118 + Math.abs(y) * 0.7} ${y}C-60 ${y + bend} -20 ${y - bend} 20 ${y + bend * 0.6}S90 ${y - bend} ${118 - Math.abs(y) * 0.7} ${y + 3}`;
};
const noodles = (dark: string, hue: string): Picture => paint(260, 140,
  `<g transform="translate(130 70)">${many(range(26), (index) => stroke(strand(index), 9, dark) + stroke(strand(index), 5.5, hue))}</g>`, 1.2);

/** Boiled ones lie in waves, as soft as they are. */
const wave = (index: number): string => {
  const y = -46 + index * 4.4;
  const [half, bend] = [Math.sqrt(1 - (y / 62) ** 2) * 118, index % 2 ? 17 : -17];
  const step = half / 3;
  return `M${-half} ${y}` + range(3).map((part) => `q${step / 2} ${part % 2 ? -bend : bend} ${step} 0t${step} 0`).join('');
};
const boiled = paint(260, 140, `<g transform="translate(130 70)">` +
  `${many(range(22), (index) => stroke(wave((index * 13) % 22), 9.5, '#dcbd8c') + stroke(wave((index * 13) % 22), 6, '#fffaf0'))}</g>`, 1.2);

const bits: Record<string, Bit> = {
  beancurd: (at, index) => turned(at, (index * 53) % 180, bar(-30, -7, 60, 14, 7, lit('#fff0b8', '#f0c765', '#d29a3c'))),
  peanuts: (at, index) => turned(at, (index * 71) % 360, shape('M-13 0C-13 -9 -5 -9 0 -6C5 -9 13 -9 13 0C13 9 5 9 0 6C-5 9 -13 9 -13 0Z', lit('#ffd8a4', '#dc9550', '#b06a30'))),
  beans: (at, index) => turned(at, (index * 47) % 180, bar(-22, -5, 44, 10, 5, lit('#c9ec8a', '#7fbf4a', '#4f8f30'))),
  bamboo: (at, index) => turned(at, (index * 61) % 180, bar(-24, -6, 48, 12, 4, lit('#fffbe0', '#f3e2a8', '#d9bf78'))),
  cabbage: (at, index) => turned(at, (index * 67) % 360, shape(blob([[-26, 4], [-14, -18], [10, -20], [28, -4], [18, 16], [-8, 20]]), lit('#eafbd0', '#b3e08a', '#7dbb5a')) +
    stroke('M-18 8Q0 2 20 -8', 4, '#f7ffe9')),
  intestine: (at, index) => turned(at, (index * 59) % 360, oval(0, 0, 22, 17, lit('#ffd9b8', '#e2a06c', '#b8703f')) + oval(0, 0, 9, 7, '#8f4f2a', 'opacity=".7"')),
  tofu: (at, index) => turned(at, (index * 31) % 40 - 20, bar(-24, -18, 48, 36, 8, lit('#8f7a66', '#5c4a3c', '#3a2e26')) + bar(-16, -11, 32, 18, 5, '#a08a74', 'opacity=".5"')),
};

/** A plate is 190 × 104 inside; in the pot there is more room. */
const small = (name: string, count: number): Picture => heap(176, 84, count, bits[name]!);
const foods = Object.fromEntries([['beancurd', 9], ['peanuts', 16], ['beans', 13], ['bamboo', 12], ['cabbage', 8], ['intestine', 8], ['tofu', 5]].map(([name, count]) => [name,
  small(name as string, count as number)]));

/** Beaten, and puffed up in hot oil. */
const puffs = [[44, 50, 24], [80, 34, 22], [118, 40, 26], [150, 58, 20], [104, 74, 24], [62, 76, 18]] as const;
const crisp = blob([[10, 58], [22, 32], [46, 26], [68, 10], [96, 18], [124, 8], [150, 26], [176, 36], [182, 66], [160, 84], [136, 102], [104, 94], [70, 104], [44, 92], [20, 88]]);
const friedEgg = paint(190, 112,
  `<g ${relief({ depth: 4, light: '#fff6c8 0.9', dark: '#a85a18 0.45' })}>` +
    `${shape(crisp, lit('#ffe79a', '#f9bf4e', '#d98a2c'))}</g>` +
    `<g ${relief({ depth: 3, light: '#fff9d8 0.9', dark: '#b9661a 0.35' })}>${many(puffs, ([x, y, r]) => oval(x, y, r, r * 0.7, lit('#fff0b4', '#ffcf66', '#eda43c')))}</g>` +
      `${gloss(74, 28, 11, 5)}`, 1.5);

const beaten: Glaze = ['#fff0a0', '#ffcf4a', '#f0a52a'];
const oil: Glaze = ['#fff6c0', '#f7cf5a', '#dba12e'];
const broth: Glaze = ['#ffe0b8', '#f0a466', '#d06a36'];
const bubbles = many(range(16), (index) => `<circle cx="${30 + ((index * 83) % 310)}" cy="${22 + ((index * 37) % 84)}" r="` +
  `${6 + (index % 4) * 3}" fill="#ffffff" opacity=".45" stroke="#ffffff" stroke-width="2"/>`);
/** Drops of it, anywhere on a soup but over its edge. */
const chiliOil = ({ inside: { half: [a, b] } }: VesselSize): string => many(range(22), (index) => {
  const [turn, far] = [index * 2.4, Math.sqrt((index + 0.5) / 22) * 0.82];
  return oval(a + Math.cos(turn) * a * far, b + Math.sin(turn) * b * far, 6 + (index % 3) * 4, 4 + (index % 3) * 2, '#e2481e', 'opacity=".6"');
});

const trotter = paint(130, 84, `<g ${soft}>${shape(blob([[8, 50], [22, 20], [60, 10], [100, 18], [122, 40], [108, 68], [60, 76], [24, 74]]), lit('#ffd0a4', '#dc8450', '#a8552c'))}` +
  `${stroke('M96 24L112 34M92 60L110 62', 6, '#8f4522')}</g>${gloss(50, 30, 18, 6)}`, 1.3);
const claw = paint(120, 90, `<g ${soft}>${stroke('M14 20Q50 30 62 50M62 50L104 30M62 50L110 54M62 50L96 80M62 50L54 82', 13, '#e8a45e')}${stroke('M14 20Q50 30 62 50', 5, '#ffd9a0')}</g>`, 1.3);
const two = (one: Picture): Picture => paint(176, 92, place(one, 0, 0) + place(one, 52, 8), 1.3);
const snails = heap(176, 92, 5, ([x, y]) => place(emoji('snail', 58), x - 29, y - 34));

export const foodPictures: Pictures = {
  ...foods,
  snails, trotter: two(trotter), claw: two(claw), friedEgg,
  dryNoodles: noodles('#d9b98a', '#fff6e0'),
  cookedNoodles: boiled,
  oil: surface(vessels.pot, oil),
  rawEgg: surface(vessels.pot, beaten, '', 0.6),
  eggInBowl: surface(vessels.bowl, beaten),
  yolks: paint(150, 60, many([[46, 32], [100, 28]], ([x, y]) => oval(x!, y!, 40, 22, '#ffffff', 'opacity=".85"') + `<g ${soft}>` +
    `${oval(x!, y!, 20, 12, lit('#ffe27a', '#ffb52e', '#f28a1e'))}</g>`), 1.4),
  clear: surface(vessels.pot, ['#ffffff', '#dff0f7', '#b9dbe9']),
  whiteBroth: surface(vessels.pot, ['#ffffff', '#f7efe0', '#e2d0b4']),
  soup: surface(vessels.pot, broth, chiliOil(vessels.pot)),
  soupInBowl: surface(vessels.bowl, broth),
  fullBowl: surface(vessels.bigBowl, broth, chiliOil(vessels.bigBowl), 0.98),
  noodle: paint(70, 220, many([14, 28, 42, 56], (x, index) => stroke(`M${35 + (x - 35) * 0.4} 4C${x + 8} 70 ${x - 10} 140 ${x} 214`, 9, '#e2c8a0') + stroke(`M${35 + (x - 35) * 0.4} 4C` +
    `${x + 8} 70 ${x - 10} 140 ${x} 214`, 5.5, index % 2 ? '#ffffff' : '#fff6e0')), 1.3),
  bubbles: paint(372, 130, bubbles, 1),
};
