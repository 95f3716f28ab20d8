import type { Picture, Pictures } from './picture';
import { blob, colour, down, glow, gloss, gradient, inside, lit, mirrored, paint, relief, type Point } from './style';
import { both, many, oval, shape, stroke } from './shapes';

const skin = lit('#ffeedd', '#ffd7b8', '#f6b892');
const skinLine = '#c9774f';
const rosy = '#ff8d80';
const hair = lit('#a8694a', '#7c4632', '#552b24');
const volume = relief({ depth: 7, light: '#fff6e8 0.6', dark: '#b4562c 0.3' });
const soft = relief({ depth: 3, light: '#ffffff 0.5', dark: '#a8483c 0.3' });

/** The same on both sides of x = 0. */

/** A finger, toe or limb from one point to another, as a closed path. All run the same way round, so that joined ones fill as one. */
function limb([ax, ay]: Point, [bx, by]: Point, startRadius: number, endRadius: number): string {
  const length = Math.hypot(bx - ax, by - ay);
  const [nx, ny] = [(by - ay) / length, (ax - bx) / length];
  const at = (x: number, y: number, radius: number): string => `${(x + nx * radius).toFixed(1)} ${(y + ny * radius).toFixed(1)}`;
  return `M${at(ax, ay, startRadius)}L${at(bx, by, endRadius)}A${endRadius} ${endRadius} 0 0 1 ${at(bx, by, -endRadius)}` +
    `L${at(ax, ay, -startRadius)}A${startRadius} ${startRadius} 0 0 1 ${at(ax, ay, startRadius)}Z`;
}

// ---- face: drawn around x 0, y from the top of the picture

const faceWidth = 560;
const faceHeight = 640;
const headShape = mirrored([0, 128], [112, 128, 178, 192, 178, 296], [180, 360, 164, 414, 124, 452], [90, 484, 46, 498, 0, 498]);
const hairline = 'M0 100C-142 94 -214 184 -200 318C-198 336 -180 336 -176 316C-160 244 -104 226 0 176C104 226 160 244 176 316C180 336 198 336 200 318C214 184 142 94 0 100Z';
const upperLip = 'M-40 424C-28 418 -13 409 -7 409C-3 409 -2 412 0 412C2 412 3 409 7 409C13 409 28 418 40 424C24 430 -24 430 -40 424Z';
const lowerLip = 'M-40 424C-24 430 24 430 40 424C30 442 14 449 0 449C-14 449 -30 442 -40 424Z';

const bun = `<g ${volume}>${oval(0, 66, 62, 54, hair)}</g>` +
  `${stroke('M-36 62C-24 34 16 30 34 50M-22 82C-6 58 20 58 30 72', 5, '#c48a66', 'opacity=".45"')}<g ${soft}>` +
  `${shape('M-46 98Q0 118 46 98L42 118Q0 136 -42 118Z', down(colour.tealLight, colour.teal))}</g>`;
const ear = `<g ${soft}>${oval(-182, 336, 26, 38, skin)}</g>${stroke('M-190 320C-200 334 -192 354 -182 356', 5, skinLine, 'opacity=".4"')}`;
const bust =
  `<g ${volume}>${shape('M-54 440H54V612H-54Z', '#fbc49f')}</g>${oval(0, 500, 50, 24, skinLine, 'opacity=".28"')}` +
  `<g ${volume}>${shape('M-250 650C-240 566 -140 562 -62 544C-40 596 40 596 62 544C140 562 240 566 250 650Z', down('#ffffff', '#dff3f2'))}</g>` +
  stroke('M-70 550C-44 610 44 610 70 550', 7, colour.tealLight);

const bareHead = `${both(ear)}${bust}<g ${volume}>${shape(headShape, skin)}</g>` + both(oval(-112, 394, 44, 32, glow(`${rosy} 0.55`, `${rosy} 0.3`, `${rosy} 0`)));
const bareFace =
  `${bun}${bareHead}<g ${volume}>${shape(hairline, hair)}</g>${both(stroke('M-16 116C-96 124 -162 188 -180 276M-10 140C-74 152 -130 188 -162 240', 5, '#c48a66', 'opacity=".4"'))}`;

