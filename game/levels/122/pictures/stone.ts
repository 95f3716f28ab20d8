import { over } from '../../../../art/dirt';
import type { Picture, Pictures } from '../../../../art/picture';
import { many, oval, shape, stroke } from '../../../../art/shapes';
import { gradient, inside, paint, relief, rounded, type Point } from '../../../../art/style';
import { core, inner, outer, type Rock } from '../rocks';
import { bagIn } from './bag';

type Hues = readonly [light: string, middle: string, dark: string];
const sandstone: Hues = ['#e9d3b8', '#c9a884', '#a07f62'];
const slate: Hues = ['#ddd8d6', '#b0a8a8', '#837a7e'];

const rough = relief({ depth: 6, light: '#ffffff 0.6', dark: '#3a2a2a 0.45' });
const ROOM = 8;

/** What lived in the mud that became this stone. */
const fossils = {
  ammonite: `${stroke('M0 0C8 -8 16 4 6 12C-8 20 -22 4 -14 -12C-4 -30 26 -26 30 0C32 26 4 40 -16 30', 6, '#7a5f48', 'opacity=".55"')}${stroke('M1 1C9 -7 17 5 7 13', 2, '#fff3dc', 'opacity=".7"')}`,
  fern: stroke('M0 34Q4 0 0 -36M0 22L-18 10M0 22L18 8M1 6L-20 -8M1 6L20 -10M0 -12L-14 -24M0 -12L14 -26', 5, '#7a5f48', 'opacity=".5"'),
  fish: `${stroke('M-34 0H24M-34 0L-46 -12M-34 0L-46 12M-18 -12V12M-6 -15V15M6 -14V14', 5, '#7a5f48', 'opacity=".55"')}` +
    `<circle cx="32" cy="0" r="11" fill="none" stroke="#7a5f48" stroke-width="5" opacity=".55"/>`,
};

function rock({ size: [width, height], corners }: Pick<Rock, 'size' | 'corners'>, [light, middle, dark]: Hues, { more = '', soft = 0.16, density = 0.9 } = {}): Picture {
  const seen = corners.map(([x, y]): Point => [x * 0.985, -y * 0.985]);
  const outline = rounded(seen, soft);
  // Two faces: one looks at the light.
  const facet = seen.map(([x, y], index): Point => (index % 2 ? [x * 0.5 - 6, y * 0.5 - 8] : [x * 0.72 - 5, y * 0.7 - 6]));
  const holes = many(seen, ([x, y], index) => oval(x * 0.62 + (index % 3) * 9, y * 0.6 + (index % 2) * 11, 3 + (index % 3) * 1.6, 2.6, dark, 'opacity=".6"'));
  return paint(width + ROOM * 2, height + ROOM * 2, `<g transform="translate(${width / 2 + ROOM} ${height / 2 + ROOM})"><g ${rough}>` +
    `${shape(outline, gradient([light, middle, dark], { to: [0.6, 1] }))}</g>` +
    `${inside(outline, shape(rounded(facet, 0.2), '#ffffff', 'opacity=".2"') + holes + more)}</g>`, density);
}

const lump: Rock['corners'] = [[-62, -18], [-44, 38], [6, 50], [54, 30], [64, -16], [28, -46], [-30, -48]];
const prints = ['', fossils.ammonite, '', '', fossils.fern, fossils.fish, ''];
const named = (name: string, pictures: readonly Picture[]): Pictures => Object.fromEntries(pictures.map((picture, index) => [`${name}${index + 1}`, picture]));
const whole: Rock = { at: [0, 0], size: [660, 470], corners: core };

const block = rock(whole, slate, { soft: 0.1 });
/** Dust lies on the stone, and on what looks out of it. */
const buried = bagIn(shape(rounded(core.map(([x, y]): Point => [x, -y]), 0.1), '#fff'));

export const stonePictures: Pictures = {
  ...named('shell', outer.map((piece, index) => rock(piece, sandstone, { more: prints[index]! }))),
  ...named('piece', inner.map((piece) => rock(piece, slate))),
  lump: rock({ size: [130, 100], corners: lump }, ['#f0dcc0', '#cfae88', '#a5835f'], { soft: 0.26 }),
  block,
  earth: { ...over(buried, { kind: 'mud', colour: '#b98f62', covers: 0.3, seed: 3, size: 0.8, spares: [[330, 310, 70, 56], [330, 60, 150, 80]] },
    { kind: 'dust', colour: '#e2bf8c', covers: 0.5, seed: 6, spares: [[330, 310, 60, 50], [330, 60, 150, 80]] }), density: 0.55 },
};
