import { dice } from '../../../../art/dice';
import { emoji, place, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, gradient, inside, paint, relief, softShadow, star } from '../../../../art/style';
import { sizes } from '../sizes';

const [width, height] = sizes.screen;
const shell = down('#fffdf8', '#eadfee');

const monitor = paint(500, 356, `<g ${softShadow({ y: 5, soft: 5 })}><g ${relief({ depth: 5 })}>${shape('M214 300H286L300 340H200Z', '#d9c9de')}${bar(150, 330, 200, 20, 10, shell)}` +
  `${bar(6, 4, 488, 304, 26, shell)}</g></g>` +
  `${bar(26, 22, width + 8, height + 8, 14, '#3a2c58')}${oval(250, 295, 5, 5, '#f2675c')}`, 1);

const glass = `M12 0H${width - 12}Q${width} 0 ${width} 12V${height - 12}Q${width} ${height} ${width - 12} ${height}H12Q0 ${height} 0 ${height - 12}V12Q0 0 12 0Z`;
const hills = 'M0 176Q60 110 130 160T270 150T440 166V250H0Z';
const cloud = ([x, y, scale]: readonly number[]): string => `<g transform="translate(${x} ${y}) scale(${scale})">` +
  `${oval(0, 0, 34, 13, '#ffffff')}${oval(-10, -10, 17, 14, '#ffffff')}${oval(14, -7, 14, 11, '#ffffff')}</g>`;
const coin = (x: number, y: number): string => `<g ${relief({ depth: 2 })}>${oval(x, y, 12, 14, gradient(['#fff0a0', '#ffc93f', '#f0a030']))}</g>${stroke(`M${x} ${y - 6}V${y + 6}`, 4, '#fff6cc')}`;
const grass = (x: number, y: number, w: number): string => `<g ${relief({ depth: 3 })}>${bar(x, y, w, 30, 8, '#c98a5a')}${bar(x - 4, y - 4, w + 8, 14, 7, '#7ccf6a')}</g>`;

/** Hills, coins and a flag: the hero stands in the middle of it. */
const game = paint(width, height, inside(glass, `<rect width="${width}" height="${height}" fill="${down('#6fd3ff', '#c9f3ff')}"/>${oval(370, 50, 26, 26, '#fff3a6')}` +
  `${many([[80, 46, 1], [250, 34, 0.7]], cloud)}` +
  `${shape(hills, '#a5e08f')}${bar(0, 206, width, 50, 0, '#c98a5a')}${bar(0, 200, width, 16, 6, '#7ccf6a')}${grass(36, 150, 84)}${grass(318, 136, 90)}` +
  `${coin(58, 126)}${coin(96, 126)}${coin(346, 108)}${stroke('M390 132V60', 5, '#fffaf0')}${shape('M392 62L430 74L392 90Z', '#f2675c')}` +
  `${shape(star(24, 24, 13), '#ffd75c')}${shape(star(54, 24, 13), '#ffd75c')}${shape(star(84, 24, 13), '#ffd75c')}`), 1);

/** The same, as it looks when nothing can keep up: stripes that are out of place, coarse squares, and a snail. */
const roll = dice(8);
const wrong = ['#ff6f91', '#5ce0d8', '#ffd75c', '#8f8bff', '#3a2c58'];
const at20 = (most: number): number => Math.floor(roll(0, most)) * 20;
const stuck = paint(width, height, inside(glass, `<rect width="${width}" height="${height}" fill="#4a3a68" opacity=".42"/>` +
  `${many(range(46), () => bar(at20(22), at20(13), 20 + at20(4), 20, 0, wrong[Math.floor(roll(0, 5))]!, 'opacity=".75"'))}` +
  `${many([52, 118, 190], (y) => bar(0, y, width, 7, 0, '#ffffff', 'opacity=".5"'))}`) +
  `<g ${softShadow({ y: 3, soft: 4 })}>${bar(width / 2 - 66, height / 2 - 56, 132, 112, 26, '#fff7ea')}</g>${place(emoji('snail', 88), width / 2 - 44, height / 2 - 46)}`, 0.7);

export const gamePictures: Pictures = { monitor, game, stuck, pad: emoji('video-game', 170) };
