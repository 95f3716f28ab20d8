import type { Picture, Pictures } from '../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../art/shapes';
import { across, blur, colour, down, groundShadow, inside, line, lit, paint, relief, softShadow, type Point } from '../../../art/style';
import { pawPrint } from '../../../art/ui';

/*
 * Five pieces, each as new and as the cat has left it. Drawn around the middle of their feet, y down; both states fill
 * the same box, so that one takes the place of the other.
 */
const FLOOR = 16;
const piece = (width: number, height: number, markup: string): Picture => paint(width, height, `<g transform="translate(${width / 2} ${height - FLOOR})">${markup}</g>`);

const body = relief({ depth: 6, light: '#ffffff 0.65', dark: '#8a3a1e 0.28' });
const thin = relief({ depth: 3, light: '#ffffff 0.65', dark: '#8a3a1e 0.32' });
const turned = (angle: number, x: number, y: number, markup: string): string => `<g transform="rotate(${angle} ${x} ${y})">${markup}</g>`;
const moved = (x: number, y: number, markup: string, angle = 0): string => `<g transform="translate(${x} ${y}) rotate(${angle})">${markup}</g>`;

const wood = across('#fbd6a6', '#e9ae74');

/** Three claws went over it. */
const scratches = (x: number, y: number, size = 1, hue = '#a8633a'): string =>
  `<g transform="translate(${x} ${y}) scale(${size})" opacity=".75">${stroke('M-14 -16Q-10 0 -18 16M0 -18Q4 0 -4 18M14 -16Q18 0 10 14', 4, hue)}</g>`;
const plaster = (x: number, y: number, angle: number): string =>
  turned(angle, x, y, `<g ${thin}>${bar(x - 24, y - 8, 48, 16, 8, '#f8d3ac')}</g>${bar(x - 8, y - 7, 16, 14, 2, '#fbe6cf')}`);
const fluff = (x: number, y: number, size = 1): string =>
  `<g transform="translate(${x} ${y}) scale(${size})" ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#c9b6c9 0.5' })}>` +
  `${many([[-14, 0, 13], [4, -8, 15], [18, 2, 11], [2, 6, 12]] as const, ([dx, dy, r]) => oval(dx, dy, r, r * 0.85, '#fffdfb'))}</g>`;

// Food: a bowl with ears, and a little one for milk.

const bowlShape = 'M-78 -58C-60 -46 60 -46 78 -58L64 -10Q60 0 48 0H-48Q-60 0 -64 -10Z';
const ears = many([-1, 1], (side) => `<g transform="translate(${side * 52} -62) scale(${side} 1)">` +
  `${shape('M-18 10L10 -26Q18 -32 21 -22L26 14Z', down('#ffa98f', '#f2796c'), thin)}${shape('M-4 6L10 -12L15 8Z', '#ffd2c4')}</g>`);
const bowlFront = shape(bowlShape, down('#ffa98f', '#ee6c62'), body) + pawPrint(0, -26, colour.cream, 0.95);
const milk = (level: number): string =>
  moved(112, -2, `${groundShadow(0, 0, 44, 7)}${oval(0, -30, 34, 9, '#dff2f4')}` +
    `${level ? oval(0, -29, 29, 7, '#fffefa') : oval(0, -28, 26, 6, '#b9dde0')}${shape('M-36 -31C-28 -22 28 -22 36 -31L28 -6Q26 0 18 0H-18Q-26 0 -28 -6Z', down('#a5e2dc', '#5fbcba'), body)}`);
const biscuit = ([x, y, angle]: readonly [number, number, number]): string =>
  moved(x, y, `<g ${thin}>${shape('M-15 0C-8 -11 6 -11 12 -3L20 -9V9L12 3C6 11 -8 11 -15 0Z', lit('#e3a765', '#b9743b'))}</g>`, angle);
const heap = ([[-44, -66, 20], [-14, -70, -16], [18, -68, 30], [46, -65, -20], [-28, -80, -30], [4, -84, 12], [32, -80, -8], [-8, -94, 24], [16, -96, -28]] as const);
const bowlBack = oval(0, -58, 78, 17, '#b8493f');

