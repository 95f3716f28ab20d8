import type { Pictures } from '../../../../art/picture';
import { blur, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape } from '../../../../art/shapes';
import { solid, steel, tool, wood } from '../../../../art/props/prop';

const knife = tool(130, 130, { tip: [22, 22], turn: -45 },
  solid(bar(-9, 66, 18, 70, 9, wood), 4),
  solid(shape('M-11 2Q0 -6 11 2L9 70H-9Z', steel), 3)).picture;

/** What the spatula takes out of the jar. */
const dab = paint(54, 50, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#9a6a3a 0.5' })}>${shape('M8 30C2 14 18 2 30 8C44 4 54 18 46 32C38 48 14 48 8 30Z', lit('#fffaea', '#f6e3c0'))}</g>`);

const pot = paint(170, 140,
  `<g ${relief({ depth: 5 })}>${bar(14, 38, 142, 92, 28, lit('#bfeee6', '#5fc4bd', '#2f969b'))}</g>` +
    `${bar(38, 70, 94, 38, 12, '#fff7ea')}${many(range(3), (index) => bar(50, 78 + index * 8, 70 - index * 16, 4, 2, '#5fc4bd'))}` +
    `<g ${relief({ depth: 3 })}>${oval(85, 38, 72, 22, '#e9f7f4')}</g>${oval(85, 37, 60, 16, '#eed3a4')}` +
    `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#9a6a3a 0.4' })}>` +
    `${shape('M34 36C40 18 66 14 84 22C104 10 132 20 136 36C130 50 42 52 34 36Z', lit('#fffaea', '#f6e3c0'))}</g>`);

/** On cotton, and a little of it shines through. */
const soil = paint(30, 30, `<g ${blur(1)}>${shape('M4 8C9 0 20 3 25 9C29 17 24 26 16 27C7 27 0 18 4 8Z', '#7f9a6a', 'opacity=".8"')}` +
  `${shape('M10 10C15 6 21 10 19 16C16 21 9 18 10 10Z', '#566f48', 'opacity=".7"')}</g>`);
/** What the brush brings with it. */
const dye = paint(64, 64, `<g ${blur(2)}>${shape('M6 26C2 8 16 0 30 4C46 6 60 20 58 36C50 46 38 44 30 52C18 54 10 40 6 26Z', '#1f9ea3', 'opacity=".85"')}</g>`);

export const toolPictures: Pictures = { 修复膏: knife, dab, pot, soil, dye };
