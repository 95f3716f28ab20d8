import { cutOut, pen } from '../../../../art/cat';
import type { Pictures } from '../../../../art/picture';
import { down, glow, gloss, inside, lit, mirrored, relief } from '../../../../art/style';
import { both, many, oval, shape, stroke } from '../../../../art/shapes';

/*
 * The cow's head, from the front. x 0 is its middle, y 0 lies between the eyes and the muzzle, up is negative. The places of
 * its parts are in ../cow.ts.
 */
export const coat = lit('#fffdf6', '#fff5e4', '#f2dcc2');
export const patch = lit('#a3755e', '#835a48', '#674438');
const volume = relief({ depth: 8, light: '#ffffff 0.7', dark: '#a3603a 0.3' });
const soft = relief({ depth: 4, light: '#ffffff 0.6', dark: '#a8483c 0.3' });
const ink = '#4a2a22';

const headShape = mirrored([0, -158], [40, -160, 84, -148, 94, -104], [104, -60, 100, -20, 88, 24], [82, 60, 80, 92, 70, 118], [52, 148, 26, 150, 0, 150]);
const patches = 'M-120 -170H-22C-14 -120 -12 -70 -26 -24C-38 14 -70 30 -120 26ZM120 -150H64C40 -110 36 -52 52 -14C66 14 90 16 120 8Z';
const muzzle = mirrored([0, 30], [40, 24, 86, 34, 100, 74], [110, 118, 70, 148, 0, 148]);
const nostrils = both(oval(40, 72, 13, 9, '#b85a58', 'transform="rotate(-24 40 72)"') + oval(37, 68, 9, 4, '#8c3a3e', 'transform="rotate(-24 37 68)"'));
const forelock = 'M-46 -150C-52 -176 -20 -196 4 -190C36 -192 56 -172 44 -150C40 -128 34 -118 26 -112C24 -124 20 -130 14 -134C12 -116 4 -104 -6 -98C-8 -112 -12 -124 -18 -130' +
  'C-24 -120 -30 -114 -38 -112C-40 -126 -44 -138 -46 -150Z';
const horn = shape('M-64 -138C-78 -156 -84 -182 -66 -206C-58 -206 -54 -200 -56 -190C-54 -172 -44 -158 -32 -150Z', down('#fff3cf', '#f0d49a', '#d5ad72'));

const head =
  `<g ${soft}>${both(horn)}</g><g ${volume}>${shape(headShape, coat)}${inside(headShape, shape(patches, patch))}</g>` +
  `<g ${soft}>${shape(forelock, patch)}</g><g ${volume}>${shape(muzzle, lit('#ffd9cc', '#ffb9ac', '#f2958e'))}</g>${nostrils}${gloss(-44, 46, 26, 8, { turn: -16, opacity: 0.6 })}`;

const ear = `<g ${soft}>${shape('M-76 -108C-100 -136 -150 -140 -186 -112C-178 -78 -132 -60 -82 -76Z', patch)}</g>` +
  `${shape('M-96 -102C-118 -116 -146 -118 -168 -106C-158 -88 -126 -78 -96 -86Z', down('#ffc3b6', '#f59d95'))}`;

const ball = down('#3b1a12', '#5c2a1a', '#a8663c');
const lashes = (y: number): string => both(pen(`M64 ${y}L78 ${y - 12}M70 ${y + 10}L85 ${y + 4}`, 5, ink));
const eyeballs = both(oval(50, -40, 19, 24, ball)) + many([-50, 50], (x) => oval(x - 6, -50, 7, 8, '#ffffff') + oval(x + 7, -30, 4, 4, '#ffffff', 'opacity=".75"'));
const sadLids = both(pen('M28 -60Q50 -66 74 -44', 6, ink)) + both(stroke('M30 -88Q48 -92 66 -76', 6, '#6b4638', 'opacity=".8"'));
/** Wells up in one eye. */
const tear = shape('M72 -24C80 -10 86 -4 86 5A14 14 0 0 1 58 5C58 -4 64 -10 72 -24Z', down('#e8f8ff', '#8fd0f5')) + oval(67, 4, 3.5, 5, '#ffffff');
const blissful = both(pen('M28 -38Q50 -14 74 -38', 7, ink) + pen('M64 -24L73 -12M50 -26L52 -13', 4.5, ink));
const blush = both(oval(72, 4, 24, 14, glow('#ff7f6e 0.7', '#ff7f6e 0.4', '#ff7f6e 0')));

