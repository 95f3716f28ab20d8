import type { Pictures } from './picture';
import { colour, down, glow, gloss, gradient, lit, paint, relief, rounded, softShadow } from './style';
import { bar, many, oval, shape, stroke } from './shapes';

const fine = relief({ depth: 2.5 });
const soft = relief({ depth: 5, light: '#ffffff 0.7' });

/** The grip of the plug from (42, 0) down; its cord comes out below. */
const grip =
  `<g ${fine}>${bar(34, 76, 16, 26, 7, down('#5b4574', '#3a2a50'))}</g>` +
  `<g ${soft}>${shape('M8 20Q8 4 24 4H60Q76 4 76 20V48C76 66 64 82 50 84H34C20 82 8 66 8 48Z', gradient([colour.coralLight, colour.coral, colour.coralDark], { to: [0.9, 1] }))}</g>` +
  `${many([46, 56, 66], (y) => stroke(`M${28 + (y - 46) * 0.3} ${y}H${56 - (y - 46) * 0.3}`, 4, '#a8323c', 'opacity=".45"'))}${gloss(24, 22, 6, 11, { turn: 24 })}`;
const prong = (x: number): string => `<g ${fine}>${bar(x, 0, 11, 36, 4, gradient(['#ffffff', '#d5cfe0', '#9a8fb0'], { to: [1, 0] }))}</g>`;

const zigzag = rounded([[34, 0], [8, 62], [30, 58], [10, 118], [58, 44], [34, 48], [54, 0]], 0.04);

/** What machines are plugged in with, and what happens when that comes too early. */
export const power: Pictures = {
  插头: paint(84, 132, `${prong(22)}${prong(51)}<g transform="translate(0 28)">${grip}</g>`),
  插头绑定: paint(84, 104, grip),
  socket: paint(124, 124,
    `<g ${softShadow({ y: 5, soft: 4 })}><g ${soft}>${bar(8, 6, 108, 108, 24, down('#fffdf8', '#f3e2d2'))}</g></g>` +
    `${oval(62, 60, 38, 38, down('#d9c3b6', '#f6e9e0'))}${bar(45, 46, 9, 28, 4.5, '#4a3763')}${bar(70, 46, 9, 28, 4.5, '#4a3763')}`),
  bolt: paint(66, 120, `${oval(33, 60, 33, 60, glow('#fff3a0 0.7', '#ffe27a 0.3', '#ffe27a 0'))}${shape(zigzag, lit('#ffffff', '#fff3a0', '#ffc93a'))}`, 1.5),
};
