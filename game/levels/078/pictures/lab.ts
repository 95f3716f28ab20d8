import { resize, type Picture, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { wipes } from '../../../../art/props/wipes';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, glow, gloss, lit, paint, relief } from '../../../../art/style';
import { beaker, chamber, cup, freezer } from '../sizes';

/** Glass is drawn twice: what stands in it lies between its back and its front. */
function glass([width, height]: readonly [number, number], name: string): Pictures {
  const [left, right, bottom] = [14, width - 14, height - 8];
  const body = `M${left} 22L${left + 8} ${bottom - 22}Q${left + 10} ${bottom} ${left + 34} ${bottom}H${right - 34}Q${right - 10} ${bottom} ${right - 8} ${bottom - 22}L${right} 22Z`;
  const marks = many(range(4), (index) => stroke(`M${right - 22} ${height * (0.36 + index * 0.13)}h${index % 2 ? -24 : -38}`, 5, '#5a9ab8', 'opacity=".8"'));
  return {
    [name]: paint(width, height, `${shape(body, across('#a9d6e8 0.75', '#eefaff 0.6', '#d5eef8 0.6', '#9ccbe0 0.8'))}${oval(width / 2, 22, width / 2 - 12, 13, '#d5eef8', 'opacity=".8"')}`, 1.1),
    [`${name}Front`]: paint(width, height, `<path d="${body}" fill="none" stroke="#7ab4cc" stroke-width="5" stroke-linejoin="round" opacity=".8"/>` +
      `<ellipse cx="${width / 2}" cy="22" rx="${width / 2 - 10}" ry="14" fill="none" stroke="#ffffff" stroke-width="7"/>` +
      `<ellipse cx="${width / 2}" cy="22" rx="${width / 2 - 10}" ry="14" fill="none" stroke="#7ab4cc" stroke-width="2.5"/>${marks}` +
        `${gloss(left + 26, height * 0.55, 6, height * 0.24, { turn: -3, opacity: 0.85 })}`, 1.1),
  };
}

const melted = (width: number, height: number): Picture => paint(width, height,
  `${shape(`M0 14L5 ${height - 20}Q8 ${height} 30 ${height}H${width - 30}Q${width - 8} ${height} ${width - 5} ${height - 20}L${width} 14Z`, across('#c41c40', '#ff6a80', '#e2304f', '#b8163a'))}` +
  `${oval(width / 2, 14, width / 2, 13, lit('#ff9aa8', '#f9566e', '#ee3a58'))}${gloss(width * 0.34, 11, width * 0.14, 4, { turn: 0 })}`, 1);

/** The same in a beaker that is tipped to the right: up to its lip, and along its wall. */
const running = ([width, height]: readonly [number, number]): Picture => paint(width, height,
  `${shape(`M${width - 17} 26L${width * 0.56} ${height - 14}H${width - 46}Q${width - 26} ${height - 14} ${width - 24} ${height - 34}Z`, across('#ff8a9a', '#f2405e', '#c41c40'))}` +
  `${stroke(`M${width - 20} 34L${width * 0.57} ${height - 18}`, 6, '#ff9aa8')}`, 1);

const [wide, high] = freezer;
const [roomWide, roomHigh] = chamber.size;
const left = (wide - roomWide) / 2;
const top = high / 2 - chamber.at[1] - roomHigh / 2;
const face = (inner: string): Picture => paint(roomWide + 24, roomHigh + 24, `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#2a5a8a 0.35' })}>` +
  `${bar(6, 6, roomWide + 12, roomHigh + 12, 34, down('#e6f7ff', '#a9daf2'))}</g>${inner}`, 0.9);
const flake = (x: number, y: number, size: number, hue: string): string => many(range(3), (index) =>
  `<g transform="translate(${x} ${y}) rotate(${index * 60}) scale(${size})">${stroke('M0 -40V40M-12 -32L0 -20L12 -32M-12 32L0 20L12 32', 8, hue)}</g>`);

