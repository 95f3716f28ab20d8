import { art } from '../../../../art/props';
import { spreadTowel } from '../../../../art/props/hot-towel';
import { flat, solid, tool, wood } from '../../../../art/props/prop';
import { resize, type Picture, type Pictures } from '../../../../art/picture';
import { down, gloss, gradient, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../gameform/care/pictures/bottles';

const duck = paint(128, 116, `<g ${relief({ depth: 5, light: '#fffbe0 0.8', dark: '#c47a14 0.45' })}>` +
  `${shape('M14 62C22 70 34 66 44 60C54 58 64 62 72 60H98C112 52 118 44 122 38C128 58 122 108 76 110H50C22 110 8 88 14 62Z', lit('#fff3a0', '#ffd54a', '#f4ac2a'))}` +
    `${oval(50, 38, 33, 32, lit('#fff3a0', '#ffd54a', '#f4ac2a'))}</g>` +
  `<g ${relief({ depth: 3 })}>${shape('M22 40C10 38 2 44 4 50C10 58 24 58 30 52Z', '#f2763c')}</g>${oval(40, 32, 5, 7, '#3b1a12')}${oval(38, 29, 2, 2.5, '#ffffff')}` +
    `${stroke('M70 76C82 92 100 88 106 74', 5, '#e39a24', 'opacity=".8"')}`);

/** Upside down over the cat, it gives a dollop: pressed, it is thinner in the middle. */
const bottle = (hues: readonly [string, string, string], cap: string, paw: string, isPressed: boolean): Picture => {
  const waist = isPressed ? 11 : 0;
  const body = `M20 44C8 60 8 76 ${8 + waist} 92C8 108 8 124 14 140Q18 150 30 150H74Q86 150 90 140C96 124 96 108 ${96 - waist} 92C96 76 96 60 84 44Z`;
  return paint(104, 158, `<g ${relief({ depth: 4 })}>${bar(38, 4, 28, 20, 6, cap)}${bar(28, 20, 48, 28, 7, cap)}</g><g ${relief({ depth: 5 })}>` +
    `${shape(body, gradient([...hues], { to: [1, 0.5] }))}</g>` +
    `${oval(52, 98, 26, 26, '#ffffff', 'opacity=".92"')}${pawPrint(52, 99, 1.05, paw)}${gloss(24, 74, 5, 16, { turn: 6 })}`);
};
const gel = (isPressed: boolean): Picture => bottle(['#d9fff6', '#7fdccd', '#37a9a8'], '#ffffff', '#2f9fa0', isPressed);
const milk = (isPressed: boolean): Picture => bottle(['#fff1f6', '#ffb5cf', '#ec7aa4'], '#fff6e2', '#e0608c', isPressed);

/** Soft bristles, a broad back with room for a hand. Bristles to the upper left. */
const brush = tool(150, 150, { tip: [34, 34], turn: -45 },
  flat(many(range(9), (index) => shape(`M${index * 11 - 50} -8Q${index * 11 - 44} -16 ${index * 11 - 38} -8L${index * 10.6 - 38} 24H` +
    `${index * 10.6 - 50}Z`, index % 2 ? down('#ffffff', '#cfe8f5') : down('#f2fbff', '#b5d9ec')))),
  solid(shape('M-52 20H52C62 20 64 36 56 44C40 54 22 50 14 62V122C14 140 -14 140 -14 122V62C-22 50 -40 54 -56 44C-64 36 -62 20 -52 20Z', wood), 5),
  flat(oval(0, 122, 5, 5, '#7a4526')),
).picture;

export const toolPictures: Pictures = {
  鸭子_1: duck,
  刷子_2: brush,
  'texture/沐浴露': gel(false),
  'texture/沐浴露按下': gel(true),
  'texture/护毛素': milk(false),
  'texture/护毛素按下': milk(true),
  花洒_5: art('shower', 0.78),
  毛巾_6: art('towel', 0.76),
  spread: resize(spreadTowel, 0.46),
  吹风机_7: art('hairDryer', 0.72),
};
