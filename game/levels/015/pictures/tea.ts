import { draw, emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, blob, down, gloss, inside, lit, paint, relief } from '../../../../art/style';

const china = relief({ depth: 4, light: '#ffffff 0.9', dark: '#a85a72 0.32' });
const soft = relief({ depth: 4, light: '#ffffff 0.75', dark: '#8a3a4e 0.3' });
const glaze = lit('#ffffff', '#fff4f5', '#f3d3da');
const gold = '#efb54a';

/** Five petals, as on the whole service. */
const bloom = (x: number, y: number, radius: number, hue = '#f794ab'): string =>
  many(range(5), (index) => {
    const angle = index * 1.2566 - 1.57;
    return oval(x + Math.cos(angle) * radius * 0.58, y + Math.sin(angle) * radius * 0.58, radius * 0.46, radius * 0.46, hue);
  }) + oval(x, y, radius * 0.24, radius * 0.24, '#ffe08a');
const twig = (x: number, y: number): string =>
  stroke(`M${x - 30} ${y + 12}Q${x} ${y + 16} ${x + 32} ${y - 10}`, 3, '#c98f7a') + bloom(x - 8, y + 8, 13) + bloom(x + 20, y - 4, 10, '#fbb4c4') + oval(x - 28, y + 8, 4, 4, '#f794ab');

// ---- the service

const potBody = 'M48 84C50 56 74 46 108 46C142 46 166 58 168 88C170 122 146 144 108 144C70 144 46 122 48 84Z';
/** Its spout ends 12 units from the left and 48 from above. */
const pot = paint(204, 156,
  `<g ${china}>${stroke('M160 68C204 52 206 118 158 118', 13, '#f6dbe1')}${shape('M58 118C34 112 30 88 24 66Q20 52 8 52Q6 44 16 40Q36 40 44 60Q50 76 62 80Z', across('#fff6f7', '#f6dbe1'))}` +
    `${shape('M78 140H138L144 150Q144 154 138 154H78Q72 154 72 150Z', '#f3d3da')}${shape(potBody, glaze)}</g>` +
    `<g ${china}>${shape('M70 50C74 32 90 26 108 26C126 26 142 32 146 50Q108 60 70 50Z', lit('#fff8f8', '#fbe3e7', '#f0c6cf'))}` +
    `${shape('M94 26L92 4L102 12H114L124 4L122 26Q108 32 94 26Z', lit('#ffd9a0', '#f6ad5c'))}</g>${oval(103, 19, 1.8, 2.2, '#5a2e1e')}${oval(113, 19, 1.8, 2.2, '#5a2e1e')}` +
    stroke('M70 50Q108 60 146 50', 3.5, gold) + stroke('M9 50Q10 43 18 42', 3.5, gold) + twig(106, 98) + gloss(70, 80, 7, 18, { turn: 18, opacity: 0.8 }));

/** Looked into from above: what is in it lies 24 units below its upper edge. */
const cup = paint(122, 86,
  `<g ${china}>${oval(56, 74, 52, 10, lit('#ffffff', '#f9dfe4', '#eebfca'))}${stroke('M90 34C118 24 120 58 86 58', 8, '#f6dbe1')}` +
    `${shape('M14 24C14 56 30 72 56 72C82 72 98 56 98 24Z', glaze)}${oval(56, 24, 42, 13, '#fff4f5')}</g>` +
    `${oval(56, 25, 38, 10, down('#d9a9b3', '#fffafa'))}${oval(56, 28.5, 20, 4.6, '#fff4f5')}${stroke('M38 29Q56 37 74 29', 1.6, '#e3bcc6')}` +
      `<ellipse cx="56" cy="24" rx="41" ry="12.5" fill="none" stroke="${gold}" stroke-width="3"/>${bloom(50, 53, 11)}${bloom(70, 50, 7, '#fbb4c4')}`);

const tea = paint(68, 18, oval(34, 9, 33, 8.5, lit('#f6b765', '#d98238', '#b5602a')) + oval(24, 6, 11, 2.4, '#ffe9c0', 'opacity=".8"'));

const sugar = paint(100, 96,
  `<g ${china}>${stroke('M14 52Q-2 58 16 70M86 52Q102 58 84 70', 7, '#f6dbe1')}${shape('M12 44C12 76 26 92 50 92C74 92 88 76 88 44Z', glaze)}` +
    `${bar(22, 20, 24, 22, 5, lit('#ffffff', '#e9e3ef'), 'transform="rotate(-10 34 31)"')}${bar(44, 14, 24, 24, 5, lit('#ffffff', '#e3dcec'), 'transform="rotate(14 56 26)"')}` +
    `${bar(34, 28, 26, 22, 5, lit('#ffffff', '#f1ecf5'))}</g><g ${china}>${shape('M8 42Q50 56 92 42V50Q50 66 8 50Z', '#fdeef0')}</g>${stroke('M9 44Q50 58 91 44', 3, gold)}${bloom(50, 74, 11)}`);

const jug = paint(92, 108,
  `<g ${china}>${stroke('M68 40C98 32 96 82 66 80', 8, '#f6dbe1')}${shape('M12 12Q6 14 18 30C22 46 10 58 12 76C14 96 28 104 44 104C62 104 76 94 76 76C76 58 64 48 68 18Q40 26 12 12Z', glaze)}</g>` +
    `${shape('M14 13Q40 4 67 18Q40 28 14 13Z', '#ffffff')}${stroke('M12 12Q40 26 68 18', 3, gold)}${bloom(42, 72, 14)}${bloom(60, 56, 7, '#fbb4c4')}`);