export const labPictures: Pictures = {
  counter: paint(1900, 360, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#a8584a 0.25' })}>${bar(-30, 8, 1960, 420, 0, down('#fff3ea', '#f7d5c8'))}</g>`, 0.4),
  ...glass(cup, 'cup'), ...glass(beaker, 'beaker'),
  melted: melted(beaker[0] - 46, 128), running: running(beaker),
  heater: paint(420, 170, `${oval(210, 36, 170, 28, '#7a3b1e', 'opacity=".2"')}<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#5a3a6a 0.35' })}>` +
    `${bar(8, 40, 404, 122, 30, down('#fffaf2', '#e6d5ea'))}</g>` +
    `<g ${relief({ depth: 3 })}>${bar(56, 18, 308, 34, 17, down('#8f86a0', '#5a5070'))}</g>${bar(40, 74, 190, 66, 16, '#3a3050')}`, 1),
  hot: paint(308, 34, bar(0, 0, 308, 34, 17, down('#ffb05a', '#f2572c')), 0.8),
  button: paint(100, 92, `<g ${relief({ depth: 5 })}>${oval(50, 44, 42, 38, lit('#ff9d7e', '#f2675c', '#d8453c'))}</g>${stroke('M50 24V42M35 32A20 20 0 1 0 65 32', 7, '#ffffff')}`, 1.1),
  lamp: paint(90, 90, oval(45, 45, 45, 45, glow('#fff3a0 1', '#ffb84a 0.6', '#ff8a2c 0')), 0.8),
  freezer: paint(wide, high, `<g ${relief({ depth: 7, light: '#ffffff 0.9', dark: '#2a5a8a 0.4' })}>${bar(8, 8, wide - 16, high - 30, 50, down('#d5effb', '#8fcbe8'))}</g>` +
    `${bar(50, high - 26, 60, 22, 8, '#5a8aa8')}${bar(wide - 110, high - 26, 60, 22, 8, '#5a8aa8')}` +
    `${bar(left, top, roomWide, roomHigh, 30, down('#4a8ab0', '#86c3de'))}${bar(left + 14, top + 14, roomWide - 28, roomHigh - 40, 22, down('#6fb0d0', '#c3e8f6'))}` +
    `${bar(left + 6, top + roomHigh - 46, roomWide - 12, 34, 12, down('#ffffff', '#c9e9f7'))}` +
    `${many([[70, 60, 0.5], [330, 90, 0.7], [84, 220, 0.62], [330, 240, 0.44]] as const, ([x, y, size]) => flake(left + x, top + y, size, '#ffffff'))}`, 0.9),
  door: face(`${flake(212, 200, 2.1, '#ffffff')}${bar(376, 140, 20, 130, 10, down('#ffffff', '#6fa8c8'))}`),
  doorBack: face(`${bar(30, 30, roomWide - 36, roomHigh - 36, 26, down('#c3e8f6', '#8fcbe8'))}${bar(50, 230, roomWide - 76, 30, 10, '#ffffff')}`),
  dial: paint(72, 72, `<g ${relief({ depth: 3 })}>${oval(36, 36, 32, 32, '#ffffff')}</g>` +
    `${many(range(12), (index) => `<g transform="rotate(${index * 30} 36 36)">${stroke('M36 10V15', 3, '#5a8aa8')}</g>`)}`, 1.2),
  hand: paint(10, 56, bar(2, 2, 6, 28, 3, '#f2675c'), 1.2),
  frost: paint(200, 200, many([[40, 50, 0.5], [150, 40, 0.4], [104, 110, 0.6], [50, 164, 0.4], [160, 160, 0.5]] as const, ([x, y, size]) => flake(x, y, size, '#ffffff')), 0.9),
  dish: paint(280, 70, `<g ${relief({ depth: 5, light: '#ffffff 1', dark: '#a8584a 0.35' })}>${oval(140, 34, 134, 28, down('#ffffff', '#f3dcd8'))}</g>${oval(140, 30, 106, 18, '#f7e3de')}`, 0.9),
  镊子: art('tweezers', 0.86), 铲子: art('spatula', 0.95), 棉线: art('swab', 0.9),
  酒精棉: resize(wipes['wipes']!, 1), pad: resize(wipes['pad']!, 1.1), 溶液: art('serum', 0.8), 刷子: art('brushSmall', 1),
};
