import { dirtFor, type Dirt } from '../../../../art/dirt';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, colour, down, gradient, inside, lit, paint, relief, softShadow, through } from '../../../../art/style';
import { lather, looseHair } from '../../../../art/textures';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { body, carpet, cup, head, pleats } from '../sizes';
import { bodyOutline, cupOutline, headOutline } from './cleaner';

// ---- the carpet, and what hides it

const [width, height] = carpet;
const wool = relief({ depth: 3, light: '#ffffff 0.4', dark: '#5a1f3a 0.3' });
const frames = ['#f2577c', '#ff9d4e', '#ffd84e', '#5fc98a', '#3fb0d8', '#8a6ce0'] as const;
const fringe = many([0, width - 26], (x) => many(range(27), (index) => stroke(`M${x + 3} ${18 + index * 15.4}H${x + 23}`, 5, '#fff3dc')));
const flower = (x: number, y: number, hue: string, size = 1): string =>
  `<g transform="translate(${x} ${y}) scale(${size})">${many(range(6), (index) => `<ellipse cy="-15" rx="9" ry="13" fill="${hue}" transform="rotate(${index * 60})"/>`)}` +
    `${oval(0, 0, 9, 9, '#fff3a8')}</g>`;
const beds = [[190, 152, '#f2577c'], [490, 152, '#8a6ce0'], [190, 288, '#3fb0d8'], [490, 288, '#ff9d4e'], [250, 220, '#5fc98a'], [430, 220, '#f2577c']] as const;
const flowers = many(beds, ([x, y, hue]) => flower(x, y, hue, 1.15));
const weave = many(range(Math.floor(height / 10)), (index) => `<path d="M24 ${index * 10 + 5}H${width - 24}" stroke="#ffffff" stroke-width="2" opacity=".14"/>`);
const medal = `<g ${wool}>${oval(340, 220, 62, 62, lit('#ffffff', '#fff3dc', '#ffd9a4'))}</g>${pawPrint(340, 224, colour.coral, 2.5)}`;
const pile = `${fringe}<g ${wool}>${many(frames, (hue, index) => bar(22 + index * 20, 4 + index * 20, width - 44 - index * 40, height - 8 - index * 40, 30 - index * 2, hue))}</g>` +
  `${bar(142, 124, width - 284, height - 248, 18, '#fff0d2')}${flowers}`;
const outline = `M40 4H640Q658 4 658 34V406Q658 436 640 436H40Q22 436 22 406V34Q22 4 40 4Z`;

const grey = `<filter id="greyed" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="0.06"/><feComponentTransfer>` +
  `<feFuncR type="linear" slope=".5" intercept=".26"/><feFuncG type="linear" slope=".48" intercept=".23"/><feFuncB type="linear" slope=".44" intercept=".2"/></feComponentTransfer></filter>`;

const crumb = (x: number, y: number, index: number): string => {
  const size = 5 + (index % 4) * 2.4;
  if (index % 7 === 0) return place(emoji('cookie', 44, { turn: index * 40 }), x - 22, y - 22);
  if (index % 9 === 0) return place(emoji('popcorn', 40, { turn: index * 50 }), x - 20, y - 20);
  return shape(blob([[x - size, y], [x - size * 0.3, y - size * 0.9], [x + size, y - size * 0.3], [x + size * 0.4, y + size * 0.9]]), lit('#ffe0a8', '#d99a52', '#9a5a2c'));
};
const chance = (index: number): number => Math.abs(Math.sin(index * 78.233) * 43758.5453) % 1;
const crumbs = many(range(120), (_, index) => crumb(44 + ((index % 12) + chance(index)) * 49, 24 + (Math.floor(index / 12) + chance(index + 500)) * 39, index));

// ---- what lies on the parts

const on = ([w, h]: readonly [number, number], d: string, texture: Picture, density = 0.6): Picture => paint(w, h, through(shape(d, '#ffffff'), place(texture, 0, 0)), density);
const soiled = (size: readonly [number, number], d: string, ...dirt: readonly Dirt[]): Picture => paint(...size, through(shape(d, '#ffffff'), dirtFor(size, ...dirt)), 0.6);
const foam = (size: readonly [number, number], d: string, seed: number, density = 0.42): Picture => on(size, d, lather(...size, { seed }), density);
const middle = pleats[0] / 2;
const ring = `M${middle - 138} ${middle}a138 138 0 1 0 276 0a138 138 0 1 0 -276 0Z`;
const tangle = paint(...head, dirtFor(head, { kind: 'dust', colour: '#94867a', covers: 0.5, seed: 5 }) + place(looseHair(...head, { colours: ['#ffd9a4', '#b4622e'], seed: 12 }), 0, 0));