const stand = paint(204, 84,
  `<g ${china}>${shape('M88 26H116L120 62Q140 70 142 80H62Q64 70 84 62Z', across('#fff6f7', '#f6dbe1', '#eec3cd'))}${oval(102, 22, 98, 18, lit('#ffffff', '#fdeaed', '#f0c6cf'))}</g>` +
    `${oval(102, 19, 84, 12, '#fff9f9')}<ellipse cx="102" cy="21" rx="96" ry="17" fill="none" stroke="${gold}" stroke-width="3"/>`);

const plate = paint(216, 50,
  `<g ${china}>${oval(108, 26, 104, 21, lit('#ffffff', '#eef6f8', '#c6dde4'))}</g>${oval(108, 23, 78, 12, '#fbfeff')}` +
    `<ellipse cx="108" cy="25" rx="102" ry="19.5" fill="none" stroke="#7fc4cf" stroke-width="3"/>` +
    many([18, 198], (x) => oval(x, 26, 5, 3, '#7fc4cf')));

// ---- pastry

const macaron = (x: number, y: number, light: string, dark: string): string =>
  `<g ${soft}>${bar(x - 24, y + 1, 48, 14, 7, lit(light, dark))}` +
    `${shape(`M${x - 24} ${y - 4}Q${x - 24} ${y - 20} ${x} ${y - 20}T${x + 24} ${y - 4}Q${x + 24} ${y - 1} ${x + 20} ${y - 1}H${x - 20}Q${x - 24} ${y - 1} ${x - 24} ${y - 4}Z`,
    lit(light, dark))}</g>${bar(x - 22, y - 3, 44, 7, 3.5, '#fffaf0')}`;
const macarons = paint(160, 118,
  macaron(28, 100, '#ffc4d0', '#f0849c') + macaron(80, 100, '#d2eebc', '#93c97a') + macaron(132, 100, '#e2d2fa', '#b294e2') +
    macaron(54, 64, '#ffe9a8', '#f3bf4e') + macaron(106, 64, '#ffc4d0', '#f0849c') + macaron(80, 28, '#c4e9f3', '#74bfd6'));

const bunny = (x: number, blush: string): string =>
  `<g ${soft}>${oval(x - 11, 17, 7, 14, '#ffffff', `transform="rotate(-10 ${x - 11} 17)"`)}${oval(x + 11, 17, 7, 14, '#ffffff', `transform="rotate(10 ${x + 11} 17)"`)}` +
  `${shape(blob([[x - 29, 50], [x - 22, 30], [x, 22], [x + 22, 30], [x + 29, 50], [x + 18, 64], [x - 18, 64]]), lit('#ffffff', '#fff8f4', '#f0dcd6'))}</g>` +
  `${oval(x - 9, 43, 2.6, 3.4, '#5a2e1e')}${oval(x + 9, 43, 2.6, 3.4, '#5a2e1e')}${oval(x, 48, 2.6, 1.8, '#f0849c')}${oval(x - 17, 50, 5, 3, blush)}${oval(x + 17, 50, 5, 3, blush)}`;
const mochi = paint(184, 70, bunny(32, '#ffc4d0') + bunny(152, '#ffc4d0') + bunny(92, '#ffc4d0'));

const drips = 'M8 40C8 18 40 10 76 10S144 18 144 40V58Q140 70 132 58Q126 50 120 62Q114 84 106 64Q98 52 92 62Q84 76 76 62Q68 52 62 66Q54 84 46 64Q40 52 32 62Q24 76 18 60Q12 66 8 54Z';
const cake = (sponge: readonly [string, string], icing: readonly [string, string], dot: string): Picture =>
  paint(152, 124,
    `<g ${soft}>${shape('M10 38H142V102Q142 120 76 120T10 102Z', across(sponge[0], sponge[1]))}</g>${inside('M10 38H142V102Q142 120 76 120T10 102Z', stroke('M4 84Q76 104 148 84', 9, '#fffaf0'))}` +
      `<g ${soft}>${shape(drips, lit(icing[0], icing[1]))}</g>${many(range(6), (index) => `<g ${soft}>` +
        `${oval(24 + index * 21, 22 - Math.sin((index / 5) * Math.PI) * 9, 10, 8, lit('#ffffff', dot))}</g>`)}`);

/** For the top of a cake. */
const blossom = draw(72, 72, place(emoji('cherry-blossom', 72), 0, 0));

/** Each has an empty place on the table. */
export const laid: Pictures = {
  stand, macarons, plate, mochi, pot, cup, sugar, jug,
  roseCake: cake(['#ffe6b8', '#f3c27e'], ['#ffd3dc', '#f58fa8'], '#ffc4d0'),
  cocoaCake: cake(['#c98f62', '#a0663e'], ['#a86a4a', '#6b3a26'], '#ffe6c4'),
  cupcake: emoji('cupcake', 92),
  doughnut: emoji('doughnut', 88),
  croissant: emoji('croissant', 96),
};
export const decoration: Pictures = { blossom };
export const drink: Pictures = { tea };
