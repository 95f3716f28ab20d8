import { dice } from '../../../../art/dice';
import { over } from '../../../../art/dirt';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { vessels } from '../../../../art/kitchen/sizes';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { cropped, down, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';
import { cast, foot, slice, SLICES } from '../sizes';

const [width, height] = foot;
const soft = relief({ depth: 6, light: '#ffffff 0.6', dark: '#2a1a4a 0.4' });

/** A left foot, as all shapes here; right ones are mirrored. */
export const sole = 'M84 8C132 8 158 54 156 110C154 156 138 184 140 222C144 280 128 332 88 332C46 332 30 284 36 230C40 184 14 156 12 110C12 54 38 8 84 8Z';
const strapShape = 'M4 98C34 58 134 58 166 98L160 152C126 122 44 122 10 152Z';

/** What remains of an old slipper and a red shoe, once they are stirred. */
const marble = (wide: number, high: number, seed: number): string => {
  const roll = dice(seed);
  return `<rect width="${wide}" height="${high}" fill="${down('#b58ae0', '#8f6fd0')}"/>` + many(range(16), (index) => {
    const y = roll(-20, high);
    return stroke(`M-10 ${y}C${wide * 0.3} ${y - roll(20, 70)} ${wide * 0.6} ${y + roll(20, 80)} ${wide + 10} ${y + roll(-30, 30)}`, roll(6, 18), ['#6fc4f5', '#ff8f9c', '#d9b8f5',
      '#5a8fe0'][index % 4]!, 'opacity=".75"');
  });
};

// ---- before

const worn = paint(width, height, `<g ${soft}>${shape(sole, lit('#8fc8f0', '#5a9fd8', '#3a6fa8'))}</g>` +
  `${inside(sole, many(range(12), (index) => stroke(`M0 ${20 + index * 28}H${width}`, 3, '#3a6fa8', 'opacity=".35"')) +
  oval(84, 270, 34, 40, '#3a6fa8', 'opacity=".4"') + oval(84, 92, 40, 44, '#3a6fa8', 'opacity=".3"'))}<g ${soft}>${shape(strapShape, lit('#ffe39a', '#f7b733', '#c9822a'))}</g>` +
  `${stroke('M60 84L74 106L66 122M112 86L106 100', 4, '#8a5a1a')}${bar(92, 96, 34, 24, 4, '#ff9d8e', 'transform="rotate(12 109 108)"')}`, 1);
const dirty = over(worn, { kind: 'mud', colour: '#8a6f58', covers: 0.24, seed: 4, size: 0.5 });
const bothOf = (one: Picture, scale: number, tilt: number): Picture => {
  const [w, h] = [width * scale, height * scale];
  return paint(w * 2 + 40, h + 30, `<g ${softShadow({ y: 4, soft: 4 })}><g transform="rotate(${-tilt} ${w / 2} ${h / 2}) translate(10 14)">${place(one, 0, 0, scale)}</g>` +
    `<g transform="translate(${w * 2 + 28} 14) scale(-1 1) rotate(${-tilt} ${w / 2} ${h / 2})">${place(one, 0, 0, scale)}</g></g>`, 1.2);
};
const old = paint(width, height, place(worn, 0, 0) + place(dirty, 0, 0));

const shoe = `<g ${soft}>` +
  `${shape('M10 152C6 128 40 118 84 104C130 88 176 50 214 14C238 2 266 10 272 36C280 68 264 86 236 94C196 106 160 138 122 154C90 166 18 172 10 152Z', lit('#ff9aa4', '#e8455e', '#a81f44'))}</g>` +
  `${shape('M96 104C140 84 180 50 214 22C230 12 250 16 252 30C226 60 160 110 118 118C100 118 92 112 96 104Z', '#7a1a34')}${gloss(46, 132, 26, 6, { turn: -12 })}`;
const heelPart = `<g ${soft}>${shape('M230 92L266 66C272 100 264 150 260 188H242C246 150 240 116 230 92Z', gradient(['#8a1a3a', '#e8455e', '#a81f44'], { to: [1, 0] }))}</g>`;
const torn = stroke('M234 88L242 82L246 90L254 78L260 84L266 72', 6, '#fff0d8');
const heels = paint(340, 220, `<g ${softShadow({ y: 4, soft: 4 })}><g transform="translate(44 4) scale(.92)">${heelPart}${shoe}</g><g transform="translate(4 24) scale(.92)">${heelPart}` +
  `${shoe}</g></g>`, 1);

/** An old one lies on its side, and falls into slices. */
const lying = `<g transform="translate(0 ${slice[1]}) rotate(-90) scale(${slice[1] / width} ${(slice[0] * SLICES) / height})">${place(old, 0, 0)}</g>`;
const slices = Object.fromEntries(range(SLICES).map((index) => [`slice${index}`, cropped([index * slice[0], 0, slice[0], slice[1]], lying, 0.9)]));

// ---- after

const [castWide, castHigh] = cast;
const rough = (() => {
  const roll = dice(9);
  return many(range(44), (index) => {
    const turn = (index / 44) * Math.PI * 2;
    const [a, b] = [castWide / 2 - 20, castHigh / 2 - 18];
    return oval(castWide / 2 + Math.cos(turn) * a * (1 - 0.16 * Math.max(0, Math.sin(turn))), castHigh / 2 + Math.sin(turn) * b, roll(9, 18), roll(9, 18), ['#a57fd8', '#8f6fd0',
      '#7fb4ee'][index % 3]!);
  });
})();
const smooth = `<g ${soft}>${shape(sole, '#9a78d8')}</g>${inside(sole, marble(width, height, 5))}`;
const strap = `<g ${soft}>${shape(strapShape, lit('#ffc9b4', '#f58a72', '#c9503f'))}</g>${pawPrint(85, 96, '#ffffff', 1.3, 0)}`;

/** A mould after each scoop, from the heel on. */
const fills = [
  'M86 226C124 226 142 236 141 252C140 300 126 332 88 332C46 332 30 290 35 252C36 236 56 226 86 226Z',
  'M84 130C128 126 152 136 150 146C146 170 138 190 140 222C144 280 128 332 88 332C46 332 30 284 36 230C38 196 26 172 20 148C22 134 46 132 84 130Z',
  sole,
];

/** It stands in the pot, whose middle is there: the rim hides what is below. */
const inPot = (markup: string, [wide, high]: readonly [number, number], [x, y]: readonly [number, number], scale = 1): Picture => {
  const [a, b] = vessels.pot.inside.half.map((half) => half / scale - 6) as [number, number];
  return paint(wide, high, inside(`M${x - a} -200H${x + a}V${y}A${a} ${b} 0 0 1 ${x - a} ${y}Z`, markup), 1);
};

export const shoePictures: Pictures = {
  oldPair: bothOf(old, 0.62, 7), heels, ...slices,
  oldIn: inPot(place(bothOf(old, 0.62, 7), 0, 0), [250, 166], [195, 100]),
  heelsIn: inPot(place(heels, 0, 0), [300, 178], [75, 90], 0.8),
  shoe: paint(300, 210, `${shoe}${torn}`, 1), heel: cropped([210, 56, 76, 144], heelPart, 1),
  rough: paint(castWide, castHigh, `<g ${relief({ depth: 3, light: '#ffffff 0.5', dark: '#2a1a4a 0.4' })}>${rough}</g>`, 0.8),
  smooth: paint(width, height, smooth, 1.1), strap: paint(width, 110, `<g transform="translate(0 -54)">${strap}</g>`, 1.2),
  /** What the press leaves: room for a heel, a ball and five toes. */
  dent: paint(width, height, `<g transform="translate(${width} 0) scale(-1 1)" opacity=".85"><g ${relief({ depth: 4, light: '#2a1a4a 0.45', dark: '#ffffff 0.6' })}>` +
    `${shape('M88 92C126 92 134 128 126 164C118 196 116 214 118 246C120 284 104 304 86 304C66 304 54 284 56 250C58 214 48 196 42 164C36 126 54 92 88 92Z', '#8263c0')}` +
    `${many([[50, 84, 10], [68, 68, 11], [88, 60, 12], [110, 62, 13], [132, 78, 16]] as const, ([x, y, r]) => oval(x, y, r, r * 1.15, '#8263c0'))}</g></g>`, 0.9),
  /** From the front, as one sees it on a cat. */
  slipper: paint(84, 62, `<g ${soft}>${shape('M6 56C2 20 22 6 42 6S82 20 78 56Z', '#9a78d8')}` +
    `${shape('M10 42C10 18 26 10 42 10S74 18 74 42C56 30 28 30 10 42Z', lit('#ffc9b4', '#f58a72', '#c9503f'))}</g>` +
    `${pawPrint(42, 24, '#ffffff', 0.62, 0)}${bar(5, 48, 74, 9, 4, '#6fc4f5')}`, 1.5),
  goo: paint(392, 148, inside('M6 74A190 68 0 0 1 386 74A190 68 0 0 1 6 74Z', marble(392, 148, 3)) + gloss(110, 40, 60, 8, { turn: -6 }), 0.8),
  ...Object.fromEntries(fills.map((filled, index) => [`fill${index + 1}`, paint(width, height, `<g transform="translate(12 24) scale(.86)"><g ` +
    `${relief({ depth: 4, light: '#ffffff 0.7', dark: '#2a1a4a 0.35' })}>${inside(filled, marble(width, height, 6 + index))}</g></g>`, 0.9)])),
};
