import { place, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, glow, paint, relief, softShadow, star } from '../../../../art/style';

const [width, height] = [1700, 750];

const planks = many(range(7), (index) => `<rect y="${index * 110 - 10}" width="${width}" height="108" fill="${index % 2 ? '#f2d8b8' : '#f5dfc2'}"/>` +
  many(range(4), (board) => `<rect x="${board * 470 + (index * 173) % 400}" y="${index * 110 - 10}" width="3" height="108" fill="#dcb98f" opacity=".5"/>`));

const paw = (x: number, y: number, turn: number): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn})" fill="#ffffff" opacity=".26">${shape('M0 -6C18 -6 30 14 24 26C18 36 8 30 0 30S-18 36 -24 26C-30 14 -18 -6 0 -6Z', '#ffffff')}` +
  `${oval(-30, -10, 9, 13, '#ffffff')}${oval(-11, -26, 9, 14, '#ffffff')}${oval(11, -26, 9, 14, '#ffffff')}${oval(30, -10, 9, 13, '#ffffff')}</g>`;

/** The floor of a playroom. */
const playroom = paint(width, height, planks + oval(850, 340, 900, 460, glow('#ffffff 0.45', '#ffffff 0.15', '#ffffff 0')), 1);

/** All that one plays with stands out from its green. It comes from beyond the upper edge of any screen. */
const mat = paint(
  1000,
  770,
  `<g ${softShadow({ y: 8, soft: 9, opacity: 0.2 })}>${bar(22, -80, 956, 824, 70, '#fff3e0')}</g>` + bar(40, -80, 920, 806, 56, down('#a9d9cd', '#8fc9c0')) +
    many([[120, 218, -14], [890, 248, 16], [150, 628, 12], [855, 636, -18], [500, 188, 4], [500, 688, -6], [310, 428, 20], [690, 428, -12], [260, 60, -8], [740, 52, 10]] as const, ([x, y, turn]) =>
      paw(x, y, turn)) +
    bar(58, -80, 884, 788, 42, 'none', 'stroke="#ffffff" stroke-width="5" stroke-dasharray="18 16" stroke-linecap="round" opacity=".55"'),
  1,
);

const [barWidth, barHeight] = [300, 124];
/** A wooden rack; its middle stretches. */
const rack = paint(
  barWidth,
  barHeight,
  `<g ${softShadow({ y: 6, soft: 5, opacity: 0.35 })}><g ${relief({ depth: 5, light: '#fff0d2 0.9', dark: '#7a4320 0.45' })}>` +
    `${bar(8, 6, barWidth - 16, barHeight - 18, 34, down('#e9b47c', '#cf8f58'))}</g></g>` +
    bar(20, 16, barWidth - 40, barHeight - 40, 24, down('#9a6238', '#b3774a'), relief({ depth: 4, light: '#4f2a12 0.5', dark: '#ffdcae 0.4' })),
);

/** An empty place in the rack. */
const slot = paint(84, 84, bar(2, 2, 80, 80, 20, '#6e4022', 'opacity=".28"'), 1);

/** The place that is still locked. */
const more = paint(
  92, 92,
  `<g ${softShadow({ y: 3, soft: 2, opacity: 0.3 })}>${bar(6, 4, 80, 80, 22, down('#ffe2a3', '#f8c35c'), relief({ depth: 3, light: '#ffffff 0.8', dark: '#b0702a 0.4' }))}</g>` +
    bar(26, 38, 40, 12, 6, '#ffffff') + bar(40, 24, 12, 40, 6, '#ffffff'),
);

const coral = '#f77f69';
const band = (d: string, wide = 8): string => stroke(d, wide, coral);
const signs = {
  undo: band('M20 23H38A14 14 0 0 1 38 51H22') + shape('M25 8Q27 6 27 10V36Q27 40 24 38L8 25Q6 23 8 21Z', coral),
  shuffle: band('M8 19H15C28 19 32 45 46 45H47M8 45H15C20 45 23 42 26 38M35 26C38 22 41 19 46 19H47') +
    shape('M45 7Q45 4 48 6L60 17Q62 19 60 21L48 32Q45 34 45 31ZM45 33Q45 30 48 32L60 43Q62 45 60 47L48 58Q45 60 45 57Z', coral),
  room: bar(6, 44, 52, 14, 7, coral) + bar(27.5, 20, 9, 20, 4, coral) + shape('M32 3Q34 3 36 6L47 19Q49 23 45 23H19Q15 23 17 19L28 6Q30 3 32 3Z', coral),
  magnet: stroke('M16 50V28A16 16 0 0 1 48 28V50', 15, coral) + bar(8.5, 43, 15, 15, 2, '#8f86a3') + bar(40.500, 43, 15, 15, 2, '#8f86a3'),
} as const;
const volume = relief({ depth: 2, light: '#ffffff 0.4', dark: '#a82a2a 0.25' });
const sign = (drawing: string) => paint(64, 64, `<g ${volume}>${drawing}</g>`);
const inArms = (drawing: string) =>
  paint(170, 170, `<g ${softShadow({ y: 3, soft: 3, opacity: 0.3 })}>${oval(85, 85, 76, 76, down('#fffdf6', '#fff0d9'), relief({ depth: 4 }))}</g><g transform="translate(37 37) scale(1.5)">` +
    `<g ${volume}>${drawing}</g></g>`);

/** One is left. */
const once = paint(40, 40, `<g ${softShadow({ y: 2, soft: 1, opacity: 0.3 })}>${oval(20, 19, 17, 17, down('#63c7c2', '#2f9aa0'))}</g>${shape('M15 13L22 9V29H17.500V15L14 16.500Z', '#ffffff')}`);

const petal = (light: string, dark: string): string =>
  shape('M60 60C38 46 40 14 62 6C86 14 80 44 60 60Z', light) + shape('M60 60C60 40 62 20 62 6C86 14 80 44 60 60Z', dark);
/** A paper flower that turns in the wind. */
const flower = paint(
  120, 120,
  `<g ${softShadow({ y: 3, soft: 3, opacity: 0.25 })}>` +
    many(range(6), (index) => `<g transform="rotate(${index * 60} 60 60)">${index % 2 ? petal('#ffb3a6', '#f9968a') : petal('#ffd98a', '#f8c25e')}</g>`) +
    `</g>${oval(60, 60, 13, 13, '#fff8e8', relief({ depth: 3 }))}${shape(star(60, 60, 7), '#f2a04a')}`,
  1.5,
);

/** … on a stick, in a pot. */
const flowerPot = paint(
  64, 96,
  `${bar(29, 6, 6, 60, 3, down('#d9a066', '#b8763e'))}<g ${softShadow({ y: 4, soft: 3, opacity: 0.3 })}>` +
    `${shape('M12 56H52L47 84Q46 88 42 88H22Q18 88 17 84Z', down('#6fcfc6', '#3ba59f'), relief({ depth: 3 }))}${bar(8, 48, 48, 13, 6, down('#8fe0d8', '#57bdb5'))}</g>`,
  1.5,
);

export const roomPictures: Pictures = {
  playroom, mat, rack, slot, more, once, flower, flowerPot,
  ...Object.fromEntries(Object.entries(signs).flatMap(([name, drawing]) => [[`icon-${name}`, sign(drawing)], [`held-${name}`, inArms(drawing)]])),
  'held-rack': paint(170, 170, place(rack, 0, 50, 170 / 300)),
};
