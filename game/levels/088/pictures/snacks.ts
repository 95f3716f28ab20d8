import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { places } from '../../../gameform/storage/thing-pictures';

type Hue = readonly [light: string, main: string, dark: string];
const red: Hue = ['#ff9d8c', '#f0524f', '#b92a45'];
const coral: Hue = ['#ffc2ad', '#ff8466', '#d9533f'];
const yellow: Hue = ['#fff0a0', '#fbc93a', '#df941c'];
const green: Hue = ['#c9eb9a', '#7cc45c', '#3f8f45'];
const teal: Hue = ['#a9eae0', '#3fb5b0', '#1f7f88'];
const blue: Hue = ['#a9dcff', '#4aa6ea', '#2467b5'];
const purple: Hue = ['#dcb8f4', '#a26ad6', '#6a3aa6'];
const pink: Hue = ['#ffd3e2', '#fb8fb4', '#d2558a'];

const solid = relief({ depth: 3.5, light: '#ffffff 0.65', dark: '#4a1a2e 0.35' });
const thin = relief({ depth: 2, light: '#ffffff 0.8', dark: '#4a1a2e 0.3' });
const folded = ([light, main, dark]: Hue): string => gradient([light, main, dark], { to: [0.5, 1], at: [0, 0.45, 1] });
const round = ([light, main, dark]: Hue): string => across(main, light, main, dark);
const mark = (icon: string, x: number, y: number, size: number): string => place(emoji(icon, size), x - size / 2, y - size / 2);
const badge = (x: number, y: number, radius: number, icon: string): string => oval(x, y, radius, radius, '#fffaf0') + mark(icon, x, y, radius * 1.6);
/** Teeth of a welded edge. */
const teeth = (y: number, way: number): string => many(range(9), (index) => `<path d="M${7 + index * 6.4} ${y}l3.2 ${way}l3.2 ${-way}Z"/>`);

const bag = (hue: Hue, icon: string): Picture => {
  const pillow = 'M8 8H64C61 22 68 36 67 52C67 70 61 78 64 92H8C11 78 4 70 4 52C4 36 11 22 8 8Z';
  return paint(72, 100, `<g fill="${hue[1]}">${teeth(8, -5)}${teeth(92, 5)}</g><g ${solid}>${shape(pillow, folded(hue))}</g>` +
    `${inside(pillow, `${bar(0, 8, 72, 8, 0, hue[2], 'opacity=".35"')}${bar(0, 84, 72, 8, 0, hue[2], 'opacity=".35"')}${stroke('M14 22C8 40 10 56 14 74', 7, '#ffffff', 'opacity=".5"')}`)}` +
    badge(37, 50, 23, icon), 1.6);
};

const can = (hue: Hue, icon: string): Picture => paint(54, 88,
  `<g ${solid}>${bar(9, 3, 36, 14, 5, across('#c9d3e0', '#ffffff', '#9aa8be'))}${shape('M6 16Q6 10 12 10H42Q48 10 48 16V74Q48 82 41 84H13Q6 82 6 74Z', round(hue))}` +
    `${bar(11, 79, 32, 7, 3, across('#c9d3e0', '#ffffff', '#9aa8be'))}</g>${badge(27, 48, 17, icon)}${bar(11, 18, 5, 54, 2.5, '#ffffff', 'opacity=".6"')}`, 1.6);

const cup = (hue: Hue, icon: string): Picture => paint(74, 84,
  `<g ${solid}>${shape('M8 18H66L57 76Q56 81 50 81H24Q18 81 17 76Z', across('#f6eadf', '#ffffff', '#e6d3c8'))}</g>` +
    `${inside('M8 18H66L57 76Q56 81 50 81H24Q18 81 17 76Z', bar(0, 30, 74, 38, 0, round(hue)))}` +
    `<g ${thin}>${bar(3, 8, 68, 12, 6, down('#ffffff', hue[0]))}${shape('M58 9Q74 2 72 14L64 18Z', '#ffffff')}</g>${badge(37, 49, 18, icon)}`, 1.6);

const carton = (hue: Hue, icon: string): Picture => paint(62, 100,
  `<g ${solid}>${bar(10, 3, 42, 13, 3, hue[1])}${shape('M13 14H49L57 34H5Z', down('#ffffff', hue[0]))}${bar(5, 33, 52, 64, 5, across('#ffffff', '#f6f2fa', '#d9d3e6'))}</g>` +
    `${shape('M5 74Q18 64 31 74T57 74V92Q57 97 52 97H10Q5 97 5 92Z', folded(hue))}${mark(icon, 31, 56, 36)}`, 1.6);

