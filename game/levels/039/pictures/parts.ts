import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { across, blob, colour, down, gloss, gradient, inside, lit, paint, relief, star } from '../../../../art/style';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';

const solid = relief({ depth: 3.5, light: '#ffffff 0.7', dark: '#20304a 0.35' });
const fine = relief({ depth: 1.8 });
const gold = down('#fff0a8', '#f4bd3c', '#d98f26');
const silver = gradient(['#ffffff', '#d9dfe9', '#a4afc2'], { to: [0.5, 1] });
/** Twice as large in the phone as on the wheel. */
const LARGE = 3.4;

const chipLegs = (x: number, y: number, w: number, h: number): string =>
  many(range(5), (index) => bar(x - 4, y + 4 + (index * (h - 10)) / 4.4, w + 8, 3, 1, '#f6cf6a')) +
  many(range(5), (index) => bar(x + 4 + (index * (w - 10)) / 4.4, y - 4, 3, h + 8, 1, '#f6cf6a'));
const chip = (x: number, y: number, w: number, h: number, hue = '#3d4660'): string =>
  `<g ${fine}>${bar(x, y, w, h, 3, hue)}</g>${oval(x + 5, y + 5, 1.6, 1.6, '#ffffff', 'opacity=".6"')}`;
const trace = (d: string): string => stroke(d, 1.6, '#a8f0c4', 'opacity=".75"');

/** Green, with a notch for the camera's cable, and its golden paths. */
const boardShape = 'M12 2H114Q124 2 124 12V104Q124 114 114 114H84Q78 114 76 108T66 102H12Q2 102 2 92V12Q2 2 12 2Z';
const board = paint(126, 116,
  `<g ${solid}>${shape(boardShape, gradient(['#5fd09a', '#2fa777', '#1d8264'], { to: [0.5, 1] }))}</g>` +
    inside(boardShape, `${trace('M8 62H34L44 72H60M8 70H28L38 82V98M8 78H22L28 86V98M58 6V26L66 34M52 6V30L66 44M70 92H96L104 84V66M78 100H98L112 86V60M46 6V34L66 54')}` +
      many([[8, 62], [8, 70], [8, 78], [104, 66], [112, 60], [38, 96], [28, 96]], ([x, y]) => oval(x!, y!, 2.4, 2.4, '#ffe27a'))) +
    `${chip(10, 84, 13, 10)}${chip(104, 92, 13, 13)}${many([[7, 7], [119, 7], [7, 96], [119, 108]], ([x, y]) => oval(x!, y!, 3.4, 3.4, '#ffe9a6') + oval(x!, y!, 1.6, 1.6, '#1d6b54'))}`, LARGE);

/** Below the battery, with the socket for the cable. */
const footShape = 'M14 3H194Q205 3 205 14V56Q205 67 194 67H136V78H72V67H14Q3 67 3 56V14Q3 3 14 3Z';
const foot = paint(208, 84,
  `<g ${solid}>${shape(footShape, gradient(['#6fbef5', '#3d8fd6', '#2a6cae'], { to: [0.5, 1] }))}</g>` +
    many(['M12 34H40L50 24H92', 'M12 42H46L56 32H92', 'M196 38H164L154 28H118', 'M196 46H160L150 36H118'], (d) => stroke(d, 2, '#d6efff', 'opacity=".7"')) +
    `<g ${fine}>${bar(84, 56, 40, 20, 9, silver)}</g>${bar(91, 62, 26, 8, 4, '#4a5570')}${chip(94, 18, 20, 18)}` +
    many([[13, 13], [195, 13], [13, 57], [195, 57]], ([x, y]) => oval(x!, y!, 4.4, 4.4, '#ffe9a6') + oval(x!, y!, 2, 2, '#235a92')));

