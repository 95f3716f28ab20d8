import { cats } from './cat';
import { place, type Picture, type Pictures } from './picture';
import { across, colour, down, gloss, glow, inside, lit, paint, relief, rounded, softShadow, star } from './style';
import { bar, oval, shape } from './shapes';

/** Room for the shadow around everything that casts one, equal on all sides: a picture's middle is the thing's middle. */
const room = 12;

const disc = (x: number, y: number, r: number, fill: string, more = ''): string => oval(x, y, r, r, fill, more);
const raised = (markup: string): string => `<g ${softShadow({ y: 4, soft: 3.5, opacity: 0.3 })}>${markup}</g>`;
const framed = (width: number, height: number, markup: string): Picture => paint(width + 2 * room, height + 2 * room, `<g transform="translate(${room} ${room})">${markup}</g>`);

const creamFill = down('#fffdf8', '#fff3e0');
const creamEdge = relief({ depth: 3, light: '#ffffff 0.9', dark: '#d99a6a 0.35' });

// Buttons

interface Tint {
  top: string;
  bottom: string;
  lip: string;
}
const tints: Record<string, Tint> = {
  coral: { top: '#ffa386', bottom: '#f4695d', lip: '#d24a45' },
  gold: { top: '#ffe07a', bottom: '#f9b02f', lip: '#d98518' },
  teal: { top: '#8adcd2', bottom: '#3fb0b2', lip: '#258089' },
  grey: { top: '#ded5cc', bottom: '#bdb0a5', lip: '#978a80' },
};

/** A pill that looks pressable: a cream rim, a darker lip below, a band of light above. */
function pill(width: number, { top, bottom, lip }: Tint): Picture {
  return framed(
    width,
    96,
    raised(bar(0, 0, width, 96, 48, colour.cream)) +
      bar(7, 7, width - 14, 82, 41, lip) +
      bar(7, 7, width - 14, 75, 37.5, down(top, bottom)) +
      bar(26, 12, width - 52, 22, 11, down('#ffffff 0.5', '#ffffff 0.08')),
  );
}

const chevron = 'M10 -21C16 -27 25 -20 20 -13L8 0L20 13C25 20 16 27 10 21L-11 5Q-16 0 -11 -5Z';
const roundButton = (inner: string, fill = creamFill): Picture => framed(88, 88, raised(disc(44, 44, 44, fill, creamEdge)) + `<g transform="translate(44 44)">${inner}</g>`);
const coralFill = down(colour.coralLight, colour.coral);

const buttons: Pictures = {
  'button-round': roundButton(''),
  'button-left': roundButton(`<g transform="translate(-4 0)">${shape(chevron, coralFill)}</g>`),
  'button-right': roundButton(`<g transform="translate(4 0) scale(-1 1)">${shape(chevron, coralFill)}</g>`),
  'button-close': framed(
    64,
    64,
    raised(disc(32, 32, 32, colour.cream)) + disc(32, 32, 27, coralFill) + `<g transform="rotate(45 32 32)">${bar(27.5, 16, 9, 32, 4.5, colour.cream)}${bar(16, 27.5, 32, 9, 4.5, colour.cream)}</g>`,
  ),
  'button-coral': pill(280, tints.coral!),
  'button-gold': pill(280, tints.gold!),
  'button-teal': pill(280, tints.teal!),
  'button-grey': pill(280, tints.grey!),
};

// Panels

const speechShape = 'M34 0H146A34 34 0 0 1 180 34V78A34 34 0 0 1 146 112H74C66 124 52 136 34 139C29 140 27 136 30 132C35 126 37 119 36 112H34A34 34 0 0 1 0 78V34A34 34 0 0 1 34 0Z';

