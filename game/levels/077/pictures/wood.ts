import type { Pictures } from '../../../../art/picture';
import { blob, blur, cropped, groundShadow, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { flat, solid, tool, wood, brass, steel } from '../../../../art/props/prop';

/** A piece of a tree: one sees its rings where it was cut, and a twig that is still green. */
const log = 'M-206 -98C-120 -112 -40 -100 40 -106L112 -110C122 -122 122 -128 118 -136C130 -148 158 -146 168 -134C168 -122 172 -114 186 -104' +
  'C228 -98 262 -64 264 -4C264 60 232 98 186 102C60 112 -70 100 -206 106Z';
const grain = many(range(9), (index) => {
  const y = -92 + index * 23;
  return stroke(`M-262 ${y + 14}C-170 ${y - 16} -90 ${y + 22} 0 ${y}S180 ${y - 18} 264 ${y + 10}`, index % 3 ? 3 : 6, index % 2 ? '#6a3a1c' : '#f6cc94', 'opacity=".45"');
});
const cut = `<g ${relief({ depth: 5, light: '#fff4dc 0.9', dark: '#6a3a1c 0.5' })}>${oval(-206, 4, 60, 102, lit('#ffe9c2', '#f6cf98', '#dfa768'))}</g>` +
  many([0.82, 0.62, 0.42, 0.2], (part) => `<ellipse cx="${-206 + 8 * (1 - part)}" cy="4" rx="${60 * part}" ry="${102 * part}" fill="none" stroke="#b87a42" stroke-width="5" opacity=".6"/>`) +
  stroke('M-204 2L-186 -40M-206 8L-232 44', 4, '#9a5a2e', 'opacity=".6"');
const leaf = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})">` +
  `<g ${relief({ depth: 3, light: '#f0ffc8 0.8', dark: '#1f5a34 0.4' })}>${shape('M0 0C14 -26 46 -30 72 -10C50 16 20 18 0 0Z', lit('#a8dc7c', '#6dbb5e', '#3f9150'))}</g>` +
    `${stroke('M4 0Q34 -10 62 -9', 3, '#e4f7b4', 'opacity=".8"')}</g>`;
const block = cropped([-280, -220, 560, 360],
  `${groundShadow(0, 108, 262, 28, 0.5)}${leaf(140, -134, -34)}${leaf(150, -132, 8)}<g ${relief({ depth: 9, light: '#ffe6c0 0.6', dark: '#3a1c0a 0.5' })}>` +
    `${shape(log, lit('#e2a568', '#c07c42', '#8a4d26'))}</g>` +
  `${inside(log, grain)}${cut}`, 1.3);

const bark: readonly (readonly Point[])[] = [
  [[-90, 8], [-58, -22], [-22, -30], [8, -52], [48, -46], [86, -18], [64, 4], [72, 30], [30, 38], [2, 30], [-30, 52], [-70, 40]],
  [[-88, -14], [-46, -48], [-6, -36], [34, -54], [76, -34], [90, -4], [58, 18], [40, 46], [-4, 36], [-40, 46], [-66, 16]],
  [[-90, 4], [-70, -32], [-24, -38], [14, -54], [58, -34], [88, -8], [74, 24], [34, 30], [8, 52], [-34, 42], [-58, 22]],
];
/** Dark with resin: that is what smells. */
const crust = (edge: readonly Point[]): ReturnType<typeof paint> => cropped([-92, -70, 184, 140],
  `<g ${relief({ depth: 6, light: '#d9a070 0.6', dark: '#1a0a04 0.7' })}>${shape(blob(edge), lit('#8a5434', '#5a2f1a', '#3a1c10'))}</g>` +
  inside(blob(edge), many(range(6), (index) => stroke(`M-90 ${-44 + index * 18}C-30 ${-58 + index * 18} 20 ${-30 + index * 18} 90 ${-46 + index * 18}`, 4, index % 2 ? '#2a120a' : '#b4764a',
    'opacity=".55"'))), 1.3);