const eyeShape = 'M-114 320C-112 284 -92 268 -70 268C-46 268 -32 288 -32 314C-34 344 -50 356 -70 356C-94 356 -110 344 -114 320Z';
const eye =
  shape(eyeShape, down('#eadfe2', '#ffffff')) +
  inside(eyeShape, oval(-71, 312, 35, 43, down('#3b1a12', '#6b3820', '#c07a44')) + oval(-71, 312, 20, 25, '#260f0a') + oval(-82, 296, 12, 13, '#fff') + oval(-58, 332, 6, 6, '#fff', 'opacity=".8"')) +
  stroke('M-118 318C-114 282 -92 265 -70 265C-46 265 -31 284 -28 310', 9, '#4a2418') +
  stroke('M-117 312L-130 302M-107 288L-119 277', 6, '#4a2418');
const lid = 'M-114 318C-108 258 -34 258 -28 318C-44 344 -98 344 -114 318Z';
const closedEye = shape(lid, '#f2a988', 'opacity=".3"') + stroke('M-114 318C-96 344 -46 344 -28 318M-102 333L-113 345M-84 341L-90 355M-58 341L-53 355', 8, '#4a2418');
const brow = stroke('M-108 244C-92 228 -64 226 -44 235', 11, '#7c4632');
const nose = `${oval(0, 352, 20, 28, glow('#fff6ea 0.9', '#fff6ea 0.4', '#fff6ea 0'))}${stroke('M-12 372C-8 381 8 381 12 372', 6, skinLine, 'opacity=".7"')}`;
const lips = `<g ${soft}>${shape(upperLip, '#ec7a72')}${shape(lowerLip, down('#f58880', '#ff9d92'))}</g>` +
  `${stroke('M-50 414C-30 432 30 432 50 414', 4.5, '#b8443f')}${oval(0, 438, 13, 3, '#fff', 'opacity=".5"')}`;

interface Part {
  picture: Picture;
  /** From the middle of the whole picture, y up. */
  at: Point;
}

/** Cuts a part out of the face; `box` is its left, top, width and height. */
function part([left, top, width, height]: readonly [number, number, number, number], markup: string): Part {
  return { picture: paint(width, height, `<g transform="translate(${-left} ${-top})">${markup}</g>`), at: [left + width / 2, faceHeight / 2 - top - height / 2] };
}

const face = (...features: string[]): Picture => paint(faceWidth, faceHeight, `<g transform="translate(${faceWidth / 2} 0)">${bareFace}${features.join('')}</g>`);

const parts: Record<string, Part> = {
  brows: part([-124, 212, 248, 48], both(brow)),
  eyes: part([-142, 252, 284, 112], both(eye)),
  eyesClosed: part([-126, 264, 252, 102], both(closedEye)),
  nose: part([-26, 318, 52, 70], nose),
  lips: part([-56, 402, 112, 56], lips),
};

// ---- hand, foot and paw: outlines are closed paths in the units of their picture

/** A nail: its middle from the upper left of the picture, its size, and its turn. */
interface Nail {
  x: number;
  y: number;
  size: number;
  turn: number;
}

const nailShape = 'M-15 10C-17 -8 -12 -21 0 -21C12 -21 17 -8 15 10C14 20 -14 20 -15 10Z';
const nail = shape(nailShape, lit('#fff0ec', '#ffc6bd', '#f59d95')) + shape('M-12 -13C-8 -21 8 -21 12 -13Q0 -17 -12 -13Z', '#fff', 'opacity=".9"') + oval(-6, -2, 2.5, 7, '#fff', 'opacity=".6"');
const nailed = (nails: readonly Nail[]): string => many(nails, ({ x, y, size, turn }) => `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"><g ${soft}>${nail}</g></g>`);