const stageShape = 'M34 0H222A34 34 0 0 1 256 34V342A34 34 0 0 1 222 376H34A34 34 0 0 1 0 342V34A34 34 0 0 1 34 0Z';
const beams = Array.from({ length: 12 }, (_, index) => shape('M0 0L-34 -340H34Z', '#fff', `transform="translate(128 170) rotate(${index * 30 + 8})"`)).join('');
const windowStage =
  shape(stageShape, down('#cdefe6', '#8fd0c6'), relief({ depth: 4, light: '#2a7078 0.25', dark: '#ffffff 0.6' })) +
  inside(stageShape, `<g opacity=".2">${beams}</g>${disc(128, 170, 150, glow('#ffffff 0.75', '#ffffff 0'))}${oval(128, 352, 170, 44, '#fff3e0')}${oval(128, 350, 132, 28, '#ffe0c4')}`);

const panels: Pictures = {
  /** A plain cream card: counters, tool strips, lists. */
  panel: framed(136, 136, raised(bar(0, 0, 136, 136, 34, creamFill, creamEdge))),
  /** A window with a paler inside for what it says. */
  window: framed(
    220,
    220,
    raised(bar(0, 0, 220, 220, 46, down('#fff3e0', '#ffe2c2'), relief({ depth: 5, light: '#ffffff 0.9', dark: '#d98a5a 0.4' }))) + bar(18, 18, 184, 184, 32, '#fffaf1'),
  ),
  /** Sits on the upper edge of a window and carries its title. */
  ribbon: framed(
    340,
    84,
    raised(
      shape('M0 22Q0 18 4 18H70V84H4Q-1 84 2 79L14 54Q16 51 14 48L1 26Q0 24 0 22ZM340 22Q340 18 336 18H270V84H336Q341 84 338 79L326 54' +
        'Q324 51 326 48L339 26Q340 24 340 22Z', down('#e85f55', '#d04a45')) +
        shape('M40 70L62 84V70ZM300 70L278 84V70Z', '#a93736') +
        bar(40, 0, 260, 72, 16, coralFill),
    ) + bar(52, 5, 236, 14, 7, down('#ffffff 0.42', '#ffffff 0.06')),
  ),
  toast: paint(120, 88, bar(0, 0, 120, 88, 44, '#5a3220', 'opacity=".88"')),
  /** A speech bubble; its tail, lower left, keeps its place when it stretches. */
  'bubble-speech': framed(180, 140, raised(shape(speechShape, creamFill, creamEdge))),
  /** Where the cat sits in a window, 34 units above the lower edge. */
  'window-stage': paint(256, 376, windowStage),
};

// Bars

const inset = relief({ depth: 4, light: '#a8623a 0.5', dark: '#ffffff 0.5' });
/** A paw print about 36 units wide: the mark of the house. */
export const pawPrint = (x: number, y: number, fill: string, scale = 1, turn = 0): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})" fill="${fill}">` +
  '<path d="M0 -3C7 -3 14 5 13 11C12 17 6 14 0 14C-6 14 -12 17 -13 11C-14 5 -7 -3 0 -3Z"/>' +
  '<ellipse cx="-14" cy="-3" rx="4.2" ry="5.6" transform="rotate(-28 -14 -3)"/><ellipse cx="-5.3" cy="-11" rx="4.4" ry="6" transform="rotate(-8 -5.3 -11)"/>' +
  '<ellipse cx="5.3" cy="-11" rx="4.4" ry="6" transform="rotate(8 5.3 -11)"/><ellipse cx="14" cy="-3" rx="4.2" ry="5.6" transform="rotate(28 14 -3)"/></g>';

const bars: Pictures = {
  'progress-track': framed(320, 40, raised(bar(0, 0, 320, 40, 20, colour.cream)) + bar(6, 6, 308, 28, 14, '#efcfae', inset)),
  /** Lies on the track, 6 units inside it. */
  'progress-fill': paint(308, 28, bar(0, 0, 308, 28, 14, down('#ffdc70', '#f9a83a')) + bar(10, 4, 288, 8, 4, '#fff', 'opacity=".5"')),
  /** Rides on the end of the fill. */
  'progress-cap': framed(52, 52, raised(disc(26, 26, 26, creamFill, creamEdge)) + pawPrint(26, 25, coralFill, 0.95)),
  'slider-track': paint(280, 24, bar(0, 0, 280, 24, 12, '#efcfae', inset)),
  'slider-knob': framed(60, 60, raised(disc(30, 30, 30, colour.cream)) + disc(30, 30, 24, coralFill, relief({ depth: 3 })) + pawPrint(30, 29, colour.cream, 0.8)),
};

