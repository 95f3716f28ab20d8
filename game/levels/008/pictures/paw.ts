import type { Picture, Pictures } from '../../../../art/picture';
import { blob, gloss, gradient, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { many, oval, shape, stroke } from '../../../../art/shapes';
import { size } from '../outline';

/** The paw is drawn in the units of its outline, and shown a little larger. */
const SCALE = 1.1;
const [width, pawHeight] = size;
/** The leg reaches far below the screen. */
const legHeight = 420;

const toes = [[92, 210], [196, 130], [324, 130], [428, 210]] as const;
/** Where claws leave the toes, and how they lean. */
const claws = [[70, 138, -28], [189, 48, -6], [331, 48, 6], [450, 138, 28]] as const;

/** A toe, from its root to its round tip. All run the same way round, so that they fill as one with the paw. */
function toePath([ax, ay]: Point, [bx, by]: Point, radius: number): string {
  const length = Math.hypot(bx - ax, by - ay);
  const [nx, ny] = [(by - ay) / length, (ax - bx) / length];
  const at = (x: number, y: number, aside: number): string => `${(x + nx * aside).toFixed(1)} ${(y + ny * aside).toFixed(1)}`;
  const root = radius * 1.12;
  return `M${at(ax, ay, root)}L${at(bx, by, radius)}A${radius} ${radius} 0 0 1 ${at(bx, by, -radius)}L${at(ax, ay, -root)}A${root} ${root} 0 0 1 ${at(ax, ay, root)}Z`;
}
const pawOutline = blob([[96, 270], [170, 180], [260, 160], [350, 180], [424, 270], [440, 370], [392, 460], [372, 570], [148, 570], [128, 460], [80, 370]]) +
  toePath([150, 270], [92, 196], 66) + toePath([220, 210], [196, 116], 70) + toePath([300, 210], [324, 116], 70) + toePath([370, 270], [428, 196], 66);

const leg = 'M128 470H392C396 540 390 600 390 1100H130C130 600 124 540 128 470Z';
const wholeLeg = pawOutline + leg;
const heel = blob([[260, 268], [314, 274], [352, 322], [372, 362], [364, 402], [326, 416], [260, 404], [194, 416], [156, 402], [148, 362], [168, 322], [206, 274]]);
const skin = lit('#ffd0c6', '#ff9f98', '#ec7274');

const stub = shape('M-12 18C-12 2 -9 -8 0 -15C9 -8 12 2 12 18Z', gradient(['#fff6e6', '#f3dcb4', '#d9ae78']));
const stubs = many(claws, ([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${stub}</g>`);

/** Ginger from the wrist down. It has its light from its colours: a rim would show where the two pictures meet. */
const sock = 'M40 520L96 486L128 530L166 488L206 536L242 490L280 536L318 488L358 530L392 486L480 520V1100H40Z';
const stripes = many([560, 640, 720, 800, 880, 960], (y) =>
  shape(`M120 ${y}Q190 ${y - 8} 222 ${y + 14}Q180 ${y + 30} 120 ${y + 26}ZM400 ${y}Q330 ${y - 8} 298 ${y + 14}Q340 ${y + 30} 400 ${y + 26}Z`, '#dc7f3a'));
const ginger = inside(wholeLeg, shape(sock, gradient(['#ffdcae', '#fdb765', '#ffc67e', '#f9ab58', '#c9772f'], { to: [1, 0], at: [0.2, 0.26, 0.42, 0.64, 0.8] })) + stripes);

const padsOf = (fill: string, edge: Parameters<typeof relief>[0]): string =>
  `<g ${relief(edge)}>${shape(heel, fill)}` +
  `${many(toes, ([x, y]) => oval(x, y, 36, 44, fill, `transform="rotate(${Math.round((x - 260) / 8)} ${x} ${y})"`))}</g>`;
const pads = padsOf(skin, { depth: 6, light: '#ffffff 0.65', dark: '#a83440 0.35' }) +
  gloss(212, 324, 26, 11) + many(toes, ([x, y]) => gloss(x - 11, y - 16, 10, 6));

/** Each crack has a light edge, and some skin peels off beside it. */
const crack = (d: string): string => stroke(d, 3.6, '#fff0e4', 'transform="translate(2 2.6)" opacity=".8"') + stroke(d, 3.6, '#b0665f');
const flake = shape('M-12 0Q-8 -9 2 -8Q12 -7 12 1Q4 8 -12 0Z', '#fbe3d6', 'opacity=".85"');
const heelCracks = 'M156 356l28 -6l16 14l30 -8l12 10M200 364l-4 20l14 14M366 352l-26 8l-16 -12l-24 10' +
  'M324 348l6 -22l-12 -12M258 272l-4 22l14 12l-6 20l8 12M268 306l20 6M286 412l-6 -20l12 -14l-4 -12M212 296l14 12l-2 14';
const toeCracks = 'M-34 -6l18 6l8 -10l14 10l12 -6M-8 -2l-2 18l8 10M10 -40l-6 14l6 10';
const heelFlakes = [[184, 338, 10], [342, 376, -20], [246, 318, 40], [300, 392, 0], [236, 390, -10], [318, 304, 30]] as const;
const dry = padsOf(lit('#f6d6c8', '#e9b2a6', '#d3958b'), { depth: 5, light: '#ffffff 0.4', dark: '#7a4038 0.3' }) +
  many(heelFlakes, ([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${flake}</g>`) + crack(heelCracks) +
  many(toes, ([x, y], index) => `<g transform="translate(${x} ${y}) scale(${index % 2 ? -0.9 : 0.9} .9)">${flake}${crack(toeCracks)}</g>`);

/** Short hair between the toes. */
const hair = stroke('M150 284l-10 22M160 272l-2 22M256 246l-4 -20M266 246l6 -20M370 284l10 22M360 272l2 22M196 438l-4 18M260 430v20M324 438l4 18', 5, '#e8c49a',
  'opacity=".8"');

/** Clips what lies on the paw, in the units of its picture. */
export const onPaw = (markup: string): string => `<g transform="scale(${SCALE})">${inside(pawOutline, `<g transform="scale(${1 / SCALE})">${markup}</g>`)}</g>`;

const cat = `<g transform="scale(${SCALE})">${stubs}<g ${relief({ depth: 10, light: '#ffffff 0.7', dark: '#b4602c 0.35' })}>${shape(wholeLeg, '#fff1da')}</g>${ginger}${pads}${hair}</g>`;

/** One drawing, seen through two windows: the seam cannot be seen. */
const window = (top: number, height: number): Picture => paint(width, height, `<g transform="translate(0 ${-top})">${cat}</g>`);

export const pawPictures: Pictures = {
  paw: window(0, pawHeight),
  leg: window(pawHeight, legHeight),
  dryPads: paint(width, pawHeight, `<g transform="scale(${SCALE})">${dry}</g>`, 1.3),
};
