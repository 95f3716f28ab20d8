import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { across, down, glow, gloss, gradient, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { card, inside, placeFrom, wok } from '../sizes';

const fine = relief({ depth: 3 });
const [width, height] = wok;
const [x, y] = [width / 2, height / 2 - inside.at[1]];
const [wide, high] = inside.half;

const handle = (from: number, side: number): string => `<g ${fine}>${stroke(`M${from} ${y - 14}C${from + 34 * side} ${y - 34} ${from + 34 * side} ${y + 34} ${from} ${y + 16}`, 13, '#b4562a')}</g>`;
const pan = paint(width, height,
  `${handle(x - 212, -1)}${handle(x + 212, 1)}<g ${softShadow({ y: 6, soft: 6 })}><g ${relief({ depth: 6, light: '#ffffff 0.5', dark: '#1c1230 0.5' })}>` +
    `${shape(`M${x - 216} ${y}C${x - 190} ${y + 110} ${x - 90} ${y + 152} ${x} ${y + 152}S${x + 190} ${y + 110} ${x + 216} ${y}Z`, gradient(['#7d6f98', '#4a3d63', '#2f2545'], { to: [1, 1] }))}` +
    `${oval(x, y, 218, 76, across('#c9bfd9', '#8f84a6', '#6a5f85'))}</g></g>${oval(x, y + 2, 204, 66, down('#2b2140', '#55487a'))}${oval(x, y + 12, 160, 44, '#6f6294', 'opacity=".45"')}`, 1.2);

const cover = paint(460, 220,
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${fine}>${oval(230, 24, 30, 18, lit('#ffb59c', '#f2675c', '#c23f4a'))}${bar(218, 32, 24, 20, 4, '#8f84a6')}</g>` +
    `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#3a2a50 0.4' })}>` +
      `${shape('M16 160C30 84 120 46 230 46S430 84 444 160C430 226 30 226 16 160Z', gradient(['#f2fbff 0.92', '#bcdcea 0.9', '#8fb4cc 0.94'], { to: [1, 1] }))}` +
    `</g></g>${stroke('M18 164C40 214 420 214 442 164', 11, '#9a8fb0')}${gloss(130, 100, 54, 13, { turn: -24 })}`, 1.1);

const stove = paint(600, 190,
  `<g ${softShadow({ y: 6, soft: 6 })}><g ${relief({ depth: 6 })}>${bar(10, 34, 580, 146, 34, gradient(['#fffdf8', '#f6e3d3', '#e2c4b0'], { to: [0.4, 1] }))}</g>` +
    `<g ${fine}>${bar(120, 8, 360, 34, 14, '#4a3d63')}${many([150, 216, 370, 436], (at) => bar(at - 8, 0, 16, 30, 5, '#2f2545'))}</g></g>` +
    many([-1, 1], (side) => many(range(3), (index) => bar(300 + side * 176 - 50, 86 + index * 20, 100, 8, 4, '#d5b39c'))), 1.1);

/** Its mark points to the flame that burns or does not. */
const knob = (turn: number, hue: readonly [string, string, string]): Picture =>
  paint(116, 116, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 5 })}>${oval(58, 56, 48, 48, lit(...hue))}</g></g>` +
    `<g transform="rotate(${turn} 58 56)"><g ${fine}>${bar(48, 12, 20, 88, 10, '#fffaf0')}</g>${bar(54, 18, 8, 26, 4, '#f2675c')}</g>`, 1.4);

const tongue = 'M0 0C-30 -16 -22 -46 -4 -74C2 -54 26 -46 22 -18C20 -6 10 0 0 0Z';
const flames = paint(380, 96,
  many(range(9), (index) => `<g transform="translate(${30 + index * 40} 90) scale(${0.8 + (index % 3) * 0.14})">${shape(tongue, down('#7fd0ff', '#3f8fff', '#2b6fe0'))}` +
    `${shape(tongue, down('#fff6c9', '#ffc24a'), 'transform="scale(.5)"')}</g>`), 1);

// ---- what comes after what

const recipe = paint(...card.size, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#8a4a1e 0.3' })}>${bar(2, 8, card.size[0] - 4, 100, 18, '#fffaf0')}</g>` +
  many(range(card.places.length - 1), (index) => stroke(`M${placeFrom(index + 1) - card.between / 2 - 3} 50l7 8l-7 8`, 5, '#e0b890')));
