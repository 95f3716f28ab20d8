import { blur, down, glow, inside, lit } from '../style';
import { many, oval, shape, stroke } from '../shapes';
import { eyeColours, skinOf, type Look } from './look';

// The left eye; the right one is its mirror image, but for the light in it.
export const opening = 'M-155 20C-147 -18 -126 -35 -97 -35C-67 -35 -47 -16 -41 22C-51 50 -71 60 -98 60C-124 60 -145 48 -155 20Z';
export const ink = '#3a1a14';

/** The lid's shade lies on it, and not only on the iris. */
export const white = shape(opening, down('#e3d6dc', '#ffffff', '#ffffff')) +
  inside(opening, `<g ${blur(4)}>${shape('M-170 -60H-30V24C-50 -20 -70 -18 -97 -18C-126 -18 -146 -12 -158 28Z', '#8a5f78', 'opacity=".35"')}</g>`);

/** Drawn around the middle of the eye, where the picture of the iris has its own. */
export const ball = ([dark, middle, bright]: readonly [string, string, string]): string =>
  oval(0, 0, 43, 48, dark) + oval(0, 2, 38.5, 43, down(dark, middle, bright)) +
  `<g ${blur(2)}>${shape('M-28 12C-22 42 22 42 28 12C18 26 -18 26 -28 12Z', bright, 'opacity=".9"')}</g>` +
  oval(0, -1, 22.5, 26, down('#140706', '#2a100c')) +
  oval(0, 26, 18, 10, glow('#ffffff 0.5', '#ffffff 0')) +
  oval(-14, -18, 12.5, 14.5, '#ffffff') + oval(15, 17, 6, 6.5, '#ffffff', 'opacity=".9"') + oval(12, -24, 4, 4, '#ffffff', 'opacity=".6"');

export const iris = ({ eyes = 'brown' }: Look): string => `<g transform="translate(-98 13)">${ball(eyeColours[eyes])}</g>`;

const lash = (x: number, y: number, turn: number, length: number, bend: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">` +
  `${shape(`M-4 2C${-3 + bend * 0.1} ${-length * 0.5} ${bend * 0.5} ${-length * 0.8} ${bend} ${-length}C${bend * 0.7 + 4} ${-length * 0.7} 4 ${-length * 0.4} 4.500 2Z`, ink)}</g>`;

const bareEdge = 'M-162 18C-154 -24 -130 -43 -97 -43C-64 -43 -41 -20 -37 20C-37 24 -41 25 -42 21C-49 -10 -68 -29 -97 -29C-127 -29 -146 -12 -154 21C-156 26 -163 24 -162 18Z';
const lined = 'M-177 -6C-170 -2 -165 -3 -161 -9C-151 -33 -130 -47 -97 -47C-64 -47 -42 -22 -38 18C-38 22 -41 23 -42 19C-50 -10 -68 -29 -97 -29C-127 -29 -146 -11 -153 24C-160 16 -172 10 -177 -6Z';

/** False ones are longer, and there are more. */
export const lashStrip = (isFalse = false): string =>
  shape(lined, ink) + lash(-160, -16, -56, 24, -12) + lash(-147, -32, -40, 27, -12) + lash(-130, -41, -26, 23, -9) +
  (isFalse ? lash(-169, -6, -72, 24, -12) + lash(-112, -45, -13, 20, -6) + lash(-93, -46, 0, 15, -2) : '');

export function upperLid(look: Look): string {
  const { line } = skinOf(look);
  const { lashes = 'short' } = look;
  const edge = { none: shape(bareEdge, '#5c3023'), short: shape(lined, ink), long: lashStrip() }[lashes];
  return stroke('M-148 -48C-126 -66 -74 -66 -52 -44', 4, line, 'opacity=".5"') + edge + stroke('M-132 61C-112 68 -84 68 -66 59', 3.5, line, 'opacity=".45"');
}

/** Sags over the eye: somebody is tired, or shy. It hides the lid's edge above it. */
export function heavyLid(look: Look): string {
  const { tones, line } = skinOf(look);
  const lid = 'M-182 -10C-166 -50 -130 -62 -97 -62C-64 -62 -36 -46 -32 10C-44 6 -64 0 -97 0C-130 0 -148 6 -160 18C-170 12 -178 2 -182 -10Z';
  return `<g ${blur(2.5)}>${shape(lid, down(`${tones[1]} 0`, `${tones[1]} 1`, tones[0], tones[1]))}</g>` +
    stroke('M-166 14C-146 2 -124 -1 -97 -1C-70 -1 -52 4 -37 14', look.lashes === 'none' ? 9 : 12, look.lashes === 'none' ? '#5c3023' : ink) +
      stroke('M-146 -24C-124 -36 -74 -36 -52 -22', 4, line, 'opacity=".45"');
}

const closedEdge = 'M-158 20C-132 56 -66 56 -38 24';
const lowered = {
  none: [],
  short: [[-146, 32, -130, 18, 7], [-126, 42, -150, 17, 5]],
  long: [[-152, 28, -122, 28, 10], [-136, 39, -142, 28, 8], [-116, 46, -162, 25, 5], [-95, 48, 178, 20, 0]],
} as const;

/** The edge of a closed lid, with its lashes. */
export const closedLashes = (lashes: keyof typeof lowered): string =>
  stroke(closedEdge, lashes === 'none' ? 8 : 9, lashes === 'none' ? '#5c3023' : ink) +
    many<readonly number[]>(lowered[lashes], ([x, y, turn, length, bend]) => lash(x!, y!, turn!, length!, bend!));

export const closedEye = (look: Look): string =>
  shape('M-156 20C-150 -24 -128 -44 -98 -44C-68 -44 -42 -22 -40 24C-66 54 -132 54 -156 20Z', down(`${skinOf(look).line} 0`, `${skinOf(look).line} 0.22`)) +
    closedLashes(look.lashes ?? 'short');

const browShapes = {
  thin: 'M-158 -84C-140 -104 -104 -112 -60 -98C-54 -96 -54 -90 -60 -90C-98 -102 -134 -98 -158 -84Z',
  fine: 'M-164 -80C-146 -106 -104 -114 -58 -100C-50 -97 -50 -86 -58 -86C-96 -98 -136 -96 -164 -80Z',
  full: 'M-168 -76C-150 -110 -106 -122 -54 -106C-44 -102 -44 -84 -56 -84C-98 -96 -138 -94 -168 -76Z',
  bushy: 'M-174 -72C-168 -98 -154 -104 -146 -110C-136 -120 -118 -122 -108 -122C-92 -128 -70 -120 -54 -112C-40 -106 -42 -82 -56 -80C-74 -88 -84 -84 -98 -92' +
    'C-118 -90 -132 -92 -142 -86C-154 -88 -162 -78 -174 -72Z',
};

export const brow = ({ brows = 'fine' }: Look, colours: readonly [string, string, string]): string =>
  shape(browShapes[brows], lit(colours[0], colours[1], colours[1])) +
  inside(browShapes[brows], stroke('M-154 -78L-146 -96M-134 -88L-124 -110M-112 -92L-102 -116M-90 -94L-80 -116M-68 -92L-60 -112', 2.5, colours[2], 'opacity=".35"'));
