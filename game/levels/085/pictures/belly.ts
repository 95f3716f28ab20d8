import { coat } from '../../../../art/coats';
import { dirtFor } from '../../../../art/dirt';
import { portrait, type Person } from '../../../../art/face';
import { fillOf, skinOf, volumeOf } from '../../../../art/face/look';
import type { Mouth } from '../../../../art/face/mouths';
import { belly as bellyOf } from '../../../../art/people';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, down, gradient, inside, lit, paint, relief, softShadow, star, through } from '../../../../art/style';
import { AROUND, ZOOM } from '../places';

const she: Person = { skin: 'tan', hair: 'curls', hairColour: 'black', eyes: 'hazel', lips: 'coral', shape: 'heart', wears: ['tee', '#8fdcd8', '#5fb8ba', '#ffffff'] };
const { line, rim } = skinOf(she);
const light = rim.split(' ')[0]!;

// ---- a belly button from near: soft and round, with a little knot at its end

const around = (size: number, markup: string, density = 1.4): Picture => paint(size, size, `<g transform="translate(${size / 2} ${size / 2})">${markup}</g>`, density);
const hole = 'M0 -88C48 -88 76 -50 76 0C76 54 46 88 0 88C-46 88 -76 54 -76 0C-76 -50 -48 -88 0 -88Z';
const knot = 'M-50 44C-44 10 -10 -4 18 12C40 26 34 58 8 60C-12 60 -20 40 -4 32';
const navel = around(330, `<g ${blur(6)}>${oval(0, 6, 134, 138, line, 'opacity=".25"')}</g><g ${volumeOf(she, 10)}>${oval(0, 0, 118, 126, fillOf(she))}</g>` +
  shape(hole, down('#6a3220', '#a8643f', '#dc9c70')) + inside(hole, `<g ${blur(8)}>${oval(0, -66, 92, 50, '#3a160e', 'opacity=".7"')}</g>` +
    `<g ${blur(2)}>${stroke(knot, 20, '#eebb90')}</g><g ${blur(1.5)}>${stroke(knot, 5, line, 'opacity=".55" transform="translate(2 12)"')}</g>`) +
  `<g ${blur(2)}>${stroke('M-84 -40C-66 -104 66 -104 84 -40', 11, line, 'opacity=".4"')}</g>${stroke('M-74 -94C-36 -114 10 -114 40 -108', 7, light, 'opacity=".7"')}`);
/** What looks out of it stands behind this. */
const sill = around(330, `<g ${blur(1)}>${shape('M-80 22C-62 82 62 82 80 22C84 78 48 112 0 112C-48 112 -84 78 -80 22Z', '#eebb90')}</g>` +
  `${stroke('M-70 40C-46 80 46 80 70 40', 5, light, 'opacity=".6"')}`);
/** Medicine has made it fair again. */
const fair = around(330, `<g ${blur(5)}>${oval(0, 0, 108, 116, '#ffd7a8', 'opacity=".36"')}</g>`, 0.6);

// ---- who lives in there

const fluff = (x: number, y: number, r: number, hues: readonly [string, string]): string =>
  `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#2a2a5a 0.4' })}>${many(range(11), (index) => {
    const turn = (index / 11) * Math.PI * 2;
    return oval(x + Math.cos(turn) * r * 0.66, y + Math.sin(turn) * r * 0.6, r * 0.36, r * 0.36, hues[index % 2]!);
  })}${oval(x, y, r * 0.78, r * 0.74, hues[0])}</g>` + many([-0.9, -0.3, 0.4, 1], (side) => stroke(`M${x + side * r * 0.7} ${y - r * 0.6}q${side * 8} -10 ${side * 4 + 4} -18`, 2.6, hues[1]));
const eyes = (x: number, y: number, size: number): string => oval(x - size, y, size * 0.62, size * 0.72, '#ffffff') + oval(x + size, y, size * 0.62, size * 0.72, '#ffffff') +
  oval(x - size + 1, y + 1, size * 0.32, size * 0.42, '#2a1a3a') + oval(x + size + 1, y + 1, size * 0.32, size * 0.42, '#2a1a3a');
const lint = paint(92, 92, fluff(46, 50, 36, ['#a9b8e6', '#8495cf']) + eyes(46, 46, 9) + stroke('M38 62Q46 70 54 62', 3.4, '#3a2a5a'));
const bigLint = paint(160, 170, fluff(80, 104, 60, ['#c4a9e6', '#9a7fcb']) + eyes(80, 96, 14) + stroke('M66 120Q80 132 94 120', 4.6, '#3a2a5a') +
  `<g ${relief({ depth: 4 })}>${shape('M34 66C40 30 78 4 128 22C140 26 146 40 140 52C130 40 120 40 116 50C118 58 122 62 126 66Z', lit('#ffb59c', '#f2675c', '#c9414a'))}` +
    `${oval(140, 56, 11, 11, '#ffffff')}${stroke('M32 68Q80 54 128 68', 13, '#ffffff')}</g>`);