const box = (hue: Hue, icon: string): Picture => paint(62, 98,
  `<g ${relief({ depth: 2 })}>${many(range(5), (index) => bar(10 + index * 9, 4 + (index % 2) * 5, 6, 40, 3, '#f2c07a') + bar(10 + index * 9, 4 + (index % 2) * 5, 6, 18, 3, hue[2]))}</g>` +
    `<g ${solid}>${shape('M5 26Q31 40 57 26V90Q57 95 52 95H10Q5 95 5 90Z', folded(hue))}</g>${badge(31, 64, 20, icon)}`, 1.6);

const sweets = ['#ff7a7a', '#ffd04a', '#7ad07a', '#6ab8f2', '#c58af0', '#ff9dc2'];
const pile = (places: readonly (readonly [number, number])[], radius: number): string =>
  many(places, ([x, y], index) => oval(x, y, radius, radius, lit('#ffffff', sweets[index % 6]!, sweets[index % 6]!)));
const jar = paint(72, 90,
  `<g ${solid}>${bar(5, 18, 62, 69, 16, across('#bfe6f6', '#f4fdff', '#a6d6ee'))}</g>` +
    pile(range(20).map((index) => [16 + (index % 4) * 13 + (Math.floor(index / 4) % 2) * 4, 76 - Math.floor(index / 4) * 10] as const), 7.5) +
    `<g ${thin}>${bar(9, 4, 54, 18, 7, down('#ff9d7e', '#f2675c'))}</g>${bar(11, 30, 6, 44, 3, '#ffffff', 'opacity=".8"')}`, 1.6);

/** Sweets for a coin. */
const gumballs = paint(96, 112,
  `<g ${solid}>${shape('M24 66H72L82 102Q83 109 76 109H20Q13 109 14 102Z', folded(red))}${bar(18, 62, 60, 10, 5, '#d9304a')}${oval(48, 38, 35, 33, lit('#f4fdff', '#cdeefa', '#9fd3ec'))}</g>` +
    pile([[26, 48], [38, 52], [50, 54], [62, 51], [71, 45], [32, 38], [44, 41], [56, 42], [66, 36], [38, 29], [50, 31]], 7) +
    `<g ${thin}>${bar(34, 2, 28, 9, 4, '#f2675c')}${oval(48, 84, 10, 10, '#ffe27a')}${bar(45, 76, 6, 16, 3, '#e08a1e')}</g>${gloss(30, 26, 6, 12, { turn: 28, opacity: 0.95 })}`, 1.6);

const big = (icon: string): Picture => ({ ...emoji(icon, 112), density: 1.6 });

const steel = across('#b9c4d6', '#ffffff', '#d0dae8', '#93a1ba');
const tinBody = (content: string): Picture => paint(96, 70,
  `<g ${solid}>${shape('M6 22V54C6 70 90 70 90 54V22Z', round(coral))}${oval(48, 22, 42, 14, steel)}</g>${content}` +
    `${oval(48, 50, 21, 13, '#fffaf0')}${mark('fish', 48, 50, 25)}${bar(12, 34, 5, 22, 2.5, '#ffffff', 'opacity=".6"')}`, 1.8);
const lid = oval(48, 21, 34, 9.5, '#dfe7f1') + `<g ${thin}>${stroke('M40 20Q48 12 58 19', 5, '#a9b6cb')}</g>`;
const fishBits = oval(48, 22, 36, 10, '#a9553a') + many([[28, 20], [42, 24], [56, 18], [66, 23], [50, 20], [36, 17]], ([x, y], index) =>
  `<g ${thin}>${bar(x! - 8, y! - 5, 17, 10, 5, index % 2 ? '#f3a184' : '#e88568')}</g>`);

/** Each with the colour that tells where it belongs. */
const kinds: Record<string, readonly [Hue, Picture]> = {
  fishChips: [blue, bag(blue, 'fish')],
  shrimpChips: [coral, bag(coral, 'shrimp')],
  cornPuffs: [green, bag(green, 'ear-of-corn')],
  chilliChips: [yellow, bag(yellow, 'hot-pepper')],
  milk: [blue, carton(blue, 'cow-face')],
  sticks: [pink, box(pink, 'strawberry')],
  cherrySoda: [red, can(red, 'cherries')],
  lemonSoda: [yellow, can(yellow, 'lemon')],
  grapeSoda: [purple, can(purple, 'grapes')],
  noodles: [coral, cup(coral, 'fish-cake-with-swirl')],
  crabNoodles: [teal, cup(teal, 'crab')],
  sweets: [red, jar],
  popcorn: [red, big('popcorn')],
  gumballs: [red, gumballs],
  takeaway: [purple, big('takeout-box')],
  bubbleTea: [yellow, big('bubble-tea')],
  cake: [coral, big('birthday-cake')],
};

export const snacks: Pictures = Object.fromEntries(Object.entries(kinds).map(([name, [, picture]]) => [name, picture]));
export const snackPlaces: Pictures = Object.assign({}, ...Object.entries(kinds).map(([name, [[, main, dark], picture]]) => places({ [name]: picture }, [main, dark])));

export const tin = tinBody(lid);
export const openTin = tinBody(fishBits);
