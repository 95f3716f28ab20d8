import { balls } from '../../../../art/foam';
import { halo } from '../../../../art/light';
import type { Picture, Pictures } from '../../../../art/picture';
import { blob, colour, down, gloss, glow, gradient, groundShadow, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { size } from '../places';

const [width, height] = size;
const middle = `translate(${width / 2} ${height / 2})`;
const centred = (markup: string): string => `<g transform="${middle}">${markup}</g>`;

const ring = (radius: number): string => `M${radius} 0A${radius} ${radius} 0 1 1 ${-radius} 0A${radius} ${radius} 0 1 1 ${radius} 0Z`;
const outer = ring(262);
const turned = (count: number, markup: string, offset = 0): string =>
  many(range(count), (index) => `<g transform="rotate(${(index * 360) / count + offset})">${markup}</g>`);

/** Clouds on the rim, between the places of the jewels. */
const cloud = 'M-40 -224C-34 -240 -18 -244 -8 -234C0 -248 22 -246 26 -232C40 -236 48 -222 40 -212C30 -200 18 -206 20 -216C10 -204 -8 -204 -10 -216C-18 -202 -40 -206 -40 -224Z';
const bronze = lit('#fff0c4', '#f0bd62', '#c98536', '#a0622a');
const polished = gradient(['#fff6df', '#fbdda2', '#f3c07a', '#fbe3b4', '#eebd78'], { from: [0, 0], to: [1, 1] });

const mirror = paint(width, height, centred(
  `<g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#6a3510 0.5' })}>${shape(outer, bronze)}</g>${shape(ring(250), '#b9772f', 'opacity=".25"')}${shape(ring(243), bronze)}` +
    `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#6a3510 0.5' })}>${turned(8, shape(cloud, lit('#ffe9ae', '#e2a54c')), 22.5)}</g>` +
    `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#6a3510 0.55' })}>${shape(ring(190), '#c98536')}</g>${shape(ring(180), polished)}` +
    inside(ring(180), gloss(-70, -96, 110, 34, { turn: -34, opacity: 0.75 }) + shape('M-40 190L120 -190H160L0 190Z', '#ffffff', 'opacity=".3"') + shape('M30 190L186 -170V-110L58 190Z',
      '#ffffff', 'opacity=".22"'))), 1.3);

const onMirror = (markup: string, density = 1): Picture => paint(width, height, centred(inside(outer, markup)), density);

/** Places that spread over the mirror and leave its middle and its clouds to be seen. */
const strewn = (count: number, seed: number, reach = 244): Point[] =>
  range(count).map((index) => {
    const turn = (index * 2.39996 + seed) % (Math.PI * 2);
    const far = (0.3 + 0.7 * Math.sqrt((index + 0.6) / count)) * reach;
    return [Math.cos(turn) * far, Math.sin(turn) * far];
  });

const patch = ([x, y]: Point, index: number, [light, dark]: readonly [string, string], scale: number): string => {
  const edge = range(9).map((corner): Point => {
    const turn = corner * 0.698;
    const reach = 43 + 6 * Math.sin(2 * turn + index) + 5 * Math.sin(3 * turn + index * 2);
    return [Math.cos(turn) * reach * 1.25, Math.sin(turn) * reach];
  });
  return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(index * 47) % 360}) scale(${scale})">${shape(blob(edge), lit(light, dark))}</g>`;
};
const crust = (count: number, seed: number, hues: readonly [string, string], { scale = 1, depth = 3, opacity = 0.92 } = {}): string =>
  `<g opacity="${opacity}" ${relief({ depth, light: '#ffffff 0.5', dark: '#2a3a20 0.4' })}>${many(strewn(count, seed), (at, index) => patch(at, index, hues, scale * (0.7 + (index % 4) * 0.2)))}` +
  `${many(strewn(count * 3, seed + 1), ([x, y], index) => oval(x, y, 4 + (index % 4) * 2, 4 + (index % 3) * 2, hues[index % 2]!))}</g>`;

