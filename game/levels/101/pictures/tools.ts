import type { Pictures } from '../../../../art/picture';
import { solid, steel, teal, tool, flat } from '../../../../art/props/prop';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { lit, paint, relief } from '../../../../art/style';

/** Warm honey, as bees and beauticians like it. */
const pot = paint(132, 130, `<g ${relief({ depth: 6, light: '#ffffff 0.8', dark: '#8a4a08 0.4' })}>${bar(12, 30, 108, 96, 34, lit('#ffe08a', '#f9b52e', '#e2901a'))}` +
  `${bar(18, 16, 96, 26, 12, '#fff3dc')}</g>` +
  `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#8a4a08 0.3' })}>${bar(30, 62, 72, 42, 14, '#fffaf0')}</g>` +
  oval(66, 84, 17, 12, '#f7b92e') + stroke('M60 74V94M70 74V94', 5, '#5a3320') + oval(58, 70, 8, 6, '#cdeef8') + oval(73, 69, 8, 6, '#cdeef8'));
/** Of dark wood, so that it is seen on the honey. */
const dipper = tool(130, 130, { tip: [28, 28], turn: -45 },
  solid(bar(-6, 24, 12, 118, 6, '#a85c36'), 3), solid(many(range(5), (index) => bar(-20 + Math.abs(index - 2) * 4, -20 + index * 11, 40 - Math.abs(index - 2) * 8, 9, 4.5, '#b8703c')), 3),
  flat(shape('M-16 -16C-8 -26 10 -26 16 -14C24 4 18 26 8 32C2 44 -6 40 -6 32C-20 24 -22 0 -16 -16Z', '#fbbf36', 'opacity=".42"')));

const laser = tool(150, 150, { tip: [22, 22], turn: -45 },
  solid(shape('M-7 0H7L13 26H-13Z', steel), 3), solid(bar(-17, 24, 34, 128, 17, '#fafcff'), 5), solid(bar(-17, 62, 34, 12, 4, teal), 2),
  flat(oval(0, 98, 8, 8, '#ff6a7a') + oval(-2, 95, 3, 2.5, '#ffffff') + bar(-3, 116, 6, 20, 3, '#b9c6da')));
/** From the tip to the skin. */
const beam = paint(150, 150, `<g opacity=".95">${oval(75, 75, 72, 72, 'rgba(120,240,255,.28)')}` +
  `${many(range(8), (index) => `<g transform="rotate(${index * 45} 75 75)">${shape('M72 8L78 8L76 50H74Z', '#d6fbff')}</g>`)}` +
  `${oval(75, 75, 30, 30, '#8ff2ff')}${oval(75, 75, 17, 17, '#ffffff')}</g>`, 1);

export const toolPictures: Pictures = { pot, dipper: dipper.picture, 激光笔_5: laser.picture, beam };
