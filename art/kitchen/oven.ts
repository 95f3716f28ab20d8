import type { Pictures } from '../picture';
import { down, gloss, glow, gradient, groundShadow, lit, paint, relief } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { oven } from './sizes';

const [width, height] = oven.size;
const [left, top] = [(width - oven.window.size[0]) / 2, height / 2 - oven.window.at[1] - oven.window.size[1] / 2];
const [wide, high] = oven.window.size;
const volume = relief({ depth: 6, light: '#ffffff 0.7', dark: '#5a2a1a 0.35' });
const grating = (y: number): string => bar(left + 12, y, wide - 24, 7, 3, '#a79aa6') + many(range(15), (index) => bar(left + 26 + index * ((wide - 56) / 14), y - 3, 4, 13, 2, '#c4b8c2'));

/** With its door shut the window shows what bakes: that lies between "oven" and "ovenDoor". */
const body = paint(width, height,
  `${groundShadow(width / 2, height - 20, width * 0.49, 20, 0.4)}<g ${volume}>${bar(14, 10, width - 28, height - 44, 44, lit('#c9f3ec', '#6fcac4', '#3a9a9e'))}` +
    `${bar(70, height - 42, 90, 22, 8, '#2a7a82')}${bar(width - 160, height - 42, 90, 22, 8, '#2a7a82')}</g>` +
    `${bar(left - 8, top - 8, wide + 16, high + 16, 26, '#2a6a74')}${bar(left, top, wide, high, 20, down('#3a2420', '#6a3a28', '#4a2a20'))}${grating(top + high - 46)}`, 1.2);

const frame = `M${left - 30} ${top - 22}H${left + wide + 30}Q${left + wide + 46} ${top - 22} ${left + wide + 46} ${top - 6}V${top + high + 14}Q${left + wide + 46} ${top + high + 30} ` +
  `${left + wide + 30} ` +
  `${top + high + 30}H${left - 30}Q${left - 46} ${top + high + 30} ${left - 46} ${top + high + 14}V${top - 6}Q${left - 46} ${top - 22} ${left - 30} ${top - 22}Z`;
const pane = `M${left + 22} ${top}H${left + wide - 22}Q${left + wide} ${top} ${left + wide} ${top + 22}V${top + high - 22}Q${left + wide} ${top + high} ${left + wide - 22} ${top + high}H` +
  `${left + 22}` +
  `Q${left} ${top + high} ${left} ${top + high - 22}V${top + 22}Q${left} ${top} ${left + 22} ${top}Z`;
const door = paint(width, height,
  `<g ${volume}>${shape(`${frame}${pane}`, gradient(['#fffaf0', '#f6e2cc', '#dfc2a6'], { to: [0.3, 1] }), 'fill-rule="evenodd"')}</g>` +
    `${shape(pane, gradient(['#ffffff 0.34', '#ffffff 0.02', '#ffffff 0', '#ffffff 0.12'], { to: [1, 0.6], at: [0, 0.3, 0.7, 1] }))}` +
    `<g ${relief({ depth: 4 })}>${bar(width / 2 - 130, top - 46, 260, 22, 11, gradient(['#ffffff', '#cfc6d6', '#8f86a3']))}</g>`, 1.2);

/** Let down, it lies before the oven: one sees its inside. */
const open = paint(width, 130,
  `<g ${volume}>${shape(`M${left - 40} 8H${left + wide + 40}L${left + wide + 76} 104Q${left + wide + 80} 118 ${left + wide + 62} 118H${left - 62}Q${left - 80} 118 ${left - 76} 104Z`,
    down('#dfc2a6', '#fffaf0'))}</g>` +
    `${shape(`M${left + 8} 22H${left + wide - 8}L${left + wide + 18} 98H${left - 18}Z`, down('#8a5a44', '#b98262'))}${gloss(width / 2 - 120, 56, 110, 12, { turn: -4, opacity: 0.35 })}`, 1);

/** Around the knob: minutes, as on a clock. */
const dial = paint(120, 120,
  `${oval(60, 60, 56, 56, '#fffaf0')}` +
    `${many(range(12), (index) => `<g transform="rotate(${index * 30} 60 60)">${bar(57.5, 8, 5, index % 3 ? 8 : 13, 2.5, index % 3 ? '#d9b79c' : '#f2675c')}</g>`)}`, 1.4);
const knob = paint(84, 84, `<g ${relief({ depth: 5 })}>${oval(42, 42, 34, 34, lit('#ffffff', '#f6ddc6', '#c99a7a'))}${bar(35, 4, 14, 46, 7, '#f2675c')}</g>` +
  `${stroke('M42 12V24', 4, '#ffffff', 'opacity=".8"')}`, 1.6);

export const ovens: Pictures = {
  oven: body, ovenDoor: door, ovenOpen: open, ovenDial: dial, ovenKnob: knob,
  ovenGlow: paint(560, 300, oval(280, 150, 276, 146, glow('#ffd27a 0.95', '#ff9a3c 0.7', '#ff6a2a 0')), 0.5),
};
