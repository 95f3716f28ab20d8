import type { Picture, Pictures } from './picture';
import { bar, oval, shape, stroke } from './shapes';
import { across, blob, down, gloss, gradient, lit, paint, relief } from './style';

const firm = relief({ depth: 3, light: '#ffffff 0.7', dark: '#5a3a2e 0.35' });
const thin = relief({ depth: 2, light: '#ffffff 0.8', dark: '#5a3a2e 0.3' });

/** A bottle of any outline, and what is on it. */
export const bottle = (d: string, light: string, dark: string, more: string): Picture => paint(54, 128, `<g ${firm}>${shape(d, across(light, dark))}</g>${more}`);

/** What people drop, in rooms and in cars. */
export const litter: Pictures = {
  waterBottle: bottle('M18 18H36Q36 30 44 38Q48 44 46 54L43 70L47 88V114Q47 124 38 124H16Q7 124 7 114V88L11 70L8 54Q6 44 10 38Q18 30 18 18Z', '#e6f7ff', '#8fcbee',
    bar(16, 5, 22, 15, 4, '#4f9be6') + bar(9, 60, 36, 20, 3, '#5bb8f2') + stroke('M14 94H40M14 104H40', 3, '#ffffff', 'opacity=".7"') + gloss(16, 46, 3, 8, { turn: 10 })),
  can: paint(62, 96, `<g ${firm}>${shape('M10 10H52L57 20V78L52 90H10L5 78V20Z', across('#ffb3a4', '#ee6a5c', '#c23f4a'))}</g>${oval(31, 12, 21, 6, down('#f4f1f8', '#b9b3c6'))}` +
    `${oval(31, 12, 7, 2.6, '#7a7290')}` +
    `${stroke('M5 56Q20 40 31 54T57 48', 8, '#fffaf0')}`),
  bananaPeel: paint(112, 76, `<g ${firm}>${shape('M50 8H62L64 26C84 28 100 40 106 60Q100 66 92 62C86 52 76 46 68 46Q74 58 70 72Q60 76 52 70Q54 56 50 46C38 46 26 52 18 62Q8 64 6 56C14 38 30 28 48 26Z',
    gradient(['#ffe98a', '#ffd03e', '#eeb02e'], { to: [0.4, 1] }))}</g>${bar(50, 4, 12, 9, 3, '#8a6a2e')}` +
      `${stroke('M64 32Q84 36 96 56M48 32Q30 36 14 54M58 34Q64 52 60 66', 3, '#fff6cf', 'opacity=".8"')}`),
  tissue: paint(96, 72, `<g ${thin}>${shape(blob([[6, 44], [16, 22], [34, 28], [44, 6], [62, 16], [84, 14], [90, 40], [76, 62], [50, 56], [24, 66]]), lit('#ffffff', '#fbf4f7', '#dccbd6'))}</g>` +
    stroke('M26 36Q38 44 34 56M46 16Q54 34 46 48M68 24Q66 38 76 48', 3, '#cdb6c4', 'opacity=".7"')),
};
