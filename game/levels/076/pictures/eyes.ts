import type { Pictures } from '../../../../art/picture';
import { blur, down, glow, inside, lit, star } from '../../../../art/style';
import { both, many, oval, shape, stroke } from '../../../../art/shapes';
import { cut } from './part';

// The left eye; the right one is its mirror image, but for the light in it.
const opening = 'M-152 14C-144 -24 -124 -38 -98 -38C-71 -38 -52 -20 -45 18C-53 48 -74 60 -98 60C-124 60 -145 46 -152 14Z';
const ink = '#3a1a14';

/** The lid covers the top of it: so it looks at ease. */
const ball = (outer: string, inner: string): string =>
  inside('M-50 -24C-36 -58 36 -58 50 -24V60H-50Z',
    oval(0, 0, 41, 50, outer) + oval(0, 2, 36, 45, inner) + oval(0, 22, 28, 22, glow('#ffffff 0.5', '#ffffff 0')) + oval(0, 0, 21, 26, '#260f0a') +
    oval(-15, -17, 13, 15, '#fff') + oval(15, 20, 6.5, 6.5, '#fff', 'opacity=".9"'));
const iris = ball('#3b1a12', down('#4a2215', '#7a4526', '#c98a50'));
const lens = ball('#17616e', down('#1f7f8c', '#38b5ae', '#b2f5dc'));

/** As it lies in its case: clear in the middle. */
const lensPiece = `<ellipse rx="30" ry="36" fill="none" stroke="${down('#1f7f8c 0.9', '#38b5ae 0.9', '#b2f5dc 0.95')}" stroke-width="21"/>` +
  `<ellipse rx="41" ry="47" fill="#d9fbff" opacity=".22"/>` +
  `<ellipse rx="40" ry="46" fill="none" stroke="#17616e" stroke-width="2.500" opacity=".6"/>` + oval(-17, -22, 10, 6, '#fff', 'transform="rotate(-38 -17 -22)"');

const lidLine = stroke('M-157 12C-149 -28 -126 -42 -98 -42C-69 -42 -48 -22 -42 16', 9, '#7d4a38') + stroke('M-146 -52C-124 -66 -76 -66 -56 -46', 3.5, '#c9774f', 'opacity=".45"');

const lash = (x: number, y: number, turn: number, length: number, bend: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">` +
  `${shape(`M-4 2C${-3 + bend * 0.1} ${-length * 0.5} ${bend * 0.5} ${-length * 0.8} ${bend} ${-length}C${bend * 0.7 + 4} ${-length * 0.7} 4 ${-length * 0.4} 4.500 2Z`, ink)}</g>`;
const liner = 'M-180 -12C-170 -6 -162 2 -155 18C-147 -20 -126 -35 -98 -35C-71 -35 -50 -18 -42 18C-41 -20 -65 -47 -98 -47C-130 -47 -151 -33 -161 -10C-167 -8 -173 -9 -180 -12Z';
const lashes = shape(liner, ink) + lash(-158, -17, -56, 26, -13) + lash(-146, -32, -40, 29, -13) + lash(-129, -41, -26, 25, -10) + lash(-110, -45, -13, 19, -6) + lash(-91, -45, 0, 13, -2);

const closedLine = 'M-156 22C-130 54 -68 54 -42 26';
const closedLashes = stroke(closedLine, 9, ink) +
  many([[-152, 26, -122, 30, 10], [-136, 38, -142, 31, 8], [-116, 45, -162, 29, 5], [-95, 47, 178, 26, 0], [-74, 43, 160, 21, -4]],
    ([x, y, turn, length, bend]) => lash(x!, y!, turn!, length!, bend!));

const lid = 'M-156 22C-156 -24 -128 -44 -98 -44C-68 -44 -42 -22 -42 26C-68 54 -130 54 -156 22Z';

/** Between the open eye and the brow. */
const shade = 'M-180 -10C-174 -58 -140 -86 -98 -84C-60 -82 -36 -54 -36 2L-42 10C-50 -22 -70 -42 -98 -42C-126 -42 -148 -28 -158 6C-166 2 -174 -2 -180 -10Z';
const feathered = (markup: string): string => `<g ${blur(3)}>${inside(shade, markup)}</g>`;
const rose = feathered(shape(shade, down('#ff9fae 0.35', '#ff8fa2 0.85', '#f9748e 0.9')));
const plum = feathered(oval(-166, -22, 44, 44, glow('#a2519c 0.85', '#b05fa6 0.6', '#b866ae 0')));
const glints = [[-126, -55, 6], [-110, -66, 7], [-94, -56, 6], [-78, -65, 7], [-65, -50, 5], [-98, -76, 4]] as const;
const gold = feathered(oval(-96, -48, 44, 24, glow('#ffe9ae', '#ffd98a 0.85', '#ffcf6a 0'))) + many(glints, ([x, y, r]) => shape(star(x, y, r, { tips: 4, waist: 0.3 }), '#fffdf0'));

const fullBrow = 'M-162 -80C-146 -106 -104 -113 -60 -99C-54 -96 -53 -88 -60 -87C-96 -98 -136 -95 -162 -80Z';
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
  eyeWhite: cut('eye', shape(opening, down('#e6dbe2', '#ffffff'))),
  iris: cut('iris', `<g transform="translate(-98 12)">${iris}</g>`),
  lens: cut('iris', `<g transform="translate(-98 12)">${lens}</g>`),
  lensPiece: cut('iris', `<g transform="translate(-98 13)">${lensPiece}</g>`),
  lidLine: cut('lidLine', lidLine),
  lashes: cut('lashes', lashes),
  closedEye: cut('closedEye', shape(lid, '#f2a988', 'opacity=".28"') + stroke(closedLine, 8, '#7d4a38')),
  closedLashes: cut('closedEye', closedLashes),
  closedColours: cut('closedEye', closedColours),
  browsThin: cut('brows', both(thinBrow)),
  brows: cut('brows', both(shape(fullBrow, lit('#9c6850', '#7c4a35')))),
  shadow1: cut('lidColours', both(rose), 1.5),
  shadow2: cut('lidColours', both(plum), 1.5),
  shadow3: cut('lidColours', both(gold)),
};
