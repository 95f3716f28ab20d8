import { hanging } from '../../../../art/kitchen';
import { emoji, type Picture, type Pictures } from '../../../../art/picture';
import { down, gloss, gradient, inside, paint, relief } from '../../../../art/style';
import { brass } from '../../../../art/props/prop';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { turned } from '../../../gameform/storage/turned';

const soft = relief({ depth: 4 });
const fine = relief({ depth: 2.5 });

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
  ...hanging, pot, teapot, salt,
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