// Rewards and signs

function starPicture(size: number, isLit: boolean): Picture {
  const middle = size / 2 + room;
  const [fill, rim, edge] = isLit
    ? [down('#ffe98c', '#ffc93c', '#fba52a'), '#e8871c', relief({ depth: size * 0.05, light: '#fffbe0 0.9', dark: '#d8700e 0.4' })]
    : [down('#ead8c6', '#dcc4ae'), '#c9ac92', relief({ depth: size * 0.04, light: '#a87850 0.35', dark: '#ffffff 0.4' })];
  const at = (radius: number): string => star(middle, middle + size * 0.03, radius, { waist: 0.6, soft: 0.34 });
  const shine = isLit ? gloss(middle - size * 0.13, middle - size * 0.13, size * 0.1, size * 0.05, { turn: -40, opacity: 0.95 }) : '';
  return paint(size + 2 * room, size + 2 * room, (isLit ? raised(shape(at(size * 0.56), rim)) : shape(at(size * 0.56), rim)) + shape(at(size * 0.49), fill, edge) + shine);
}

const bolt = 'M27 3C30 1 34 3 33 7L30 21H41C45 21 47 25 44 28L22 55C19 58 14 56 15 52L19 35H9C5 35 3 31 6 28Z';
const heart = 'M32 56C12 42 4 32 4 20C4 10 11 4 19 4C25 4 30 7 32 12C34 7 39 4 45 4C53 4 60 10 60 20C60 32 52 42 32 56Z';

const signs: Pictures = {
  'star-lit': starPicture(120, true),
  'star-unlit': starPicture(120, false),
  'star-small-lit': starPicture(44, true),
  'star-small-unlit': starPicture(44, false),
  lock: framed(
    64,
    72,
    raised(
      `<path d="M17 38V22A15 15 0 0 1 47 22V38" fill="none" stroke="${across('#d8cbc0', '#a89a90')}" stroke-width="9"/>` +
      bar(3, 28, 58, 43, 13, down(colour.goldLight, colour.gold), relief({ depth: 4, light: '#fff8d0 0.8', dark: '#c8660e 0.4' })),
    ) + shape('M32 41A7 7 0 0 1 36 53.500L37 60Q32 63 27 60L28 53.500A7 7 0 0 1 32 41Z', '#8f5218'),
  ),
  /** Says that a short film pays for this. */
  'video-badge': framed(
    56,
    44,
    raised(bar(0, 0, 56, 44, 13, colour.cream) + bar(4, 4, 48, 36, 10, down('#a98bf0', '#7a5bd6'))) + shape(rounded([[21, 11], [40, 22], [21, 33]], 0.22), colour.cream),
  ),
  power: framed(50, 58, raised(shape(bolt, down('#ffd75e', '#ff9a3d', '#f2675c'), relief({ depth: 3, light: '#fff6c8 0.9', dark: '#c23a2a 0.35' })))),
  heart: framed(64, 60, raised(shape(heart, coralFill, relief({ depth: 4 }))) + gloss(18, 18, 8, 5, { turn: -40, opacity: 0.9 })),
};

/** Path data of a four-pointed gleam. */
export const sparkle = (x: number, y: number, r: number): string =>
  `M${x} ${y - r}Q${x + r * 0.14} ${y - r * 0.14} ${x + r} ${y}Q${x + r * 0.14} ${y + r * 0.14} ${x} ${y + r}` +
  `Q${x - r * 0.14} ${y + r * 0.14} ${x - r} ${y}Q${x - r * 0.14} ${y - r * 0.14} ${x} ${y - r}Z`;

// Level cards

