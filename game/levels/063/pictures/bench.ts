import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, down, glow, gradient, inside, lit, paint, relief, softShadow, through } from '../../../../art/style';
import { dirtFor, type Dirt } from '../../../../art/dirt';
import { lather, looseHair } from '../../../../art/textures';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { box, front, tube } from '../sizes';
import { boxOutline, caseOutline, speakerOutline, tubeOutline } from './tv';

// ---- what lies on the parts, and the foam for it

const on = ([width, height]: readonly [number, number], d: string, texture: Picture, density = 0.6): Picture =>
  paint(width, height, through(shape(d, '#ffffff', 'fill-rule="evenodd"'), place(texture, 0, 0)), density);
const soiled = (size: readonly [number, number], d: string, dirt: Dirt): Picture =>
  paint(...size, through(shape(d, '#ffffff', 'fill-rule="evenodd"'), dirtFor(size, dirt)), 0.6);
const foam = (size: readonly [number, number], d: string, seed: number): Picture => on(size, d, lather(...size, { seed }), 0.42);
const square = [300, 300] as const;

/** Somebody has drawn on it with a finger. */
const scribble = stroke('M116 92L108 52L146 74Q172 66 198 74L236 52L228 92Q250 138 214 176Q172 202 130 176Q94 138 116 92Z', 11, '#000000') +
  stroke('M140 118V130M204 118V130M172 142V150M172 150Q160 166 148 156M172 150Q184 166 196 156M78 128L104 134M80 156L106 152M266 128L240 134M264 156L238 152', 9, '#000000');
const dustyTube = paint(...tube, through(shape(tubeOutline, '#ffffff') + scribble, bar(0, 0, ...tube, 0, '#9a8a7a', 'opacity=".55"') +
  dirtFor(tube, { kind: 'dust', colour: '#b3a595', covers: 0.6, seed: 8 })), 0.7);

const fluff = paint(...square, dirtFor(square, { kind: 'dust', colour: '#a89b8e', covers: 0.6, seed: 17 }) +
  place(looseHair(...square, { colours: ['#ffd9a4', '#c8743a'], seed: 7 }), 0, 0));

// ---- the large circuit board: its broken tracks, and the solder that mends them

const metal = relief({ depth: 3, light: '#ffffff 0.85', dark: '#123a2a 0.45' });
const [width, height] = [480, 346];
const tracks = ['M60 80H170V140H250', 'M60 270H150V210H236', 'M420 70H330V128', 'M424 270H350V226H316', 'M236 290V244', 'M206 54V100H262'] as const;
const joints = [[170, 110], [108, 80], [150, 240], [96, 270], [330, 96], [380, 70], [350, 250], [392, 270], [236, 268], [206, 78]] as const;
const chip = (x: number, y: number, w: number, h: number): string =>
  many(range(Math.floor(w / 16)), (index) => bar(x + 6 + index * 16, y - 8, 7, h + 16, 3, '#e2dcec')) + `<g ${metal}>${bar(x, y, w, h, 8, down('#5b4574', '#33244a'))}</g>`;
const can = (x: number, y: number, r: number, hue: string): string => `<g ${metal}>${oval(x, y, r, r, lit('#ffffff', hue, '#4a3763'))}</g>` +
  `${stroke(`M${x - r / 2} ${y}H${x + r / 2}M${x} ${y - r / 2}V${y + r / 2}`, 3, '#4a3763', 'opacity=".5"')}`;
const crack = (x: number, y: number): string =>
  oval(x, y, 21, 21, glow('#3a1a1a 0.85', '#5a2a20 0.5', '#5a2a20 0')) + stroke(`M${x - 14} ${y - 9}L${x - 3} ${y + 3}L${x + 4} ${y - 6}L${x + 15} ${y + 8}`, 4.5, '#ff7a5c');