const food = groundShadow(0, 0, 96, 11) + ears + bowlBack + many(heap, biscuit) + bowlFront + milk(1);
const bone = `<g ${thin}>${stroke('M-26 0H22M-12 -10V10M0 -12V12M12 -9V9', 5, '#fffaf0')}${shape('M20 0L36 -12V12Z', '#fffaf0')}` +
  `${oval(-32, 0, 11, 10, '#fffaf0')}</g>${oval(-34, -2, 2.5, 3, '#8a5a3a')}`;
const foodGone = groundShadow(0, 0, 96, 11) + turned(-5, -60, 0, ears + bowlBack + oval(0, -55, 66, 12, '#8f3a34') + moved(6, -60, bone, -14) + bowlFront) + milk(0) +
  many([[-112, -4, 40], [-96, 4, -20]] as const, ([x, y, angle]) => moved(x, y, shape('M-7 0L0 -6L8 -2L4 5Z', '#b9743b'), angle));

// Toy: a car to ride in.

const wheel = (x: number, y = -22, r = 23): string =>
  `<g ${thin}>${oval(x, y, r, r, '#5d4a5e')}${oval(x, y, r * 0.62, r * 0.62, lit('#fff0a8', colour.goldLight, colour.gold))}</g>${pawPrint(x, y, '#fff7ea', r * 0.021)}`;
const cab = 'M-118 -36Q-122 -62 -104 -66L-98 -106Q-94 -126 -72 -126H-44Q-24 -126 -24 -106V-24H-106Q-116 -24 -118 -36Z';
const cabEars = `<g ${thin}>${shape('M-96 -116L-92 -142Q-88 -150 -80 -144L-64 -126Z', '#5fbcba')}${shape('M-26 -114L-28 -142Q-32 -150 -40 -144L-56 -126Z', '#4fb0b2')}</g>`;
/** The back is flat, with low sides: room for a cat. */
const truck = (hues: readonly [string, string], more: string): string =>
  cabEars + `<g ${body}>${bar(-36, -58, 158, 36, 12, down('#ffb59c', '#ee6c62'))}${shape(cab, down(...hues))}</g>` + `<g ${thin}>${bar(-30, -72, 152, 16, 8, down('#fff0a8', '#f7b733'))}</g>` +
  shape('M-88 -74L-82 -102Q-80 -110 -70 -110H-48Q-38 -110 -38 -100V-74Z', down('#e9f9ff', '#b9e4f2')) +
  shape('M-78 -76L-66 -108H-56L-68 -76Z', '#ffffff', 'opacity=".7"') + oval(-108, -48, 9, 10, lit('#fffbe0', '#ffe27a'), thin) + pawPrint(18, -39, '#fff7ea', 0.62) + more;
const cord = (d: string, x: number, y: number): string => stroke(d, 4, '#f7b9a6') + `<g ${thin}>${oval(x, y, 10, 10, colour.coral)}</g>`;

const toy = groundShadow(0, 0, 128, 12) + cord('M-116 -32C-136 -30 -130 -6 -146 -10', -146, -10) + truck(['#8fdcd6', '#3fa9b0'], '') + wheel(-70) + wheel(74);
const toyBroken = groundShadow(0, 0, 128, 12) + cord('M-110 -18C-126 -18 -122 -2 -140 -4', -142, -6) +
  turned(-8, 74, 0, moved(0, 8, truck(['#a3d3cf', '#5ea3a8'], plaster(-60, -60, -18) + scratches(96, -40, 0.7, '#b9403f')) + wheel(74, -24))) + wheel(-134, -18, 18) +
  many([[-122, -84, 9], [-132, -102, 12], [-124, -122, 10]] as const, ([x, y, r]) => oval(x, y, r, r, '#cfc6cc', `opacity=".75" ${blur(2)}`));

// Furniture: a table with a cloth, set for a cat.

