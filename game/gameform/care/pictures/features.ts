import { resize, type Picture, type Pictures } from '../../../../art/picture';
import { down, glow, inside, paint, relief } from '../../../../art/style';
import { both, oval, shape, stroke } from '../../../../art/shapes';

/** What moves in a face, drawn around the middle between the eyes, or the middle of the mouth: see ../features.ts. */
const dark = '#4a2418';

const EYE = 160;
const white = `M${-EYE - 76} 4C${-EYE - 74} -52 ${-EYE - 42} -82 ${-EYE} -82C${-EYE + 46} -82 ${-EYE + 74} -46 ${-EYE + 74} 4` +
  `C${-EYE + 72} 52 ${-EYE + 40} 80 ${-EYE} 80C${-EYE - 42} 80 ${-EYE - 74} 54 ${-EYE - 76} 4Z`;
const upperLid = stroke(`M${-EYE - 82} 2C${-EYE - 78} -58 ${-EYE - 44} -88 ${-EYE} -88C${-EYE + 48} -88 ${-EYE + 78} -52 ${-EYE + 80} -6`, 16, dark);
const lashes = stroke(`M${-EYE - 80} -14L${-EYE - 106} -36M${-EYE - 62} -56L${-EYE - 84} -80`, 11, dark);
const eyeball = shape(white, down('#e6dbe4', '#ffffff', '#ffffff'));

const eyesPicture = (markup: string): Picture => paint(560, 220, `<g transform="translate(280 110)">${both(markup)}</g>`, 1.5);

const iris =
  oval(50, 58, 47, 55, down('#3b1a12', '#6b3820', '#c98444')) + oval(50, 56, 27, 32, '#260f0a') +
  oval(50, 92, 26, 12, glow('#ffd79a 0.7', '#ffd79a 0')) + oval(34, 34, 16, 18, '#ffffff') + oval(68, 80, 8, 8, '#ffffff', 'opacity=".8"');

const lidHue = down('#ffdcc0', '#fbc49f');
const halfLid = `M${-EYE - 90} -100H${-EYE + 90}V-34C${-EYE + 50} -60 ${-EYE - 50} -60 ${-EYE - 90} -34Z`;
const half =
  eyeball + inside(white, `<g transform="translate(${-EYE - 50} -48)">${iris}</g>` + shape(halfLid, lidHue)) +
  stroke(`M${-EYE - 80} -32C${-EYE - 50} -58 ${-EYE + 50} -58 ${-EYE + 78} -32`, 15, dark);
const halfLashes = stroke(`M${-EYE - 76} -34L${-EYE - 102} -48`, 10, dark);
const closed =
  shape(white, '#f2a988', 'opacity=".28"') +
  stroke(`M${-EYE - 80} 14C${-EYE - 46} 62 ${-EYE + 46} 62 ${-EYE + 80} 14`, 15, dark);
const closedLashes = stroke(`M${-EYE - 58} 38L${-EYE - 80} 62M${-EYE - 22} 52L${-EYE - 32} 80M${-EYE + 28} 51L${-EYE + 38} 78`, 11, dark);

const brows = paint(520, 90, `<g transform="translate(260 50)">${both(stroke('M-232 18C-206 -20 -140 -28 -98 -4', 20, '#7c4632'))}</g>`, 1);

const lip = relief({ depth: 3, light: '#ffffff 0.5', dark: '#a8483c 0.3' });
const mouthPicture = (markup: string): Picture => paint(220, 130, `<g transform="translate(110 56)">${markup}</g>`, 1.5);
const calm = `<g ${lip}>${shape('M-46 0C-30 -12 -14 -18 0 -12C14 -18 30 -12 46 0C26 24 -26 24 -46 0Z', '#f0837a')}</g>${stroke('M-58 -4C-34 10 34 10 58 -4', 7, '#b8443f')}`;
const glad = `<g ${lip}>${shape('M-50 4C-30 -8 -14 -12 0 -6C14 -12 30 -8 50 4C30 38 -30 38 -50 4Z', '#f0837a')}</g>${stroke('M-74 -16C-44 18 44 18 74 -16', 8, '#b8443f')}`;
const grin = 'M-72 -24C-40 -8 40 -8 72 -24C82 -28 90 -22 88 -12C80 36 46 62 0 62C-46 62 -80 36 -88 -12C-90 -22 -82 -28 -72 -24Z';
const teeth = 'M-90 -30C-40 -6 40 -6 90 -30L78 4C46 18 -46 18 -78 4Z';
const laugh = `<g ${lip}>${shape(grin, '#a93a3c')}</g>${inside(grin, shape(teeth, '#ffffff') + oval(0, 66, 46, 28, '#ff8f88'))}`;
const oh = `<g ${lip}>${oval(0, 6, 30, 34, '#f0837a')}</g>${oval(0, 8, 18, 22, '#8c2c30')}${oval(0, 20, 12, 8, '#ff8f88')}`;

interface Face {
  /** 1 is a face from so near that it fills the screen. */
  size?: number;
  hasLashes?: boolean;
}

export function featurePictures({ size = 1, hasLashes = true }: Face = {}): Pictures {
  const eye = (lids: string, long: string): Picture => eyesPicture(hasLashes ? lids + long : lids);
  const features: Pictures = {
    eyes: eye(eyeball + upperLid, lashes),
    iris: paint(100, 116, iris, 1.5),
    'texture/半闭眼': eye(half, halfLashes),
    'texture/闭眼': eye(closed, closedLashes),
    brows,
    mouth: mouthPicture(calm),
    mouthGlad: mouthPicture(glad),
    mouthLaugh: mouthPicture(laugh),
    mouthOh: mouthPicture(oh),
  };
  return size === 1 ? features : Object.fromEntries(Object.entries(features).map(([name, picture]) => [name, resize(picture, size)]));
}
