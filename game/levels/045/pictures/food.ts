import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { down, gloss, gradient, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { many, oval, range, shape, stroke } from '../../../../art/shapes';
import { turned } from '../../../gameform/storage/turned';

const soft = relief({ depth: 4 });
const fine = relief({ depth: 2 });

/** Points around a middle, the first one above it. */
const around = (count: number, x: number, y: number, radius: number, turn = 0): Point[] =>
  range(count).map((index) => {
    const angle = ((index + turn) / count) * Math.PI * 2 - Math.PI / 2;
    return [x + Math.cos(angle) * radius, y + Math.sin(angle) * radius];
  });

/** A round slice of a citrus fruit. */
const citrus = (x: number, y: number, radius: number, [peel, pith, flesh]: readonly [string, string, string]): string =>
  `<g ${fine}>${oval(x, y, radius, radius, peel)}</g>${oval(x, y, radius * 0.86, radius * 0.86, pith)}` +
  many(around(8, x, y, radius * 0.46), (_, index) =>
    `<path d="M0 ${-radius * 0.12}L${radius * 0.25} ${-radius * 0.66}Q0 ${-radius * 0.9} ${-radius * 0.25} ${-radius * 0.66}` +
    `Z" fill="${flesh}" transform="translate(${x} ${y}) rotate(${index * 45})"/>`);

// ---- meat

const LAMB = ['#ffd9d3', '#f59a97', '#d65f68'] as const;
const lambRoll = (x: number, y: number): string =>
  `<g ${soft}>${oval(x, y, 25, 24, gradient([...LAMB], { to: [1, 1] }))}</g>` +
  `${stroke(`M${x + 18} ${y + 4}C${x + 17} ${y - 19} ${x - 17} ${y - 19} ${x - 17} ${y + 1}` +
    `C${x - 17} ${y + 17} ${x + 9} ${y + 16} ${x + 9} ${y + 1}C${x + 9} ${y - 10} ${x - 8} ${y - 9} ${x - 7} ${y + 1}C${x - 6} ${y + 6} ${x} ${y + 6} ${x + 1} ${y + 2}`, 4.5, '#fff3ee')}`;
const lambRolls = paint(104, 96, lambRoll(28, 68) + lambRoll(76, 68) + lambRoll(52, 28));

const onions = (y: number): string => many([-10, -3, 4, 11], (dy, index) =>
  stroke(`M3 ${y + dy}Q14 ${y + dy - 3 + (index % 2) * 6} 30 ${y + dy * 0.8}M74 ${y + dy * 0.8}Q92 ${y + dy + 3 - (index % 2) * 6} 105 ${y + dy * 1.2}`, 6, index % 2 ? '#8fd069' : '#4fa552'));
const beefRoll = (y: number): string =>
  `${onions(y)}<g ${soft}>${shape(`M24 ${y - 21}H84Q93 ${y} 84 ${y + 21}H24Q15 ${y} 24 ${y - 21}Z`, down('#e2636a', '#b8323f', '#8c1f30'))}</g>` +
  `${stroke(`M30 ${y - 15}Q44 ${y} 36 ${y + 17}M50 ${y - 17}Q64 ${y} 56 ${y + 17}M70 ${y - 16}Q82 ${y} 76 ${y + 15}`, 4, '#ffd5cd', 'opacity=".9"')}`;
const beefRolls = paint(108, 94, beefRoll(24) + beefRoll(70));

// ---- fish

const salmonSide = 'M6 62C2 34 28 8 62 6C86 5 96 18 92 34C86 58 58 78 28 80C14 81 8 74 6 62Z';
const salmon = paint(98, 86,
  `<g ${soft}>${shape(salmonSide, gradient(['#ffb27c', '#ff8150', '#ee5a34'], { to: [1, 1] }))}</g>` +
  `${inside(salmonSide, many([0, 18, 36, 54, 72], (x) => stroke(`M${x - 8} 92L${x + 6} 52L${x + 34} -4`, 4.5, '#ffe3cf', 'opacity=".9"')) + stroke('M2 70C0 30 30 4 66 2', 9, '#d7dce8'))}`);

const lemonPeel = ['#ffcf3d', '#fff6d0', '#ffe069'] as const;
const lemonFish = paint(112, 94, `${place(emoji('fish', 112), 0, -10)}${citrus(50, 46, 15, lemonPeel)}${citrus(71, 52, 13, lemonPeel)}`);

const shellOutline = `M44 80L34 70C10 62 0 42 6 28Q9 18 18 20Q20 8 31 11Q36 2 46 7Q56 2 61 11Q72 8 74 20Q83 18 86 28C92 42 82 62 58 70L48 80Z`;
const scallop = paint(92, 86,
  `<g ${soft}>${shape(shellOutline, gradient(['#ffe1d2', '#f8ab9b', '#d9756f'], { to: [0.7, 1] }))}</g>` +
  `${stroke('M46 74L13 28M46 74L30 18M46 74V14M46 74L62 18M46 74L79 28', 3.5, '#c9605f', 'opacity=".55"')}` +
    `<g ${fine}>${oval(46, 44, 23, 19, lit('#ffffff', '#fff1d6', '#eac793'))}${shape('M68 38Q82 50 60 62Q40 68 32 60Q54 60 68 38Z', '#ff9a4d')}</g>${gloss(38, 36, 8, 4)}`);

// ---- greens

const slice = (x: number, y: number, radius: number): string =>
  `<g ${fine}>${oval(x, y, radius, radius, gradient(['#6fc25a', '#2f8a45'], { to: [1, 1] }))}</g>` +
  `${oval(x, y, radius * 0.84, radius * 0.84, lit('#f4fbd2', '#cdeaa0'))}` +
  `${many(around(6, x, y, radius * 0.4), ([sx, sy], index) =>
    `<ellipse cx="${sx}" cy="${sy}" rx="2.6" ry="4.8" fill="#fffceb" stroke="#a9cf7a" stroke-width="1" transform="rotate(${index * 60} ${sx} ${sy})"/>`)}`;
const cucumberSlices = paint(96, 84, slice(29, 30, 27) + slice(67, 30, 27) + slice(48, 55, 27));

const leaf = (x: number, y: number, size: number, hue: string): string =>
  `<g ${fine}>${oval(x, y, size * 0.5, size * 0.5, hue)}` +
  `${many(around(5, x, y, size * 0.56), ([lx, ly]) => oval(lx, ly, size * 0.42, size * 0.42, hue))}</g>` +
  `${stroke(`M${x} ${y + size * 0.6}V${y - size * 0.5}M${x} ${y}L${x - size * 0.4} ${y - size * 0.2}M${x} ${y}L${x + size * 0.4} ${y - size * 0.2}`, 2, '#2a7a3c', 'opacity=".4"')}`;
const coriander = paint(104, 108,
  `${stroke('M52 100L24 44M51 100L40 30M52 100L64 28M53 100L82 44', 5, '#7cc058')}${stroke('M52 100L52 40', 6, '#9fd873')}` +
    `${leaf(20, 38, 19, '#3d9c4a')}${leaf(84, 38, 19, '#3d9c4a')}${leaf(38, 20, 19, '#58b852')}${leaf(68, 20, 19, '#58b852')}${leaf(52, 42, 21, '#7ccf5e')}` +
    `<g ${fine}>${shape('M38 74H66L64 86H40Z', '#ff8f7c')}</g>`);

const cabbageCut = 'M46 4C74 4 88 26 86 48C84 70 68 80 46 80S8 70 6 48C4 26 18 4 46 4Z';
const redCabbage = paint(92, 84,
  `<g ${soft}>${shape(cabbageCut, gradient(['#b078d8', '#7a3fae', '#52248a'], { to: [1, 1] }))}</g>` +
  `${inside(cabbageCut, stroke('M46 82V40M46 66C20 64 14 40 22 22M46 66C72 64 78 40 70 22M46 52' +
    'C32 50 28 34 36 16M46 52C60 50 64 34 56 16', 5, '#f6e6ff') + stroke('M46 74C8 76 4 44 10 30M46 74C84 76 88 44 82 30', 3, '#e2c2f6'))}`);

// ---- fruit

const dragonOutline = 'M44 6C50 10 52 12 58 10L56 18L74 18L66 28L84 38L72 44L82 58L68 58C64 72 54 80 42 80S18 72 14 58L2 56L12 44L0 34L16 28L12 16L28 18Z';
const dragonFruit = paint(86, 84,
  `<g ${soft}>${shape(dragonOutline, gradient(['#ff7fb4', '#ee3b88', '#b81f6e'], { to: [1, 1] }))}</g>${oval(42, 46, 25, 28, lit('#ffffff', '#fdf3f6', '#eed3de'))}` +
    many([[32, 30], [44, 26], [54, 34], [28, 42], [40, 39], [51, 46], [58, 52], [31, 55], [43, 53], [39, 66], [50, 63]] as const, ([x, y]) => oval(x, y, 2.3, 2.9, '#43264a')));

const orangeHalf = paint(80, 80, citrus(40, 40, 37, ['#ff9a2e', '#fff0d0', '#ffad42']));

const cherryTomato = (x: number, y: number): string => `<g ${soft}>${oval(x, y, 20, 20, lit('#ff9a80', '#ee3f3a', '#b81c2e'))}</g>${gloss(x - 7, y - 9, 6, 3.5)}`;
const cherryTomatoes = paint(90, 84, `${stroke('M44 4Q48 22 22 42M45 12Q62 18 68 36M43 20L46 46', 5, '#5aa845')}${cherryTomato(22, 54)}${cherryTomato(68, 50)}${cherryTomato(45, 62)}`);

/** Fluent pictures stand in a square with air around; these boxes fit the thing. */
const ready = (name: string, size: number, width: number, height: number, turn = 0): Picture => turned(emoji(name, size), turn, width, height);

/** All that lies on the plates. */
export const food: Pictures = {
  lobster: ready('lobster', 110, 106, 110),
  steak: ready('cut-of-meat', 110, 106, 106),
  cucumberSlices,
  meatOnBone: ready('meat-on-bone', 98, 94, 94),
  lemonFish,
  lemon: ready('lemon', 92, 90, 90),
  salmon,
  lettuce: ready('leafy-green', 94, 88, 90),
  lambRolls,
  beefRolls,
  coriander,
  porkBelly: ready('bacon', 110, 106, 106),
  redCabbage,
  cucumber: ready('cucumber', 92, 84, 88),
  kiwi: ready('kiwi-fruit', 84, 78, 78),
  dragonFruit,
  mango: ready('mango', 88, 80, 86),
  tomato: ready('tomato', 84, 78, 74),
  cherryTomatoes,
  apple: ready('green-apple', 86, 82, 84),
  orangeHalf,
  oyster: ready('oyster', 94, 86, 90),
  scallop,
};