const tableLeg = (x: number): string => `<g ${thin}>${bar(x - 10, -90, 20, 90, 8, wood)}</g>${oval(x, -4, 15, 7, '#fff1dc', thin)}`;
const cloth = 'M-122 -112C-126 -88 -124 -78 -120 -70H120C124 -78 126 -88 122 -112Z';
const lace = many(range(10), (index) => oval(-108 + index * 24, -70, 13, 11, '#fffaf2'));
const tableTop = `<g ${thin}>${lace}</g><g ${body}>${shape(cloth, down('#ffc9bd', '#f69d90'))}</g>` +
  inside(cloth, many(range(9), (index) => stroke(`M${-104 + index * 26} -118V-60`, 8, '#ffffff', 'opacity=".3"'))) + `<g ${body}>${oval(0, -112, 124, 20, down('#fff6ea', '#ffe2d2'))}</g>`;
const cup = (x: number, y: number): string =>
  `<g ${thin}>${oval(x, y, 20, 5, '#fff')}${stroke(`M${x + 10} ${y - 16}Q${x + 24} ${y - 16} ${x + 12} ${y - 5}`, 4, '#7fc4ea')}` +
  `${shape(`M${x - 14} ${y - 22}H${x + 14}Q${x + 13} ${y - 2} ${x} ${y - 2}T${x - 14} ${y - 22}Z`, down('#bfe6f7', '#7fc4ea'))}</g>`;
const cake = (x: number, y: number): string =>
  `<g ${thin}>${oval(x, y, 24, 6, '#fff')}${shape(`M${x - 16} ${y - 4}L${x - 13} ${y - 20}H${x + 13}L${x + 16} ${y - 4}Z`, '#f7c25a')}` +
  `${shape(`M${x - 17} ${y - 18}Q${x} ${y - 44} ${x + 17} ${y - 18}Q${x} ${y - 10} ${x - 17} ${y - 18}Z`, '#fff1f0')}${oval(x, y - 33, 5, 5, colour.coral)}</g>`;

const table = groundShadow(0, 0, 116, 11) + tableLeg(-84) + tableLeg(84) + moved(0, 24, tableTop + cup(-92, -108) + cake(88, -106));
const tableBroken = groundShadow(0, 0, 116, 11) + turned(-7, 84, 0, tableLeg(84) + moved(0, 26, tableTop + scratches(-40, -92, 0.9, '#c2463f') + scratches(36, -90, 0.7, '#c2463f'))) +
  `<g ${thin}>${bar(-100, -26, 20, 26, 6, wood)}${shape('M-100 -26L-94 -38L-89 -28L-83 -36L-80 -24Z', '#f9dcb4')}</g>` +
  moved(-136, -2, `<g ${thin}>${shape('M-14 0H14Q16 -20 0 -22T-14 0Z', down('#bfe6f7', '#7fc4ea'))}</g>`, 100) + oval(-112, 2, 22, 5, '#c98a5a', 'opacity=".35"');

// Accessory: a bed as soft as a cat.

const bedBack = 'M-150 -40C-168 -110 -150 -150 -120 -158C-114 -186 -96 -194 -82 -170Q-40 -182 0 -182Q40 -182 82 -170C96 -194 114 -186 120 -158C150 -150 168 -110 150 -40Z';
const innerEar = (side: number): string => `<g transform="scale(${side} 1)">${shape('M-114 -158Q-102 -182 -90 -166Q-102 -160 -114 -150Z', '#ffd2c4')}</g>`;
const cushion = 'M-120 -62C-128 -92 -70 -100 0 -100C70 -100 128 -92 120 -62C112 -34 -112 -34 -120 -62Z';
const bedRim = 'M-158 -52C-160 -74 -132 -72 -122 -58C-84 -40 84 -40 122 -58C132 -72 160 -74 158 -52C160 -14 130 0 96 0H-96C-130 0 -160 -14 -158 -52Z';
const quilt = (hue: string): string => many(range(9), (index) => stroke(`M${-128 + index * 32} -46Q${-120 + index * 32} -22 ${-128 + index * 32} 2`, 3.5, hue, 'opacity=".35"'));
const pillow = `<g ${thin}>${shape('M0 -14C-14 -30 -40 -22 -36 -2C-34 14 -12 24 0 32C12 24 34 14 36 -2C40 -22 14 -30 0 -14Z', down('#ffb3ab', '#f2796c'))}</g>`;
const bed = groundShadow(0, 0, 164, 14) + `<g ${body}>${shape(bedBack, down('#c9bdf2', '#a796de'))}</g>` + innerEar(1) + innerEar(-1) + oval(0, -104, 118, 54, '#8d7cc9', `opacity=".45" ${blur(9)}`) +
  `<g ${body}>${shape(cushion, down('#fffdf8', '#ffe9dc'))}</g>` + moved(-82, -104, pillow, -16) +
  `<g ${body}>${shape(bedRim, down('#dccff9', '#b3a2e6'))}</g>` + inside(bedRim, quilt('#7a68bd')) + pawPrint(0, -22, '#fff7ea', 1);
