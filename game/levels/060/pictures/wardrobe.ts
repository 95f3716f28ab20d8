import type { Pictures } from '../../../../art/picture';
import { across, down, gradient, inside, paint, relief, softShadow } from '../../../../art/style';
import { art } from '../../../../art/props';
import { bar, many, range, shape, stroke } from '../../../../art/shapes';

const body = relief({ depth: 5, light: '#ffffff 0.8', dark: '#a8642e 0.3' });
const garment = (x: number, hue: string, length: number): string =>
  `<g transform="translate(${x} 96)" opacity=".75">${stroke('M0 -8V-24', 5, '#c98d5c')}${shape(`M-14 -8Q0 0 14 -8L34 14L24 ${length}Q0 ${length + 14} -24 ${length}L-34 14Z`, hue)}</g>`;

/** An open wardrobe with one free place on its rail. */
const wardrobe = paint(640, 690,
  `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${bar(10, 8, 620, 664, 34, down('#fffaf0', '#ffe9d2'))}</g></g>` +
    bar(34, 34, 572, 606, 20, down('#eec6a0', '#fbe0c4')) + bar(34, 34, 572, 70, 20, down('#8a4a1e 0.35', '#8a4a1e 0')) +
    garment(84, '#f7b9b0', 300) + garment(132, '#fbe0a4', 240) + garment(556, '#b9d4f0', 270) +
    `<g ${relief({ depth: 2.5 })}>${bar(34, 66, 572, 14, 7, gradient(['#ffe9a0', '#e8a63a', '#fff3c4', '#d98a2b']))}</g>`, 1);

const padded = 'M165 10C240 10 300 70 304 170V560Q304 640 224 640H106Q26 640 26 560V170C30 70 90 10 165 10Z';
/** An ironing board, seen from above. */
const ironingBoard = paint(330, 664,
  `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${shape(padded, '#ffffff')}</g></g>` +
    inside(padded, `${bar(0, 0, 330, 664, 0, across('#bfe0f5', '#e2f3fd', '#bfe0f5'))}${many(range(9), (index) => bar(20 + index * 36, 0, 14, 664, 0, '#ffffff', 'opacity=".6"'))}`) +
    `<path d="${padded}" fill="none" stroke="#ffffff" stroke-width="10"/><path d="${padded}" fill="none" stroke="#7fb4d6" stroke-width="2" opacity=".5"/>`, 1);

export const wardrobePictures: Pictures = { wardrobe, ironingBoard, hanger: art('hanger', 0.94) };
