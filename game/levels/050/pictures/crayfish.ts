import { over } from '../../../../art/dirt';
import { emoji, place, type Pictures } from '../../../../art/picture';
import { blob, colour, down, gradient, groundShadow, paint, relief, softShadow } from '../../../../art/style';
import { furniture } from '../../../../art/furniture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { back, shell } from '../sizes';

const whole = emoji('lobster', shell);
/** Its eyes look out of the pond, and one sees that it has claws. */
const spares = [[280, 206, 64, 40], [96, 110, 44, 56], [464, 110, 44, 56]] as const;

const [width, height] = back.size;
const slit = `M${width / 2} 4C${width - 14} 40 ${width - 6} 90 ${width - 8} 130C${width - 10} 180 ${width - 26} 220 ${width / 2} ${height - 4}` +
  `C26 220 10 180 8 130C6 90 14 40 ${width / 2} 4Z`;
const flesh = paint(width, height,
  `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#b4402a 0.4' })}>${shape(slit, gradient(['#ffffff', '#ffeadf', '#ffc8b4'], { to: [1, 1] }))}</g>` +
    many(range(5), (index) => stroke(`M22 ${58 + index * 32}Q${width / 2} ${72 + index * 32} ${width - 22} ${58 + index * 32}`, 4, '#f7a58e', 'opacity=".7"')), 1.4);

/** From head to tail, for the scissors. */
const cut = paint(20, height, stroke(`M10 12V${height - 12}`, 7, '#fff6e8', 'stroke-dasharray="16 16" opacity=".9"'));

/** A soft string, nothing more. */
const thread = 'M45 8C30 40 60 62 45 96C32 126 58 148 45 180C40 196 48 204 45 214';
const vein = paint(90, 222, `<g ${softShadow({ y: 2, soft: 2 })}><g ${relief({ depth: 2 })}>${stroke(thread, 13, '#6b4a3a')}</g></g>${stroke(thread, 3, '#c79a7c', 'opacity=".8"')}`, 1.4);

const one = emoji('lobster', 150);
const heap = [[110, 96, -50], [330, 96, 50], [220, 70, 0], [150, 150, -24], [292, 150, 24], [220, 150, 180], [180, 100, 20], [262, 104, -16]] as const;
const feast = paint(560, 410,
  place(furniture['platter']!, 20, 70, 1.22) +
    many(heap, ([x, y, turn]) => `<g ${softShadow({ y: 4, soft: 4 })}><g transform="translate(${x + 58} ${y + 60}) rotate(${turn})">${place(one, -75, -75)}</g></g>`) +
    many([[190, 250], [300, 262], [390, 236], [150, 214], [350, 190]], ([x, y]) => oval(x!, y!, 9, 6, '#8ed04f') + oval(x!, y!, 4, 2.6, '#e9f9d0')), 1.2);

/** The cat has come prepared. */
const bib = paint(120, 104,
  `<g ${softShadow({ y: 3, soft: 2 })}><g ${relief({ depth: 3 })}>${shape(blob([[12, 12], [60, 22], [108, 12], [112, 52], [60, 98], [8, 52]]), down('#ffffff', '#ffe9dc'))}</g></g>` +
    place(emoji('lobster', 50), 35, 30) + bar(50, 6, 20, 12, 6, colour.coral), 1.3);

export const crayfishPictures: Pictures = {
  /** It lies on a board. */
  board: paint(640, 640, `${groundShadow(320, 606, 300, 30, 0.5)}<g ${relief({ depth: 8, light: '#ffffff 0.6', dark: '#8a4a1e 0.4' })}>` +
    `${bar(16, 10, 608, 600, 64, gradient(['#fbe0b8', '#efc48e']))}</g>` +
    many(range(7), (index) => stroke(`M46 ${74 + index * 76}C200 ${60 + index * 76} 420 ${96 + index * 76} 594 ${70 + index * 76}`, 4, '#d9a468', 'opacity=".35"')), 0.8),
  whole: { ...whole, density: 1.4 },
  mudCoat: over(whole, { kind: 'mud', covers: 0.5, seed: 4, spares }),
  algae: over(whole, { kind: 'haze', colour: '#5f7a4a', covers: 0.24 }, { kind: 'moss', covers: 0.32, seed: 9, size: 0.8, spares }),
  flesh,
  cut,
  vein,
  crayfish: { ...emoji('lobster', 92), density: 1.5 },
  feast,
  beer: { ...emoji('beer-mug', 170), density: 1.3 },
  bib,
};