interface Digit {
  from: Point;
  to: Point;
  radius: number;
}

const fingers: Digit[] = [
  { from: [126, 420], to: [52, 312], radius: 36 },
  { from: [150, 320], to: [124, 122], radius: 35 },
  { from: [212, 306], to: [210, 66], radius: 36 },
  { from: [276, 316], to: [298, 98], radius: 34 },
  { from: [326, 350], to: [372, 188], radius: 29 },
];
const palm = blob([[128, 300], [212, 276], [306, 296], [350, 350], [342, 440], [312, 510], [302, 546], [146, 546], [140, 530], [108, 470], [96, 400]]);

const toes: Digit[] = [
  { from: [98, 190], to: [82, 80], radius: 50 },
  { from: [176, 180], to: [178, 68], radius: 35 },
  { from: [238, 196], to: [250, 92], radius: 32 },
  { from: [290, 228], to: [310, 132], radius: 29 },
  { from: [326, 276], to: [354, 190], radius: 26 },
];
const instep = blob([[48, 190], [160, 150], [280, 182], [348, 262], [344, 350], [300, 460], [288, 546], [110, 546], [104, 470], [64, 350], [42, 260]]);

const digitPath = ({ from, to, radius }: Digit): string => limb(from, to, radius * 1.12, radius);
const tipNails = (digits: readonly Digit[], size: number, reach: number): Nail[] =>
  digits.map(({ from, to, radius }) => {
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]);
    const [ux, uy] = [(to[0] - from[0]) / length, (to[1] - from[1]) / length];
    return { x: Math.round(to[0] + ux * radius * reach), y: Math.round(to[1] + uy * radius * reach), size: Number(((radius / 30) * size).toFixed(2)),
      turn: Math.round((Math.atan2(ux, -uy) * 180) / Math.PI) };
  });

/** Where nails are, for polish, clippers and care. */
export const handNails = tipNails(fingers, 1.15, 0.28);
export const footNails = tipNails(toes, 1.05, 0.3);

const creases = (digits: readonly Digit[], share: number): string =>
  many(digits, ({ from, to, radius }) => {
    const [x, y] = [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
    return stroke(`M${(x - radius * 0.4).toFixed(0)} ${y.toFixed(0)}Q${x.toFixed(0)} ${(y - 7).toFixed(0)} ${(x + radius * 0.4).toFixed(0)} ${y.toFixed(0)}`, 4, skinLine, 'opacity=".35"');
  });

const pawToes: Digit[] = [
  { from: [150, 270], to: [92, 196], radius: 66 },
  { from: [220, 210], to: [196, 116], radius: 70 },
  { from: [300, 210], to: [324, 116], radius: 70 },
  { from: [370, 270], to: [428, 196], radius: 66 },
];
const pawShape = blob([[96, 270], [170, 180], [260, 160], [350, 180], [424, 270], [440, 370], [392, 460], [372, 570], [148, 570], [128, 460], [80, 370]]);
const mainPad = 'M260 272C312 272 350 320 366 356C384 400 344 424 308 412C284 404 236 404 212 412C176 424 136 400 154 356C170 320 208 272 260 272Z';

/** Where claws leave the toes. */
export const pawClaws: Nail[] = [
  { x: 62, y: 134, size: 1.2, turn: -34 },
  { x: 180, y: 48, size: 1.2, turn: -12 },
  { x: 340, y: 48, size: 1.2, turn: 12 },
  { x: 458, y: 134, size: 1.2, turn: 34 },
];

/** From the middle line of the face to the left edge of its picture. */
const moved = (d: string): string => d.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x: string, y: string) => `${Number(x) + faceWidth / 2} ${y}`);