const film = (hue: string, opacity: number): string => shape(ring(264), glow(`${hue} ${opacity * 0.55}`, `${hue} ${opacity}`, `${hue} ${opacity}`));
const foam = (count: number, seed: number, hue: string): Picture =>
  onMirror(film(hue, 0.5) + balls(strewn(count, seed, 256).map(([x, y], index) => [x, y, 15 + (index % 4) * 5])), 0.5);
/** Whoever polishes a round thing goes round. Who looks out of it stays free. */
const strokesOf = (count: number, hue: string, wide: number, opacity: number): string =>
  `<g opacity="${opacity}">${many(range(count), (index) => {
    const radius = 126 + (index / count) * 130;
    const [from, far] = [(index * 2.39996) % (Math.PI * 2), 1 + ((index * 7) % 5) * 0.35];
    const [x, y, toX, toY] = [from, from + far].flatMap((turn) => [Math.cos(turn) * radius, Math.sin(turn) * radius * 0.98]).map(Math.round);
    return stroke(`M${x} ${y}A${radius | 0} ${radius | 0} 0 0 1 ${toX} ${toY}`, wide + (index % 3) * 3, hue);
  })}</g>`;
const drops = many(strewn(60, 2, 250), ([x, y], index) =>
  `${oval(x, y, 7 + (index % 3) * 4, 9 + (index % 3) * 5, gradient(['#ffffff 0.7', '#9fd4f2 0.75']))}${oval(x - 2, y - 4, 2.4, 3, '#ffffff')}`);

const jewel = (light: string, hue: string, dark: string, facets = true): Picture => paint(76, 76,
  `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#6a3510 0.5' })}>${oval(38, 38, 34, 34, lit('#fff3b0', '#f9c84a', '#d98a2b'))}</g>` +
    `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: `${dark} 0.6` })}>${oval(38, 38, 25, 25, lit(light, hue, dark))}</g>` +
    (facets ? `<path d="M38 15L54 30L48 50H28L22 30ZM22 30H54M38 15L28 50M38 15L48 50" fill="none" stroke="#ffffff" stroke-width="1.6" opacity=".5"/>` : '') +
    gloss(30, 28, 9, 5, { opacity: 0.95 }), 2);

const box = paint(300, 250,
  `${groundShadow(150, 226, 140, 20)}<g ${relief({ depth: 6, light: '#ffffff 0.5', dark: '#5a1a10 0.5' })}>${bar(12, 28, 276, 196, 26, lit('#e98a6a', '#c2553f', '#8f3327'))}</g>` +
    `${bar(28, 44, 244, 164, 16, down('#7a2a3a', '#a03c4c'))}${bar(28, 44, 244, 22, 11, '#5a1a2a', 'opacity=".4"')}` +
    `<path d="M20 36H280V216H20Z" fill="none" stroke="#f9c84a" stroke-width="4" stroke-dasharray="3 11" stroke-linecap="round"/>`, 1.4);

const stand = paint(560, 210,
  `${groundShadow(280, 186, 260, 22)}<g ${relief({ depth: 6, light: '#ffffff 0.45', dark: '#3a1408 0.5' })}>` +
    `${shape('M60 60C120 150 200 172 280 172C360 172 440 150 500 60L526 74C486 150 420 184 360 190H200C140 184 74 150 34 74Z', lit('#c98460', '#9a5238', '#6f3424'))}` +
      `${bar(150, 168, 260, 26, 12, lit('#c98460', '#9a5238', '#6f3424'))}</g>`, 1);

/** How one wears one's hair to a bronze mirror: two loops, a comb of gold, and a flower. */
const loop = (x: number, turn: number): string =>
  `<g transform="translate(${x} 74) rotate(${turn})">${stroke('M0 40C-46 20 -40 -52 0 -52C40 -52 46 20 0 40Z', 25, '#4a3a5c')}` +
    `${stroke('M-10 26C-34 4 -26 -46 0 -48', 5, '#8a78a8', 'opacity=".8"')}</g>`;