const cone = 'M4 76C34 52 58 6 86 5C114 6 134 52 160 76C116 86 48 86 4 76Z';
const heap = (scale: number): ReturnType<typeof paint> => paint(164 * scale, 84 * scale, `<g transform="scale(${scale})">` +
  `<g ${relief({ depth: 4, light: '#ffdcb0 0.8', dark: '#3a1c0a 0.5' })}>${shape(cone, lit('#c98a55', '#9c5c32', '#74401f'))}</g>` +
  many(range(12), (index) => oval(50 + ((index * 61) % 68), 42 + ((index * 19) % 32), 2.4, 2, index % 2 ? '#e8b488' : '#6a3a1c')) + '</g>', 1.4);

const dish = paint(240, 130, `${groundShadow(120, 100, 112, 22, 0.5)}<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#6a4a8a 0.3' })}>` +
  `${shape('M8 50C12 96 60 116 120 116S228 96 232 50Z', lit('#ffffff', '#f3e9ee', '#d3c3d6'))}` +
  `${oval(120, 50, 112, 38, '#fffaf4')}</g>${oval(120, 52, 96, 29, lit('#e6dae6', '#f6eef2'))}${stroke('M22 62Q120 118 218 62', 4, '#3aa9ae', 'opacity=".6"')}`, 1.4);

const knife = tool(150, 150, { tip: [26, 26], turn: -45 }, solid(bar(-11, 76, 22, 86, 11, wood), 4), solid(shape('M-12 74V10Q-10 -8 8 -14Q14 30 12 74Z', steel), 3), flat(bar(-12, 70, 24, 12,
  4, brass))).picture;
const spoon = tool(150, 150, { tip: [30, 30], turn: -45 }, solid(bar(-6, 24, 12, 140, 6, brass), 3), solid(oval(0, 0, 24, 32, brass), 4), flat(oval(0, -1, 15, 22, '#c07a22', 'opacity=".5"'))).picture;
/** A flat foot on a stick: with it the ash is pressed. */
const press = tool(150, 160, { tip: [50, 122], turn: 180 }, solid(`<g transform="rotate(14)">${bar(-7, 0, 14, 110, 7, brass)}${oval(0, 110, 13, 13, brass)}</g>`, 3),
  solid(`<g transform="rotate(180)">${oval(0, 8, 46, 20, '#b5701f')}${oval(0, 0, 46, 20, lit('#fff0a8', '#f5c455', '#dc9a38'))}</g>`, 3)).picture;
const scoop = tool(150, 150, { tip: [26, 26], turn: -45 }, solid(bar(-6, 46, 12, 116, 6, wood), 3), solid(shape('M-24 -8C-28 40 -20 60 0 60S28 40 24 -8Z', wood), 4),
  flat(shape('M-16 -6C-19 34 -12 48 0 48S19 34 16 -6Z', '#a9673c', 'opacity=".55"'))).picture;
const load = paint(50, 52, `<g ${relief({ depth: 3, light: '#ffdcb0 0.8', dark: '#3a1c0a 0.5' })}>` +
  `${shape(blob([[4, 22], [20, 4], [42, 12], [46, 32], [26, 48], [8, 40]]), lit('#c98a55', '#9c5c32', '#74401f'))}</g>`);
const blade = tool(150, 150, { tip: [40, 40], turn: -45 }, solid(bar(-8, 40, 16, 100, 8, wood), 4), solid(shape('M-46 -4H46L30 44H-30Z', brass), 3)).picture;
const flame = paint(60, 84, `${oval(30, 46, 29, 36, '#ffb34a', `opacity=".4" ${blur(7)}`)}` +
  `${shape('M30 80C6 76 4 52 14 34C18 42 22 40 22 32C20 18 28 8 36 2C36 20 54 30 54 54C54 70 46 78 30 80Z', lit('#fff3b0', '#ffb03a', '#ef5a2a'))}`, 1.2);

export const woodPictures: Pictures = {
  block, dish, flame, load,
  ...Object.fromEntries(bark.map((edge, index) => [`crust${index + 1}`, crust(edge)])),
  heap1: heap(0.55), heap2: heap(0.78), heap3: heap(1),
  knife, shaozi: spoon, gaizi: press, xiao: scoop, dao: blade,
};
