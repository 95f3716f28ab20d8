import { dice } from '../../../../art/dice';
import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, colour, down, lit, paint, relief, softShadow } from '../../../../art/style';
import { compartments, plateSize, traySize } from '../places';

const soft = relief({ depth: 4, light: '#ffffff 0.7', dark: '#3a2a4a 0.35' });
const thin = relief({ depth: 2, light: '#ffffff 0.75', dark: '#5a2a1a 0.35' });
const steel = across('#b9c4d6', '#ffffff', '#d9e1ec', '#97a5bd');
const floor = down('#9aa7bd', '#c9d3e2');

const [width, height] = plateSize;
const plate = paint(width + 20, height + 24, `<g ${softShadow({ y: 7, soft: 6 })}><g ${soft}>${bar(10, 8, width, height, 40, steel)}</g></g>` +
  many(compartments, ({ at: [x, y], size: [wide, tall] }) => {
    const [left, top] = [10 + width / 2 + x - wide / 2, 8 + height / 2 - y - tall / 2];
    return bar(left, top, wide, tall, 22, floor) + bar(left, top, wide, 16, 12, '#6f7d98', 'opacity=".45"') + bar(left + 14, top + tall - 9, wide - 28, 5, 2.5, '#ffffff', 'opacity=".8"');
  }), 1);

const tray = (hue: readonly [string, string]): Picture => {
  const [wide, tall] = traySize;
  return paint(wide + 12, tall + 16, `<g ${softShadow({ y: 5, soft: 4 })}><g ${soft}>${bar(6, 6, wide, tall, 18, down(...hue))}</g></g>${bar(17, 17, wide - 22, tall - 36, 12, '#7f8aa2')}` +
    `${bar(17, 17, wide - 22, 20, 10, '#5f6a84')}`, 1);
};

/* One piece of each dish. */
const cube = (hues: readonly [string, string, string], more = ''): string => `<g ${thin}>${bar(6, 8, 44, 38, 11, lit(...hues))}</g>${more}`;
const roll = dice(4);
const pieces: Record<string, Picture> = {
  chicken: paint(56, 54, cube(['#ffe2a0', '#e9a84a', '#b4702a'], `${stroke('M14 20l12 -5M30 34l11 -3', 4, '#fff3cc', 'opacity=".8"')}${oval(40, 18, 6, 4, '#d9342a')}`)),
  pork: paint(56, 54, cube(['#e8744a', '#b8402c', '#7c2218'], `${bar(8, 24, 40, 8, 4, '#ffd9b8', 'opacity=".9"')}${stroke('M14 15h16', 5, '#ffffff', 'opacity=".6"')}`)),
  shrimp: emoji('shrimp', 62),
  drumstick: emoji('poultry-leg', 66),
  bokChoy: paint(62, 60, `<g ${thin}>${shape('M22 56C18 40 22 30 28 26H36C42 30 44 40 40 56Z', lit('#ffffff', '#eef8dc', '#c4dfa0'))}` +
    `${shape('M30 32C6 36 2 16 14 8C24 0 34 6 32 16C36 2 52 2 58 14C62 28 46 36 30 32Z', lit('#a8e07a', '#5fb548', '#2f7f36'))}</g>` +
    stroke('M31 30Q28 18 20 14M33 28Q40 18 48 16', 2.6, '#d9f0b8')),
  beans: paint(66, 30, `<g ${thin}>${shape('M4 17C10 4 54 2 62 13C56 26 12 30 4 17Z', lit('#a8e07a', '#55ad48', '#2a7434'))}</g>${many([18, 32, 46], (x) => oval(x, 14, 5.5, 5, '#8fd06a'))}`),
  broccoli: emoji('broccoli', 60),
  carrots: paint(50, 48, `<g ${thin}>${oval(25, 24, 21, 19, lit('#ffc27a', '#ff8f2e', '#d9641a'))}</g><ellipse cx="25" cy="24" rx="11" ry="9.5" fill="none" stroke="#ffd9a4" stroke-width="3"/>`),
  rice: paint(64, 44, `<g ${relief({ depth: 1.5, light: '#ffffff 1', dark: '#a9a0b4 0.5' })}>${many(range(15), (index) =>
    `<g transform="translate(${10 + (index % 5) * 11 + roll(-4, 4)} ${10 + Math.floor(index / 5) * 12 + roll(-4, 4)}) rotate(${roll(0, 180)})">` +
      `${oval(0, 0, 8, 4.2, index % 3 ? '#ffffff' : '#f1ecf4')}</g>`)}</g>`),
};

/** Seen from above, so that one sees what is in it. */
const ladle = paint(250, 190, `<g ${softShadow({ y: 8, soft: 6 })}><g ${soft}><path d="M150 92L236 22" stroke="#c3cddc" stroke-width="18" stroke-linecap="round"/>` +
  `${oval(92, 112, 82, 62, steel)}</g></g>` +
  `${oval(92, 110, 68, 50, down('#8794ad', '#b9c5d8'))}${stroke('M168 76L228 27', 5, '#ffffff', 'opacity=".8"')}`, 1.2);
const paddle = paint(250, 190, `<g ${softShadow({ y: 8, soft: 6 })}><g ${relief({ depth: 4, light: '#fff3d0 0.8', dark: '#6a3a18 0.4' })}>` +
  `<path d="M146 92L236 22" stroke="#dc9c62" stroke-width="20" stroke-linecap="round"/>${oval(92, 112, 80, 58, lit('#ffe0b0', '#e2a166', '#b4733f'))}</g></g>` +
    `${oval(92, 112, 62, 42, '#c98a50', 'opacity=".45"')}`, 1.2);

const wiggle = paint(104, 104, `<g ${softShadow({ y: 4, soft: 3 })}><g ${soft}>${oval(52, 50, 44, 44, lit('#ffe9a0', '#ffc93a', '#ee9a1e'))}</g></g>` +
  stroke('M24 50q7 -16 14 0t14 0t14 0t14 0', 8, '#ffffff') + stroke('M34 26l-8 -7M70 26l8 -7M34 74l-8 7M70 74l8 7', 6, '#ffffff', 'opacity=".85"'), 1.2);

const sign = (icon: string, hue: string): Picture => paint(74, 74, `${oval(37, 37, 35, 35, hue)}<g transform="translate(11 11) scale(${52 / 32})">${emoji(icon, 32).markup}</g>`, 1.4);
const order = paint(360, 128, `<g ${softShadow({ y: 5, soft: 4 })}><g ${relief({ depth: 3 })}>${bar(10, 8, 340, 104, 24, down(colour.cream, '#ffe9cf'))}</g></g>`, 1);

export const canteen: Pictures = {
  plate, ladle, paddle, wiggle,
  trayMeat: tray(['#ffb59c', '#e8745c']), trayGreens: tray(['#b8e29a', '#6fb45c']), trayRice: tray(['#fffaf0', '#e9dcc8']),
  signMeat: sign('poultry-leg', '#ffd0bd'), signGreens: sign('leafy-green', '#d3efbd'),
  order,
  treat: paint(150, 96, `<g ${soft}>${oval(75, 62, 70, 30, lit('#ffffff', '#e9f2f8', '#b9cede'))}</g>${oval(75, 57, 54, 20, '#dfe9f2')}<g transform="translate(28 2) scale(${92 / 32})">` +
    `${emoji('fish', 32).markup}</g>`, 1.4),
  ...Object.fromEntries(Object.entries(pieces).map(([name, picture]) => [name, { ...picture, density: 1.2 }])),
};