const flatRim = 'M-160 -38C-164 -58 -136 -54 -124 -44C-84 -28 60 -36 116 -44C136 -58 164 -52 160 -30C158 -8 130 0 96 0H-96C-134 0 -158 -12 -160 -38Z';
const bedTorn = groundShadow(0, 0, 164, 14) +
  `<g ${body}>${shape('M-150 -30C-168 -84 -150 -112 -122 -116C-118 -140 -100 -150 -86 -126Q-40 -132 0 -124Q46 -120 84 -112' +
    'C104 -104 124 -96 140 -92C160 -82 160 -50 150 -30Z', down('#bfb5dd', '#9f92c8'))}</g>` +
  oval(0, -72, 112, 34, '#7e70b0', `opacity=".45" ${blur(8)}`) +
  `<g ${body}>${shape('M-116 -44C-120 -66 -60 -70 0 -66C60 -70 120 -66 116 -44C108 -26 -108 -26 -116 -44Z', down('#fbf3ea', '#f0d9cc'))}</g>` + fluff(30, -64, 1.2) + fluff(-10, -58, 0.9) +
  `<g ${body}>${shape(flatRim, down('#cfc4e8', '#aa9cd4'))}</g>` + inside(flatRim, quilt('#6f60a8')) + fluff(92, -26, 1) +
  turned(-10, -70, -22, `<g ${thin}>${bar(-92, -40, 42, 32, 6, '#ffd9a0')}</g>` +
    stroke('M-88 -36H-54V-12H-88Z', 2.5, '#b9743b', 'stroke-dasharray="5 5"')) + scratches(10, -18, 0.8, '#6f60a8') + fluff(-150, 0, 0.6) + fluff(146, 2, 0.7);

// Cat tree: posts to scratch, places to be above everybody.

const rope = (x: number, top: number, bottom: number, width = 30): string => {
  const outline = `M${x - width / 2} ${top}H${x + width / 2}V${bottom}H${x - width / 2}Z`;
  return `<g ${thin}>${shape(outline, across('#f3dcb4', '#d9b27a'))}</g>` +
    inside(outline, many(range(Math.ceil((bottom - top) / 9)), (index) => stroke(`M${x - width} ${top + index * 9 + 5}L${x + width} ${top + index * 9 - 2}`, 2.6, '#a9783f', 'opacity=".5"')));
};
const platform = (x: number, y: number, half: number, hue: readonly [string, string] = ['#a9e0da', '#6dbab8']): string =>
  `<g ${softShadow({ y: 5, soft: 4, opacity: 0.25 })}><g ${body}>${bar(x - half, y - 20, half * 2, 26, 13, down(...hue))}</g></g>` +
  `${bar(x - half + 12, y - 16, half * 2 - 24, 6, 3, '#ffffff', 'opacity=".45"')}`;