const cardHole = 'M29 13H217A16 16 0 0 1 233 29V147A16 16 0 0 1 217 163H29A16 16 0 0 1 13 147V29A16 16 0 0 1 29 13Z';
const cardRim = 'M30 0H216A30 30 0 0 1 246 30V236A30 30 0 0 1 216 266H30A30 30 0 0 1 0 236V30A30 30 0 0 1 30 0Z';

/** A cat in a moving box: the next levels are on their way. */
const comingSoon =
  bar(0, 0, 220, 150, 0, down('#d5efe6', '#f6f2d8')) +
  disc(110, 76, 92, glow('#ffffff 0.9', '#ffffff 0')) +
  place(cats['cat-curious']!, 36, 14, 0.35) +
  shape('M50 88L26 100L42 112L64 96ZM170 88L194 100L178 112L156 96Z', '#d99a62') +
  shape('M50 88H170L165 140Q164 144 160 144H60Q56 144 55 140Z', down('#f0bd85', '#d6935a'), relief({ depth: 3 })) +
  pawPrint(110, 118, '#b8733f', 0.8) +
  [[30, 40, 10], [188, 34, 12], [172, 62, 6], [46, 68, 6]].map(([x = 0, y = 0, size = 0]) => shape(sparkle(x, y, size), '#fff')).join('');

const cards: Pictures = {
  /**
   * Lies over its 220 × 150 picture, whose corners its hole rounds. From the card's upper left corner: the hole is at
   * (13, 13), the name strip at (13, 171) is 220 × 42, the three stars stand in the row below, at y 238.
   */
  card: framed(246, 266, raised(`<path fill-rule="evenodd" d="${cardRim}${cardHole}" fill="${creamFill}" ${creamEdge}/>`) + bar(13, 171, 220, 42, 21, '#ffe3c8')),
  'coming-soon': paint(220, 150, comingSoon),
};

// Particles: white ones take any tint

const white = '#fff';
const particles: Pictures = {
  sparkle: paint(64, 64, disc(32, 32, 20, glow('#ffffff 0.7', '#ffffff 0')) + shape(sparkle(32, 32, 31), white)),
  glow: paint(160, 160, disc(80, 80, 80, glow('#ffffff 0.95', '#ffffff 0.45', '#ffffff 0.12', '#ffffff 0')), 1),
  'heart-white': paint(64, 60, shape(heart, white)),
  'confetti-strip': paint(14, 26, bar(1, 1, 12, 24, 3, down('#ffffff', '#dcdcdc'))),
  'confetti-dot': paint(18, 18, disc(9, 9, 8, lit('#ffffff', '#dcdcdc'))),
  'confetti-curl': paint(40, 20, `<path d="M3 13C8 2 14 2 18 10S30 18 37 6" fill="none" stroke="${across('#ffffff', '#d4d4d4', '#ffffff')}" stroke-width="6" stroke-linecap="round"/>`),
  'confetti-star': paint(26, 26, shape(star(13, 14, 12), white)),
  dust: paint(96, 80, `<g ${relief({ depth: 7, light: '#ffffff 0.6', dark: '#c9b6a4 0.5' })}>` +
    `${[[30, 46, 24], [56, 34, 27], [70, 52, 20], [46, 56, 20]].map(([x = 0, y = 0, r = 0]) => disc(x, y, r, '#fbf3ea')).join('')}</g>`),
  bubble: paint(64, 64, disc(32, 32, 30, glow('#ffffff 0.05', '#ffffff 0.1', '#ffffff 0.75')) + gloss(21, 19, 9, 5.5, { turn: -42, opacity: 0.95 }) + disc(44, 46, 3.5, white, 'opacity=".7"')),
  drop: paint(32, 44, shape('M16 2C22 13 29 20 29 29A13 13 0 0 1 3 29C3 20 10 13 16 2Z', down('#cdf1ff', '#6cc8f2'),
    relief({ depth: 3, light: '#ffffff 0.9', dark: '#2a7fc0 0.4' })) + gloss(11, 27, 3, 5.5, { turn: 12, opacity: 0.9 })),
};

export const ui: Pictures = { ...buttons, ...panels, ...bars, ...signs, ...cards, ...particles };
