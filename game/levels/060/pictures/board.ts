import type { Picture, Pictures } from '../../../../art/picture';
import { across, blob, blur, down, gradient, inside, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape } from '../../../../art/shapes';

const plate = 'M70 46H590Q616 46 616 72V560Q616 586 590 586H70Q44 586 44 560V72Q44 46 70 46Z';
const rib = (y: number): string => bar(30, y, 600, 20, 10, down('#ffffff', '#d5ecf6', '#a9d0e2'));

/** A washing board: ribs of enamel in a wooden frame. */
const board = paint(660, 632,
  `<g ${softShadow({ y: 8, soft: 9 })}><g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#8a4a1e 0.4' })}>${bar(14, 12, 632, 600, 54, across('#f0bd86', '#ffdcae', '#f3c28c', '#e0a468'))}</g></g>` +
    inside(plate, bar(30, 40, 600, 560, 0, '#c3e2ee') + many(range(19), (index) => rib(50 + index * 29)) + bar(30, 40, 600, 30, 0, down('#7a3b1e 0.3', '#7a3b1e 0'))) +
    `<path d="${plate}" fill="none" stroke="#b9764a" stroke-width="4" opacity=".5"/>`, 1);

/** What runs out of the dress gathers at the lower end of the board: flat, soft, clear at its rim. */
const pool = (dark: string, light: string): Picture => {
  const edge = blob([[28, 96], [96, 50], [190, 62], [284, 34], [390, 58], [476, 44], [548, 92], [508, 146], [392, 158], [280, 172], [160, 160], [60, 142]]);
  const body = gradient([`${light} 0.35`, `${dark} 0.62`, `${dark} 0.8`]);
  return paint(576, 190,
    `<g ${blur(5)}>${shape(edge, body)}</g><g ${blur(3)} transform="translate(24 8) scale(.92 .86)">${shape(edge, `${light}`, 'opacity=".35"')}</g>` +
      `<g ${blur(3)}>${oval(176, 84, 84, 7, '#ffffff', 'opacity=".5"')}${oval(404, 100, 56, 5, '#ffffff', 'opacity=".4"')}</g>`, 0.6);
};

export const boardPictures: Pictures = { board, 'texture/污水1': pool('#8a6238', '#c9a878'), 'texture/污水2': pool('#7d8a78', '#bccbb8'), 'texture/污水3': pool('#7fb4cf', '#c3e6f5') };
