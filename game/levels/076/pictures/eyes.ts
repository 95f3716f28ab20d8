import { cut } from '../../../../art/face';
import { ball, closedLashes, lashStrip } from '../../../../art/face/eyes';
import { eyeColours } from '../../../../art/face/look';
import type { Pictures } from '../../../../art/picture';
import { blur, down, glow, inside, lit, star } from '../../../../art/style';
import { both, many, oval, shape, stroke } from '../../../../art/shapes';

/** As it lies in its case: clear in the middle. */
const lensPiece = `<ellipse rx="30" ry="36" fill="none" stroke="${down('#1f7f8c 0.9', '#38b5ae 0.9', '#b2f5dc 0.95')}" stroke-width="21"/>` +
  `<ellipse rx="41" ry="47" fill="#d9fbff" opacity=".22"/>` +
  `<ellipse rx="40" ry="46" fill="none" stroke="#17616e" stroke-width="2.500" opacity=".6"/>` + oval(-17, -22, 10, 6, '#fff', 'transform="rotate(-38 -17 -22)"');

/** Between the open eye and the brow. */
const shade = 'M-180 -10C-174 -58 -140 -86 -98 -84C-60 -82 -36 -54 -36 2L-42 10C-50 -22 -70 -42 -98 -42C-126 -42 -148 -28 -158 6C-166 2 -174 -2 -180 -10Z';
const feathered = (markup: string): string => `<g ${blur(3)}>${inside(shade, markup)}</g>`;
const rose = feathered(shape(shade, down('#ff9fae 0.35', '#ff8fa2 0.85', '#f9748e 0.9')));
const plum = feathered(oval(-166, -22, 44, 44, glow('#a2519c 0.85', '#b05fa6 0.6', '#b866ae 0')));
const glints = [[-126, -55, 6], [-110, -66, 7], [-94, -56, 6], [-78, -65, 7], [-65, -50, 5], [-98, -76, 4]] as const;
const gold = feathered(oval(-96, -48, 44, 24, glow('#ffe9ae', '#ffd98a 0.85', '#ffcf6a 0'))) +
  many(glints, ([x, y, r]) => shape(star(x, y, r, { tips: 4, waist: 0.3 }), '#fffdf0'));

const fullBrow = 'M-164 -80C-146 -106 -104 -114 -58 -100C-50 -97 -50 -86 -58 -86C-96 -98 -136 -96 -164 -80Z';
const hairs = [[-146, -87, -22], [-130, -95, -12], [-113, -99, -4], [-96, -99, 4], [-79, -95, 12]] as const;
const thinBrow = shape('M-152 -82C-134 -100 -102 -106 -64 -94C-98 -100 -130 -94 -152 -82Z', '#a87458', 'opacity=".5"') +
  many(hairs, ([x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn})">${stroke('M-8 3L4 -4', 3, '#a87458', 'opacity=".7"')}</g>`);

/** Where the open eye was: so the colours go on down to the lashes. */
const under = 'M-157 20C-160 -34 -130 -52 -98 -52C-66 -52 -38 -30 -41 24C-68 52 -130 52 -157 20Z';
const closedColours =
  `<g ${blur(2.5)}>${inside(under, shape(under, down('#f9748e', '#ff9aa4', '#ffb4a8')) +
    oval(-158, -4, 46, 56, glow('#a2519c 0.9', '#b05fa6 0.5', '#b866ae 0')) + oval(-96, -6, 40, 38, glow('#ffe9ae', '#ffd98a 0.7', '#ffcf6a 0')))}</g>` +
  many([[-112, -18, 7], [-88, -30, 6], [-82, 4, 7], [-104, 18, 5]], ([x, y, r]) => shape(star(x!, y!, r!, { tips: 4, waist: 0.3 }), '#fffdf0'));

export const eyes: Pictures = {
  lens: cut('iris', `<g transform="translate(-98 13)">${ball(eyeColours.teal)}</g>`),
  lensPiece: cut('iris', `<g transform="translate(-98 13)">${lensPiece}</g>`),
  lashes: cut('lashes', lashStrip(true)),
  shutLashes: cut('eyesShut', both(closedLashes('long'))),
  shutColours: cut('eyesShut', both(closedColours)),
  browsThin: cut('brows', both(thinBrow)),
  brows: cut('brows', both(shape(fullBrow, lit('#9c6850', '#7c4a35')))),
  shadow1: cut('lidColours', both(rose), 1.5),
  shadow2: cut('lidColours', both(plum), 1.5),
  shadow3: cut('lidColours', both(gold)),
};
