import type { Picture, Pictures } from '../picture';
import { blur, down, glow, inside, lit, relief, star } from '../style';
import { both, many, oval, shape, stroke } from '../shapes';
import { cut, onSkin, type Person } from '.';
import { ball, closedLashes, lashStrip } from './eyes';
import { outline } from './head';
import { eyeColours, lipColours } from './look';

/* What a face can be made up with. All of it is drawn around the middle of the head, on the left side where there are two. */

/** A soft patch of a colour, and one of light. */
export const patch = (x: number, y: number, rx: number, ry: number, hue: string, strength: number): string => oval(x, y, rx, ry, glow(`${hue} ${strength}`,
  `${hue} ${strength * 0.6}`, `${hue} 0`));
export const light = (x: number, y: number, rx: number, ry: number, strength = 0.8): string => oval(x, y, rx, ry, glow(`#ffffff ${strength}`, `#ffffff ${strength * 0.45}`,
  '#ffffff 0'));

// Eyes.

/** Between the open eye and the brow. */
const shade = 'M-180 -10C-174 -58 -140 -86 -98 -84C-60 -82 -36 -54 -36 2L-42 10C-50 -22 -70 -42 -98 -42C-126 -42 -148 -28 -158 6C-166 2 -174 -2 -180 -10Z';
export const onLid = (markup: string): string => `<g ${blur(3)}>${inside(shade, markup)}</g>`;
/** Colour all over the lid, strongest at the lashes. */
export const eyeShadow = (light: string, deep: string): string => onLid(shape(shade, down(`${light} 0.35`, `${light} 0.85`, `${deep} 0.9`)));
/** At the outer corner. */
export const eyeCorner = (hue: string): string => onLid(oval(-166, -22, 44, 44, glow(`${hue} 0.85`, `${hue} 0.6`, `${hue} 0`)));

const under = 'M-157 20C-160 -34 -130 -52 -98 -52C-66 -52 -38 -30 -41 24C-68 52 -130 52 -157 20Z';
/** The same on a closed eye, down to the lashes. */
export const closedShadow = (hues: readonly [string, ...string[]], markup = ''): string =>
  `<g ${blur(2.5)}>${inside(under, shape(under, down(...hues)) + markup)}</g>`;

/** As it lies in its case: clear in the middle. */
const lensPiece = ([dark, middle, bright]: readonly string[]): string =>
  `<ellipse rx="30" ry="36" fill="none" stroke="${down(`${dark} 0.8`, `${middle} 0.9`, `${bright} 0.95`)}" stroke-width="21"/>` +
  `<ellipse rx="41" ry="47" fill="#d9fbff" opacity=".22"/>` +
  `<ellipse rx="40" ry="46" fill="none" stroke="${dark}" stroke-width="2.500" opacity=".6"/>` + oval(-17, -22, 10, 6, '#fff', 'transform="rotate(-38 -17 -22)"');

/** In the eye, in the case, and false lashes on open and on closed eyes. */
export const eyePieces = (colour: keyof typeof eyeColours = 'teal'): Pictures => ({
  lens: cut('iris', `<g transform="translate(-98 13)">${ball(eyeColours[colour])}</g>`),
  lensPiece: cut('iris', `<g transform="translate(-98 13)">${lensPiece(eyeColours[colour])}</g>`),
  lashes: cut('lashes', lashStrip(true)),
  shutLashes: cut('eyesShut', both(closedLashes('long'))),
});

/** Little stars of gold dust. */
export const glints = (places: readonly (readonly [number, number, number])[]): string => many(places, ([x, y, r]) => shape(star(x, y, r, { tips: 4, waist: 0.3 }), '#fffdf0'));

// Lips.

// The corners are up: she begins to smile.
const upper = 'M-56 146C-40 143 -20 137 -10 137C-4 137 -3 141 0 141C3 141 4 137 10 137C20 137 40 143 56 146C34 168 -34 168 -56 146Z';
const lower = 'M-56 146C-34 168 34 168 56 146C46 178 22 193 0 193C-22 193 -46 178 -56 146Z';
export const softLips = relief({ depth: 3, light: '#ffffff 0.5', dark: '#a8483c 0.3' });
const gloss = (strength: number): string =>
  oval(-6, 177, 22, 5, '#fff', `opacity="${strength}"`) + oval(26, 171, 6, 4, '#fff', `opacity="${strength}"`) +
  oval(-14, 146, 9, 3, '#fff', `opacity="${strength * 0.7}" transform="rotate(-18 -14 146)"`);

/** What lies on the lips follows their shape. */
export const onLips = (markup: string): string => inside(upper + lower, markup);

export const lips = (up: string, low: string, parting: string, shine = 0.75): Picture =>
  cut('mouth', `<g ${softLips}>${shape(upper, up)}${shape(lower, low)}</g>${stroke('M-56 146C-34 168 34 168 56 146', 4, parting)}${gloss(shine)}`);
export const lipstickOn = (colour: Exclude<keyof typeof lipColours, 'bare'>): Picture => {
  const [up, low, shine] = lipColours[colour];
  return lips(lit(low, up), down(low, shine), '#8c2338', 0.85);
};

// Skin.

/** One colour all over, with light where the face comes forward. */
export const evenSkin = (person: Person, tones: readonly [string, string, string] = ['#fff2e6', '#ffdec4', '#f9be9c']): Picture =>
  cut('skin', onSkin(person, shape(outline(person), lit(...tones)) +
    both(patch(-124, 104, 60, 40, '#ff9a8e', 0.26) + light(-120, 74, 54, 17, 0.85) + light(-176, -40, 14, 46, 0.4)) + light(0, -132, 92, 36, 0.85) + light(0, 206, 32, 10, 0.7)), 1);

export const blushOn = (person: Person, hue = '#ff7a80', strength = 0.56): Picture =>
  cut('cheeks', onSkin(person, both(patch(-138, 92, 64, 40, hue, strength) + light(-152, 74, 22, 7, 0.55))), 1);

const drop = (x: number, y: number, r: number): string => oval(x, y, r, r * 1.1, '#ffffff', 'opacity=".4"') + oval(x - r * 0.3, y - r * 0.35, r * 0.35, r * 0.35, '#fff');
const drops = [[-170, 40, 6], [-150, 130, 5], [-84, 150, 6], [-40, 116, 4], [60, 128, 5], [104, 152, 7], [164, 60, 5], [152, 128, 6], [-120, -96, 5],
  [-30, -160, 6], [48, -108, 4], [100, -140, 6], [140, -70, 5], [-160, -60, 5], [-26, 204, 5], [30, 196, 4]] as const;
/** Essence, mist or tonic: it gleams. */
export const wetSkin = (person: Person): Picture =>
  cut('skin', onSkin(person, shape(outline(person), '#eafaff', 'opacity=".18"') + both(light(-116, 78, 66, 24, 1) + light(-166, -30, 18, 56, 0.7)) + light(0, -134, 110, 42, 1) +
    light(0, 52, 13, 40, 1) + light(0, 204, 42, 14, 1) + many(drops, ([x, y, r]) => drop(x, y, r))), 1);
