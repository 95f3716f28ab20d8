import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import { place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, down, gradient, groundShadow, inside, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import { NEAR, pile, sizes } from '../sizes';

const soft = (depth: number): string => relief({ depth, light: '#ffffff 0.55', dark: '#1f5a66 0.4' });
const cloth = gradient(['#b4ebe2', '#74cdc6', '#48a6a8'], { to: [0.4, 1] });
const deep = down('#7fd3cb', '#4aa9ab', '#34898f');
const [width, height] = sizes.sofa;

/** A cushion with corners that are full of down. */
const cushion = (x: number, y: number, w: number, h: number, fill: string): string =>
  `<g ${soft(7)}>${shape(`M${x + 26} ${y + 6}Q${x + w / 2} ${y - 8} ${x + w - 26} ${y + 6}Q${x + w + 2} ${y + 4} ${x + w} ${y + 30}Q${x + w + 8} ${y + h / 2} ${x + w} ${y + h - 28}` +
    `Q${x + w + 2} ${y + h + 2} ${x + w - 28} ${y + h - 2}Q${x + w / 2} ${y + h + 6} ${x + 28} ${y + h - 2}Q${x - 2} ${y + h + 2} ${x} ${y + h - 28}Q${x - 8} ${y + h / 2} ${x} ${y + 30}Q` +
      `${x - 2} ${y + 4} ${x + 26} ${y + 6}Z`, fill)}</g>`;
const button = (x: number, y: number): string => `` +
  `${stroke(`M${x - 20} ${y - 15}Q${x} ${y} ${x + 20} ${y - 15}M${x - 18} ${y + 17}Q${x} ${y + 2} ${x + 18} ${y + 17}`, 4, '#2f7f86', 'opacity=".35"')}` +
  `${oval(x, y, 7, 7, lit('#d9f6f0', '#62b9b6', '#2f7f86'))}`;
const arm = `<g ${soft(8)}>${shape('M-416 168C-420 120 -376 102 -340 112C-312 120 -304 146 -304 172V352Q-304 366 -320 366H-396Q-412 366 -412 350Z', cloth)}</g>` +
  `${oval(-361, 160, 38, 36, '#8fdbd2')}<circle cx="-361" cy="160" r="24" fill="none" stroke="#2f7f86" stroke-width="4" opacity=".3"/>`;
const body = `<g transform="translate(420 0)">${both(bar(-372, 352, 38, 46, 10, down('#d9955f', '#a9633c')))}</g>` +
  `<g ${soft(8)}>${shape('M86 80Q88 22 150 20Q420 4 690 20Q752 22 754 80V330H86Z', deep)}</g>${many([0, 1, 2], (index) => cushion(104 + index * 212, 42, 208, 186, cloth))}` +
  `${many([0, 1, 2], (index) => button(208 + index * 212, 122))}<g ${soft(6)}>${bar(96, 296, 648, 72, 18, deep)}</g>${many([0, 1, 2], (index) => cushion(104 + index * 212, 222, 208, 94, cloth))}` +
  `<g transform="translate(420 0)">${both(arm)}</g>`;
const sofa = paint(width, height, groundShadow(420, 388, 410, 22, 0.3) + body, 1);

// ---- what belongs on it

const [pillowWidth, pillowHeight] = sizes.pillow;
const puffy: readonly Point[] = [[14, 16], [85, 24], [156, 14], [148, 78], [158, 142], [85, 133], [12, 142], [22, 78]];
const square = (fill: string, pattern: string): Picture => paint(pillowWidth, pillowHeight,
  `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#8a3a4a 0.3' })}>${shape(blob(puffy), fill)}${inside(blob(puffy), pattern)}</g></g>`, 1.4);
const round = (fill: string, pattern: string): Picture => paint(pillowWidth, pillowHeight,
  `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#8a3a4a 0.3' })}>${oval(85, 77, 74, 70, fill)}${pattern}</g></g>`, 1.4);
const face = `${shape('M40 34L30 2Q30 -4 38 -2L74 20ZM130 34L140 2Q140 -4 132 -2L96 20Z', '#fff1d8')}`;
const pillows: Pictures = {
  pillow1: square(gradient(['#ffb3a2', '#f2675c']), many(range(20), (index) => oval(26 + (index % 5) * 30, 22 + Math.floor(index / 5) * 36 + (index % 2) * 14, 7, 7, '#fff7ea', 'opacity=".9"'))),
  pillow2: round(gradient(['#ffeaa6', '#fbbf3f']), `${many(range(10), (index) => `<g transform="rotate(${index * 36} 85 77)">${stroke('M85 62V20', 5, '#fff7ea', 'opacity=".75"')}</g>`)}` +
    `${oval(85, 77, 12, 12, '#f2675c')}`),
  pillow3: paint(pillowWidth, pillowHeight, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 7, light: '#ffffff 0.8', dark: '#8a5a3a 0.3' })}><g transform="translate(0 8)">` +
    `${face}</g>${oval(85, 86, 76, 62, '#fff1d8')}</g></g>` +
    `${stroke('M46 82Q56 70 66 82M104 82Q114 70 124 82M73 100Q79 108 85 100Q91 108 97 100', 6, '#7a4a2a')}${oval(42, 102, 12, 7, '#ffab9c', 'opacity=".8"')}` +
      `${oval(128, 102, 12, 7, '#ffab9c', 'opacity=".8"')}`, 1.4),
  pillow4: round(gradient(['#e0cbff', '#a684dd']), `` +
    `${many(range(8), (index) => `<g transform="rotate(${index * 45} 85 77)">${stroke('M85 70Q92 44 85 12', 4, '#7a5ab8', 'opacity=".4"')}</g>`)}${oval(85, 77, 9, 9, '#fff7ea')}`),
  pillow5: square(gradient(['#cfeaff', '#7fb8ee']), many([-10, 30, 70, 110, 150], (x) => bar(x, -10, 20, 180, 0, '#ffffff', 'opacity=".75" transform="rotate(12 85 78)"'))),
};

const knit = (y: number): string => many(range(9), (index) => stroke(`M${22 + index * 16} ${y}l7 9l7 -9`, 5, '#ffd9c9', 'opacity=".9"'));
const blanket = paint(...sizes.blanket, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#8a3a4a 0.35' })}>` +
  `${shape('M16 34Q20 8 60 10Q110 4 150 18Q160 60 156 110L160 200Q84 214 10 200Q20 120 16 34Z', gradient(['#ff9d8a', '#f2675c', '#d94f55'], { to: [0.5, 1] }))}</g>` +
  `${many([38, 66, 94, 122, 150, 178], knit)}${many(range(12), (index) => stroke(`M${16 + index * 12.5} 204V222`, 5, '#ffd9c9'))}</g>`, 1);