const mark = (wide: number): Picture => paint(wide, 92, bar(1, 2, wide - 2, 88, 14, '#ffd978'), 1);
const tick = paint(52, 46, `<g ${fine}>${stroke('M8 24L21 37L44 8', 10, '#3fb58a')}</g>`);
const gas = paint(48, 60, `<g transform="translate(24 58) scale(.78)">${shape(tongue, down('#7fd0ff', '#3f8fff', '#2b6fe0'))}` +
  `${shape(tongue, down('#fff6c9', '#ffc24a'), 'transform="scale(.5)"')}</g>`, 1.4);

// ---- bottles

interface Content {
  glass: readonly [string, string, string];
  cap: string;
  /** On its label. */
  sign: string;
}
const drop = (hue: string): string => shape('M0 -17C6 -8 13 -1 13 6A13 13 0 0 1 -13 6C-13 -1 -6 -8 0 -17Z', hue);
const bean = (hue: string): string => oval(-7, 3, 8, 11, hue) + oval(8, -2, 8, 11, hue);
const star = (hue: string): string => many(range(8), (index) => oval(0, -11, 4, 9, hue, `transform="rotate(${index * 45})"`));
const cup = (hue: string): string => shape('M-14 -9H14C14 8 6 13 0 13S-14 8 -14 -9Z', hue);
const label = (sign: string): string => `${bar(17, 84, 58, 46, 7, '#fffaf0')}<g transform="translate(46 107)">${sign}</g>`;
const bottle = ({ glass, cap, sign }: Content): Picture =>
  paint(92, 156, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 5 })}>` +
    `${shape('M35 22H57V46C60 58 80 62 80 82V136Q80 148 68 148H24Q12 148 12 136V82C12 62 32 58 35 46Z', gradient([...glass], { to: [1, 0.6] }))}</g></g>${gloss(24, 84, 4, 20, { turn: 6 })}` +
      `${label(sign)}` +
    `<g ${fine}>${bar(32, 6, 28, 24, 6, cap)}</g>`, 1.3);
const shaker = paint(92, 156, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 5 })}>${bar(14, 46, 64, 102, 12, gradient(['#ff9d7e', '#e2573f', '#b4372c'], { to: [1, 0.6] }))}` +
  `${shape('M18 48C18 16 74 16 74 48Z', across('#ffffff', '#c9bfd9'))}</g></g>${many([34, 46, 58], (at) => oval(at, 36, 3, 3, '#5b4574'))}${label(star('#8a4a1e'))}`, 1.3);

// ---- what goes with it

const bowl = (name: string, markup?: string): Picture => ({ ...(markup ? paint(92, 92, markup) : emoji(name, 84)), density: 1.3 });
const scallion = `<g ${fine}>${many([[24, -14], [46, 0], [68, 14]], ([at, turn]) => `<g transform="rotate(${turn} 46 80)">${bar(at! - 6, 6, 12, 52, 6, down('#4f9a3a', '#9fd86a'))}` +
  `${bar(at! - 6, 50, 12, 34, 6, down('#d9f2b8', '#ffffff'))}</g>`)}${bar(20, 54, 52, 9, 4.5, '#f2675c')}</g>`;
