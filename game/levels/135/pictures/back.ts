import { coat } from '../../../../art/coats';
import { dirtFor } from '../../../../art/dirt';
import { back as backOf, outlines } from '../../../../art/people';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, down, glow, inside, lit, paint, relief, through } from '../../../../art/style';
import { field } from '../places';

const [left, top, width, height] = field;
const bare = { ...backOf({ skin: 'warm' }), density: 1.1 };

/** Soft at its edges, and on nothing but skin: what is spread on a back doesn't end at a ruler. */
const skin = `<g transform="translate(${-left} ${-top})">${inside(outlines.back, `<g ${blur(12)}>${bar(left + 22, top + 18, width - 44, height - 40, 130, '#ffffff')}</g>`)}</g>`;
const onSkin = (markup: string, density = 0.4): Picture => paint(width, height, through(skin, markup), density);
const plain: Picture = paint(width, height, bar(0, 0, width, height, 0, '#ffffff'));
const spread = (...how: Parameters<typeof coat> extends [Picture, ...infer Rest] ? Rest : never): Picture => onSkin(place(coat(plain, ...how), 0, 0));

/** A muscle that has tied itself up, and is in no mood to talk. */
const knot = paint(96, 92, oval(48, 48, 47, 44, glow('#e85a50 0.75', '#f0837a 0.4', '#f0837a 0')) +
  `<g ${relief({ depth: 4, light: '#ffe0cc 0.9', dark: '#a03a34 0.45' })}>` +
    `${shape('M20 50C14 32 28 18 46 20C66 12 84 28 80 46C86 64 70 78 50 74C32 80 16 68 20 50Z', lit('#ffc0a4', '#f5947e', '#e0695f'))}` +
    `${stroke('M27 38C38 26 56 24 70 32M30 66C42 72 58 72 70 64', 5, '#f7a28c')}</g>` +
  stroke('M33 42L43 47M65 42L55 47', 3.6, '#6a1c26') + oval(40, 51, 3, 4, '#5a1420') + oval(58, 51, 3, 4, '#5a1420') + stroke('M40 64Q44 58 49 62T58 61', 3.4, '#6a1c26'));

/** What a cup leaves behind: round, rosy, and in a much better mood. */
const mark = paint(112, 112, oval(56, 56, 53, 53, '#f07c84', 'opacity=".5"') + `<circle cx="56" cy="56" r="48" fill="none" stroke="#d9485c" stroke-width="7" opacity=".55"/>` +
  oval(56, 56, 40, 40, glow('#e85a6a 0.55', '#f07c84 0.1')) + stroke('M30 52Q37 43 44 52M68 52Q75 43 82 52M42 66Q56 82 70 66', 4.6, '#8a2434') +
  oval(30, 65, 7, 5, '#ff9aa0') + oval(82, 65, 7, 5, '#ff9aa0'));

const scratch = paint(96, 76, many([[14, 10, 8], [38, 4, 2], [62, 8, -3]], ([x, y, bend]) =>
  stroke(`M${x! + 8} ${y}Q${x! + bend!} ${y! + 30} ${x! + 4} ${y! + 56}`, 8, '#ffb8a6') + stroke(`M${x! + 8} ${y! + 2}Q${x! + bend!} ${y! + 30} ${x! + 4} ${y! + 54}`, 4, '#d9404a')));

const flaky = 'M10 34C6 18 22 8 40 10C58 2 82 12 84 28C92 42 74 54 56 50C38 60 12 52 10 34Z';
const dryPatch = paint(96, 62, `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#b07a5a 0.5' })}>${shape(flaky, '#fff4e8', 'opacity=".85"')}</g>` +
  stroke('M24 22L38 30L34 42M38 30L56 24L70 32L66 42M56 24L58 14', 2.4, '#d9a88c'));

const redness = onSkin(oval(width / 2, height / 2, 220, 230, glow('#ff6a5c 0.75', '#ff8a78 0.55', '#ff9d8a 0')), 0.3);
/** She has been in her garden all day. */
const leaf = (x: number, y: number, turn: number): string => place(emoji('fallen-leaf', 62, { turn }), x, y);
const mud = onSkin(dirtFor([width, height], { kind: 'mud', covers: 0.24, seed: 5, size: 0.8, colour: '#a87a4e' }, { kind: 'crumbs', covers: 0.06, seed: 8 }) +
  leaf(300, 60, 30) + leaf(60, 330, -60) + leaf(214, 400, 120), 0.7);

/** Oil as it has just been dripped there. */
const oilDrop = paint(150, 96, `<g ${relief({ depth: 4, light: '#ffffff 0.95', dark: '#a8641a 0.4' })}>` +
  `${shape('M20 50C10 30 34 16 62 20C84 6 126 16 132 38C146 58 118 80 88 76C60 92 22 76 20 50Z', down('#ffe08a 0.95', '#f7b83c 0.9'))}</g>${oval(56, 36, 16, 7, '#ffffff', 'opacity=".85"')}`);

export const backPictures: Pictures = {
  back: bare, mud, redness, knot, mark, scratch, dryPatch, oilDrop,
  ointment: spread('cream', { colour: '#fff0d4', size: 0.8 }),
  lotion: spread('cream', { colour: '#cdeee6', size: 0.5 }),
  mist: spread('spray', { size: 0.8 }),
  oil: spread('gloss', { size: 0.9 }),
  shine: onSkin(many(range(6), (index) => stroke(`M${70 + (index % 2) * 180} ${90 + index * 62}q60 -34 130 -10`, 16, '#ffffff', 'opacity=".5"')) +
    oval(width / 2, height / 2, 230, 250, glow('#ffcf96 0.8', '#ffc080 0.5', '#ffc080 0')), 0.4),
};
