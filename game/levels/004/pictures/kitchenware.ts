import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { across, down, gloss, gradient, inside, paint, relief } from '../../../../art/style';
import { brass, coral, steel, teal, wood } from '../../../../art/props/prop';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { turned } from '../../../gameform/storage/turned';

const soft = relief({ depth: 4 });
const fine = relief({ depth: 2.5 });

// ---- what hangs: the grip above, the head below

const grip = (x: number, fill: string, length = 74): string =>
  `<g ${fine}><path fill-rule="evenodd" d="M${x} 2C${x + 13} 2 ${x + 13} 12 ${x + 12} 22L${x + 9} ${length}H${x - 9}L${x - 12} 22` +
  `C${x - 13} 12 ${x - 13} 2 ${x} 2ZM${x} 9A5 5 0 1 0 ${x} 19A5 5 0 1 0 ${x} 9Z" fill="${fill}"/></g>`;
const shaft = (x: number, from: number, to: number): string => `<g ${fine}>${bar(x - 4, from, 8, to - from, 3, steel)}</g>`;

const whisk = paint(66, 178,
  many([[4, 62], [14, 52], [24, 42], [33, 33]], ([left, right]) =>
    stroke(`M33 74C${left! - 4} 104 ${left! - 4} 172 33 172C${right! + 4} 172 ${right! + 4} 104 33 74`, 4, left! > 20 ? '#b9aecb' : '#a195b8')) +
    stroke('M8 128C8 150 14 166 26 170', 2, '#fff', 'opacity=".8"') + grip(33, teal));
const turner = paint(66, 178,
  shaft(33, 70, 116) + `<g ${soft}><path fill-rule="evenodd" d="M14 108H52Q58 108 60 116L64 166Q64 176 54 176H12Q2 176 2 166L6 116Q8 108 14 108Z` +
    `M19 122V160Q19 164 22 164T25 160V122Q25 118 22 118T19 122ZM30 122V160Q30 164 33 164T36 160V122Q36 118 33 118T30 122Z` +
    `M41 122V160Q41 164 44 164T47 160V122Q47 118 44 118T41 122Z" fill="${gradient(['#ffffff', '#d5cfe0', '#a99dbd'], { to: [1, 0.6] })}"/></g>` +
    grip(33, coral));
const ladle = paint(76, 178,
  shaft(38, 70, 138) + `<g ${soft}>${shape('M2 130H74C74 158 58 176 38 176S2 158 2 130Z',
    gradient(['#ffffff', '#d5cfe0', '#9a8fb0'], { to: [1, 0.7] }))}</g>${oval(38, 130, 36, 8, down('#9a8fb0', '#c9c0d8'))}` + grip(38, brass));
const woodenSpoon = paint(56, 178,
  `<g ${soft}>${shape('M23 8C23 0 33 0 33 8L35 104C48 110 54 124 54 140C54 162 42 176 28 176S2 162 2 140C2 124 8 110 21 104Z', wood)}</g>${oval(28, 142, 18, 24, down('#b9743f 0.5', '#e2a166 0.2'))}`);
const cleaver = paint(76, 178,
  `<g ${soft}><path fill-rule="evenodd" d="M18 74H62Q72 74 72 84V160Q72 176 56 176H12Q4 176 4 168V88Q4 74 18 74ZM56 92A6 6 0 1 0 56 104` +
  `A6 6 0 1 0 56 92Z" fill="${gradient(['#ffffff', '#dcd6e6', '#b3a8c6'], { to: [1, 0.8] })}"/></g>` +
  `${shape('M4 100L16 100V170L6 172Q4 172 4 168Z', '#ffffff', 'opacity=".7"')}` + grip(44, across('#8a74c8', '#6a52ac', '#4a3684'), 80));

/** A cat's head to cut on. */
const board = paint(128, 182,
  `<g ${soft}><path fill-rule="evenodd" d="M52 10Q52 2 64 2T76 10V46C84 47 90 49 96 52L112 36Q120 30 122 40L126 100V154Q126 180 100 180H28` +
  `Q2 180 2 154V100L6 40Q8 30 16 36L32 52C38 49 44 47 52 46ZM64 12A6 6 0 1 0 64 24A6 6 0 1 0 64 12Z" ` +
  `fill="${gradient(['#ffe0b0', '#f2bd82', '#d99a5e'], { to: [0.8, 1] })}"/></g>` +
  `${stroke('M18 96H58M70 128H112M22 156H74', 3, '#b9743f', 'opacity=".3"')}` +
  `${stroke('M44 104V110M84 104V110M58 118Q64 124 70 118', 5, '#a9673c', 'opacity=".65"')}`);
const rollingPin = paint(52, 214,
  `<g ${fine}>${bar(18, 2, 16, 50, 8, coral)}${bar(18, 162, 16, 50, 8, coral)}</g><g ${soft}>${bar(4, 36, 44, 142, 14, wood)}</g>`);

// ---- what stands

const pot = paint(176, 118,
  `<g ${fine}>${bar(2, 52, 30, 18, 9, '#d94a4a')}${bar(144, 52, 30, 18, 9, '#d94a4a')}</g><g ${soft}>` +
  `${shape('M20 44H156L150 100Q148 116 130 116H46Q28 116 26 100Z', gradient(['#ffab96', '#f2675c', '#c9464c'], { to: [1, 0.5] }))}</g><g ${soft}>` +
  `${shape('M14 44C20 20 54 14 88 14S156 20 162 44Q162 50 154 50H22Q14 50 14 44Z', gradient(['#ffc2b0', '#f77d6e', '#d9504f'], { to: [0.8, 1] }))}` +
  `</g><g ${fine}>${oval(88, 10, 13, 9, brass)}</g>${gloss(46, 82, 6, 20, { turn: 8 })}`);
