import type { Pictures } from '../picture';
import { glow, gradient, lit, paint, relief } from '../style';
import { bar, many, oval, shape, stroke } from '../shapes';

const log = (x: number, y: number, length: number, turn: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${bar(-length / 2, -17, length, 34, 15, gradient(['#b4733f', '#8a4e28', '#5a2f18']))}` +
    `${stroke(`M${-length / 2 + 24} -5H${length / 2 - 34}M${-length / 2 + 50} 7H${length / 2 - 60}`, 3, '#4a2412', 'opacity=".5"')}` +
    `${oval(length / 2 - 6, 0, 11, 17, lit('#ffe0b0', '#e2a166', '#b4733f'))}${oval(length / 2 - 6, 0, 5, 9, '#a9673c', 'opacity=".6"')}</g>`;
const tongue = 'M60 168C8 160 2 108 26 70C30 88 40 92 44 80C36 52 48 22 72 4C68 40 104 58 112 100C118 140 100 164 60 168Z';

/** What burns under pots and racks: `fire` of the kitchen's scenes puts it together. */
export const fires: Pictures = {
  logs: paint(360, 120, `<g ${relief({ depth: 4, light: '#ffd9a4 0.5', dark: '#2a1008 0.5' })}>${log(180, 84, 320, 0)}${log(130, 62, 230, 16)}${log(238, 58, 230, -15)}` +
    `${log(180, 36, 190, 4)}</g>`, 1.1),
  flame: paint(120, 172, `${shape(tongue, gradient(['#ffb03a 0.9', '#ff7a2a', '#ef4a2a 0.95']))}` +
    `${shape(tongue, gradient(['#fff0a0', '#ffd04a', '#ff9a2e 0.8']), 'transform="translate(24 58) scale(.6 .66)"')}`, 0.9),
  ember: paint(24, 24, oval(12, 12, 12, 12, glow('#fff3b0', '#ffa03a 0.9', '#ff6a2a 0')), 1),
  fireGlow: paint(460, 220, oval(230, 110, 228, 108, glow('#ffb34a 0.75', '#ff8a3a 0.4', '#ff8a3a 0')), 0.4),
  matchbox: paint(150, 110, `<g ${relief({ depth: 4 })}>${bar(8, 10, 134, 76, 10, gradient(['#ffd15a', '#f2a02e'], { to: [0.4, 1] }))}${bar(8, 74, 134, 26, 6, '#6a3a2a')}</g>` +
    `${many([26, 50, 74, 98, 122], (x) => bar(x - 4, 82, 8, 10, 3, '#8a5a44'))}${oval(75, 44, 30, 26, '#fff7ea')}` +
      `${shape('M75 66C60 62 60 46 68 36C70 44 74 44 74 38C74 32 78 26 82 22C82 34 92 42 90 54C89 62 83 66 75 66Z', '#f2675c')}`, 1.4),
  match: paint(150, 150, `<g transform="translate(32 32) rotate(-45)"><g ${relief({ depth: 3 })}>${bar(-5, 8, 10, 130, 5, gradient(['#ffe6bd', '#d9a468'], { to: [1, 0] }))}` +
    `${oval(0, 6, 11, 15, lit('#ff9a8a', '#e2403a', '#a01f2a'))}</g></g>`, 1.4),
};