const mainboard = paint(width, height,
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${metal}>${bar(8, 8, width - 16, height - 16, 24, gradient(['#7cdba4', '#36a574', '#1f7a58'], { to: [0.7, 1] }))}</g></g>` +
    many(tracks, (d) => stroke(d, 7, '#ffe9a0', 'opacity=".85"')) + many([[34, 34], [446, 34], [34, 312], [446, 312]] as const, ([x, y]) => oval(x, y, 10, 10, '#fff3c8') +
      oval(x, y, 5, 5, '#2a5a44')) +
    `${chip(236, 122, 96, 76)}${chip(252, 226, 64, 40)}${can(78, 146, 27, '#f7b733')}${can(78, 206, 22, '#f2675c')}${can(410, 152, 30, '#5bb8f2')}${can(284, 62, 20, '#c9a0e8')}` +
    many(joints, ([x, y]) => crack(x, y)), 1.2);
/** A silver bead on a ring of copper. */
const drop = (x: number, y: number): string =>
  `<g ${metal}>${oval(x, y, 22, 21, lit('#ffd98a', '#e0a045', '#a8682a'))}</g>` +
  `<g ${metal}>${shape(blob([[x - 15, y + 3], [x - 8, y - 12], [x + 7, y - 13], [x + 15, y - 1], [x + 9, y + 12], [x - 6, y + 13]]), lit('#eef3f9', '#a9b6c8', '#5f6f88'))}</g>` +
  stroke(`M${x - 7} ${y - 4}Q${x - 4} ${y - 9} ${x + 3} ${y - 9}`, 3.5, '#ffffff', 'opacity=".9"');

export const benchPictures: Pictures = {
  frontGrime: soiled(front, caseOutline, { kind: 'grease', colour: '#8f6c42', covers: 0.42, seed: 14 }),
  frontFoam: foam(front, caseOutline, 4),
  tubeGrime: dustyTube,
  tubeFoam: foam(tube, tubeOutline, 6),
  // Somebody likes to sit before it.
  speakerGrime: on(square, speakerOutline, fluff, 0.62),
  speakerFoam: foam(square, speakerOutline, 9),
  boxGrime: soiled(box, boxOutline, { kind: 'mud', colour: '#7d6852', covers: 0.42, seed: 21 }),
  boxFoam: foam(box, boxOutline, 11),
  mainboard,
  boardDust: paint(width, height, inside(
    'M32 8H448Q472 8 472 32V314Q472 338 448 338H32Q8 338 8 314V32Q8 8 32 8Z', dirtFor([width, height], { kind: 'dust', colour: '#b3a797', covers: 0.6, seed: 27 })), 0.6),
  solder: paint(width, height, many(joints, ([x, y]) => drop(x, y)), 1),

  // A cutting mat, so that nothing gets scratched.
  mat: paint(1000, 600, `<g ${softShadow({ y: 6, soft: 6 })}>${bar(10, 10, 980, 580, 40, gradient(['#a8dcd2', '#83c4bd'], { to: [1, 1] }))}</g>` +
    `<path d="${range(18).map((index) => `M${50 + index * 53} 34V566`).join('')}${range(10).map((index) => `M34 ${46 + index * 56}H966`).join('')}" stroke="#ffffff" stroke-width="2" opacity=".35"/>` +
    `<rect x="30" y="30" width="940" height="540" rx="26" fill="none" stroke="#ffffff" stroke-width="4" opacity=".55"/>`, 0.6),
  stand: paint(900, 170, `${bar(14, 26, 872, 160, 22, down('#d9955f', '#b06c3f'))}${bar(0, 6, 900, 34, 14, down('#ffd9a4', '#e2a166'))}` +
    many([40, 330, 620], (x) => bar(x, 58, 240, 140, 14, '#8a4a2a', 'opacity=".28"') + oval(x + 120, 82, 11, 9, '#ffe27a')) + shape('M0 34H900V46H0Z', '#7a3b1e', 'opacity=".2"'), 0.9),
};
