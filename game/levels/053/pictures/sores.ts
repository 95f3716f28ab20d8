import type { Picture, Pictures } from '../../../../art/picture';
import { blob, glow, inside, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { dirtFor } from '../../../../art/dirt';
import { creamOf } from '../../../gameform/care/pictures/spots';
import { FOOT, toes } from '../sole';
import { outline } from './foot';

const dry = lit('#fff0c4', '#f2cf8e', '#dda75c');
const crust = relief({ depth: 4, light: '#fffbe6 0.9', dark: '#9a5a20 0.45' });

/** A patch that fills its box, with a wavy border. */
const patch = (w: number, h: number, waves: number): string =>
  blob(range(waves * 2).map((index): Point => {
    const angle = (index * Math.PI) / waves;
    const far = index % 2 ? 0.9 : 0.99;
    return [w / 2 + Math.cos(angle) * (w / 2) * far, h / 2 + Math.sin(angle) * (h / 2) * far];
  }));

/** Dirt from the garden, on the skin alone. */
const muddy = paint(FOOT.width, FOOT.height, inside(outline, dirtFor([FOOT.width, FOOT.height], { kind: 'mud', covers: 0.5, seed: 9 })), 0.8);

const nailDirt = paint(380, 190, many(toes, ({ x, y, across, up }) => {
  const [left, top] = [x - 222 + 190, y - up - 78 + 95];
  return `<g ${relief({ depth: 2, light: '#c99a70 0.6', dark: '#2e1408 0.4' })}>` +
    `${shape(`M${left - across * 0.66} ${top + 15}Q${left - across * 0.3} ${top - 12} ${left} ${top - 7}T${left + across * 0.66} ${top + 15}` +
      `Q${left} ${top - 1} ${left - across * 0.66} ${top + 15}Z`, '#7a5238')}${oval(left - across * 0.2, top - 13, 4, 3, '#7a5238')}${oval(left + across * 0.35, top - 9, 3, 2.5, '#7a5238')}</g>`;
}));

/** Like earth that waits for rain. */
const cracked = patch(190, 130, 9);
const cracks = paint(190, 130, `<g ${crust}>${shape(cracked, dry)}</g>` + inside(cracked,
  stroke('M4 52L42 60L64 36L100 48L128 26L188 40M42 60L52 96L30 128M52 96L92 88L100 48M92 88L112 126M92 88L138 84L128 26M138 84L160 124M138 84L190 76M64 36L56 0', 4.5, '#a8652e', 'opacity=".75"')));

const rough = patch(150, 130, 8);
const callus = paint(150, 130, `<g ${crust}>${shape(rough, dry)}</g>` + inside(rough, many(range(40), (index) => {
  const [x, y] = [(((index * 0.754878) % 1) * 150), (((index * 0.56984) % 1) * 130)].map(Math.round) as [number, number];
  return oval(x, y + 2, 6, 5, '#b8803c', 'opacity=".5"') + oval(x, y, 5.5, 4.5, '#fff0c8');
})));

const crumb = (x: number, y: number, size: number, turn: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${shape('M-13 2C-14 -8 -4 -11 3 -9C12 -8 16 0 11 6C4 12 -10 10 -13 2Z', '#fff3d6')}</g>`;
const crumbs = paint(150, 130, `<g ${relief({ depth: 2.5, light: '#ffffff 1', dark: '#b4763c 0.6' })}>${many(range(17), (index) =>
  crumb(Math.round(18 + ((index * 0.754878 + 0.2) % 1) * 114), Math.round(18 + ((index * 0.56984 + 0.1) % 1) * 94), 0.65 + (index % 3) * 0.25, index * 47))}</g>`);
const flake = (d: string): Picture => paint(64, 56, `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#b4763c 0.5' })}>${shape(d, '#fbe3b0')}</g>`);

/** It has sat there for years and sees no reason to leave. */
const wart = paint(78, 74, `<g ${softShadow({ y: 3, soft: 3 })}><g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#5a2a4a 0.4' })}>` +
  `${shape('M39 6C48 4 54 10 60 14C70 20 70 30 70 38C72 50 62 58 54 60C44 66 32 66 24 60C14 58 6 50 8 38C6 28 10 18 18 14C24 8 30 4 39 6Z', lit('#f0b4a4', '#cf8583', '#a65f70'))}</g></g>` +
  stroke('M21 27L32 31M57 27L46 31', 4, '#5a2438') + oval(29, 38, 3.6, 4.4, '#3d1426') + oval(49, 38, 3.6, 4.4, '#3d1426') + stroke('M32 51Q39 46 46 51', 3.6, '#5a2438'));
const sore = paint(96, 92, oval(48, 46, 46, 44, glow('#f9776e 0.9', '#ff8f80 0.6', '#ff9d8a 0')) + oval(48, 46, 15, 13, '#f27a70', 'opacity=".6"'));

const ringShape = patch(136, 126, 8);
const ring = paint(136, 126, `<g ${crust}>${shape(ringShape, dry)}</g>` +
  inside(ringShape, many([26, 39, 52], (far) => `<ellipse cx="68" cy="63" rx="${far + 3}" ry="${far}" fill="none" stroke="#b8803c" stroke-width="3.5" stroke-dasharray="${far} 9" opacity=".55"/>`)));

const paw = oval(63, 52, 12, 9.5, '#ff8f9c') + many([[47, 42], [57, 33], [69, 33], [79, 42]], ([x, y]) => oval(x!, y!, 5, 6, '#ff8f9c'));
const plaster = paint(126, 92, `<g ${softShadow({ y: 3, soft: 3 })}><g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#a87a8a 0.4' })}>` +
  `${bar(6, 20, 114, 48, 20, '#ffd2b4')}${bar(26, 8, 74, 72, 14, lit('#ffffff', '#fffaf4', '#f0e4ea'))}</g></g>` +
  many(range(5), (index) => stroke(`M${34 + index * 14.5} 14V74`, 1.5, '#d9cfe0', 'opacity=".6"') + stroke(`M31 ${18 + index * 13}H95`, 1.5, '#d9cfe0', 'opacity=".6"')) +
  many([14, 112], (x) => oval(x, 36, 2.5, 2.5, '#e8a684') + oval(x, 52, 2.5, 2.5, '#e8a684')) + paw);

export const sorePictures: Pictures = {
  mud: muddy, nailDirt, cracks, callus, crumbs, wart, sore, ring, plaster,
  redness: paint(200, 140, oval(100, 70, 92, 62, glow('#f2685e 0.8', '#f9837a 0.6', '#ff9d8a 0')), 1),
  heelCream: creamOf(190, 130),
  dab: creamOf(104, 96),
  flake1: flake('M8 30C6 14 22 8 34 10C50 10 60 22 54 34C46 48 14 48 8 30Z'),
  flake2: flake('M10 18C20 6 46 8 52 20C56 32 40 34 34 44C22 46 4 34 10 18Z'),
  flake3: flake('M14 40C8 26 26 24 28 12C42 6 58 20 50 36C42 46 22 50 14 40Z'),
};
