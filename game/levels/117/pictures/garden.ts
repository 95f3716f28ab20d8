import type { Picture } from '../../../../art/picture';
import { blob, blur, down, glow, lit, paint, relief, type Point } from '../../../../art/style';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';

const [width, height] = [1700, 750];
/** The moon gate, and where the ground begins. */
const gate = { x: 850, y: 366, r: 268 };
const GROUND = 640;

const at = (x: number, y: number, markup: string, scale = 1): string => `<g transform="translate(${x} ${y}) scale(${scale})">${markup}</g>`;
/** Scattered, but the same in every build. */
const stray = (index: number, step: number): number => Math.abs((Math.sin(index * step + 1) * 43758.5) % 1);

const flower = (x: number, y: number, r: number, hue: string): string =>
  many(range(5), (index) => oval(x + Math.cos(index * 1.257 - 1.57) * r * 0.62, y + Math.sin(index * 1.257 - 1.57) * r * 0.62, r * 0.52, r * 0.52, hue)) +
  oval(x, y, r * 0.24, r * 0.24, '#ffe9a8');

/** A cloud of blossom around a point of a branch. */
const cluster = ([x, y]: Point, index: number): string => {
  const size = 46 + stray(index, 3.7) * 26;
  return oval(x, y, size, size * 0.74, ['#ffc2cc', '#ffb1c0', '#ffd3d8'][index % 3]!) + many(range(4), (n) =>
    flower(x + (stray(index * 4 + n, 5.1) - 0.5) * size * 1.5, y + (stray(index * 4 + n, 9.3) - 0.5) * size, 13, n % 2 ? '#ffe6ea' : '#fff6f6'));
};
const branch = 'M-20 420C10 300 0 200 60 120C100 66 170 50 240 60M52 130C40 60 10 10 -50 -20M120 74C150 30 190 0 240 -14M20 250C60 220 110 214 150 226';
const blossom: readonly Point[] = [[-60, -30], [-20, 20], [30, 50], [-90, 30], [70, 90], [130, 60], [190, 46], [250, 62], [180, 10], [240, -20], [300, 20], [150, 222],
  [90, 214], [10, -70], [100, -10], [200, 90]];
const tree = stroke(branch, 30, '#b48674') + stroke(branch, 12, '#cfa490', 'transform="translate(-5 -4)"') +
  `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#c2507a 0.25' })}>${many(blossom, cluster)}</g>`;

const lantern = `${stroke('M0 -70V-34', 4, '#c99a5a')}<g ${relief({ depth: 5 })}>${oval(0, 0, 40, 34, lit('#ffb09a', '#f2705c', '#d8483f'))}</g>` +
  many([-20, 0, 20], (x) => stroke(`M${x * 0.5} -32Q${x * 1.5} 0 ${x * 0.5} 32`, 2.5, '#ffd9a8', 'opacity=".6"')) +
  `${bar(-16, -38, 32, 9, 4, '#e8b45a')}${bar(-16, 30, 32, 9, 4, '#e8b45a')}${stroke('M-6 40V64M0 40V72M6 40V64', 3, '#f2a04c')}`;

const roof = `${bar(0, 0, width, 84, 0, '#8ea4b7')}${many(range(44), (index) => bar(index * 40 - 10, 40, 26, 46, 12, down('#a9bccb', '#8197ac')))}` +
  `${bar(0, 26, width, 24, 12, down('#b9cad6', '#8fa4b8'))}`;

const hill = (points: readonly Point[], hue: string): string => shape(`${blob(points)}`, hue);

/** Through the gate one sees a lake, hills and an evening sun. */
const beyond = `<rect width="${width}" height="${height}" fill="${down('#ffe3cf', '#fff3df', '#ffe9d9')}"/>` +
  oval(gate.x + 70, 270, 150, 150, glow('#fffbe6', '#fff0c4 0.7', '#fff0c4 0')) + oval(gate.x + 70, 270, 52, 52, '#fffdf0') +
  hill([[540, 470], [660, 360], [760, 400], [860, 330], [960, 390], [1060, 350], [1180, 480]], '#d9cfe6') +
  hill([[560, 500], [700, 430], [820, 470], [930, 420], [1040, 460], [1180, 510]], '#c5d6d6') +
  `<rect x="560" y="488" width="600" height="170" fill="${down('#d6ecec', '#b6dedd')}"/>` +
  many(range(9), (index) => bar(620 + stray(index, 2.3) * 420, 506 + index * 13, 70, 4, 2, '#ffffff', 'opacity=".6"'));

const wall = `M0 84H${width}V${GROUND + 10}H0ZM${gate.x - gate.r} ${gate.y}a${gate.r} ${gate.r} 0 1 0 ${gate.r * 2} 0a${gate.r} ${gate.r} 0 1 0 ${-gate.r * 2} 0Z`;
const rim = `<circle cx="${gate.x}" cy="${gate.y}" r="${gate.r + 10}" fill="none" stroke="${down('#c4d2dc', '#93a8ba')}" stroke-width="26"/>`;

/** Where the heroine of a costume film belongs. */
export const garden: Picture = paint(width, height,
  beyond + `<path d="${wall}" fill="${down('#fff4e8', '#ffe6da')}" fill-rule="evenodd"/><g ${relief({ depth: 5 })}>${rim}</g>` +
  `<g ${blur(5)}>${bar(0, 84, width, 18, 0, '#7a5a6a', 'opacity=".2"')}</g>${roof}` +
  `<rect y="${GROUND}" width="${width}" height="${height - GROUND}" fill="${down('#d9e6c4', '#c0d6ac')}"/>` +
  shape(`M${gate.x - 210} ${GROUND}H${gate.x + 210}L${gate.x + 420} ${height}H${gate.x - 420}Z`, down('#f1e6d8', '#e2d2c2')) +
  at(170, 250, tree, 1.05) + `<g transform="translate(${width} 0) scale(-1 1)">${at(190, 270, tree, 0.98)}</g>` +
  `<g transform="translate(${gate.x} 0)">${both(at(410, 190, lantern))}</g>` +
  many(range(40), (index) => oval(stray(index, 4.1) * width, GROUND + 12 + stray(index, 7.7) * 92, 9, 5, index % 2 ? '#ffc2cc' : '#ffe3e6', `transform="rotate(${index * 3})"`)),
  1);
