import type { Pictures } from '../../../../art/picture';
import { across, blob, down, gloss, glow, gradient, inside, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/tools/shapes';

const plate = 'M70 46H590Q616 46 616 72V560Q616 586 590 586H70Q44 586 44 560V72Q44 46 70 46Z';
const rib = (y: number): string => bar(30, y, 600, 20, 10, down('#ffffff', '#d5ecf6', '#a9d0e2'));

/** A washing board: ribs of enamel in a wooden frame. */
const board = paint(660, 632,
  `<g ${softShadow({ y: 8, soft: 9 })}><g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#8a4a1e 0.4' })}>${bar(14, 12, 632, 600, 54, across('#f0bd86', '#ffdcae', '#f3c28c', '#e0a468'))}</g></g>` +
    inside(plate, bar(30, 40, 600, 560, 0, '#c3e2ee') + many(range(19), (index) => rib(50 + index * 29)) + bar(30, 40, 600, 30, 0, down('#7a3b1e 0.3', '#7a3b1e 0'))) +
    `<path d="${plate}" fill="none" stroke="#b9764a" stroke-width="4" opacity=".5"/>`, 1);

/** What runs out of the dress: the more water, the larger the pool. */
const pool = (dark: string, light: string): ReturnType<typeof paint> => {
  const edge = blob([[60, 330], [40, 180], [130, 60], [300, 40], [430, 26], [560, 90], [596, 240], [566, 380], [600, 500], [460, 560], [310, 546], [170, 572], [70, 490]]);
  const drops = many([[24, 90, 12], [604, 60, 10], [16, 420, 9], [618, 430, 13], [250, 590, 10], [520, 592, 8]], ([x, y, r]) => oval(x!, y!, r!, r!, dark, 'opacity=".6"'));
  return paint(640, 610, `<g opacity=".78"><g ${relief({ depth: 4, light: '#ffffff 0.7', dark: `${dark} 0.7` })}>${shape(edge, glow(`${dark} 0.95`, `${dark} 0.85`, `${light} 0.7`))}${drops}</g></g>` +
    stroke('M110 470C90 400 80 330 92 270M540 160C556 230 552 280 540 330', 7, '#ffffff', 'opacity=".5"') + gloss(150, 120, 40, 9, { turn: -34, opacity: 0.7 }), 1);
};

export const boardPictures: Pictures = { board, 'texture/污水1': pool('#8a6238', '#c9a878'), 'texture/污水2': pool('#7d8a78', '#bccbb8'), 'texture/污水3': pool('#7fb4cf', '#c3e6f5') };
void gradient;
