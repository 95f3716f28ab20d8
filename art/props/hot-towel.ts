import { down, inside, lit, paint, relief } from '../style';
import { bar, many, oval, shape, stroke } from '../shapes';

const woven = relief({ depth: 6, light: '#ffffff 0.8', dark: '#b06a5a 0.3' });
const roll = 'M34 26H150C176 26 186 44 186 66C186 90 176 108 150 108H34C14 108 8 90 8 66C8 44 14 26 34 26Z';
/** Rolled up, as it comes out of the steam. */
export const hotTowel = paint(196, 128,
  `<g ${woven}>${shape(roll, down('#ffffff', '#fff1ea', '#f6d6cb'))}</g>` +
    inside(roll, many([112, 130], (x) => bar(x, 20, 9, 96, 0, '#f2675c', 'opacity=".75"'))) +
    `<g ${relief({ depth: 3, dark: '#b06a5a 0.35' })}>${oval(36, 67, 27, 40, down('#fff6f0', '#f9ddd2'))}</g>` +
    stroke('M36 96C18 96 18 42 36 42C50 42 52 84 38 84C28 84 28 56 37 56C43 56 44 72 38 72', 4.5, '#e5a596'));

const cloth = 'M30 40C90 20 150 34 210 30C270 34 330 20 390 40C408 48 408 70 402 100C396 150 410 190 398 216C390 236 330 232 290 236' +
  'C250 240 230 250 210 250C190 250 170 240 130 236C90 232 30 236 22 216C10 190 24 150 18 100C12 70 12 48 30 40Z';
const pawPrint = `<g transform="translate(210 132)" opacity=".9">${oval(0, 16, 30, 24, '#ff9d8f')}` +
  `${many([[-36, -10], [-14, -30], [14, -30], [36, -10]], ([x, y]) => oval(x!, y!, 11, 14, '#ff9d8f'))}</g>`;
/** Laid on somebody. */
export const spreadTowel = paint(420, 270,
  `<g ${woven}>${shape(cloth, lit('#ffffff', '#fff4ee', '#f9d9cd'))}</g>` +
    inside(cloth, many([56, 80], (x) => bar(x, 0, 12, 280, 0, '#f2675c', 'opacity=".7"') + bar(408 - x, 0, 12, 280, 0, '#f2675c', 'opacity=".7"')) +
      stroke('M130 40C124 100 140 180 128 240M292 40C298 110 282 180 294 240M150 232C190 212 230 212 270 232', 9, '#d99a86', 'opacity=".28"')) + pawPrint, 1);