const lips = (d: string): string => pen(d, 5.5, '#a84a4a');
const moo = shape('M-26 112C-26 92 26 92 26 112C28 140 16 154 0 154C-16 154 -28 140 -26 112Z', down('#7c2a28', '#a83c3a')) + oval(0, 144, 15, 8, '#ff8d88');
const grin = 'M-50 102C-20 116 20 116 50 102C50 132 28 146 0 146C-28 146 -50 132 -50 102Z';

const tongue = `<g ${soft}>${shape('M-24 0C-28 40 -36 80 -30 106C-22 130 22 130 30 106C36 80 28 40 24 0Z', down('#f27f86', '#ff9fa0', '#ffb3ae'))}</g>` +
  `${stroke('M0 14V96', 5, '#e0606c', 'opacity=".45"')}`;

/** Soon as broad as her chest: a head on a post would not be hers. */
const neckShape = 'M-230 -700H230V-450C226 -340 130 -310 104 -220C92 -170 92 -110 92 -60C92 0 -92 0 -92 -60C-92 -110 -92 -170 -104 -220C-130 -310 -226 -340 -230 -450Z';
const neck = `<g ${volume}>${shape(neckShape, coat)}</g>${inside(neckShape, shape('M-240 -460C-120 -470 -60 -400 -70 -320C-78 -250 -100 -190 -140 -170ZM240 -640C110 -640 70 -560 100 -480' +
  'C124 -420 180 -400 240 -420Z', patch))}`;

/** Stands up where a wet tongue has been. */
const cowlick = `<g ${relief({ depth: 4, light: '#fff3cf 0.6', dark: '#b4501c 0.4' })}>` +
  `${shape('M-22 34C-34 6 -30 -20 -12 -34C-12 -20 -8 -12 -2 -8C0 -26 12 -38 30 -38C22 -28 20 -20 22 -10C30 -14 38 -14 44 -8C30 0 26 18 22 34Z', '#fbb261')}</g>` +
  stroke('M-10 26C-14 8 -14 -4 -12 -14M8 26C6 6 10 -10 16 -22', 3.5, '#dc7c34', 'opacity=".7"');

const flip = (markup: string): string => `<g transform="scale(-1 1)">${markup}</g>`;

export const cowPictures: Pictures = {
  'cow-neck': { ...cutOut([-234, -680, 234, -10], neck), density: 1 },
  'cow-head': cutOut([-112, -214, 112, 158], head),
  'cow-earLeft': cutOut([-192, -142, -70, -56], ear),
  'cow-earRight': cutOut([70, -142, 192, -56], flip(ear)),
  'cow-eyes-sad': cutOut([-96, -100, 96, 30], eyeballs + lashes(-44) + sadLids + tear),
  'cow-eyes-happy': cutOut([-96, -100, 96, 30], blissful + blush),
  'cow-mouth-calm': cutOut([-60, 90, 60, 160], lips('M-34 116Q0 104 34 116')),
  'cow-mouth-moo': cutOut([-60, 90, 60, 160], moo),
  'cow-mouth-glad': cutOut([-60, 90, 60, 160], shape(grin, down('#7c2a28', '#a83c3a')) + inside(grin, oval(0, 146, 26, 16, '#ff8d88')) + lips('M-56 100C-20 118 20 118 56 100')),
  cowlick: cutOut([-38, -44, 50, 40], cowlick),
  'cow-tongue': cutOut([-38, -4, 38, 130], tongue),
};
