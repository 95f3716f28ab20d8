import type { Picture, Pictures } from '../../../../art/picture';
import { across, blob, down, gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';

const volume = relief({ depth: 5, light: '#ffffff 0.7', dark: '#7a2a4a 0.3' });
const wood = across('#d9a264', '#fbd9a8', '#e9b87c');
const stick = (x: number, from = 96, to = 148): string => `<g ${relief({ depth: 2 })}>${bar(x - 8, from, 16, to - from, 7, wood)}</g>`;

/** Frozen on a stick, 150 units long. */
const pop = (width: number, sticks: readonly number[], markup: string): Picture => paint(width, 150, many(sticks, (x) => stick(x)) + markup);

const rocketShape = 'M12 112V50C12 30 24 10 38 3C52 10 64 30 64 50V112Q64 118 58 118H18Q12 118 12 112Z';
const rocket = pop(76, [38],
  `<g ${volume}>${shape(rocketShape, '#ffffff')}${inside(rocketShape, bar(0, 0, 76, 44, 0, lit('#ff9a8a', '#f0504e')) + bar(0, 80, 76, 40, 0, down('#6cc0f7', '#3c86e0')))}</g>` +
  stroke('M28 30V108M48 30V108', 5, '#ffffff', 'opacity=".4"') + gloss(22, 56, 4, 18, { turn: 4 }));

const melonShape = 'M50 6C56 6 59 10 62 16L96 92Q99 102 90 106Q50 120 10 106Q1 102 4 92L38 16C41 10 44 6 50 6Z';
const melon = pop(100, [50],
  `<g ${volume}>${shape(melonShape, down('#ff8a86', '#f04a5a'))}${inside(melonShape, stroke('M-4 92Q50 116 104 92', 14, '#fbfff0') + stroke('M-4 104Q50 128 104 104', 18, '#4fb45a'))}</g>` +
  many([[50, 36], [38, 60], [61, 62], [28, 82], [50, 84], [72, 82]], ([x, y]) => oval(x!, y!, 3.4, 5.4, '#5a2034')) + gloss(38, 34, 3.5, 12, { turn: 22 }));

const twinShape = 'M8 30C8 10 20 4 30 4C40 4 47 9 50 16C53 9 60 4 70 4C80 4 92 10 92 30V108Q92 116 84 116H16Q8 116 8 108Z';
const twin = pop(100, [29, 71],
  `<g ${volume}>${shape(twinShape, gradient(['#d8f58a', '#a6dc4c', '#6fb93a'], { to: [0.5, 1] }))}</g>` +
  `${stroke('M50 20V114', 5, '#4f8f2a', 'opacity=".5"')}${stroke('M22 24V96M78 24V96', 5, '#f6ffd8', 'opacity=".6"')}${gloss(18, 36, 4, 14, { turn: 4 })}`);

const pawShape = blob([[50, 40], [68, 12], [82, 14], [88, 34], [94, 54], [92, 82], [72, 110], [50, 116], [28, 110], [8, 82], [6, 54], [12, 34], [18, 14], [32, 12]]);
const bean = lit('#ffc9d2', '#ff8fa6', '#ee6484');
const pawPop = pop(100, [50],
  `<g ${volume}>${shape(pawShape, down('#ffffff', '#fff0f4'))}</g><g ${relief({ depth: 2.5 })}>${shape('M50 62C62 62 74 78 74 88C74 98 62 98 50 94C38 98 26 98 26 88C26 78 38 62 50 62Z', bean)}` +
  `${many([[22, 56], [40, 40], [60, 40], [78, 56]], ([x, y]) => oval(x!, y!, 8, 10, bean))}</g>`);

const barShape = 'M10 24C10 10 20 4 30 4H44C46 14 54 20 62 18C62 26 68 32 76 32V108Q76 116 68 116H18Q10 116 10 108Z';
const bitten = pop(84, [43],
  `<g ${volume}>${shape(barShape, gradient(['#a8683e', '#6f3d22', '#4f2814'], { to: [1, 1] }))}</g>` +
  `${shape('M36 4H44C46 14 54 20 62 18C62 26 68 32 76 32V46C62 46 58 38 54 34C44 32 38 22 36 4Z', '#fff3d9')}` +
  many([[22, 40, 20], [40, 56, -30], [60, 66, 10], [26, 74, 60], [46, 86, 0], [64, 98, 40], [24, 102, -20]], ([x, y, turn]) =>
    oval(x!, y!, 6, 3.6, '#e6b070', `transform="rotate(${turn} ${x} ${y})"`)) + gloss(18, 34, 3, 12, { turn: 4, opacity: 0.6 }));

const heartShape = 'M50 118C20 92 4 70 4 42C4 18 20 6 34 6C42 6 48 12 50 20C52 12 58 6 66 6C80 6 96 18 96 42C96 70 80 92 50 118Z';
const heart = pop(100, [50],
  `<g ${volume}>${shape(heartShape, lit('#ffc0de', '#fb7ab4', '#dc4a90'))}</g>` +
  `${inside(heartShape, stroke('M0 44Q14 34 24 48T48 48T72 48T100 44', 9, '#fff6fb') + stroke('M6 70Q20 60 32 72T56 72T80 70', 7, '#fff6fb', 'opacity=".85"'))}${gloss(24, 26, 6, 10, { turn: 40 })}`);

export const pops: Pictures = { rocket, melon, twin, pawPop, bitten, heart };
