import { resize, type Picture, type Pictures } from '../../../../art/picture';
import { bottle, bowl, heap, saucer, stoves, surface, pot, swirl, turned, utensils, vessels, type Bit, type Glaze } from '../../../../art/kitchen';
import { gloss, gradient, groundShadow, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

const bits: Record<string, Bit> = {
  roots: (at, index) => turned(at, (index * 53) % 180, bar(-26, -5, 52, 10, 5, lit('#c99a6a', '#8f5f3a', '#5c3a22')) + stroke('M10 0L22 -10M-6 2L-14 12', 3, '#8f5f3a')),
  ginger: (at, index) => turned(at, (index * 61) % 360, shape('M-22 2C-24 -14 -6 -18 4 -13C16 -20 26 -6 20 6C12 18 -18 18 -22 2Z', lit('#fff3c0', '#e9c878', '#b98f45')) + oval(0, -1, 9, 6,
    '#fff7d8', 'opacity=".6"')),
  kernels: (at, index) => turned(at, (index * 71) % 360, shape('M-17 0C-10 -13 8 -13 17 0C8 13 -10 13 -17 0Z', lit('#e2a878', '#b06a3c', '#7a4020')) + stroke('M-9 0H9', 2, '#6b3416', 'opacity=".6"')),
  saffron: (at, index) => turned(at, (index * 47) % 180, stroke('M-17 2Q0 -9 17 1', 3.6, ['#d9281e', '#f25a2a', '#ffa02e'][index % 3]!)),
};
/** Powder, heaped up: cinnabar and pearl. */
const powder = (light: string, middle: string, dark: string) => paint(176, 92,
  `<g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#4a1010 0.35' })}>${shape('M8 66C34 58 56 12 88 10S142 58 168 66C160 88 16 88 8 66Z', lit(light, middle, dark))}</g>` +
    many(range(18), (index) => oval(30 + ((index * 41) % 118), 52 + ((index * 17) % 26), 3, 2, index % 2 ? light : dark, 'opacity=".7"')), 1.3);

const sesame: Glaze = ['#ffe0a0', '#d9953a', '#a9641e'];
const castor: Glaze = ['#fffbd0', '#f0dc7a', '#cfae45'];
const brew: Glaze = ['#ffd98a', '#d98f2e', '#8f5316'];
const red: Glaze = ['#ff7a5a', '#dc2a1e', '#9c1210'];
/** None on the rim of the mortar. */
const inMortar = ([x, y]: readonly number[]): boolean => Math.hypot((x! - 194) / 166, (y! - 75) / 58) < 1;
const lumps = many(range(24).map((index) => [40 + ((index * 67) % 300), 22 + ((index * 29) % 100), index] as const).filter(inMortar), ([x, y, index]) =>
  oval(x, y, 9 + (index % 4) * 4, 4 + (index % 3) * 2, index % 3 ? '#f7a08a' : '#8f1a14', 'opacity=".6"'));
/** Thick, and as smooth as butter. */
const folds = many(range(4), (index) => stroke(`M${60 + index * 34} ${96 - index * 16}Q${190} ${40 + index * 8} ${330 - index * 30} ${84 - index * 12}`, 8, '#ff9a7a', 'opacity=".45"'));

const stone = `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#3a3436 0.4' })}>` +
  `${shape('M34 14Q34 2 50 2T66 14L70 200C84 216 86 268 50 270C14 268 16 216 30 200Z', gradient(['#f3efec', '#b8b0ad', '#8a8280'], { to: [1, 0] }))}</g>`;

/** Open: its cap is a picture of its own. */
const oil = (holds: string, isEmpty = false): Picture => resize(bottle({ holds, cap: '#e3eeec', isEmpty }), 0.96);
const cap = (hue: string): Picture => paint(42, 44, `<g ${relief({ depth: 3 })}>${bar(3, 4, 36, 34, 9, hue)}</g>`, 1.5);

export const pastePictures: Pictures = {
  ...stoves,
  pot: pot('clay'), dish: saucer(), dropper: bowl('teal'), box: bowl('white', '#4f86c9'),
  sesameOil: oil('#c9822e'), noSesameOil: oil('#c9822e', true), sesameCap: cap('#7a4a2a'),
  castorOil: oil('#ecd46a'), noCastorOil: oil('#ecd46a', true), castorCap: cap('#3a9a8a'),
  ...Object.fromEntries([['roots', 12], ['ginger', 11], ['kernels', 15], ['saffron', 34]].map(([name, count]) => [name, heap(176, 84, count as number, bits[name as string]!)])),
  cinnabar: powder('#ff8a64', '#e2341f', '#a51a12'), pearl: powder('#ffffff', '#f6f0fa', '#cfc4dc'),
  sesameIn: surface(vessels.pot, sesame), castorIn: surface(vessels.pot, castor, '', 0.8), brew: surface(vessels.pot, brew, many(range(14), (index) =>
    oval(50 + ((index * 0.7548777) % 1) * 270, 28 + ((index * 0.5698403) % 1) * 80, 10 + (index % 3) * 4, 4 + (index % 2) * 2, '#ffe9a8', 'opacity=".5"'))),
  brewInBowl: surface(vessels.bowl, brew), oilIn: surface(vessels.bigBowl, brew, '', 0.9),
  lumpy: surface(vessels.bigBowl, ['#ff9a7a', '#d9402c', '#a3241a'], lumps), smooth: surface(vessels.bigBowl, red, folds), pasteInBowl: surface(vessels.bowl, red),
  streaks: swirl('#e2341f', '#fff0e6', '#f29a3a', '#b81e16'),
  bubbles: paint(350, 120, many(range(16), (index) => `<circle cx="${30 + ((index * 83) % 290)}" cy="${22 + ((index * 37) % 76)}" r="` +
    `${6 + (index % 4) * 3}" fill="#fff6d8" opacity=".5" stroke="#ffffff" stroke-width="2"/>`), 1),
  ladleful: paint(76, 30, `${oval(38, 15, 35, 12, lit(...brew))}${gloss(26, 10, 10, 3)}`, 1.3), dab: paint(60, 60, `<g ${relief({ depth: 3 })}>` +
    `${shape('M6 40C6 16 22 8 32 6C40 16 56 22 54 40C50 58 12 58 6 40Z', lit(...red))}</g>${gloss(24, 26, 8, 4)}`, 1.4),
  /** Stone, like what it pounds in. */
  pestle: paint(100, 280, stone, 1.1),
  mortar: paint(460, 300, `${groundShadow(230, 280, 190, 18, 0.45)}<g ${relief({ depth: 7, light: '#ffffff 0.6', dark: '#3a3436 0.45' })}>` +
    `${shape('M10 96C14 210 84 236 128 246L112 282H348L332 246C376 236 446 210 450 96Z',
    gradient(['#8a8280', '#c4bcb8', '#efeae6', '#b8b0ac', '#7d7674'],
      { to: [1, 0] }))}${oval(230, 92, 222, 90, lit('#f6f2ee', '#c4bcb8'))}</g>${oval(230, 94, 204, 78, gradient(['#6f6866', '#a39b98']))}` +
      many(range(30), (index) => oval(70 + ((index * 197) % 320), 190 + ((index * index * 7) % 44), 3, 2, index % 2 ? '#ffffff' : '#6f6866', 'opacity=".4"')), 1.1),
  knife: resize(utensils['cleaver']!, 0.9), ladle: resize(utensils['ladle']!, 1), spoon: resize(utensils['woodenSpoon']!, 1),
};