const bolt = 'M58 12L38 46H52L46 74L70 38H55L62 12Z';
const battery = paint(108, 86,
  `<g ${solid}>${bar(3, 3, 102, 80, 11, gradient(['#ffffff', '#f3eee6', '#d8cfc4'], { to: [0.5, 1] }))}${bar(3, 3, 22, 80, 10, gold)}</g>` +
    `${bar(20, 3, 6, 80, 0, '#b9822a', 'opacity=".35"')}<g ${fine}>${shape(bolt, down('#8fdb7e', '#4cae55'))}</g>` +
    many([30, 43, 56], (y) => bar(84, y, 14, 6, 3, '#8cc97e', 'opacity=".8"')) + stroke('M9 14V70', 3, '#fffbe0', 'opacity=".7"'), LARGE);

const lens = (x: number, y: number, r: number): string =>
  `<g ${fine}>${oval(x, y, r, r, silver)}</g>${oval(x, y, r * 0.78, r * 0.78, '#20263c')}${oval(x, y, r * 0.56, r * 0.56, lit('#8f7bff', '#3c4bb0', '#171c36'))}` +
  `${oval(x - r * 0.22, y - r * 0.26, r * 0.17, r * 0.13, '#ffffff')}${oval(x + r * 0.2, y + r * 0.24, r * 0.1, r * 0.08, '#a9e4ff')}`;
const camera = paint(88, 106,
  `<g ${solid}>${bar(3, 3, 82, 100, 22, gradient(['#66718e', '#454e69', '#323950'], { to: [0.5, 1] }))}</g>${lens(33, 32, 21)}${lens(33, 75, 20)}` +
    `${oval(66, 54, 8, 8, lit('#fffef0', '#ffe9a0', '#f0b84a'))}${oval(67, 28, 4, 4, '#20263c')}${oval(67, 80, 4, 4, '#f2675c')}`);

const ears = both(shape('M-17 -8L-13 -21Q-11 -23 -9 -21L-1 -13Z', '#f9d579'));
const clever = paint(78, 78,
  `${chipLegs(9, 9, 60, 60)}<g ${solid}>${bar(7, 7, 64, 64, 9, gradient(['#5a6488', '#3d4666', '#2b3250'], { to: [0.5, 1] }))}</g>` +
    `<g transform="translate(39 45)">${ears}${oval(0, 0, 17, 14, '#f9d579')}${both(oval(-6, -2, 2.2, 3, '#3d4666'))}${shape('M-2.4 4H2.4L0 7Z', '#e07a68')}</g>`);

/** A thin lid of copper with cooling slits. */
const lid = paint(66, 58,
  `<g ${solid}>${bar(2, 2, 62, 54, 7, gradient(['#ffd9b0', '#f0a26a', '#c8703f'], { to: [0.5, 1] }))}</g>` +
    `${many(range(5), (index) => bar(13, 12 + index * 7.6, 40, 3, 1.5, '#8f4a28', 'opacity=".6"'))}` +
    many([[6.5, 6.5], [59.5, 6.5], [6.5, 51.5], [59.5, 51.5]], ([x, y]) => oval(x!, y!, 1.9, 1.9, '#fff0dc')), LARGE);

const earpiece = paint(104, 38,
  `<g ${solid}>${bar(2, 2, 100, 34, 15, gradient(['#ffb1a4', '#f2766c', '#cf4f55'], { to: [0.5, 1] }))}</g>${bar(16, 11, 72, 16, 8, '#7c2f3d')}` +
    many(range(14), (index) => oval(23 + (index % 7) * 10, 15.4 + Math.floor(index / 7) * 7, 2.1, 2.1, '#ffb9ad')));

const speaker = paint(88, 60,
  `<g ${solid}>${bar(2, 2, 84, 56, 13, gradient(['#8b7ad6', '#6553b4', '#483a8c'], { to: [0.5, 1] }))}</g>${oval(34, 30, 22, 22, '#33286b')}<g ${fine}>` +
    `${oval(34, 30, 18, 18, lit('#b8abf2', '#7f6ccc', '#5846a4'))}` +
    `${oval(34, 30, 7.5, 7.5, lit('#ffffff', '#d4cbf8', '#9a8ade'))}</g>${many([17, 26, 35, 44], (y) => bar(64, y - 2, 14, 4, 2, '#d4cbf8', 'opacity=".7"'))}`);