const foot = `<g ${body}>${bar(-140, -24, 280, 26, 12, down('#8fd3cb', '#5aaeae'))}</g>`;
const cabin = (x: number, y: number): string =>
  `<g ${body}>${bar(x - 62, y - 104, 124, 104, 26, down('#ffe9d2', '#f9cfa9'))}` +
  `${shape(`M${x - 58} ${y - 90}L${x - 50} ${y - 126}Q${x - 46} ${y - 134} ${x - 38} ${y - 128}L${x - 16} ${y - 102}Z`, '#f9cfa9')}` +
  `${shape(`M${x + 58} ${y - 90}L${x + 50} ${y - 126}Q${x + 46} ${y - 134} ${x + 38} ${y - 128}L${x + 16} ${y - 102}Z`, '#f3c196')}</g>` +
  oval(x, y - 48, 36, 36, '#fffaf2') + oval(x, y - 47, 31, 31, down('#8a5a48', '#b9805f')) + oval(x, y - 22, 26, 8, '#f7b9a6');
const nest = (x: number, y: number): string =>
  `<g ${softShadow({ y: 5, soft: 4, opacity: 0.25 })}><g ${body}>` +
  `${shape(`M${x - 66} ${y - 30}C${x - 50} ${y - 18} ${x + 50} ${y - 18} ${x + 66} ${y - 30}Q${x + 64} ${y + 6} ${x + 36} ${y + 6}H${x - 36}` +
    `Q${x - 64} ${y + 6} ${x - 66} ${y - 30}Z`, down('#ffb7a6', '#f2796c'))}</g></g>${oval(x, y - 30, 62, 10, '#fff1e6')}${many([-40, -14, 12, 38], (dx) => oval(x + dx, y - 32, 17, 8, '#fffaf4'))}`;
const ball = (x: number, top: number, length: number): string =>
  stroke(`M${x} ${top}V${top + length}`, 3, '#c98a58') +
  `<g ${thin}>${oval(x, top + length + 12, 14, 14, lit('#fff0a8', colour.goldLight, colour.gold))}</g>` +
  `${stroke(`M${x - 10} ${top + length + 6}Q${x} ${top + length + 16} ${x + 12} ${top + length + 10}`, 3, '#fff7ea')}`;

const tree = groundShadow(0, 2, 152, 14) + rope(-78, -330, -20) + rope(84, -210, -20) + foot + cabin(-30, -166) + platform(-24, -158, 94) +
  nest(-78, -330) + nest(92, -206) + ball(38, -150, 20) + platform(62, -80, 70, ['#ffd9a0', '#f0b878']);
const loose = stroke(line([[84, -150], [112, -132], [98, -104], [126, -78], [110, -44], [134, -22]] as Point[]), 5, '#d9b27a') +
  stroke(line([[70, -118], [48, -96], [64, -70]] as Point[]), 5, '#d9b27a');
const treeWorn = groundShadow(0, 2, 152, 14) + rope(-78, -330, -20) + `<g ${thin}>${bar(76, -210, 16, 190, 6, wood)}</g>` + rope(84, -210, -152) +
  rope(84, -64, -20) + foot + cabin(-30, -166) + scratches(-66, -212, 0.9) + platform(-24, -158, 94, ['#b9d6d0', '#86b3b0']) + scratches(-50, -150, 0.6, '#3f8a8a') +
  turned(-16, -78, -330, nest(-78, -330)) + turned(22, 92, -206, nest(92, -206)) + loose + stroke('M38 -150V-122', 3, '#c98a58') +
  turned(14, 62, -60, platform(62, -62, 70, ['#ecd0a8', '#d6a878'])) + moved(-106, -14, ball(0, -24, 0)) + fluff(10, -150, 0.7);

export const furniture: Pictures = {
  'texture/build1001': piece(330, 150, food),
  'texture/build1001_1': piece(330, 150, foodGone),
  'texture/build1002': piece(320, 170, toy),
  'texture/build1002_1': piece(320, 170, toyBroken),
  'texture/build1003': piece(330, 190, table),
  'texture/build1003_1': piece(330, 190, tableBroken),
  'texture/build1004': piece(370, 220, bed),
  'texture/build1004_1': piece(370, 220, bedTorn),
  'texture/build1005': piece(340, 400, tree),
  'texture/build1005_1': piece(340, 400, treeWorn),
};
