import { gradient, groundShadow, inside, lit, paint, relief } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';

/** Woven in rows, in any shape. */
export const wicker = (d: string, rows: number, top: number, width: number): string => `<g ${relief({ depth: 5 })}>${shape(d, lit('#ffdca0', '#e2a35a', '#a9692e'))}</g>` +
  `${inside(d, many(range(rows), (row) =>
  many(range(Math.ceil(width / 24)), (index) => bar(index * 24 + (row % 2 ? 12 : 0), top + row * 16, 18, 9, 4, row % 2 ? '#ffe6b8' : '#8a5220', 'opacity=".4"'))))}`;

export const basket = paint(220, 170, `${groundShadow(110, 154, 84, 10, 0.4)}${wicker('M14 54H206L180 144Q176 158 160 158H60Q44 158 40 144Z', 7, 60, 220)}<g ${relief({ depth: 4 })}>` +
    `${oval(110, 54, 102, 34, gradient(['#ffe6b8', '#c98a45']))}</g>${oval(110, 56, 86, 25, '#7a4a22')}`, 1.2);
/** Flat and round: food dries on it. Its inside is 760 × 270. */
export const bambooTray = paint(900, 370, `${groundShadow(450, 346, 400, 16, 0.4)}<g ${relief({ depth: 6 })}>${oval(450, 182, 440, 170, lit('#ffe2ac', '#e2ac66', '#a9743c'))}</g>` +
    `${oval(450, 180, 400, 146, '#c99252')}` +
    inside('M450 34A400 146 0 1 1 449.9 34Z', many(range(34), (index) => stroke(`M${40 + index * 26} 20L${10 + index * 26} 340M${40 + index * 26} 340L${70 + index * 26} 20`, 3, '#8a5a2a',
      'opacity=".25"'))), 0.6);
/** Spreads out what is heaped up there. */
export const pusher = paint(200, 200, `<g transform="rotate(45 100 100)"><g ${relief({ depth: 4 })}>${bar(92, -20, 16, 170, 8, gradient(['#a9673c', '#ffd9a4', '#a9673c'], { to: [1, 0] }))}` +
    `${bar(34, 140, 132, 38, 12, lit('#ffe0b0', '#e2a166', '#a9673c'))}</g></g>`, 1.2);