/** Round, with a weight that sits on one side: that is what makes it buzz. */
const buzzer = paint(62, 62,
  `<g ${solid}>${oval(31, 31, 28, 28, silver)}</g>${oval(31, 31, 20, 20, '#8893a8', 'opacity=".5"')}<g ${fine}>${shape('M31 12A19 19 0 0 1 31 50Q37 31 31 12Z', gold)}` +
    `${oval(31, 31, 6, 6, '#f2675c')}</g>`);

const memory = paint(78, 60,
  `${many(range(6), (index) => bar(10 + index * 10.4, 49, 6, 9, 2, '#f6cf6a'))}<g ${solid}>${bar(3, 3, 72, 48, 8, gradient(['#ffd773', '#f5ac3c', '#d78522'], { to: [0.5, 1] }))}</g>` +
    `${bar(12, 11, 54, 32, 5, '#fffaf0')}` +
      `${inside('M12 16Q12 11 17 11H61Q66 11 66 16V38Q66 43 61 43H17Q12 43 12 38Z', shape('M8 46L28 24L42 38L52 28L72 46Z', '#8fd08a') + oval(55, 19, 5, 5, '#ffb94a'))}`);

const cardShape = 'M12 3H70L101 26V68Q101 77 92 77H12Q3 77 3 68V12Q3 3 12 3Z';
const card = paint(104, 80,
  `<g ${solid}>${shape(cardShape, gradient(['#ffffff', '#fff3e4', '#f2dcc4'], { to: [0.5, 1] }))}</g><g ${fine}>${bar(17, 22, 46, 38, 8, gold)}</g>` +
    `${stroke('M17 35H32M17 47H32M48 35H63M48 47H63M32 22V60M48 22V60', 1.8, '#b5781f', 'opacity=".7"')}${place(emoji('paw-prints', 22), 72, 44)}`);

const biscuitShape = blob([[6, 38], [24, 16], [54, 10], [78, 26], [92, 34], [112, 14], [114, 38], [110, 64], [92, 44], [76, 56], [52, 66], [24, 60]]);
const biscuit = paint(120, 76,
  `<g ${relief({ depth: 4, light: '#fff3cf 0.9', dark: '#8a4a1a 0.4' })}>${shape(biscuitShape, lit('#ffdc9a', '#eeb05c', '#cd8436'))}</g>${oval(26, 32, 4, 4.6, '#7a4a2a')}` +
    `${stroke('M12 44Q18 50 25 47', 3, '#a8672c')}` +
    `${many([[48, 26], [60, 32], [48, 40], [61, 47], [74, 38]], ([x, y]) => stroke(`M${x! - 4} ${y! - 4}Q${x! + 3} ${y} ${x! - 4} ${y! + 4}`, 2.6, '#b87530', 'opacity=".7"'))}` +
      `${gloss(40, 20, 11, 3.4, { turn: -18 })}`);

/** What each part is to the phone, told without words. */
const role = (name: string): Picture => emoji(name, 92);
export const titles: Pictures = {
  title1: role('eye'),
  title2: role('house'),
  title3: role('high-voltage'),
  title4: role('electric-plug'),
  title5: role('honeybee'),
  title6: role('ear'),
  title7: role('brain'),
  title8: role('shield'),
  title9: role('musical-notes'),
  title10: role('elephant'),
  title14: role('telephone-receiver'),
  title15: role('wastebasket'),
  title39: paint(92, 92, `<g ${solid}>${shape(star(46, 46, 42, { tips: 9, waist: 0.72 }), lit('#ffe27a', colour.gold, colour.goldDark))}</g>` +
    `${bar(41, 22, 10, 28, 5, across('#ffffff', '#fff3dc'))}${oval(46, 63, 6, 6, '#ffffff')}`),
};

export const inPhone: Pictures = { board, battery, foot, lid, card };
export const onBoards: Pictures = { camera, buzzer, earpiece, clever, speaker, memory };
export const nowhere: Pictures = { biscuit };