// ---- what has gathered there

const all = paint(...sizes.pile, many(pile, ([x, y], index) => place(pillows[`pillow${index + 1}`]!,
  sizes.pile[0] / 2 + x - (pillowWidth * NEAR) / 2, sizes.pile[1] / 2 - y - (pillowHeight * NEAR) / 2, NEAR)));
const grubby = { kind: 'grease', colour: '#a5793f' } as const;
const sticky = { kind: 'splashes', colour: '#8a4a5a' } as const;
/** Drawn small: nobody looks at dirt so closely. */
const soiled = (name: string, thing: Picture, seed: number): Pictures => {
  const small = resize(thing, 0.6);
  return {
    [`${name}Stains`]: over(small, { ...grubby, covers: 0.2, seed, size: 0.7 }, { ...sticky, covers: 0.08, seed: seed + 2, size: 0.7 }),
    [`${name}Dust`]: over(small, { kind: 'dust', colour: '#a89684', covers: 0.32, seed: seed + 4, size: 0.7 }, { kind: 'crumbs', covers: 0.08, seed, size: 0.6 }),
    [`${name}Foam`]: coat(small, 'foam', { seed, size: 0.62, density: 0.42 }),
    [`${name}Suds`]: coat(small, 'foam', { seed: seed + 1, colour: '#cdb8a0', size: 0.45, density: 0.42 }),
  };
};

const tearShape = 'M14 40L44 28L56 10L74 32L104 22L138 36L112 50L124 74L90 62L70 86L60 62L26 72L38 52Z';
const tear = paint(...sizes.tear, `${shape(tearShape, '#2f6f78')}` +
  `${many([[46, 46, 15], [72, 54, 17], [96, 44, 14]], ([x, y, r]) => `<g ${relief({ depth: 3 })}>${oval(x!, y!, r!, r! * 0.9, '#fff7ea')}</g>`)}` +
  `${stroke('M22 38L8 30M56 14L54 2M136 36L148 30M122 72L132 84M26 70L14 80', 3.5, '#d9f6f0')}`, 1);
const filler = paint(...sizes.tear, `<g ${relief({ depth: 4 })}>${shape('M6 44C10 18 40 6 74 12C112 4 142 18 144 44C146 70 118 92 80 88C40 94 6 76 6 44Z', '#f6ead6')}</g>` +
  `${stroke('M30 40Q70 28 116 42M36 60Q76 50 112 62', 5, '#ffffff', 'opacity=".8"')}`, 1);

export const sofaPictures: Pictures = {
  sofa, blanket, tear, filler, ...pillows,
  // Nobody sees what would lie on its shadow, and nobody has to clean that.
  ...soiled('sofa', paint(width, height, body), 3),
  ...soiled('pile', all, 8),
  pillowDirt: over(pillows['pillow1']!, { ...grubby, covers: 0.3, seed: 4, size: 0.4 }),
};