// ---- what tools leave there

const [width, height] = AROUND;
const ring = `<g transform="translate(${width / 2} ${height / 2})"><g ${blur(9)}>` +
  `<path d="M-190 0A190 172 0 1 1 190 0A190 172 0 1 1 -190 0ZM-84 0A84 72 0 1 0 84 0A84 72 0 1 0 -84 0Z" fill="#fff" fill-rule="evenodd"/></g></g>`;
const field: Picture = paint(width, height, `<rect width="${width}" height="${height}" fill="#fff"/>`);
const onSkin = (markup: string, density = 0.7): Picture => paint(width, height, through(ring, markup), density);
/** Tired skin lies in waves, to the left and to the right. */
const creases = many([-1, 1], (way) => many([[132, -46, 40], [144, -8, 46], [134, 34, 38]], ([x, y, long]) =>
  `M${width / 2 + way * x!} ${height / 2 + y!}q${way * long! * 0.25} -12 ${way * long! * 0.5} 0t${way * long! * 0.5} 0`));
const bead = paint(54, 62, `<g ${relief({ depth: 3, light: '#ffffff 0.95', dark: '#a8641a 0.5' })}>` +
  `${shape('M27 4C34 18 48 28 48 42A21 18 0 0 1 6 42C6 28 20 18 27 4Z', lit('#fff0b8', '#f9c95a', '#e09a2a'))}</g>${oval(19, 38, 5, 8, '#ffffff', 'opacity=".8"')}`);

// ---- what is worn there

const stud = (metal: readonly [string, string, string], gem: readonly [string, string, string]): string =>
  `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#3a2a2a 0.5' })}>${stroke('M45 26V62', 8, metal[1])}${oval(45, 20, 15, 15, lit(...metal))}${oval(45, 84, 25, 25, lit(...gem))}</g>`;
const oldRing = paint(90, 116, stud(['#f2e0a0', '#c9a54a', '#8a6a24'], ['#a8d8c0', '#5a9a7a', '#2f6a50']) + oval(36, 92, 7, 5, '#6a8a5a', 'opacity=".8"') + oval(56, 76, 5, 4, '#6a8a5a',
  'opacity=".8"'));
const heart = 'M70 176C34 150 20 128 30 108C38 94 60 94 70 112C80 94 102 94 110 108C120 128 106 150 70 176Z';
const jewel = paint(140, 190, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#7a4a0a 0.5' })}>${oval(70, 24, 20, 20, lit('#fff6c8', '#f9c84a', '#d98a2b'))}` +
  `${stroke('M70 40V96', 7, '#f2b53a')}${many([54, 70, 86], (y) => oval(70, y, 8, 8, lit('#fff6c8', '#f9c84a', '#d98a2b')))}` +
  `${shape(heart, lit('#ff9fc0', '#ee3f7c', '#b81f5a'))}</g>` + shape('M40 112C46 102 58 102 64 112L54 128Z', '#ffffff', 'opacity=".75"') + stroke('M70 112L54 132L70 172L86 132Z', 2.5,
    '#ffd3e2', 'opacity=".7"') + oval(64, 17, 6, 5, '#ffffff'));

// ---- photographs

const bellyMarkup = (own: string): string => place(bellyOf(she), 0, 0) + `<g transform="translate(320 424) scale(${1 / ZOOM})">${own}</g>`;
const inMiddle = (picture: Picture, x = 0, y = 0, scale = 1): string => place(picture, x - (picture.width * scale) / 2, y - (picture.height * scale) / 2, scale);
const dirty = inMiddle(navel) + inMiddle(lint, -28, 12, 0.9) + inMiddle(lint, 30, 16, 0.9) + inMiddle(sill);
const clean = inMiddle(navel) + inMiddle(sill);
const sparkles = many([[-190, -60, 40], [180, -110, 54], [150, 130, 34], [-150, 150, 44]], ([x, y, r]) => shape(star(x!, y!, r!, { tips: 4, waist: 0.2, soft: 0.1 }), '#ffffff'));

