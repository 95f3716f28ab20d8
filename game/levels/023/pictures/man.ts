import { locks } from '../../../../art/locks';
import { outlines, people } from '../../../../art/people';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blur, cropped, down, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { lather } from '../../../../art/textures';
import { both, many, range, shape, stroke } from '../../../../art/shapes';
import { buttonNose } from '../../../gameform/care/pictures/nose';

/*
 * A man from the shoulders up, and all that has grown in his face. Everything is drawn around the middle of his nose, y down,
 * in units of the screen.
 */
const SCALE = 1.3;
const NOSE = { x: 280, y: 341 };
const dark = '#4a2a20';
const volume = relief({ depth: 7, light: '#e8b48c 0.5', dark: '#2b1008 0.4' });
const hairFill = lit('#9c6648', '#744631', '#4c2b22');

const onFace = (markup: string): string => `<g transform="translate(${-NOSE.x * SCALE} ${-NOSE.y * SCALE}) scale(${SCALE})">` +
  `${inside(outlines.face, `<g transform="translate(${NOSE.x} ${NOSE.y}) scale(${1 / SCALE})">${markup}</g>`)}</g>`;

// ---- hair that wants a comb as well

const hairShape = 'M-236 -36C-272 -150 -238 -300 -130 -338C-110 -378 -40 -372 -20 -356C10 -388 90 -380 112 -344C228 -312 272 -150 236 -36C228 -22 218 -34 214 -60' +
  'C212 -110 204 -150 184 -184C160 -172 128 -186 112 -212C80 -178 20 -184 -4 -214C-40 -180 -96 -186 -118 -212C-140 -186 -166 -180 -184 -184C-204 -150 -212 -110 -214 -60C-218 -34 -228 -22 -236 -36Z';
const strands = 'M-200 -90C-214 -180 -180 -270 -110 -306M-160 -200C-150 -260 -100 -320 -40 -336M-50 -226C-60 -280 -20 -330 10 -344M60 -222C90 -270 90 -310 70 -346M150 -206' +
  'C170 -250 150 -300 116 -322' +
  'M204 -96C216 -180 190 -250 160 -290';
const hair = `<g ${volume}>${shape(hairShape, hairFill)}</g>${stroke(strands, 6, '#b98260', 'opacity=".5"')}`;

const head = cropped([-364, -443, 728, 832], `${place(people['headBare']!, -364, -443, SCALE)}${hair}`);
const nose = cropped([-90, -50, 180, 130], `<g transform="scale(.6)">${buttonNose}</g>`, 2);
const brows = cropped([-170, -40, 340, 80], both(stroke('M-150 14C-128 -14 -88 -20 -58 2', 24, dark) + stroke('M-146 8C-124 -12 -92 -18 -66 -4', 7, '#8a5a42', 'opacity=".6"')));

/** A barber's cape, down to below every screen. */
const capeShape = 'M-110 250C-190 270 -330 280 -400 370C-440 430 -450 560 -450 740H450C450 560 440 430 400 370C330 280 190 270 110 250C80 320 -80 320 -110 250Z';
const cape = cropped([-450, 240, 900, 500], `<g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#3a6a8c 0.35' })}>${shape(capeShape, down('#eaf7ff', '#bfe2f5', '#9fcfe8'))}</g>` +
  inside(capeShape, many(range(15), (index) => stroke(`M${(index - 7) * 40} 250Q${(index - 7) * 62} 420 ${(index - 7) * 66} 760`, 12, '#ffffff', 'opacity=".55"'))) +
  `<g ${relief({ depth: 4 })}>${stroke('M-112 256C-80 326 80 326 112 256', 22, '#f2675c')}</g>`, 0.8);

// ---- the beard

/** From the sideburns to under the nose. */
const begins = (x: number): number => 70 - Math.max(0, Math.abs(x) - 64) * 0.86;
const box = { left: -280, top: -90, width: 560, height: 470 };
const beard = (isIn: (x: number, y: number) => boolean, size: number): Picture =>
  paint(box.width, box.height, locks({
    width: box.width, height: box.height, size, strand: '#c48a66', top: 20 * size,
    shaded: gradient(['#3d2119', '#6b4130', '#8f5d44', '#a8735a'], { at: [0.15, 0.42, 0.75, 1] }),
    sunny: gradient(['#6b4130', '#7f4f3a', '#94624a', '#a8735a']),
    grows: (x, y) => y + box.top > begins(x + box.left) && isIn(x + box.left, y + box.top),
  }), 1);
const wild = beard((x, y) => Math.abs(x) < (y < 60 ? 234 : 234 - ((y - 60) / 290) ** 2 * 130) && y < 318 - Math.abs(x) * 0.3, 1);
const short = beard((x, y) => y < 20 ? Math.abs(x) < 222 : Math.abs(x) < 222 * Math.sqrt(Math.max(0, 1 - ((y - 20) / 180) ** 2)), 0.52);

const lowerFace = 'M-260 -110L-222 -66L-64 68Q0 84 64 68L222 -66L260 -110V260H-260Z';
/** Scattered, as hair grows. */
const stray = (index: number, step: number): number => (Math.sin(index * step) * 43758.5) % 1;
const dots = range(1100).map((index) => [Math.round(stray(index, 12.9898) * 240), Math.round(80 + stray(index, 78.233) * 170)] as const);
const stubble = cropped([-240, -100, 480, 320], onFace(`<g ${blur(5)}>${shape(lowerFace, '#7d5a50', 'opacity=".42"')}</g>` +
  inside(lowerFace, stroke(dots.map(([x, y]) => `M${x} ${y}l${x > 0 ? 2 : -2} 6`).join(''), 2.6, dark, 'opacity=".6"'))));

// ---- what is lathered on

/** Round puffs all along a border. */
const puffs = (places: readonly (readonly [number, number, number])[]): string =>
  places.map(([x, y, r]) => `M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`).join('');
const ring = (count: number, place: (turn: number) => readonly [number, number], radius: number) =>
  range(count).map((index) => [...place((index / count) * Math.PI * 2), radius + (index % 3) * 5] as const);
const foamOn = (outline: string, colours: readonly [string, string], seed: number): Picture =>
  cropped([-260, -300, 520, 560], `<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#5a8cb0 0.35' })}>` +
    `${inside(outline, `<g transform="translate(-260 -300)">${place(lather(520, 560, { colours, seed }), 0, 0)}</g>`)}</g>`, 0.8);

const jaw = ring(26, (turn) => [Math.cos(turn) * 196, 66 + Math.sin(turn) * (turn < Math.PI ? 142 : 60)], 30);
const shaving = foamOn(`M-200 10L-70 84H70L200 10V70C190 180 90 210 0 210C-90 210 -190 180 -200 70Z${puffs(jaw.filter(([x, y]) => y > begins(x) + 16))}` +
  puffs([[-110, 70, 36], [-62, 92, 30], [0, 96, 30], [62, 92, 30], [110, 70, 36], [-160, 26, 36], [160, 26, 36], [-196, -14, 28], [196, -14, 28]]), ['#ffffff', '#cfe8fa'], 41);
const round = ring(30, (turn) => [Math.cos(turn) * 190, -16 + Math.sin(turn) * 190], 26);
const washed = foamOn(`M-190 -16A190 190 0 1 1 190 -16A190 190 0 1 1 -190 -16Z${puffs(round)}`, ['#ffffff', '#ffd9e2'], 43);

export const manPictures: Pictures = { bare: head, nose, brows, cape, wild, short, stubble, shaving, washed };
