import type { Pictures } from '../../../../art/picture';
import { bar, many, range, stroke } from '../../../../art/shapes';
import { across, lit, paint, relief } from '../../../../art/style';

const tilted = (size: number, turn: number, markup: string): string => `<g transform="translate(${size / 2} ${size / 2}) rotate(${turn})">${markup}</g>`;

/** Bristles all round a wire: it gets between blades. */
const longBrush = paint(170, 170, tilted(170, -45,
  `${stroke('M0 -92V20', 5, '#9aa7b5')}` +
    `${many(range(13), (index) => stroke(`M-${18 - Math.abs(index - 6)} ${-88 + index * 6.6}L${18 - Math.abs(index - 6)} ${-92 + index * 6.6}`, 5, index % 2 ? '#7fd6d0' : '#3aa9ae'))}` +
    `<g ${relief({ depth: 4 })}>${bar(-11, 6, 22, 88, 11, lit('#ffb199', '#f2675c', '#d94a4a'))}</g>`));

const steelBrush = paint(170, 120, `${many(range(22), (index) => stroke(`M${26 + index * 5.6} 62L${22 + index * 6} ${104 - (index % 2) * 5}`, 3, index % 3 ? '#8d9aa8' : '#c9d3dc'))}` +
  `<g ${relief({ depth: 4 })}>${bar(14, 26, 142, 40, 18, lit('#f6c48e', '#d9955f', '#a9683d'))}</g>${bar(20, 60, 130, 9, 4, across('#8794a1', '#dfe6ec', '#8794a1'))}`);

export const toolPictures: Pictures = { longBrush, steelBrush };
