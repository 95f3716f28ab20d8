import type { Picture, Pictures } from '../../../../art/picture';
import { across, blob, down, glow, inside, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape } from '../../../../art/shapes';

const plate = 'M70 46H590Q616 46 616 72V560Q616 586 590 586H70Q44 586 44 560V72Q44 46 70 46Z';
const rib = (y: number): string => bar(30, y, 600, 20, 10, down('#ffffff', '#d5ecf6', '#a9d0e2'));

/** A washing board: ribs of enamel in a wooden frame. */
const board = paint(660, 632,
  `<g ${softShadow({ y: 8, soft: 9 })}><g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#8a4a1e 0.4' })}>${bar(14, 12, 632, 600, 54, across('#f0bd86', '#ffdcae', '#f3c28c', '#e0a468'))}</g></g>` +
    inside(plate, bar(30, 40, 600, 560, 0, '#c3e2ee') + many(range(19), (index) => rib(50 + index * 29)) + bar(30, 40, 600, 30, 0, down('#7a3b1e 0.3', '#7a3b1e 0'))) +
    `<path d="${plate}" fill="none" stroke="#b9764a" stroke-width="4" opacity=".5"/>`, 1);

const edge = blob([[70, 330], [46, 190], [130, 70], [290, 44], [420, 30], [552, 92], [596, 236], [560, 370], [604, 492], [470, 566], [322, 548], [180, 578], [78, 496]]);
const splashes = [[22, 90, 13], [606, 66, 10], [12, 420, 9], [624, 410, 12], [250, 596, 9], [528, 592, 8], [30, 118, 6], [612, 432, 5]] as const;

/** What runs out of the dress: deep below it, clear at the edge, with light on its waves. */
const pool = (dark: string, light: string): Picture => {
  const ripples = many([0.95, 0.84, 0.72], (size) =>
    `<path d="${edge}" fill="none" stroke="#fff" stroke-width="7" opacity="${0.5 * size}" stroke-dasharray="110 90 30 160" stroke-linecap="round" ` +
    `transform="translate(${320 * (1 - size)} ${305 * (1 - size)}) scale(${size})"/>`);
  const drops = many(splashes, ([x, y, r]) => oval(x, y, r, r, light) + oval(x - r / 3, y - r / 3, r / 4, r / 5, '#fff'));
  return paint(640, 610, `<g opacity=".8">${shape(edge, glow(`${dark} 1`, `${dark} 0.85`, `${light} 0.7`, `${light} 0.5`))}${drops}</g>${ripples}`, 0.4);
};

export const boardPictures: Pictures = { board, 'texture/污水1': pool('#8a6238', '#c9a878'), 'texture/污水2': pool('#7d8a78', '#bccbb8'), 'texture/污水3': pool('#7fb4cf', '#c3e6f5') };
