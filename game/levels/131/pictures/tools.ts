import { resize, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { brass, flat, rod, solid, teal, tool, white } from '../../../../art/props/prop';
import { down, gradient, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { packet, tissue } from '../../../gameform/care/pictures/make-up';
import { shaverPictures } from '../../../gameform/care/pictures/shaver';
import { snipPictures } from '../../../gameform/care/pictures/snips';

const concealer = tool(150, 150, { tip: [24, 24], turn: -45 },
  solid(shape('M-9 0C-4 -10 4 -10 9 0L7 26H-7Z', lit('#f8dcb8', '#e2b184')), 2),
  solid(bar(-12, 24, 24, 12, 3, brass) + bar(-15, 34, 30, 92, 12, rod('#ffe2c4', '#f0b98c', '#c98a5c')), 4),
).picture;
const balmStick = tool(150, 150, { tip: [34, 30], turn: -30 },
  solid(shape('M-15 30C-15 6 -8 -2 4 -2C12 2 15 12 15 30Z', down('#ffffff', '#ffe9c4')), 3),
  solid(bar(-18, 28, 36, 12, 3, white) + bar(-19, 38, 38, 84, 10, teal), 4),
  flat(shape('M0 62C8 74 11 80 8 88C5 94 -5 94 -8 88C-11 80 -8 74 0 62Z', '#ffffff', 'opacity=".85"')),
).picture;

const cushion = paint(120, 112, `<g ${relief({ depth: 5 })}>${oval(60, 66, 56, 42, gradient(['#c8e6ea', '#7db8c4'], { to: [1, 1] }))}</g>${oval(60, 60, 44, 30, '#4f8a98')}` +
  `${oval(60, 61, 40, 27, lit('#ffe9d0', '#eec09a'))}` +
  many(range(9), (index) => oval(32 + (index * 23) % 56, 48 + (index * 11) % 26, 2, 2, '#c98a64', 'opacity=".5"')));
const puff = paint(78, 64, `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#7a5a4a 0.35' })}>${oval(39, 32, 36, 28, lit('#ffffff', '#fbe3d2', '#e8bda0'))}</g>` +
  `${bar(18, 26, 42, 11, 5.5, '#7db8c4')}`);

const strip = paint(84, 30, `<g ${relief({ depth: 2, light: '#ffffff 0.8', dark: '#8a6a3a 0.35' })}>` +
  `${shape('M3 3L9 8L3 13L9 18L3 23L8 27H76L81 22L75 17L81 12L75 7L80 3Z', '#fff0c8', 'opacity=".88"')}</g>${stroke('M16 11H66', 3, '#ffffff', 'opacity=".7"')}`);

const folded = paint(130, 110, `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#3a4a7c 0.3' })}>` +
  `${shape('M18 14C36 4 48 10 52 18C58 28 72 28 78 18C82 10 94 4 112 14L122 96Q122 104 114 104H16Q8 104 8 96Z', lit('#ffffff', '#eef2fb'))}</g>` +
  many([44, 62, 80], (y) => stroke(`M14 ${y}H116`, 9, '#4b78c4', 'opacity=".9"')) + stroke('M50 15C56 32 74 32 80 15', 6, '#4b78c4'));

export const toolPictures: Pictures = {
  ...shaverPictures,
  ...snipPictures('#8c4a2c'),
  剪刀: art('scissors', 0.62),
  剪刀1: art('scissors1', 0.62),
  剪刀2: art('scissors2', 0.62),
  磨牙棒: art('smallBrush', 0.66),
  packet: resize(packet, 0.9),
  tissue: resize(tissue, 0.9),
  concealer: resize(concealer, 0.8),
  cushion,
  puff,
  browPencil: art('eyebrowPencil', 0.74),
  tapeRoll: art('tape', 0.68),
  strip,
  balmStick: resize(balmStick, 0.82),
  folded,
};
