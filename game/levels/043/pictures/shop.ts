import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, gradient, lit, paint, relief, softShadow, star } from '../../../../art/style';
import { bay } from '../things';

const width = 3 * bay.width;
const height = 2 * bay.height;

/** Six bays of light wood. */
const cabinet = paint(width + 60, height + 70, `<g ${softShadow({ y: 8, soft: 8 })}><g ${relief({ depth: 7 })}>` +
  `${bar(8, 6, width + 44, height + 46, 26, gradient(['#fff7ea', '#f6dcc0', '#e3b893'], { to: [0.3, 1] }))}</g></g>` +
  many(range(6), (index) => {
    const [x, y] = [30 + (index % 3) * bay.width, 28 + Math.floor(index / 3) * bay.height];
    return `${bar(x + 5, y + 4, bay.width - 10, bay.height - 10, 12, down('#d9b28f', '#f1d3b4'))}${bar(x + 5, y + bay.height - 32, bay.width - 10, 26, 8, down('#fff7ea', '#eccaa6'))}`;
  }));

const pane = paint(bay.width, bay.height, `<g ${relief({ depth: 2.5 })}>` +
  `<rect x="6" y="6" width="${bay.width - 12}" height="${bay.height - 12}" rx="8" fill="none" stroke="#eef6fa" stroke-width="9"/></g>` +
  `${bar(10, 10, bay.width - 20, bay.height - 20, 4, gradient(['#dff5ff 0.2', '#a9dcf2 0.12'], { to: [1, 1] }))}` +
  `${shape('M34 10H74L28 118H10V68Z', '#ffffff', 'opacity=".2"')}${shape('M92 10H106L52 138H38Z', '#ffffff', 'opacity=".15"')}` +
  `<g ${relief({ depth: 2 })}>${bar(bay.width / 2 - 34, 2, 68, 24, 12, down('#ff9d7e', '#f2675c'))}</g>` +
  // It slides.
  stroke(`M${bay.width / 2 - 16} 8L${bay.width / 2 - 22} 14L${bay.width / 2 - 16} 20M${bay.width / 2 + 16} 8L${bay.width / 2 + 22} 14L${bay.width / 2 + 16} 20M${bay.width / 2 - 10} 14H` +
    `${bay.width / 2 + 10}`, 4, '#ffffff'));

const tag = (hue: string) => paint(60, 26, `<g ${softShadow({ y: 1, soft: 1.5 })}>${bar(4, 2, 52, 20, 7, '#ffffff')}</g>${oval(16, 12, 6, 6, hue)}${bar(27, 9, 22, 6, 3, '#c9b7a8')}`);

const shoeBox = paint(230, 130, `<g ${softShadow({ y: 6, soft: 6 })}><g ${relief({ depth: 6 })}>` +
  `${shape('M12 8H218L208 108Q207 118 196 118H34Q23 118 22 108Z', gradient(['#ff9d7e', '#f2675c', '#cf4b50'], { to: [0.4, 1] }))}</g></g>` +
  `${bar(62, 40, 106, 50, 14, '#fff7ea')}${shape('M78 74C76 60 80 54 85 52C90 57 95 56 99 51C108 60 126 62 140 65Q150 69 148 76H80Z', '#f2675c')}${bar(76, 74, 74, 7, 3.5, '#7a4a2a')}`);
const lid = paint(250, 50, `<g ${softShadow({ y: 3, soft: 3 })}><g ${relief({ depth: 4 })}>${bar(6, 4, 238, 36, 12, down('#ffc7a8', '#f58069'))}</g></g>${shape(star(125, 22, 11), '#fff7ea')}`);

const wood = ['#f6cf9f', '#dfa56c', '#b87a45'] as const;
/** To sit on while one tries shoes, or to sleep on. */
const cushion = paint(350, 236, `<g ${softShadow({ y: 6, soft: 7 })}><g ${relief({ depth: 4 })}>` +
  `${many([44, 282], (x) => bar(x, 90, 24, 136, 10, across(...wood)))}${bar(40, 158, 270, 16, 8, across(...wood))}${bar(18, 86, 314, 26, 13, across(...wood))}</g>` +
  `<g ${relief({ depth: 7 })}>${bar(14, 14, 322, 88, 40, lit('#e6fbf6', '#a8e0d8', '#6cc2bd'))}</g></g>` +
  stroke('M46 34H304Q316 36 316 52V62Q314 80 296 82H54Q36 80 34 62V52Q34 36 46 34', 3, '#ffffff', 'stroke-dasharray="9 9" opacity=".8"'));

const beam = paint(200, 330, `${shape('M84 14H116L196 320Q100 336 4 320Z', down('#fff3b0 0.75', '#fff3b0 0'))}<g ${relief({ depth: 3 })}>` +
  `${shape('M74 18Q76 2 100 2Q124 2 126 18Z', down('#7a6f92', '#564c6c'))}</g>` +
  oval(100, 18, 22, 5, '#fffbe0'));

export const shopPictures: Pictures = {
  cabinet,
  pane,
  shoeBox,
  lid,
  cushion,
  beam,
  tagRed: tag('#f2675c'),
  tagBlue: tag('#4aa6ea'),
  tagYellow: tag('#f7c433'),
};