const teapot = turned(emoji('teapot', 160), 0, 146, 126);
const salt = turned(emoji('salt', 118), 0, 62, 110);

const mug = (light: string, middle: string, deep: string): Picture =>
  paint(100, 92,
    `<g ${fine}><path d="M72 30H80C100 30 100 66 78 66H70" fill="none" stroke="${middle}" stroke-width="10"/></g><g ${soft}>` +
    `${shape('M10 12L12 4Q14 0 18 4L26 10H54L62 4Q66 0 68 4L72 12V72Q72 90 54 90H26Q8 90 8 72Z',
      gradient([light, middle, deep], { to: [1, 0.5] }))}</g>${oval(27, 42, 4, 5.5, '#4a2a1e')}${oval(53, 42, 4, 5.5, '#4a2a1e')}` +
      `${stroke('M34 52Q37 57 40 52Q43 57 46 52', 3, '#4a2a1e')}${oval(19, 53, 5, 3.5, '#ff8f9e', 'opacity=".6"')}${oval(61, 53, 5, 3.5, '#ff8f9e', 'opacity=".6"')}`);

// ---- what is stacked, seen a little from above: the larger below

const dish = (width: number, height: number, rim: string, thick: number): Picture => {
  const [x, y] = [width / 2, (height - thick) / 2];
  return paint(width, height,
    `<g ${soft}>${shape(`M2 ${y}C2 ${y + thick + 4} ${width * 0.28} ${height - 2} ${x} ${height - 2}` +
      `S${width - 2} ${y + thick + 4} ${width - 2} ${y}Z`, down('#f6e9e0', '#d9c3b6'))}${oval(x, y, x - 2, y - 2, '#fffdf8')}</g>` +
      `${oval(x, y, x - 9, y - 6, 'none', `stroke="${rim}" stroke-width="5"`)}${oval(x, y + 1, x * 0.68, y * 0.62, gradient(['#e9d8cb', '#fffaf4'], { to: [0.4, 1] }))}`);
};
const bowlInside = 'M4 26A58 22 0 1 0 120 26A58 22 0 1 0 4 26Z';
const bowl = paint(124, 84,
  `<g ${soft}>${shape('M2 26C2 56 26 76 40 78V82H84V78C98 76 122 56 122 26Z', gradient(['#a5ece2', '#4fbcbc', '#2a8f9a'], { to: [1, 0.4] }))}` +
  `${oval(62, 26, 60, 24, '#fffdf8')}</g>${oval(62, 27, 52, 19, down('#b9a89c', '#f3e4d8'))}${inside(bowlInside, oval(62, 40, 34, 12, '#fffaf4'))}` +
  `${many(range(5), (index) => oval(28 + index * 17, 60 + Math.sin((index / 4) * Math.PI) * 6, 4, 4, '#fff', 'opacity=".8"'))}`);

export const kitchenware: Pictures = {
  whisk, turner, ladle, woodenSpoon, cleaver, board, rollingPin, pot, teapot, salt,
  mugYellow: mug('#fff2b0', '#ffd35e', '#eea53a'),
  mugBlue: mug('#cfe9ff', '#86bff5', '#4f8fdc'),
  platter: dish(236, 92, '#ff9d7e', 16),
  plate: dish(182, 72, '#7fc4ea', 13),
  bowl,
};

const bone = '#fffaf0';
export const rubbish: Pictures = {
  fishBone: paint(150, 76,
    `<g ${fine}>${stroke('M42 38H122', 7, bone)}` +
    `${many(range(5), (index) => stroke(`M${58 + index * 14} ${20 + index * 2}` +
      `Q${50 + index * 14} 38 ${58 + index * 14} ${56 - index * 2}`, 6, bone))}${shape('M120 38L146 16Q140 38 146 60Z', bone)}` +
      `${shape('M46 12C14 12 4 28 2 38C4 48 14 64 46 64C52 48 52 28 46 12Z', bone)}</g>${oval(24, 32, 6, 6, '#8a6a5a')}${stroke('M8 44Q16 46 22 42', 3, '#c9a892')}`),
  appleCore: turned(paint(92, 126,
    `${stroke('M48 24Q50 10 60 4', 6, '#8a5a3c')}<g ${fine}>` +
    `${shape('M8 26C24 14 38 24 46 24S70 14 86 26C84 42 62 46 62 66S84 92 82 108C70 124 56 114 46 116S22 124 10 108C8 92 30 86 30 66S10 42 8 26Z',
      gradient(['#ff9d8a', '#e9484e'], { to: [1, 1] }))}` +
      `${shape('M16 36C24 44 32 48 32 66S24 90 16 100C28 106 66 106 76 100C68 90 60 84 60 66S68 44 76 36C62 42 30 42 16 36Z',
        down('#fffbe2', '#f7e2b0'))}</g>${oval(42, 66, 4, 7, '#7a4a2a')}${oval(52, 74, 4, 7, '#7a4a2a')}`), 78, 130, 96),
};
