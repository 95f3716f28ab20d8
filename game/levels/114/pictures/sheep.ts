import { coat } from '../../../../art/coats';
import { dice } from '../../../../art/dice';
import { over } from '../../../../art/dirt';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { glow, inside, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { aside, near } from '../sizes';

type Hues = readonly [light: string, middle: string, dark: string];
const white: Hues = ['#ffffff', '#fff4e2', '#e8cfae'];
const soiled: Hues = ['#d9bd96', '#bd9a70', '#94724c'];
const rinsed: Hues = ['#f3f4f0', '#dfe3e0', '#b3bfc4'];
const wetMud: Hues = ['#c0a184', '#9c7a5a', '#735540'];

interface Ball {
  at: Point;
  half: Point;
  hues: Hues;
  /** Of a curl. */
  size?: number;
  seed?: number;
  /** Wet wool hangs. */
  hangs?: boolean;
  /** Before a pale wall. */
  lifted?: boolean;
}

/** Path data of a cloud: bulges around an ellipse, all run the same way round. */
function cloud([cx, cy]: Point, [a, b]: Point, bulge: number): string {
  const count = Math.round((Math.PI * (a + b)) / (bulge * 1.35));
  const points = range(count).map((index): Point => {
    const turn = (index / count) * Math.PI * 2;
    return [cx + Math.cos(turn) * (a - bulge * 0.5), cy + Math.sin(turn) * (b - bulge * 0.5)];
  });
  const [start] = points;
  return `M${start!.map(Math.round).join(' ')}${points.map((_, index) => `A${bulge * 0.72} ${bulge * 0.72} 0 0 1 ${points[(index + 1) % count]!.map(Math.round).join(' ')}`).join('')}Z`;
}

/** Wool, curl by curl. */
function fleece({ at, half, hues, size = 1, seed = 1, hangs = false, lifted = false }: Ball): string {
  const [light, middle, dark] = hues;
  const outline = cloud(at, half, 62 * size);
  const roll = dice(seed);
  const step = 42 * size;
  const rows = range(Math.ceil((half[1] * 2) / step));
  const curls = many(rows, (row) => many(range(Math.ceil((half[0] * 2) / step)), (column) => {
    const x = at[0] - half[0] + (column + (row % 2) / 2) * step + roll(-6, 6);
    const y = at[1] - half[1] + row * step + roll(-6, 6);
    const curl = hangs ? `M-10 -14Q-14 6 -6 20M6 -16Q2 6 10 22` : 'M-13 3A13 12 0 1 1 9 10A7 7 0 1 1 2 -1';
    return `<g transform="translate(${Math.round(x)} ${Math.round(y)}) rotate(${Math.round(roll(-30, 30))}) scale(${size})">${stroke(curl, 4.5, dark, 'opacity=".55"')}</g>`;
  }));
  const volume = oval(at[0] - half[0] * 0.25, at[1] - half[1] * 0.4, half[0] * 0.8, half[1] * 0.7, glow(`${light} 0.9`, `${light} 0.5`, `${light} 0`)) +
    oval(at[0], at[1] + half[1] * 0.95, half[0] * 1.05, half[1] * 0.5, glow(`${dark} 0.7`, `${dark} 0.35`, `${dark} 0`));
  return `<g ${lifted ? softShadow({ y: 5 * size, soft: 7 * size, opacity: 0.34 }) : ''}><g ${relief({ depth: 7 * size, light: '#ffffff 0.7', dark: `${dark} 0.8` })}>` +
    `${shape(outline, middle)}</g></g>` +
    `${inside(outline, volume + curls)}`;
}

const hide = lit('#f7cda6', '#e2a878', '#b97a50');
const fur = relief({ depth: 5, light: '#fff3dc 0.6', dark: '#6d3a20 0.35' });

// ---- from its side

const [width, height] = aside;
const leg = (x: number, far = false): string => `<g ${fur}>${shape(`M${x - 24} 310H${x + 24}L${x + 18} 500H${x - 18}Z`, far ? '#b97a50' : hide)}` +
  `${shape(`M${x - 20} 494H${x + 20}L${x + 24} 526H${x - 24}Z`, '#5a3a30')}</g>`;
const legs = paint(width, height, leg(190, true) + leg(400, true) + leg(130) + leg(450), 1);

const eye = (x: number, y: number, glad: boolean): string => glad
  ? stroke(`M${x - 14} ${y + 4}Q${x} ${y - 14} ${x + 14} ${y + 4}`, 7, '#3a1e14')
  : oval(x, y, 14, 18, '#3a1e14') + oval(x - 4, y - 6, 5, 6, '#ffffff') + stroke(`M${x - 20} ${y - 24}L${x + 12} ${y - 30}`, 6, '#8a5232');
const side = (glad: boolean): Picture => paint(230, 230, `<g ${fur}>${shape('M60 84C24 74 -2 104 6 124C24 136 56 126 72 106Z', hide)}</g>` +
  `<g ${fur}>${shape('M62 60C84 30 146 34 164 70C174 104 214 130 214 162C214 190 178 200 150 190C100 182 58 150 54 112Q52 78 62 60Z', hide)}</g>` +
  oval(186, 152, 10, 7, '#8a4a3a') + (glad ? stroke('M150 172Q172 190 196 174', 5, '#7a3a2a') : stroke('M154 182Q172 168 192 178', 5, '#7a3a2a')) +
  oval(120, 138, 18, 11, glow('#ff8d7a 0.7', '#ff8d7a 0')) + eye(134, 96, glad) + fleece({ at: [104, 44], half: [62, 38], hues: white, size: 0.5 }), 1.3);

const body = (hues: Hues, more: Partial<Ball> = {}): Picture => paint(width, height, fleece({ at: [296, 246], half: [272, 208], hues, ...more }), 0.9);
const matted = body(soiled, { seed: 4 });
const combed = body(soiled, { seed: 7, size: 0.9 });
const soaked = body(wetMud, { hangs: true, half: [250, 190] });
const clean = body(rinsed, { hangs: true, half: [250, 190], seed: 3 });
const burrs = many([[120, 150, 'fallen-leaf', -20], [330, 90, 'maple-leaf', 30], [230, 300, 'herb', 10], [430, 240, 'fallen-leaf', 60], [90, 300, 'maple-leaf', -40]] as const, ([x, y, name, turn]) =>
  `<g transform="rotate(${turn} ${x} ${y})">${place(emoji(name, 56), x - 28, y - 28)}</g>`);
const dirty = paint(width, height, place(matted, 0, 0) + place(over(matted, { kind: 'mud', covers: 0.35, seed: 3, size: 0.8 }, { kind: 'crumbs', covers: 0.2 }), 0, 0) + burrs, 0.9);

// ---- from near

const [w, h] = near;
const middle = w / 2;
const nearBody: Point = [middle, 400];
const pants = (behind: boolean): string => {
  const d = `M${middle - 92} 412Q${middle} 436 ${middle + 92} 412L${middle + 84} 486Q${middle + 50} 506 ${middle + 12} 496L${middle} 476L${middle - 12} 496Q${middle - 50} 506 ${middle - 84} 486Z`;
  const hearts = many([[-58, 448], [-14, 452], [34, 446], [68, 470], [-36, 480]] as const, ([x, y]) => shape('M0 9C-14 -2 -9 -10 -4 -9Q-1 -8 0 -4Q1 -8 4 -9C9 -10 14 -2 0 9Z', '#ffffff',
    `transform="translate(${middle + x} ${y})"`));
  return `<g ${relief({ depth: 4 })}>${shape(d, '#f2675c')}</g>${inside(d, hearts)}${behind ? `<g ${fur}>${oval(middle, 420, 17, 22, hide)}</g>` : ''}`;
};
const bare = (behind: boolean): string => {
  const foot = `<g ${fur}>${shape(`M${middle + 22} 480H${middle + 62}L${middle + 58} 566H${middle + 28}Z`, hide)}` +
    `${shape(`M${middle + 24} 560H${middle + 62}L${middle + 66} 588H${middle + 20}Z`, '#5a3a30')}</g>`;
  const both2 = foot + `<g transform="translate(${w} 0) scale(-1 1)">${foot}</g>`;
  return `${both2}<g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#b06a5a 0.35' })}>${oval(...nearBody, 96, 112, lit('#fff3ea', '#ffdccb', '#f0b29c'))}</g>${pants(behind)}`;
};
const earFromBehind = `<g ${fur}>${shape('M70 -6C120 -34 158 -16 166 6C150 36 104 38 72 22Z', hide)}</g>`;
const ear = `${earFromBehind}${shape('M92 2C122 -14 146 -6 150 6C134 22 110 24 90 16Z', '#ff9d8e', 'opacity=".55"')}`;
const face = (glad: boolean): string => `${oval(-54, 34, 20, 13, glow('#ff8d7a 0.7', '#ff8d7a 0'))}${oval(54, 34, 20, 13, glow('#ff8d7a 0.7', '#ff8d7a 0'))}` +
  `${eye(-34, 2, glad)}${glad ? eye(34, 2, true) : `<g transform="scale(-1 1)">${eye(-34, 2, false)}</g>`}${shape('M-13 44Q0 38 13 44Q8 56 0 58Q-8 56 -13 44Z', '#8a4a3a')}` +
  (glad ? `${shape('M-24 66Q0 76 24 66Q18 92 0 92Q-18 92 -24 66Z', '#8a3a2a')}${oval(0, 86, 10, 5, '#ff8d7a')}` : stroke('M-18 76Q0 62 18 76', 5, '#7a3a2a'));
const headShape = 'M-66 -40C-60 -90 60 -90 66 -40C74 20 54 104 0 108C-54 104 -74 20 -66 -40Z';
const head = (features: string): Picture => paint(360, 260, `<g transform="translate(180 120)">${both(ear)}<g ${fur}>${shape(headShape, hide)}</g>${features}` +
  `${fleece({ at: [0, -70], half: [74, 40], hues: white, size: 0.55 })}</g>`, 1.2);

const long = paint(w, h, fleece({ at: [middle, 310], half: [326, 282], hues: white, seed: 5, lifted: true }), 0.8);
const short = paint(w, h, fleece({ at: [middle, 380], half: [186, 160], hues: ['#fffdf6', '#f9ead2', '#dcc09a'], size: 0.6, seed: 9 }), 0.8);

const puff = (size: number): Picture => paint(60, 50, fleece({ at: [30, 25], half: [24 * size, 19 * size], hues: white, size: 0.34 }), 1);

export const sheepPictures: Pictures = {
  legs, sadSide: side(false), gladSide: side(true),
  dirty, combed, soaked, clean,
  gel: coat(soaked, 'gloss', { colour: '#ff9cc4', density: 0.6 }),
  lather: paint(width, height, place(soaked, 0, 0) + place(coat(soaked, 'foam'), 0, 0), 0.6),
  fluffy: body(white, { half: [290, 226], at: [300, 240], lifted: true }),
  sadHead: head(face(false)), gladHead: head(face(true)), 
  /** All wool, and a tail: whoever sees them knows that it has turned round. */
  backOfHead: paint(360, 260, `<g transform="translate(180 120)">${both(earFromBehind)}` +
    `${fleece({ at: [0, 2], half: [84, 108], hues: ['#fffdf6', '#f6e6cb', '#c9a67c'], size: 0.6, seed: 3 })}</g>`, 1.2),
  tail: paint(140, 170, fleece({ at: [70, 85], half: [52, 68], hues: ['#fffdf6', '#f6e6cb', '#c9a67c'], size: 0.5, seed: 4 }), 1.2),

  bareFront: paint(w, h, bare(false), 1),
  bareBack: paint(w, h, bare(true), 1),
  long, short,
  /** What the cat makes of it. */
  wig: paint(240, 150, fleece({ at: [120, 76], half: [112, 66], hues: white, size: 0.7, seed: 2 }), 1.2),
  ...Object.fromEntries(range(6).map((index) => [`texture/碎胡子${index + 1}`, puff(index < 3 ? 1 : 0.84)])),
};