/** The rolled end of a sleeve or trouser leg around the middle x. */
const cuff = (x: number, hues: readonly [string, string]): string =>
  `<g ${volume}>${shape(`M${x - 112} 554Q${x - 112} 542 ${x - 98} 543Q${x} 558 ${x + 98} 543Q${x + 112} 542 ${x + 112} 554V580` +
    `Q${x + 112} 592 ${x + 98} 592H${x - 98}Q${x - 112} 592 ${x - 112} 580Z`, down(...hues))}</g>` +
    `${stroke(`M${x - 96} 576Q${x} 586 ${x + 96} 576`, 4, '#ffffff', 'opacity=".6" stroke-dasharray="10 10"')}`;

/** Path data to clip with: what covers these follows their shape. */
export const outlines = {
  face: moved(headShape),
  lips: moved(upperLip + lowerLip),
  /** The left eye's lid, closed. */
  lid: moved(lid),
  hand: palm + fingers.map(digitPath).join(''),
  foot: instep + toes.map(digitPath).join(''),
  paw: pawShape + pawToes.map(digitPath).join(''),
};

const claw = `<g ${soft}>${shape('M-13 18C-14 -4 -8 -26 4 -40C10 -24 16 -4 13 18C10 26 -10 26 -13 18Z',
  gradient(['#ffffff', '#f6e6f0', '#e6b8c0']))}</g>${stroke('M-3 10C-3 -4 0 -16 3 -24', 4, '#f0a0a8', 'opacity=".6"')}`;
const clawed = many(pawClaws, ({ x, y, size, turn }) => `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${claw}</g>`);

const padFill = lit('#ffc4bb', '#ff9a92', '#ea6f70');
const paw =
  `<g ${relief({ depth: 10, light: '#ffffff 0.7', dark: '#b4602c 0.35' })}>${shape(outlines.paw, '#fff1da')}</g>` +
  inside(outlines.paw, shape('M60 520L100 490L130 526L164 488L200 528L240 490L280 528L320 488L356 526L392 490L460 520V680H60Z',
    lit('#ffd28e', '#fdb562', '#f09743')) + shape('M100 540Q176 526 210 546Q164 560 100 560ZM420 540Q344 526 310 546Q356 560 420 560Z', '#dc7c34')) +
  `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#a83440 0.35' })}>${shape(mainPad, padFill)}` +
  `${many(pawToes, ({ to: [x, y] }) => oval(x, y + 14, 35, 43, padFill, `transform="rotate(${Math.round((x - 260) / 8)} ${x} ${y})"`))}</g>` +
  gloss(216, 326, 26, 11) + many(pawToes, ({ to: [x, y] }) => gloss(x - 10, y, 10, 6)) +
  stroke('M154 282l-10 22M164 270l0 22M262 246l-6 -18M270 246l8 -18M366 282l10 22M356 270l0 22', 5, '#e8c49a');

export const people: Pictures = {
  face: face(both(brow), both(eye), nose, lips),
  faceClosed: face(both(brow), both(closedEye), nose, lips),
  faceBare: face(),
  /** Without any hair. */
  headBare: paint(faceWidth, faceHeight, `<g transform="translate(${faceWidth / 2} 0)">${bareHead}</g>`),
  ...Object.fromEntries(Object.entries(parts).map(([name, { picture }]) => [name, picture])),
  hand: paint(420, 600, `<g ${volume}>${shape(outlines.hand, skin)}</g>${creases(fingers, 0.52)}${creases(fingers.slice(1), 0.06)}${nailed(handNails)}${cuff(224, [colour.tealLight, colour.teal])}`),
  foot: paint(396, 600, `<g ${volume}>${shape(outlines.foot, skin)}</g>${creases(toes, 0.5)}${nailed(footNails)}${cuff(199, ['#8ecbf5', '#4f97d8'])}`),
  nail: paint(48, 56, `<g transform="translate(24 30) scale(1.15)"><g ${soft}>${nail}</g></g>`),
  paw: paint(520, 600, clawed + paw),
  pawBare: paint(520, 600, paw),
  claw: paint(44, 82, `<g transform="translate(21 48)">${claw}</g>`),
};