const dish = paint(124, 76, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 4 })}>${shape('M8 22H116C116 54 86 68 62 68S8 54 8 22Z', down('#ffffff', '#bfe2ea'))}` +
  `${oval(62, 22, 54, 15, '#eefaff')}</g></g>${oval(62, 24, 45, 10, '#b9dbe4')}`, 1.2);
const basin = paint(370, 230, `<g ${softShadow({ y: 6, soft: 6 })}><g ${relief({ depth: 6 })}>${bar(8, 8, 354, 206, 74, down('#9fe0ea', '#5cb8cf'))}</g></g>` +
  `${bar(26, 24, 318, 170, 60, down('#d5f4fb', '#aee2f0'))}`, 1);

/** Cut small, and strewn over the wok. */
const bits = (seed: number, draw: (at: number) => string): Picture =>
  paint(wide * 2, high * 2, many(range(9), (index) => {
    const [angle, far] = [index * 2.4 + seed, Math.sqrt((index + 0.6) / 9) * 0.86];
    return `<g transform="translate(${(wide + Math.cos(angle) * far * wide).toFixed(0)} ${(high + Math.sin(angle) * far * high).toFixed(0)}) rotate(${(index * 50) % 180})" ${fine}>${draw(index)}</g>`;
  }), 1);

const pool = (fill: string, more = '', opacity = 1): Picture =>
  paint(wide * 2 + 20, high * 2 + 10, oval(wide + 10, high + 5, wide, high, fill, `opacity="${opacity}"`) + more, 0.8);

export const kitchenPictures: Pictures = {
  recipe, tick, gas,
  now: mark(52), nowMany: mark(106),
  wok: pan,
  cover,
  stove,
  knobOff: knob(0, ['#d9cfe4', '#a79cb8', '#7d6f98']),
  knobOn: knob(90, ['#ffb59c', '#f2675c', '#c23f4a']),
  flames,
  oilBottle: bottle({ glass: ['#fff0a0', '#ffc93f', '#e09a1c'], cap: '#f2675c', sign: drop('#f2a52a') }),
  darkSoy: bottle({ glass: ['#7d5444', '#46251c', '#26120e'], cap: '#f2a53a', sign: bean('#46251c') }),
  wine: bottle({ glass: ['#e9a06a', '#b4562a', '#7d3414'], cap: '#5b4574', sign: cup('#b4562a') }),
  spice: shaker,
  lightSoy: bottle({ glass: ['#b47a56', '#84452a', '#552614'], cap: '#4fbcc0', sign: bean('#c9a24a') }),
  beerBottle: bottle({ glass: ['#7fd08a', '#2f8f56', '#1a5f3a'], cap: '#ffd24a', sign: place(emoji('beer-mug', 36), -18, -18) }),
  dish,
  basin,
  scallion: bowl('', scallion),
  garlic: bowl('garlic'),
  ginger: bowl('ginger-root'),
  pepper: bowl('hot-pepper'),
  scallionBits: bits(0, () => bar(-9, -5, 18, 10, 4, down('#b9e88a', '#4f9a3a'))),
  garlicBits: bits(1.1, () => oval(0, 0, 10, 6, '#fff6e2')),
  gingerBits: bits(2.2, () => bar(-11, -4, 22, 8, 3, '#ffd27a')),
  pepperBits: bits(3.3, () => oval(0, 0, 9, 6, '#e2323a') + oval(0, 0, 4, 2.5, '#ffd9a0')),
  oilPool: pool(glow('#ffffff', '#f4f0e4', '#e2d6c0'), gloss(wide - 60, high - 18, 50, 8, { turn: -8 })),
  beerFoam: pool('#fff3d4', many(range(70), (index) => {
    const far = Math.sqrt((index + 0.5) / 70);
    const [left, top] = [wide + 10 + Math.cos(index * 2.4) * wide * 0.96 * far, high + 5 + Math.sin(index * 2.4) * high * 0.9 * far];
    return oval(Math.round(left), Math.round(top), 8 + (index % 4) * 2, 5 + (index % 3), lit('#ffffff', '#fff6dc', '#f2cf8a'), 'opacity=".8"');
  }), 0.25),
  ledge: paint(330, 34, `<g ${softShadow({ y: 5, soft: 4 })}><g ${fine}>${bar(6, 4, 318, 17, 8, down('#ffd9a4', '#e2a166'))}</g></g>`, 1),
};
