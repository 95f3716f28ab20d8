import { resize, type Picture, type Pictures } from '../../../../art/picture';
import { gloss, paint, relief } from '../../../../art/style';
import { art } from '../../../../art/props';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';
import { pawPrint, petShampoo } from '../../../gameform/care/pictures/bottles';
import { brass, coral, flat, rod, solid, steel, tool } from '../../../../art/props/prop';

/** Scissors for claws: short round blades with a notch that holds the claw. They point to the upper right. */
function scissors(opening: number): Picture {
  const turn = (side: number, markup: string): string => `<g transform="rotate(${side * opening} 0 56) scale(${side} 1)">${markup}</g>`;
  const blade = shape('M-3 68C-16 48 -18 20 -12 4Q-6 -6 3 0L5 16Q-6 26 5 36L8 66Z', steel);
  // Each grip belongs to the blade of the other side.
  const grip = `${stroke('M0 58C-3 76 -10 84 -16 92', 15, coral)}<ellipse cx="-27" cy="116" rx="19" ry="26" transform="rotate(14 -27 116)" fill="none" stroke="${coral}" stroke-width="13"/>`;
  const halves = [-1, 1].map((side) => solid(turn(side, grip + blade), 3));
  return tool(176, 176, { tip: [148, 28], turn: 45 }, ...halves, flat(oval(0, 56, 8, 8, brass) + oval(-2, 54, 3, 2, '#fff'))).picture;
}

/** Stands on its flat end, its cap on top. */
const tube = paint(84, 150,
  `<g ${relief({ depth: 2 })}>${shape('M34 22H50L52 40H32Z', '#ffffff')}${oval(42, 21, 8, 4, '#ffe9f2')}</g><g ${relief({ depth: 4 })}>` +
  `${shape('M24 40H60C72 50 76 66 78 140H6C8 66 12 50 24 40Z', rod('#ffffff', '#c9b4f5', '#8a68d0'))}${bar(3, 134, 78, 14, 4, rod('#ffffff', '#b79cec', '#7a58c4'))}</g>` +
  oval(42, 92, 25, 25, '#fff8fc') + pawPrint(42, 93, 1.05, '#9273e0') + gloss(22, 66, 4, 12, { turn: 8 }));
const cap = paint(40, 36, `<g ${relief({ depth: 3 })}>${shape('M8 2H32L38 34H2Z', brass)}</g>${many([11, 20, 29], (x) => bar(x - 1, 8, 2, 22, 1, '#b07418', 'opacity=".5"'))}`);

export const toolPictures: Pictures = {
  'texture/剪刀开': resize(scissors(17), 0.88),
  'texture/剪刀关': resize(scissors(3), 0.88),
  shampoo: petShampoo,
  spray: art('sprayBottle', 0.74),
  tube,
  cap,
};
