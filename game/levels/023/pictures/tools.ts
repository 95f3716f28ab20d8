import { art } from '../../../../art/props';
import { coral, flat, solid, steel, teal, tool } from '../../../../art/props/prop';
import { locks } from '../../../../art/locks';
import { resize, type Pictures } from '../../../../art/picture';
import { gloss, gradient, paint, relief } from '../../../../art/style';
import { bar, many, range, shape, stroke } from '../../../../art/shapes';
import { snipPictures } from '../../../gameform/care/pictures/snips';
import { skinTools } from '../../../gameform/care/pictures/tools';

/** Its head lies across the handle, to the upper left. */
const razor = tool(150, 150, { tip: [34, 34], turn: -45 },
  solid(bar(-7, 14, 14, 40, 5, steel), 3),
  solid(bar(-11, 46, 22, 84, 11, teal), 4),
  flat(many(range(6), (index) => stroke(`M-7 ${62 + index * 10}H7`, 3.5, '#14606e', 'opacity=".5"'))),
  solid(bar(-38, -8, 76, 26, 9, steel), 4),
  flat(bar(-33, -4, 66, 6, 3, '#7a6f92') + bar(-33, 7, 66, 4, 2, '#7a6f92', 'opacity=".7"')),
).picture;

/** A striped can, as barbers' poles are. Its nozzle points up. */
const stripes = many(range(6), (index) => shape(`M-10 ${30 + index * 34}L90 ${-4 + index * 34}V${12 + index * 34}L-10 ${46 + index * 34}Z`, index % 2 ? '#f2675c' : '#4ba9ea'));
const can = paint(80, 160, `<g ${relief({ depth: 2 })}>${bar(32, 14, 16, 26, 5, '#ffffff')}${bar(28, 10, 14, 10, 4, '#e9e2f2')}</g>` +
  `<g ${relief({ depth: 5 })}>${shape('M10 56C10 42 20 36 28 36H52C60 36 70 42 70 56V146Q70 156 60 156H20Q10 156 10 146Z', gradient(['#ffffff', '#f7f2fb', '#cfc4de'], { to: [1, 0] }))}` +
  `<clipPath id="can"><path d="M10 62H70V138H10Z"/></clipPath><g clip-path="url(#can)" opacity=".9">${stripes}</g></g>${gloss(20, 84, 4, 22, { turn: 2 })}`);
const cap = paint(56, 44, `<g ${relief({ depth: 3 })}>${shape('M6 14Q6 4 16 4H40Q50 4 50 14V42H6Z', coral)}</g>`);

/** What was cut off can still be worn. */
const catBeard = paint(130, 90, locks({
  width: 130, height: 90, size: 0.4, strand: '#c48a66', top: 16,
  shaded: gradient(['#3d2119', '#6b4130', '#8f5d44', '#a8735a'], { at: [0.15, 0.42, 0.75, 1] }),
  sunny: gradient(['#6b4130', '#7f4f3a', '#94624a', '#a8735a']),
  grows: (x, y) => y > 26 - Math.abs(x - 65) * 0.24 && y < 70 - Math.abs(x - 65) * 0.6 && Math.abs(x - 65) < 58,
}));

export const toolPictures: Pictures = {
  ...Object.fromEntries(Object.entries(skinTools).map(([name, picture]) => [name, resize(picture, 0.62)])),
  剪刀1: art('scissors1', 0.68),
  剪刀2: art('scissors2', 0.68),
  剪刀_10: art('scissors', 0.68),
  剃须泡沫_6: resize(can, 0.82),
  盖子: resize(cap, 0.82),
  剃须刀_4: resize(razor, 0.86),
  洗面奶_9: art('faceWash', 0.62),
  毛巾_8: art('cloth', 0.7),
  爽肤水_7: art('sprayBottle', 0.6),
  catBeard,
  ...snipPictures('#7f4f3a', '#5b3627'),
};
