import { emoji, place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { blob, down, gradient, lit, paint, relief, softShadow } from '../../../../art/style';
import { many, oval, shape, stroke } from '../../../../art/shapes';

const SIZE = 92;

/** Flies off from what has been here too long. */
const stench = (x: number, y: number): string => stroke(`M${x} ${y}q-7 -8 0 -15t0 -15M${x + 18} ${y - 4}q-7 -8 0 -15t0 -15`, 4, '#7fa352', 'opacity=".75"');
const mouldy = (spots: readonly (readonly [number, number, number])[]): string =>
  `<g ${relief({ depth: 1.5, light: '#f2ffe2 0.6', dark: '#1f3d2e 0.4' })}>` +
  `${many(spots, ([x, y, r]) => oval(x, y, r, r * 0.85, lit('#c9dfae', '#86ab7c', '#4f7a62')) + oval(x - r * 0.3, y - r * 0.2, r * 0.25, r * 0.2, '#eef7dc'))}</g>`;

/** A thing from the kitchen that nobody should eat any more. */
function spoilt(name: string, spots: readonly (readonly [number, number, number])[], turn = 0): Picture {
  const stale = `<filter id="stale" color-interpolation-filters="sRGB"><feColorMatrix values=".72 .12 .02 0 0 .1 .74 .02 0 0 .05 .1 .5 0 0 0 0 0 1 0"/></filter>`;
  return paint(SIZE, SIZE + 16, `${stale}<g ${softShadow({ y: 3, soft: 3 })}><g filter="url(#stale)">${place(emoji(name, SIZE - 8, { turn }), 4, 18)}</g></g>${mouldy(spots)}${stench(34, 32)}`);
}

const bone = stroke('M22 62H76', 6, '#fffaf0') + many([34, 46, 58], (x) => stroke(`M${x} ${44 + Math.abs(x - 40) * 0.3}V${80 - Math.abs(x - 40) * 0.3}`, 5, '#fffaf0'));
const fishBone = paint(SIZE + 12, 92,
  `<g ${softShadow({ y: 3, soft: 3, opacity: 0.5 })}><g ${relief({ depth: 2, dark: '#8a6a4a 0.5' })}>${bone}` +
  `${shape(blob([[8, 62], [16, 44], [30, 46], [32, 62], [30, 78], [16, 80]]), '#fffaf0')}${shape('M74 62L98 42L92 62L98 82Z', '#fffaf0')}</g></g>${oval(18, 57, 4, 4.5, '#7a4a2a')}${stench(48, 34)}`);

const core = paint(76, 96,
  `<g ${softShadow({ y: 3, soft: 3 })}>${stroke('M40 20Q42 8 52 4', 5, '#7a4a2a')}<g ${relief({ depth: 3 })}>` +
  `${shape(blob([[12, 26], [38, 18], [64, 26], [58, 38], [48, 52], [56, 68], [64, 80], [38, 90], [12, 80], [20, 68], [28, 52], [18, 38]]),
    gradient(['#e0523f', '#f7e3b0', '#e9cf94', '#f7e3b0', '#d94a4a'], { at: [0, 0.2, 0.5, 0.82, 1] }))}</g></g>${oval(34, 50, 3, 5, '#7a4a2a')}${oval(42, 56, 3, 5, '#7a4a2a')}`);

const tin = paint(84, 96,
  `<g ${softShadow({ y: 3, soft: 3 })}><g ${relief({ depth: 3 })}>` +
  `${shape('M10 34V80Q42 98 74 80V34Z', gradient(['#d94a4a', '#ff9d7e', '#d94a4a', '#a8323a'], { to: [1, 0] }))}${oval(42, 34, 32, 11, '#7d7292')}` +
  `${oval(42, 33, 27, 8, '#5d4030')}${shape('M12 30Q18 4 46 6Q70 8 72 28Q58 18 40 19Q22 20 12 30Z', down('#ffffff', '#c9c0d8'))}</g></g>` +
  `${oval(42, 64, 19, 13, '#fff3dc')}${shape(blob([[30, 64], [40, 57], [50, 61], [57, 56], [56, 72], [49, 67], [40, 71]]), '#5fa9c9')}`);

export const rubbishPictures: Pictures = Object.fromEntries(Object.entries({
  fishBone, core, tin,
  mouldyCheese: spoilt('cheese-wedge', [[34, 66, 13], [62, 76, 10], [52, 54, 7]]),
  mouldyBread: spoilt('bread', [[36, 56, 14], [58, 72, 12], [34, 82, 8]]),
  oldBanana: spoilt('banana', [[38, 76, 9], [60, 82, 8], [28, 60, 7]]),
}).map(([name, picture]) => [name, resize(picture, 1.15)]));
