import { cut, facePictures, type Person } from '../../../../art/face';
import { lips, lipstickOn, onLips } from '../../../../art/face/make-up';
import { mouth } from '../../../../art/face/mouths';
import { nose } from '../../../../art/face/head';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { cropped, down, glow, lit, relief } from '../../../../art/style';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';
import { dice } from '../../../../art/dice';
import { boxes } from '../places';

/** All that is drawn here is seen from near: in units of the face, it is as fine as that needs. */
const lady: Person = { hair: 'ponytail', hairColour: 'chestnut', eyes: 'green', lashes: 'long', lips: 'red', wears: ['dress', '#9fd8d2', '#5fb0b0', '#ffffff'] };
const at = (part: keyof typeof boxes, markup: string, density = 3): Picture => cropped(boxes[part], markup, density);
const fine = (picture: Picture, density = 5): Picture => ({ ...picture, density });
const thick = (depth: number, light: string, dark: string): string => relief({ depth, light, dark });

// ---- on the skin

const roll = dice(7);
/** A moustache of three days, with a curl at each end. */
const hairs = many(range(74), () => {
  const x = roll(-52, 52);
  const y = 131 - Math.abs(x) * 0.05 - roll(0, 13);
  return `M${x.toFixed(1)} ${y.toFixed(1)}q${(x * 0.05).toFixed(1)} 3 ${(x * 0.12).toFixed(1)} ${roll(4, 7).toFixed(1)}`;
});
const moustache = stroke(hairs, 1.5, '#6b3f2a', 'opacity=".9"') + stroke('M-50 130C-60 133 -67 129 -65 123C-63 119 -58 121 -60 125M50 130C60 133 67 129 65 123C63 119 58 121 60 125', 1.7, '#6b3f2a');
const redness = oval(-4, 122, 66, 20, glow('#f4605c 0.75', '#fb7d74 0.5', '#ff9d8a 0'));

const blob = (x: number, y: number, r: number, hue: string): string => oval(x, y, r, r * 0.82, hue);
const gel = `<g opacity=".9" ${thick(1.4, '#ffffff 0.95', '#4a94a4 0.4')}>${many([[-56, 122, 13], [-36, 118, 15], [-14, 121, 16], [10, 117, 17], [34, 121, 15], [56, 120, 14], [70, 118, 11]],
  ([x, y, r]) => blob(x!, y!, r!, '#eafaf6'))}</g>` + many([[-40, 112], [6, 110], [52, 114]], ([x, y]) => oval(x!, y!, 4, 2, '#ffffff'));
const gelFilm = oval(4, 121, 78, 18, '#eefbf8', 'opacity=".5"') + many(range(6), (index) => stroke(`M${-58 + index * 24} ${117 + (index % 2) * 6}q10 -4 20 0`, 1.8, '#ffffff', 'opacity=".8"'));

/** Three blisters that have moved in together. */
const blister = (x: number, y: number, r: number): string => `<g ${thick(1, '#ffffff 0.9', '#a02a3a 0.4')}>${oval(x, y, r, r, lit('#ffe3c8', '#ff9f8c', '#ee6a64'))}</g>` +
  oval(x - r * 0.3, y, r * 0.13, r * 0.18, '#5a1420') + oval(x + r * 0.3, y, r * 0.13, r * 0.18, '#5a1420') + stroke(`M${x - r * 0.28} ${y + r * 0.5}q${r * 0.28} ${-r * 0.3} ${r * 0.56} 0`,
    0.9, '#5a1420');
const blisters = oval(-61, 159, 20, 18, glow('#f4605c 0.9', '#fb7d74 0.5', '#ff9d8a 0')) + blister(-67, 155, 7) + blister(-56, 153, 5.5) + blister(-60, 165, 6.5);
const ointment = `<g ${thick(1.4, '#ffffff 1', '#c9a07a 0.4')}>${shape('M-78 160C-80 148 -70 142 -60 143C-48 142 -42 150 -44 160C-44 172 -54 176 -62 175C-72 176 -78 170 -78 160Z', '#fff8e4')}</g>` +
  stroke('M-71 152q8 -4 16 0M-70 160q9 -4 20 0M-68 168q8 -3 14 0', 1.6, '#f0d8b4');

// ---- on the lips

/** Like earth that waits for rain. */
const cracks = 'M-46 156L-34 163L-22 160L-10 168L4 164L16 169L30 162L44 158M-34 163L-30 172M-22 160L-20 154M-10 168L-13 178L-4 186M4 164L6 156M16 169L14 180' +
  'M30 162L32 172M-13 178L-24 179M14 180L24 178' +
  'M-30 146L-22 150L-10 146L2 150L14 146L28 150M-10 146L-9 141M14 146L13 141';
const cuts = stroke('M-16 170L-13 176L-17 181M20 167L18 173L21 177', 3, '#cf4450') + stroke('M-16 171L-13 176L-16 180M20 168L18 173L20 176', 1, '#ffb4a8');
const parched = onLips(`<g opacity=".96">${oval(0, 165, 70, 40, down('#e0a092', '#efb9a8', '#e2a495'))}</g>` + stroke(cracks, 1.5, '#fff0e4', 'opacity=".8" transform="translate(0.8 1)"') +
  stroke(cracks, 1.3, '#a85c4c', 'opacity=".7"') + stroke('M-60 146C-34 168 34 168 60 146', 3.4, '#9a5048') + cuts);
