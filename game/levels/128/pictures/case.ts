import { over } from '../../../../art/dirt';
import type { Picture, Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, down, gloss, gradient, inside, lit, paint, relief, softShadow, star, type Point } from '../../../../art/style';

const W = 330;
const H = 590;

// ---- the case, in mint, and the phone's camera

const outline = `M58 2H272Q328 2 328 58V532Q328 588 272 588H58Q2 588 2 532V58Q2 2 58 2Z`;
const plain = paint(W, H, `<g ${relief({ depth: 7, light: '#ffffff 0.9', dark: '#1f6a6a 0.45' })}>${shape(outline, gradient(['#c9f3e6', '#96dfd0', '#7ccfc4'], { to: [0.7, 1] }))}</g>` +
  inside(outline, shape('M-20 250L250 -20H330L-20 340Z', '#ffffff', 'opacity=".22"') + shape('M-20 420L420 -20H450L-20 470Z', '#ffffff', 'opacity=".16"')) +
  `<path d="M66 22H264Q308 22 308 66V524Q308 568 264 568H66Q22 568 22 524V66Q22 22 66 22Z" fill="none" stroke="#ffffff" stroke-width="3" opacity=".5"/>`, 1);

const lens = (x: number, y: number): string =>
  oval(x, y, 19, 19, down('#f4f6fb', '#9aa6ba')) + oval(x, y, 14, 14, '#26304a') + oval(x, y, 8, 8, lit('#8fa8f0', '#39477a', '#1c2438')) + oval(x - 5, y - 6, 3.4, 3, '#ffffff');
const camera = paint(112, 116, `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#2a5a5a 0.45' })}>${bar(5, 5, 102, 106, 30, down('#eefaf7', '#c3e2dd'))}</g>` +
  lens(36, 36) + lens(36, 80) + lens(78, 58) + oval(78, 25, 6, 6, '#fff2c0'), 1.5);

/** In the middle, where a few strokes reach it. */
const spares = [[165, 10, 230, 100], [165, 590, 230, 90]] as const;
const dirt = over(plain, { kind: 'grease', colour: '#c08a58', covers: 0.26, seed: 4, spares }, { kind: 'sticker', covers: 0.1, seed: 3, spares }, { kind: 'crumbs', covers: 0.12, seed: 2, spares });

// ---- cream

/** As straight as the tape around it. */
const spread = 'M42 35H288Q295 35 295 42V548Q295 555 288 555H42Q35 555 35 548V42Q35 35 42 35Z';
const waves = range(9).map((index) => `M44 ${84 + index * 54}C110 ${60 + index * 54} 190 ${112 + index * 54} 288 ${76 + index * 54}`);
const cream = paint(W, H, `<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#c98f6a 0.5' })}>${shape(spread, down('#fffaf0', '#fff0dc'))}</g>` +
  inside(spread, many(waves, (d) => stroke(d, 7, '#f3dcc0', 'opacity=".55"') + stroke(d, 3, '#ffffff', 'transform="translate(0 -5)"'))), 0.9);

const lobes = (radius: number, deep: number, middle: number): Point[] => range(24).map((index) => {
  const turn = (index / 24) * Math.PI * 2;
  const r = radius + (index % 3 === 0 ? -deep : deep * 0.5);
  return [middle + Math.cos(turn) * r, middle + Math.sin(turn) * r];
});
const volume = relief({ depth: 4, light: '#ffffff 1', dark: '#8a4a3a 0.42' });
const groove = (d: string, hue: string): string => stroke(d, 3.4, hue, 'opacity=".42"');
const twirl = ['M14 30C18 14 38 10 46 22', 'M48 28C50 44 34 52 22 44', 'M22 36C20 26 32 20 38 27C42 34 34 39 30 35'];

