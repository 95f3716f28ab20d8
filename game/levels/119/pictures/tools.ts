import { emoji, resize, type Pictures } from '../../../../art/picture';
import { solid, teal, tool, flat } from '../../../../art/props/prop';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, paint, relief } from '../../../../art/style';

const bristles = many(range(9), (index) => stroke(`M${-26 + index * 6.5} -24L${-30 + index * 7.5} 30`, 6, index % 2 ? '#ffffff' : '#dff1fb'));
const brush = tool(160, 160, { tip: [40, 40], turn: -45 }, solid(bar(-8, 30, 16, 132, 8, teal), 3), solid(oval(0, 4, 32, 36, '#bfe0f2') + bristles, 3), flat(oval(-10, -6, 8, 12, '#ffffff',
  'opacity=".6"')));

/** Its neck is bent, for the part that nobody reaches. */
const cleaner = paint(112, 168, `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#1a2a6a 0.45' })}>${shape('M50 58C46 40 40 34 18 26L8 34L4 22L16 8C46 12 66 28 74 58Z', '#ffb13c')}` +
  `${shape('M34 56H84C100 66 106 84 106 102V150C106 160 100 164 92 164H26C18 164 14 160 14 150V102C14 84 20 66 34 56Z', down('#5aa0f6', '#2f6fe0', '#2252b4'))}</g>` +
  bar(26, 96, 68, 44, 12, '#ffffff') + stroke('M40 128C40 108 60 102 60 118C60 130 80 126 80 106', 6, '#3fa8e0') + bar(24, 74, 9, 18, 4, '#ffffff', 'opacity=".6"'));

const bin = paint(190, 200, `<g ${relief({ depth: 7, light: '#ffffff 0.6', dark: '#1a4a4a 0.45' })}>` +
  `${shape('M14 40H176L160 184Q158 194 148 194H42Q32 194 30 184Z', down('#6fd0c4', '#3fa89e', '#2f857e'))}</g>` +
  many([62, 95, 128], (x) => stroke(`M${x} 74L${95 + (x - 95) * 0.86} 168`, 8, '#2f857e', 'opacity=".5"')), 1.2);
const binBack = paint(190, 60, oval(95, 32, 84, 24, down('#1f5a56', '#2f857e')), 1);

export const toolPictures: Pictures = { 大刷子_5: resize(brush.picture, 0.8), 洁厕灵_4: resize(cleaner, 0.78), 马桶刷_6: emoji('plunger', 124), bin, binBack };
