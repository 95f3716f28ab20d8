import { cut, facePictures, type Person } from '../../../../art/face';
import { builds, garments } from '../../../../art/face/clothes';
import { neck } from '../../../../art/face/head';
import { fillOf, volumeOf } from '../../../../art/face/look';
import { parted, tangled } from '../../../../art/face/long-hair';
import { lacquerCase } from '../../../../art/cases';
import type { Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { brass } from '../../../../art/props/prop';
import { cropped, down, gradient, lit, paint, relief } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { caramel, dusty } from './hair';

/** Friday afternoon; tonight her sister marries. */
const teacher: Person = { hair: 'waves', hairColour: caramel, eyes: 'green', wears: ['dress', '#b8e0f4', '#6fa8d4', '#ffffff'] };

const glass = paint(320, 380, oval(160, 190, 156, 186, gradient(['#eefaff', '#cfe9f4', '#e4f4fa'], { to: [1, 1] })));
const frame = paint(364, 424, `<g ${relief({ depth: 6, light: '#fffbe0 0.9', dark: '#8a5a1e 0.45' })}>` +
  `<ellipse cx="182" cy="212" rx="165" ry="195" fill="none" stroke="${lit('#ffe9a8', '#f2c45a', '#c98a34')}" stroke-width="24"/></g>` +
  stroke('M70 130C90 90 120 60 150 48M62 180C64 168 66 160 68 154', 9, '#ffffff', 'opacity=".7"'), 1);

const bow = `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#7a1c50 0.4' })}>` +
  `${both(shape('M0 0C-20 -46 -86 -62 -96 -34C-104 -6 -92 36 -70 40C-44 42 -14 20 0 6Z', lit('#ffc0d4', '#f27fa4', '#d04a7a')))}` +
  `${both(shape('M-4 10L-46 84L-22 78L-10 96L4 16Z', down('#f27fa4', '#d04a7a')))}${oval(0, 2, 18, 20, lit('#ffd8e4', '#f58fb0'))}</g>`;
const flower = `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#9a5a1e 0.35' })}>` +
  `${many(range(8), (index) => `<g transform="rotate(${index * 45})">${oval(0, -44, 20, 34, down('#ffffff', '#ffe8c0'))}</g>`)}` +
  `${oval(0, 0, 25, 25, lit('#ffe68a', '#f7bc3a', '#d98a2b'))}</g>`;
const butterfly = `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#2a4a8a 0.4' })}>${both(shape('M4 0C16 -60 84 -78 96 -46C104 -16 60 6 8 8Z', lit('#d4f4ff', '#7fc8f0', '#4a8cd0')) +
  shape('M6 6C50 10 76 36 62 60C44 78 10 46 4 16Z', lit('#e8dcff', '#b49cf0',
    '#8468d0')))}${oval(0, 4, 9, 34, brass)}</g>${both(oval(64, -36, 10, 8, '#ffffff', 'opacity=".8"') + oval(40, 40, 7, 7, '#ffffff', 'opacity=".8"') +
  stroke('M3 -28C8 -50 20 -58 30 -56', 4, '#d98a2b'))}`;

export const adornments: Pictures = {
  bow: cropped([-104, -66, 208, 168], bow, 1.4),
  flower: cropped([-82, -82, 164, 164], flower, 1.4),
  butterfly: cropped([-104, -84, 208, 158], butterfly, 1.4),
  oldClip: art('hairClip', 0.7),
};

export const teacherPictures: Pictures = {
  ...facePictures(teacher, { also: ['mouthWorried'] }),
  messy: cut('hairFront', tangled(dusty, { lived: false }), 0.4),
  unwashed: cut('hairFront', parted(dusty), 0.4),
  backOfHer: cut('body', neck(teacher, builds.slim) + garments.tee(builds.slim, ['#b8e0f4', '#6fa8d4', '#ffffff']) +
    `<g ${volumeOf(teacher)}>${oval(0, 10, 196, 196, fillOf(teacher))}</g>`, 0.8),
  glass,
  frame,
  clipBox: lacquerCase(180, 170, ['#8fd8d0', '#4fb0b0', '#2a7a84']),
  jewelBox: lacquerCase(300, 560, ['#f8a8bc', '#e0708f', '#a83e64']),
};

const gel = cropped([-90, -40, 180, 90], `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#2a7a84 0.35' })}>` +
  `${shape('M-76 4C-84 -22 -50 -34 -28 -26C0 -40 44 -34 58 -20C84 -18 86 16 62 24C40 42 -8 30 -30 34C-56 36 -72 24 -76 4Z', lit('#e4fff8', '#a4ecdc', '#6fc8bc'))}</g>` +
    `${oval(-30, -10, 18, 6, '#ffffff')}`);
export const toolPictures: Pictures = {
  tweezers: art('tweezers', 0.68),
  comb: art('comb', 0.7),
  shampoo: art('lotion', 0.62),
  scrubber: art('scrubbingBrush', 0.7),
  shower: art('shower', 0.62),
  towel: art('towel', 0.62),
  dryer: art('hairDryer', 0.72),
  gel,
};
