import { art } from '../../../../art/props';
import { brass, flat, solid, steel, teal, tool, white, wood } from '../../../../art/props/prop';
import { paint, relief, colour, down, gloss, gradient, lit } from '../../../../art/style';
import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

/** A knife for hooves: its tip is curled, so that it lifts off one thin peel after the other. */
const knife = tool(160, 160, { tip: [20, 20], turn: -45 },
  solid(shape('M-20 -6C-26 -18 -4 -26 6 -14C18 2 15 44 12 82H-12C-13 50 -6 20 -4 2C-6 -8 -14 -10 -20 -6Z', steel), 3),
  solid(bar(-14, 76, 28, 20, 7, brass), 2),
  solid(shape('M-13 94H13C20 114 14 130 17 150C20 176 10 188 0 188C-10 188 -20 176 -17 150C-14 130 -20 114 -13 94Z', wood), 5),
  flat(oval(0, 112, 4, 4, '#7a4526') + oval(0, 160, 4, 4, '#7a4526')),
).picture;

const heart = (x: number, y: number, size: number, hue: string): string => shape('M0 22C-30 2 -26 -22 -10 -22C-4 -22 0 -18 0 -13C0 -18 4 -22 10 -22' +
  'C26 -22 30 2 0 22Z', hue, `transform="translate(${x} ${y}) scale(${size})"`);

/** Foam that heals; its nozzle points to the left. */
const medicine = paint(92, 170,
  `<g ${relief({ depth: 3 })}>${bar(4, 15, 26, 9, 4, '#fff3e4')}${shape('M22 8H58Q70 8 70 22V40H26V30H22Z', colour.coral)}</g>` +
    `<g ${relief({ depth: 5 })}>${shape('M18 60C18 44 28 38 34 38H62C70 38 80 44 80 60V152Q80 164 68 164H30Q18 164 18 152Z', white)}</g>` +
    `<g ${relief({ depth: 2 })}>${bar(18, 78, 62, 58, 0, teal)}</g>${heart(49, 108, 0.95, '#ffffff')}${gloss(28, 66, 4, 11, { turn: 10 })}`);

const roll = paint(150, 130,
  `<g ${relief({ depth: 5, dark: '#17487c 0.35' })}>${shape('M40 16H104C132 16 140 44 140 66C140 92 130 116 104 116H40C16 116 8 92 8 66' +
    'C8 40 16 16 40 16Z', down('#a5d8f6', '#72b7e6', '#4f93cc'))}</g>` +
    `${stroke('M84 22V110M104 20V112', 4, '#3f82bd', 'opacity=".5"')}${heart(112, 66, 0.7, '#ffffff')}` +
    `<g ${relief({ depth: 3, dark: '#17487c 0.4' })}>${oval(42, 66, 32, 48, lit('#d3edfc', '#9fd0f0'))}</g>` +
    stroke('M42 102C22 98 20 36 42 34C60 34 62 92 44 90C32 88 34 50 44 50C52 50 52 76 44 76', 4, '#3f82bd'));

/** Turns in the hand: one sees it by its grooves. */
const disc = paint(84, 84, `<g transform="translate(42 42)">${oval(0, 0, 39, 38, gradient(['#e6e0f0', '#a096b6', '#d9d2e6'], { to: [1, 1] }))}` +
  `${many(range(8), (index) => `<path d="M0 -14Q9 -24 4 -36" transform="rotate(${index * 45})" fill="none" stroke="#6a6080" stroke-width="4" stroke-linecap="round" opacity=".7"/>`)}` +
  `${oval(0, 0, 12, 12, lit('#ffd2c2', '#f2675c', '#b93a44'))}</g>`);

const peel = paint(40, 34, `<g ${relief({ depth: 2 })}>${shape('M4 22C2 8 18 0 30 6C40 12 36 26 26 26C32 22 30 12 22 12C14 12 12 20 16 28C10 32 5 28 4 22Z', '#f6dcb4')}</g>`);

export const toolPictures: Pictures = {
  水枪_1: art('washerGun', 0.68),
  磨砂刀_2: art('grinder', 0.68),
  disc,
  刮刀_3: knife,
  'texture/钳子1': art('pliersOpen', 0.74),
  'texture/钳子2': art('pliers', 0.74),
  消毒液_5: art('sprayBottle', 0.74),
  药_6: medicine,
  绑带_7: roll,
  peel,
};