// ---- the floor, from above: pale boards in the sun

const boards = many(range(9), (row) => {
  const joints = [((row * 617) % 900) + 60, ((row * 617) % 900) + 860];
  return `<rect y="${row * 84}" width="1700" height="84" fill="${['#f3dfc9', '#f6e4d0', '#f0dac2'][row % 3]}"/>` +
    `<path d="M0 ${row * 84}H1700${joints.map((x) => `M${x} ${row * 84}V${row * 84 + 84}`).join('')}" stroke="#d9b795" stroke-width="4" opacity=".6"/>` +
    many(joints, (x) => stroke(`M${x + 120} ${row * 84 + 30}q90 -12 190 0t170 2M${x + 220} ${row * 84 + 54}q60 8 150 0`, 3, '#e2c4a4', 'opacity=".6"'));
});
const sun = many([0, 1], (index) => shape(`M${180 + index * 240} -10H${390 + index * 240}L${130 + index * 240} 760H${-80 + index * 240}Z`, '#ffffff', 'opacity=".26"'));
const slipper = (x: number, y: number, turn: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${oval(5, 9, 36, 78, '#7a3b1e', 'opacity=".1"')}${oval(0, 0, 34, 76, '#f6cfd6')}` +
    `${shape('M-34 -6C-36 -60 -20 -78 0 -78S36 -60 34 -6Q0 12 -34 -6Z', '#f3b9c4')}${oval(0, -42, 12, 12, '#ffffff', 'opacity=".8"')}</g>`;

export const carpetPictures: Pictures = {
  floor: paint(1700, 750, `${boards}${sun}${slipper(1560, 250, 12)}${slipper(1638, 286, 22)}`, 0.8),
  cookie: { ...emoji('cookie', 50), density: 1 },
  carpet: paint(width, height, `<g ${softShadow({ y: 5, soft: 5 })}>${pile}</g>${medal}${weave}`, 1.1),
  logo: paint(150, 150, `<g transform="translate(-265 -145)">${medal}</g>`, 1.1),
  // All the colours are under it.
  carpetGrey: paint(width, height, `<defs>${grey}</defs><g filter="url(#greyed)">${pile}${medal}</g>`, 0.75),
  carpetCrumbs: paint(width, height, crumbs, 0.85),
  carpetDust: soiled(carpet, outline, { kind: 'haze', colour: '#a3968a', covers: 0.3 }, { kind: 'dust', covers: 0.55, seed: 33 }),

  bodyGrime: soiled(body, bodyOutline, { kind: 'grease', colour: '#94703f', covers: 0.42, seed: 22 }),
  bodyFoam: foam(body, bodyOutline, 3, 0.5),
  cupGrime: soiled(cup, cupOutline, { kind: 'mud', colour: '#8a765f', covers: 0.4, seed: 8, size: 0.7 }),
  cupFoam: foam(cup, cupOutline, 5),
  headGrime: on(head, headOutline, tangle, 0.8),
  headSpray: on(head, headOutline, lather(...head, { seed: 15, colours: ['#ffffff', '#ffe9c8'] }), 0.45),
  headFoam: foam(head, headOutline, 21, 0.5),
  pleatsDust: soiled(pleats, ring, { kind: 'haze', colour: '#8a7c70', covers: 0.4 }, { kind: 'dust', colour: '#8a7c70', covers: 0.6, seed: 19 }),

  // A bath towel, which may get dirty.
  towel: paint(1000, 590, `<g ${softShadow({ y: 6, soft: 6 })}>${bar(12, 10, 976, 564, 34, gradient(['#fffaf0', '#ffeccb'], { to: [0.6, 1] }))}</g>` +
    inside('M12 10H988V574H12Z', many([46, 82, 900, 936], (x) => `<rect x="${x}" y="10" width="${x % 4 ? 22 : 14}" height="564" fill="#ffb59c" opacity=".6"/>`)) +
    many(range(17), (index) => stroke(`M${130 + index * 46} 40V544`, 2, '#f0cfa0', 'opacity=".3"')), 0.6),
  lint: paint(40, 40, oval(20, 20, 16, 14, down('#d9cabb', '#a3968a')), 0.8),
};
