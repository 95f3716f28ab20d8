import { emoji, place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { down, gloss, gradient, inside, lit, paint, relief, star } from '../../../../art/style';
import { art, props } from '../../../../art/props';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { brass, flat, rod, solid, tool, white } from '../../../../art/props/prop';

/** The upper or the lower part of a picture, in the box of the whole. */
const above = ({ width, height, markup }: Picture, y: number): Picture => paint(width, height, inside(`M0 0H${width}V${y}H0Z`, markup));
const below = ({ width, height, markup }: Picture, y: number): Picture => paint(width, height, inside(`M0 ${y}H${width}V${height}H0Z`, markup));

const serum = art('serum', 0.84);
/** Upright, as it stands in the bottle. */
const dropper = paint(52, 176, `<g transform="translate(26 172) rotate(-28) translate(-8.500 -152)">${place(art('dropper', 0.89), 0, 0)}</g>`);
const foundation = props['foundation']!;
const foundationOpen = paint(foundation.width, foundation.height, bar(31, 34, 26, 34, 6, white) + place(below(foundation, 57), 0, 0));

const pink = rod('#ffd0de', '#ff8fae', '#d9507c');

const balmPen = tool(150, 150, { tip: [17, 17], turn: -45 },
  solid(shape('M-15 34C-15 10 -8 0 4 0C12 4 15 16 15 34Z', down('#ffc2c8', '#ff8f9c')), 3),
  solid(bar(-18, 32, 36, 20, 4, brass) + bar(-19, 50, 38, 112, 12, pink), 4),
  flat(shape('M0 84C4 76 14 80 11 89C9 96 0 102 0 102C0 102 -9 96 -11 89C-14 80 -4 76 0 84Z', '#fff')),
).picture;

const mist = paint(104, 196,
  `<g ${relief({ depth: 5 })}>${bar(18, 62, 78, 128, 26, gradient(['#e8fbff', '#a9e6f2', '#63bfd9'], { to: [1, 0.5] }))}</g>` +
    `<g ${relief({ depth: 3 })}>${bar(38, 44, 38, 24, 6, brass)}${shape('M30 8H72C84 8 88 16 88 28V46H42V30H16C8 30 8 14 16 14H30Z', white)}</g>${oval(11, 22, 3.5, 5, '#6bbbd6')}` +
    `${bar(30, 104, 54, 56, 12, '#ffffff', 'opacity=".85"')}` +
    `${shape('M57 112C62 124 70 130 70 139A13 13 0 0 1 44 139C44 130 52 124 57 112Z', down('#9fe4f2', '#4fb3d6'))}${gloss(31, 90, 5, 16, { turn: 8 })}`,
);

const flatTuft = 'M-21 2Q0 -7 21 2C25 26 22 44 15 66H-15C-22 44 -25 26 -21 2Z';
const foundationBrush = tool(196, 196, { tip: [20, 20], turn: -45 },
  solid(shape('M-13 92H13C17 130 9 190 6 214Q0 222 -6 214C-9 190 -17 130 -13 92Z', rod('#fff3e4', '#f3cfae', '#c98f66')), 3),
  solid(bar(-16, 62, 32, 34, 4, brass), 2),
  solid(shape(flatTuft, down('#fff0e0', '#e8b58c', '#8a5640')) +
    inside(flatTuft, many(range(7), (index) => stroke(`M${(index - 3) * 7} 0L${(index - 3) * 4.6} 66`, 1.6, '#7a4a36', 'opacity=".3"'))), 3),
).picture;

/** Lies over the hairs of a brush that points to the upper left. */
export const powder = (width: number, d: string, hues: Powder): Picture =>
  paint(width, width, `<g transform="translate(${width * 0.1} ${width * 0.1}) rotate(-45)">` +
    `${shape(d, down(`${hues[0]} 0.95`, `${hues[1]} 0.9`, `${hues[1]} 0`))}${oval(0, 16, 4, 6, '#fff', 'opacity=".5"')}</g>`);
export const smallTip = 'M0 0C12 8 18 26 15 42L0 50L-15 42C-18 26 -12 8 0 0Z';
const bigTip = 'M0 0C26 2 42 26 40 50L0 66L-40 50C-42 26 -26 2 0 0Z';

/** The colours of the eyes, and of the cheeks. */
export type Powder = readonly [light: string, dark: string];
const colours = { 1: ['#ffb3c0', '#f9748e'], 2: ['#c77fc0', '#93458f'], 3: ['#ffeaa8', '#f2b84a'], blush: ['#ffb0a4', '#f76f74'] } as const;

export const pan = (width: number, [light, dark]: Powder, isShimmering = false): Picture =>
  paint(width, 76, bar(0, 0, width, 76, 18, '#3a2650', 'opacity=".55"') +
    `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#5a1e4a 0.35' })}>` +
    `${bar(4, 4, width - 8, 68, 15, gradient([light, dark], { to: [1, 1] }))}</g>` +
    (isShimmering ? many([[20, 22, 8], [48, 50, 9], [54, 18, 5], [22, 54, 5]], ([x, y, r]) =>
      shape(star(x!, y!, r!, { tips: 4, waist: 0.3 }), '#fffdf0')) : stroke(`M18 26Q${width / 2} 12 ${width - 18} 26`, 5, '#ffffff', 'opacity=".45"')));

export const palette = paint(116, 274, `<g ${relief({ depth: 6 })}>${bar(4, 4, 108, 266, 30, gradient(['#8a6fae', '#5a4279'], { to: [1, 1] }))}</g>` +
  `${bar(13, 13, 90, 248, 23, '#43305c', 'opacity=".5"')}`);
const compact = paint(150, 214,
  `<g ${relief({ depth: 5 })}>${oval(75, 62, 66, 58, gradient(['#ffd7e2', '#f08bab'], { to: [1, 1] }))}` +
  `${oval(75, 62, 54, 46, gradient(['#ffffff', '#cdeeff', '#9fd4f5'], { to: [1, 0.5] }))}</g>${shape('M46 76L78 24L92 28L58 88Z', '#ffffff', 'opacity=".55"')}` +
    `<g ${relief({ depth: 6 })}>${oval(75, 148, 73, 60, gradient(['#ffc3d4', '#e2678e'], { to: [1, 1] }))}</g>${oval(75, 143, 58, 45, '#c94f78')}`,
);
const blushPan = paint(112, 86, oval(56, 43, 54, 41, lit('#ffc9bc', '#ff9a8e', '#f06a70')) + `<ellipse cx="56" cy="43" rx="34" ry="24" fill="none" stroke="#ffe0d4" stroke-width="4" opacity=".7"/>`);

const lensCase = paint(190, 104,
  `<g ${relief({ depth: 5 })}>${bar(4, 8, 182, 90, 44, white)}</g>` +
  many([-42, 42], (x) => oval(95 + x, 52, 40, 38, gradient(['#c3d9e6', '#eaf6fb'])) +
    oval(95 + x, 55, 34, 31, gradient(['#8fd0e8 0.8', '#d9f5ff'])) + oval(95 + x - 12, 40, 9, 5, '#fff', 'opacity=".9"')),
);
const maskTray = paint(186, 104, `<g ${relief({ depth: 5 })}>${bar(4, 6, 178, 92, 42, down('#ffe9ef', '#ffc3d2'))}</g>${bar(14, 16, 158, 72, 34, '#f59db4', 'opacity=".45"')}`);
const lashBox = paint(250, 132, `<g ${relief({ depth: 5 })}>${bar(4, 4, 242, 124, 26, down('#fff3f6', '#ffd3de'))}</g>${bar(16, 16, 218, 100, 18, '#ffffff', 'opacity=".75"')}`);
const jewelBox = paint(210, 176, `<g ${relief({ depth: 6 })}>${bar(4, 4, 202, 168, 30, gradient(['#8f6fd0', '#5f45a0'], { to: [1, 1] }))}</g>` +
  `${bar(18, 18, 174, 140, 22, down('#4a3482', '#7a5fc0'))}${stroke('M60 50Q105 40 150 50', 6, '#3a2870', 'opacity=".6"')}`);

/** Wet tissues, and one that is drawn out of the packet. */
export const packet = paint(120, 92, `<g ${relief({ depth: 5 })}>${bar(4, 18, 112, 70, 18, gradient(['#bff0ea', '#6cc9c4'], { to: [1, 1] }))}</g>` +
  `${bar(22, 28, 76, 26, 13, '#ffffff', 'opacity=".85"')}${bar(34, 36, 52, 9, 4.5, '#4fa9a6', 'opacity=".5"')}` +
  many([30, 60, 90], (x) => oval(x, 70, 7, 7, '#ffffff', 'opacity=".7"')));
export const tissue = paint(96, 84, `<g ${relief({ depth: 4, dark: '#6a8ab0 0.3' })}>` +
  `${shape('M12 22C30 4 58 14 84 8C94 30 82 54 88 74C60 70 36 84 10 76C16 56 2 40 12 22Z', down('#ffffff', '#e3f2f8'))}</g>` +
  stroke('M26 30C44 24 58 30 74 24M24 50C44 44 60 52 76 46', 3, '#b4cfe0', 'opacity=".7"'));

export const tear = paint(26, 38, `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#2f78b4 0.4' })}>` +
  `${shape('M13 2C18 14 24 20 24 27A11 10 0 0 1 2 27C2 20 8 14 13 2Z', down('#e4f8ff', '#8fd4f6'))}</g>`);

/** A sponge. */
export const egg = paint(96, 124, `<g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#a02c54 0.35' })}>${shape('M48 4C66 22 92 56 92 82C92 106 72 120 48 120C24 120 4 106 4 82C4 56 30 22 48 4Z',
  lit('#ffd0de', '#ff96b4', '#ea5f8c'))}</g>` + gloss(34, 58, 8, 18, { turn: 20 }) + many(range(9), (index) => oval(26 + (index * 37) % 50, 74 + (index * 23) % 36, 2, 2, '#c94f78', 'opacity=".35"')));

const whiteRim = '<filter id="rim" x="-.2" y="-.2" width="1.4" height="1.4"><feMorphology in="SourceAlpha" operator="dilate" radius="5"/>' +
  '<feGaussianBlur stdDeviation="1" result="wide"/><feFlood flood-color="#fff"/><feComposite in2="wide" operator="in" result="rim"/><feMerge>' +
  '<feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter>';

/** All that lies on a dressing table. */
export const makeUpTools: Pictures = {
  essenceOpen: below(serum, 41),
  dropper,
  maskTray,
  balmPen: resize(balmPen, 0.9),
  mist: resize(mist, 0.78),
  lensCase,
  foundationOpen,
  foundationCap: above(foundation, 64),
  foundationBrush,
  browPencil: props['eyebrowPencil']!,
  shadowBrush: art('brushSmall', 1.1),
  blushBrush: props['brushBig']!,
  lipstick: props['lipstick']!,
  lashBox,
  jewelBox,
  palette,
  compact,
  pan1: pan(76, colours[1]),
  pan2: pan(76, colours[2]),
  pan3: pan(76, colours[3], true),
  blushPan,
  'texture/眼影头1': powder(60, smallTip, colours[1]),
  'texture/眼影头2': powder(60, smallTip, colours[2]),
  'texture/眼影头3': powder(60, smallTip, colours[3]),
  'texture/腮红头1': powder(90, bigTip, colours.blush),
  hand: paint(140, 140, `${whiteRim}<g filter="url(#rim)">${place(emoji('backhand-index-pointing-up-light', 112, { turn: -24 }), 14, 14)}</g>`),
};