/** All of her, in a white frame, as it comes out of a camera. */
const photo = (does: Mouth, wears: string, sky: readonly [string, string]): Picture =>
  paint(350, 520, `<g ${softShadow({ y: 8, soft: 8 })}><rect x="8" y="6" width="334" height="500" rx="12" fill="#fffdf8"/></g>` +
    inside('M26 24H324V444H26Z', `<rect x="26" y="24" width="298" height="420" fill="${down(...sky)}"/><g transform="translate(175 142) scale(.33)">` +
      `<g transform="translate(-360 -350)">${place(portrait(she, does), 0, 0)}</g><g transform="translate(-250 308) scale(.78)">${bellyMarkup(wears)}</g></g>`) +
    stroke('M120 476Q146 464 172 476T228 474', 5, '#f2a08f', 'opacity=".7"'), 1.2);
/** It had to get out. */
const cloud = paint(220, 150, `<g opacity=".92" ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#4a7a2a 0.4' })}>` +
  `${many([[52, 96, 36], [104, 66, 50], [164, 92, 42], [106, 106, 42]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.9, '#cfe8a0'))}</g>` +
  stroke('M80 72l14 6M130 72l-14 6', 5, '#5a7a2a') + oval(90, 86, 4, 5, '#4a6a1e') + oval(120, 86, 4, 5, '#4a6a1e') + stroke('M94 108Q105 98 116 108', 5, '#5a7a2a'));

/** On a high screen one sees more of her: the shirt goes on above, and the jeans below. They begin as a breath, so that no seam shows. */
const goesOn = (width: number, from: 'top' | 'bottom', breathes: number, markup: string): Picture => {
  const breath = bar(0, 0, width, breathes, 0, down('#000000', '#ffffff')) + bar(0, breathes, width, 300, 0, '#ffffff');
  return paint(width, 300, through(from === 'top' ? breath : `<g transform="translate(0 300) scale(1 -1)">${breath}</g>`, markup));
};
const shirtAbove = goesOn(602, 'bottom', 60, shape('M1 0H601V300H1Z', gradient(['#d4f6f2', '#8ad6d2', '#b4ece6', '#74cbc8', '#62bcbb', '#3f9ca0'],
  { to: [1, 0], at: [0, 0.025, 0.34, 0.8, 0.97, 1] })));
const jeansBelow = goesOn(582, 'top', 18, shape('M1 0H581V300H1Z', gradient(['#b5d2f4', '#6594d2', '#6594d2', '#4a72aa'], { to: [1, 0], at: [0, 0.02, 0.975, 1] })) +
  `<g ${blur(3)}>${stroke('M291 40C287 150 291 210 291 320', 10, '#2f5a94', 'opacity=".45"')}</g>${stroke('M303 30C299 150 303 210 303 320', 4, '#ffe0a8', 'opacity=".7" stroke-dasharray="12 9"')}`);

export const bellyPictures: Pictures = {
  shirtAbove, jeansBelow,
  belly: { ...bellyOf(she), density: 1.5 }, navel, sill, fair, lint, bigLint, bead, oldRing, jewel, cloud,
  grime: onSkin(dirtFor([width, height], { kind: 'mud', covers: 0.3, seed: 7, size: 0.5, colour: '#f2d79a' }, { kind: 'crumbs', covers: 0.12, seed: 3, size: 0.7, colour: '#e3bd74' }) +
    place(emoji('spiral-shell', 58, { turn: -20 }), 44, 120) + place(emoji('spiral-shell', 40, { turn: 50 }), 340, 240), 0.9),
  iodine: onSkin(`<rect width="${width}" height="${height}" fill="#f2a648" opacity=".42"/>` + many(range(9), (index) => stroke(`M30 ${30 + index * 42}q90 -24 190 0t190 -6`, 12, '#e08a2e',
    'opacity=".3"')), 0.4),
  mist: onSkin(place(coat(field, 'spray', { size: 0.8 }), 0, 0), 0.6),
  oil: onSkin(`<rect width="${width}" height="${height}" fill="#ffb52e" opacity=".26"/>` + place(coat(field, 'gloss', { size: 0.8 }), 0, 0), 0.5),
  cream: onSkin(place(coat(field, 'cream', { size: 0.7, colour: '#fff0e4' }), 0, 0), 0.5),
  dull: onSkin(`<rect width="${width}" height="${height}" fill="#c9bdb4" opacity=".4"/>`, 0.3),
  wrinkles: onSkin(stroke(creases, 7, line, 'opacity=".75"') + `<g transform="translate(-3 -3)">${stroke(creases, 2.5, light, 'opacity=".7"')}</g>`, 0.9),
  before: photo('oh', dirty + inMiddle(oldRing, 0, -40, 1.5), ['#cfeaf6', '#f6efd8']),
  posing: photo('glad', dirty + inMiddle(oldRing, 0, -40, 1.5), ['#cfeaf6', '#f6efd8']),
  after: photo('laugh', clean + inMiddle(jewel, 0, 0, 1.8) + sparkles, ['#ffd9e4', '#fff0d0']),
};