/** A piped rose: white, for the scene to colour. */
const swirl = paint(60, 60, `<g ${volume}>${shape(blob(lobes(25, 3, 30)), '#ffffff')}</g>` + many(twirl, (d) => groove(d, '#9a6a5a')) + oval(21, 19, 5, 3.4, '#ffffff',
  'transform="rotate(-30 21 19)"'), 1.6);
const dollop = paint(116, 110, `<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#c98f6a 0.5' })}>` +
  `${shape(blob(lobes(46, 5, 56)), '#fff6e8')}${oval(56, 50, 30, 27, '#fffaf0')}${shape('M40 46C42 24 62 26 70 12C76 34 74 50 56 58C46 60 40 54 40 46Z', '#ffffff')}</g>`, 1.3);
const dent = paint(64, 64, oval(32, 32, 27, 27, down('#e8c39a', '#fbe7cd'), 'opacity=".8"') + oval(32, 35, 23, 22, '#fff2df'), 1.2);

// ---- tape around the edge

const paper = (width: number, height: number): Picture => {
  const across = width > height;
  const length = Math.max(width, height);
  const hearts = range(Math.floor(length / 44)).map((index) => 24 + index * 44);
  const torn = across
    ? `M4 2L8 10L2 18L8 27L3 ${height - 2}H${width - 4}L${width - 8} 27L${width - 2} 18L${width - 8} 10L${width - 4} 2Z`
    : `M2 4L10 8L18 2L27 8L${width - 2} 3V${height - 4}L27 ${height - 8}L18 ${height - 2}L10 ${height - 8}L2 ${height - 4}Z`;
  return paint(width, height, `<g ${relief({ depth: 2, light: '#ffffff 0.8', dark: '#8a3a5a 0.3' })}>${shape(torn, '#ffc3d0')}</g>` +
    many(hearts, (along) => shape(star(across ? along : width / 2, across ? height / 2 : along, 10, { tips: 4, waist: 0.5 }), '#ffffff', 'opacity=".9"')), 1.1);
};
/** Its end has come loose and rolls up: one sees the back of it. */
const curl = paint(76, 64, `<g ${softShadow({ y: 4, soft: 4 })}><path d="M74 6L66 60C40 62 14 52 6 30C4 18 16 10 28 12Z" fill="#fff4f6"/></g>` +
  `${shape('M74 6L66 60C52 61 38 58 28 52C44 46 50 26 40 11Z', gradient(['#ffb0c2', '#ffe3e9', '#fff8fa'], { to: [1, 0.2] }))}` +
  shape('M6 30C4 18 16 10 28 12L40 11C50 26 44 46 28 52C16 47 9 40 6 30Z', gradient(['#ffffff', '#ffdfe6', '#f59fb4'], { to: [1, 0.3] })), 1.2);
/** What the scraper leaves on it. */
const smear = (width: number, height: number): Picture => {
  const across = width > height;
  const length = Math.max(width, height) - 90;
  const lumps = range(Math.floor(length / 34)).map((index) => [52 + index * 34, 13 + ((index * 7) % 5) * 2] as const);
  return paint(width, height, `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#c98f6a 0.5' })}>` +
    `${many(lumps, ([along, high]) => (across ? oval(along, height / 2, 21, high * 0.7, '#fff6e8') : oval(width / 2, along, high * 0.7, 21, '#fff6e8')))}</g>`, 0.9);
};

// ---- its loop, for a strap

const loop = paint(60, 44, `<g ${softShadow({ y: 2, soft: 2 })}><path d="M18 42V22C18 4 42 4 42 22V42" fill="none" stroke="#f2675c" stroke-width="7" stroke-linecap="round"/></g>` + gloss(22,
  14, 3, 6), 1.3);

export const casePictures: Pictures = {
  case: plain, camera, dirt, cream, swirl, dollop, dent, loop, curl,
  tapeAcross: paper(W, 36), tapeDown: paper(36, H), tapeAcrossSmear: smear(W, 36), tapeDownSmear: smear(36, H),
};