/** Fine furrows, none like the next: regular ones would be stitches. */
const lines = onLips(`<g opacity=".42">${many(range(13), (index) => {
  const x = -48 + index * 8 + [0, 2, -1.5, 1][index % 4]!;
  const long = [4, 8, 5.5, 9, 6][index % 5]!;
  const bend = x * 0.03;
  return stroke(`M${x} ${150 - Math.abs(x) * 0.04}q${bend} ${-long / 2} ${-bend} ${-long}M${x * 0.94} ${186 - Math.abs(x) * 0.36}q${-bend} ${-long / 2} ${bend} ${-long * 1.3}`, 1.1, '#b8504c');
})}</g>`);

const spread = 'M-64 146C-44 132 -20 128 -10 129C-4 129 -3 131 0 131C3 131 4 129 10 129C20 128 44 132 64 146C54 188 26 204 0 204C-26 204 -54 188 -64 146Z';
const mask = `<g ${thick(2, '#ffffff 1', '#a0304e 0.4')}>${stroke(spread, 9, '#f98aae')}${shape(spread, down('#ff9fbe', '#f7769f'))}</g>` +
  stroke('M-46 148q22 -9 42 -6M8 143q20 -2 36 6M-40 170q36 12 74 2M-24 186q24 8 46 0', 4, '#ffd3e2', 'opacity=".85"');
/** What the swab leaves of it: clots, or somebody would take it for gloss. */
const rest = onLips(oval(0, 165, 70, 40, '#ffd9e6', 'opacity=".5"') + `<g ${thick(0.9, '#ffffff 0.9', '#a0304e 0.4')}>` +
  `${many([[-47, 147, 9, 4], [-23, 149, 5, 3], [7, 144, 10, 3.4], [35, 149, 7, 4], [-39, 169, 10, 4.6], [-13, 180, 12, 4], [14, 170, 6, 3.4],
    [37, 167, 10, 4.8], [12, 193, 10, 3.6], [-21, 193, 5, 2.6]], ([x, y, rx, ry]) => many([[0, 0, 0.8], [0.8, 0.5, 0.5], [-0.7, -0.5, 0.45], [-1.2, 0.4, 0.24]], ([across, up, size]) =>
      oval(x! + rx! * across!, y! + ry! * up!, rx! * size!, ry! * size! * 1.2, '#f985ab')))}</g>`);
const oil = onLips(oval(0, 165, 70, 40, '#ffd27a', 'opacity=".32"')) + many([[-22, 176, 16, 4], [24, 174, 12, 3.4], [-24, 147, 12, 2.6], [22, 147, 9, 2.2], [2, 186, 9, 2]],
  ([x, y, rx, ry]) => oval(x!, y!, rx!, ry!, '#fffbe6', 'opacity=".9"'));
const film = `<g opacity=".8">${shape(spread, '#cdeefc', 'opacity=".55"')}${stroke(spread, 3, '#86c6e6')}${stroke(spread, 1.4, '#ffffff')}</g>` +
  stroke('M-40 142L-20 194M-30 138L-8 196M20 134L38 184', 3, '#ffffff',
  'opacity=".75"');

/** What a kiss leaves behind. */
const kissMark = cropped([-70, 120, 140, 92], `<g opacity=".92">${place(lipstickOn('red'), -84, 108)}` +
  `${stroke('M-40 154q10 5 22 6M-36 170L-30 182M-14 172L-12 188M10 172L10 188M30 169L26 181M-22 142L-20 150M20 142L22 150', 2.4, '#ffe3e0', 'opacity=".75"')}</g>`, 2);

/** A curl of dry skin that has come loose. */
const flake = (d: string): Picture => cropped([0, 0, 26, 20], `<g ${thick(0.9, '#ffffff 1', '#8a4a34 0.7')}>${shape(d, lit('#fff1e8', '#f7cfc0', '#dd9c8a'))}</g>`, 5);

export const mouthPictures: Pictures = {
  // Her mouth is drawn layer by layer.
  ...Object.fromEntries(Object.entries(facePictures(lady)).filter(([name]) => !name.startsWith('mouth') && name !== 'beard')),
  nose: cut('nose', nose(lady), 4),
  moustache: at('above', moustache, 4),
  redness: at('above', redness, 1),
  gel: at('above', gel, 2),
  gelFilm: at('above', gelFilm, 2),
  blisters: at('corner', blisters, 4),
  ointment: at('corner', ointment, 3),
  softLips: fine(lips('#f28b86', down('#fa9f9b', '#ffb0a8'), '#b8554e', 0.25)),
  parched: cut('mouth', parched, 4),
  lines: cut('mouth', lines, 4),
  mask: cut('mouth', mask, 3),
  rest: cut('mouth', rest, 2),
  oil: cut('mouth', oil, 3),
  film: cut('mouth', film, 3),
  redLips: fine(lipstickOn('red')),
  kissMark,
  laughing: cut('mouth', mouth(lady, 'laugh'), 3),
  flake1: flake('M2 12C2 4 10 2 16 4C22 6 24 10 21 12C18 10 14 12 12 17C8 18 3 17 2 12Z'),
  flake2: flake('M3 6C8 1 20 2 23 8C24 13 17 12 14 16C9 19 7 14 8 10C4 11 2 9 3 6Z'),
  flake3: flake('M4 15C2 8 8 3 14 3C20 3 23 7 20 10C14 9 13 13 16 17C10 19 6 19 4 15Z'),
};
