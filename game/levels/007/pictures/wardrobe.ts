import type { Pictures } from '../../../../art/picture';
import { across, colour, down, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { basketPictures } from '../../../gameform/storage/furniture';

/* The wardrobe with its sliding panel, and the corner where the laundry waits. */

const body = relief({ depth: 5, light: '#ffffff 0.85', dark: '#a8642e 0.3' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.75', dark: '#8a4a1e 0.35' });
const cream = down('#fffaf0', '#ffeeda');
const back = down('#f7dcc2', '#fdebd8');
const wood = down('#fbd6a8', colour.woodLight, '#e2a670');
const rose = gradient(['#ffdcd0', '#ffc2b2'], { to: [0.3, 1] });
const dark = '#8a4a1e';

const bay = (x: number, y: number, width: number, height: number): string =>
  bar(x, y, width, height, 12, back) + bar(x, y, width, 44, 12, down(`${dark} 0.24`, `${dark} 0`));
const board = (x: number, y: number, width: number): string =>
  `<rect x="${x + 4}" y="${y + 12}" width="${width - 8}" height="20" fill="${down(`${dark} 0.26`, `${dark} 0`)}"/><g ${thin}>${bar(x - 4, y, width + 8, 16, 7, wood)}</g>`;
const knob = (x: number, y: number): string => `<g ${thin}>${oval(x, y, 10, 10, lit('#fff3b8', colour.goldLight, colour.goldDark))}</g>`;
const drawer = (x: number, width: number): string => `<g ${body}>${bar(x, 488, width, 80, 14, rose)}</g>${knob(x + width / 2, 526)}`;

/** Its boards: the left side has one below the clothes, at 314, the right side two, at 148 and 314; both end at 460. */
const wardrobe = paint(940, 610,
  `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${shape('M60 570H110L100 604H70ZM830 570H880L870 604H840Z', colour.wood)}${bar(8, 6, 924, 578, 28, cream)}</g></g>` +
    `${bay(28, 24, 436, 436)}${bay(478, 24, 434, 436)}` +
    `<g ${softShadow({ y: 6, soft: 4 })}><g ${thin}>${bar(28, 44, 436, 13, 6, lit('#fff3b8', colour.goldLight, colour.goldDark))}</g></g>` +
    `${board(28, 314, 436)}${board(478, 148, 434)}${board(478, 314, 434)}${board(28, 460, 436)}${board(478, 460, 434)}` +
    `<g ${body}>${bar(698, 334, 212, 122, 12, rose)}</g>${knob(804, 395)}${drawer(30, 290)}${drawer(328, 284)}${drawer(620, 290)}`, 1.6);

/** Slides to either side; the arrows say so. */
const panel = paint(222, 146,
  `<g ${softShadow({ y: 4, soft: 5 })}><g ${body}>${bar(6, 4, 210, 134, 14, gradient(['#c6efe7', '#8fd3cb'], { to: [0.4, 1] }))}</g></g>${bar(24, 22, 174, 98, 10, '#ffffff', 'opacity=".3"')}` +
    `<g ${thin}>${oval(111, 71, 24, 24, down('#2f8f98', '#5cc0c0'))}</g>${stroke('M60 56L44 71L60 86M162 56L178 71L162 86', 9, '#ffffff')}`);

/** A folding screen: what comes out of the laundry is held up against it. */
const leaf = (x: number, tilt: number): string => {
  const cloth = `M${x + 11} ${28 + tilt}Q${x + 52} ${tilt + 6} ${x + 93} ${28 - tilt}V500H${x + 11}Z`;
  const dots = many(range(22), (index) => oval(x + 26 + (index % 2) * 52, 50 + Math.floor(index / 2) * 44, 7, 6, '#dcc8f2', 'opacity=".7"'));
  return `<g ${body}>${shape(`M${x} ${14 + tilt}Q${x + 52} ${tilt - 8} ${x + 104} ${14 - tilt}V${536 - tilt}H${x}Z`, wood)}</g>` +
    `${inside(cloth, bar(x, 0, 104, 536, 0, down('#fbf3ff', '#efe2fb')) + dots)}`;
};
const screen = paint(344, 552, `<g ${softShadow({ y: 6, soft: 7 })}>${leaf(14, 5)}${leaf(120, -5)}${leaf(226, 5)}</g>`, 1);

/** What peeps out of the basket. */
const laundry = paint(232, 96,
  `<g ${body}>${shape('M20 92C4 60 30 30 66 40C70 8 120 -2 140 28C170 10 214 30 210 62C214 76 212 86 206 92Z', gradient(['#ffb3c4', '#f2809a'], { to: [0.5, 1] }))}</g>` +
    `<g ${thin}>${shape('M62 92C50 62 78 44 100 58C118 34 160 46 158 76L160 92Z', gradient(['#b5ecff', '#6cc3ee'], { to: [0.5, 1] }))}</g>` +
    `<g ${thin}>${shape('M140 92C136 66 168 52 188 68C200 76 202 86 202 92Z', gradient(['#ffe9a6', '#f9c252'], { to: [0.5, 1] }))}</g>` +
    stroke('M42 88C34 70 44 56 60 54M84 90C82 78 88 70 98 68M128 40C138 44 142 52 140 60', 4, '#ffffff', 'opacity=".55"'));

/** For earrings: a cat with long arms. */
const stand = paint(150, 128,
  `<g ${softShadow({ y: 4, soft: 3 })}><g ${thin}>${shape('M44 112Q75 96 106 112V120H44Z', across('#ffe9a6', '#f7c24a', '#c98a2b'))}` +
  `${bar(71, 30, 8, 84, 4, across('#ffe9a6', '#f7c24a', '#c98a2b'))}${stroke('M22 34Q75 22 128 34', 8, '#f7c24a')}` +
  `${shape('M58 24L60 4L69 12H81L90 4L92 24Q90 36 75 36T58 24Z', colour.goldLight)}</g></g>` +
    `${oval(68, 22, 2, 2.6, '#8a5226')}${oval(82, 22, 2, 2.6, '#8a5226')}`);

export const bedroom: Pictures = { wardrobe, panel, screen, ...basketPictures, laundry, stand };