const hairdo = paint(260, 190,
  `<g ${relief({ depth: 3, light: '#b9a8d8 0.5', dark: '#1a1020 0.5' })}>${loop(72, -24)}${loop(188, 24)}` +
    `${shape('M58 160C58 108 92 92 130 92C168 92 202 108 202 160C180 138 156 132 130 132C104 132 80 138 58 160Z', '#4a3a5c')}</g>` +
    `<g ${relief({ depth: 2 })}>${shape('M70 118Q130 76 190 118L186 130Q130 92 74 130Z', lit('#fff3b0', '#f9c84a', '#d98a2b'))}</g>` +
    `${many([[66, 126], [194, 126]], ([x, y]) => `${stroke(`M${x} ${y}v26`, 3, '#f9c84a')}${oval(x!, y! + 34, 8, 10, lit('#ffd0d6', '#e2506a'))}`)}` +
    `<g ${relief({ depth: 2 })}>${many(range(6), (index) => oval(130 + Math.cos(index * 1.047) * 19, 70 + Math.sin(index * 1.047) * 19, 14, 14, '#ff9aa8'))}` +
      `${oval(130, 70, 10, 10, colour.goldLight)}</g>`, 1.4);

export const mirrorPictures: Pictures = {
  mirror,
  stand,
  haze: onMirror(film('#9a7a4a', 0.34) + crust(7, 4, ['#b08a5a', '#8a6438'], { scale: 0.8, opacity: 0.35 }), 0.6),
  stains: onMirror(crust(8, 2.1, ['#8a7a6c', '#5c4e44'], { scale: 0.8, opacity: 0.8 }), 0.8),
  verdigris: onMirror(crust(9, 0.7, ['#a9e0c4', '#4fa58a'], { scale: 0.95 }), 0.8),
  mud: onMirror(crust(7, 5.2, ['#d9ae7c', '#a87848'], { scale: 1.1 }), 0.8),
  suds: foam(110, 1, '#dff1fb'),
  lather: foam(110, 3, '#d3f2e2'),
  grit: onMirror(film('#e0c9a2', 0.3) + strokesOf(24, '#fffaf0', 8, 0.75), 0.45),
  greenGrit: onMirror(film('#bfe0cc', 0.3) + strokesOf(24, '#f4fff6', 8, 0.75), 0.45),
  polish: onMirror(film('#fff3dc', 0.4) + strokesOf(22, '#ffffff', 10, 0.7), 0.45),
  /** What is ground off is black. */
  slurry: onMirror(film('#a3958a', 0.34) + strokesOf(24, '#6f6259', 8, 0.7), 0.45),
  oil: onMirror(many(strewn(46, 2.6, 250), ([x, y], index) => oval(x, y, 12 + (index % 4) * 7, 9 + (index % 3) * 6, gradient(['#fff6c8 0.9', '#f3b93c 0.75']))), 0.8),
  oiled: onMirror(film('#ffcf5a', 0.34) + strokesOf(20, '#fffbe2', 7, 0.7), 0.45),
  water: onMirror(film('#d9f1ff', 0.25) + drops, 0.9),
  smear: paint(220, 120, `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#8a7a9a 0.4' })}>` +
    `${shape(blob([[14, 64], [50, 20], [110, 34], [168, 14], [206, 52], [176, 98], [112, 88], [56, 106]]), lit('#ffffff', '#e2dcee'))}</g>`),
  glass: paint(360, 360, `<circle cx="180" cy="180" r="178" fill="#fff"/>`, 0.7),
  setting: paint(60, 60, `${oval(30, 30, 27, 27, '#7a3b1e', 'opacity=".75"')}${oval(30, 32, 21, 21, '#4a200e', 'opacity=".8"')}` +
    `<circle cx="30" cy="30" r="26" fill="none" stroke="#ffe9ae" stroke-width="4"/>`, 1.4),
  jewelBox: box,
  红宝石: jewel('#ffb3c0', '#e8385c', '#8f0f34'),
  珍珠: jewel('#ffffff', '#f6ecf4', '#cdbcd4', false),
  翡翠: jewel('#bff3d0', '#35b47a', '#0f6a46'),
  青金石: jewel('#b3d4ff', '#3a78e0', '#17408f'),
  hairdo,
  backdrop: halo,
};
