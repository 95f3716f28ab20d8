import type { Picture } from '../../../../art/picture';
import { bar, many, range, shape, stroke } from '../../../../art/shapes';
import { across, down, inside, paint, relief, softShadow } from '../../../../art/style';

/** The colours of a cover: light and dark. */
export type Cover = readonly [light: string, dark: string];

const WIDTH = 1180;
const HEIGHT = 620;
const FOLD = WIDTH / 2;

const page = `M30 26H${FOLD - 34}Q${FOLD - 8} 26 ${FOLD} 42V${HEIGHT - 28}Q${FOLD - 8} ${HEIGHT - 40} ${FOLD - 34} ${HEIGHT - 40}H30Q22 ${HEIGHT - 40} 22 ${HEIGHT - 48}V34Q22 26 30 26Z`;
const paper = down('#fffef9', '#fdf6ea');
const mirror = (markup: string): string => `<g transform="translate(${WIDTH} 0) scale(-1 1)">${markup}</g>`;
const shade = `<rect x="${FOLD - 110}" y="20" width="110" height="${HEIGHT}" fill="${across('#a8642e 0', '#a8642e 0.05', '#a8642e 0.26')}"/>`;
/** The pages below, along the lower edge. */
const leaves = many([14, 9, 4], (drop) => `<g transform="translate(0 ${drop})">${shape(page, drop === 4 ? '#fbf1e0' : '#eedfc9')}</g>`);

const squares = inside(
  page,
  stroke(
    range(13)
      .map((column) => `M${FOLD - 40 - column * 44} 0V${HEIGHT}`)
      .join('') +
      range(14)
        .map((row) => `M0 ${36 + row * 44}H${FOLD}`)
        .join(''),
    2,
    '#9cc9e4',
    'opacity=".4"',
  ),
);
const margin = stroke(`M84 26V${HEIGHT - 40}`, 3, '#f08a84', 'opacity=".65"');

/** An exercise book lies open: questions on the left, squares to write on at the right. */
export const book = ([light, dark]: Cover): Picture =>
  paint(
    WIDTH,
    HEIGHT + 10,
    `<g ${softShadow({ y: 9, soft: 9, opacity: 0.36 })}><g ${relief({ depth: 5 })}>${bar(8, 12, WIDTH - 16, HEIGHT - 24, 26, down(light, dark))}</g></g>` +
      `${leaves}${mirror(leaves)}${shape(page, paper)}${margin}${inside(page, shade)}${mirror(shape(page, paper) + squares + inside(page, shade))}` +
      stroke(`M${FOLD} 44V${HEIGHT - 30}`, 3, '#a8642e', 'opacity=".25"'),
    1.5,
  );
