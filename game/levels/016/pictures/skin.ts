import type { Pictures } from '../../../../art/picture';
import { glow, lit, paint } from '../../../../art/style';
import { many, oval, range } from '../../../../art/shapes';
import { creamOf } from '../../../gameform/care/pictures/spots';

/** Over the nose and a little beyond; the layers show it in this size. */
const width = 330;
const height = 220;

/** In every cell of the layer some, and nowhere in rows: as long as one sees a dot, there is work to do. */
const dots = range(50).map((index) => {
  const [across, along] = [(index * 0.754878 + 0.3) % 1, (index * 0.56984 + 0.3) % 1];
  return { x: Math.round(12 + across * (width - 24)), y: Math.round(12 + along * (height - 26)), size: 5 + (index % 4) };
});

const freckles = paint(width, height, many(dots, ({ x, y, size }) => oval(x, y, size + 2.5, size + 1.5, '#d98658', 'opacity=".35"') + oval(x, y, size, size * 0.86, '#9a5a3e')));

/** What steam lets out of them: a pearl on each. */
const pearl = lit('#ffffff', '#fff0cc', '#efc788');
const grains = paint(width, height, many(dots, ({ x, y, size }) =>
  oval(x + 2, y + 4, size + 2, size + 1, '#b4563c', 'opacity=".25"') + oval(x, y - 2, size + 2, size + 1.5, pearl) + oval(x - 2, y - 5, size * 0.35, size * 0.28, '#ffffff')));

/** A nose that has been breathed on by a hot towel, and rubbed. */
const flush = paint(420, 280, oval(210, 140, 205, 135, glow('#ff7f6e 0.2', '#ff8c78 0.14', '#ff8c78 0')), 0.5);

export const skinPictures: Pictures = { freckles, grains, flush, cream: creamOf(width, height) };
