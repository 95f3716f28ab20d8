import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import type { Pictures } from '../../../../art/picture';
import { blur, colour, down, gloss, glow, gradient, inside, lit, paint, relief, rounded, softShadow, type Point } from '../../../../art/style';

/* Bubble wrap: a sheet of it to pop, and the piece that a picture came in. */

const film = '#cfe8f6';
const edge = '#5f9fc8';
const size = 78;
const middle = size / 2;

/** A blister full of air: it bulges, shines, and light that fell through it gathers at its lower right. */
const dome = (x: number, y: number, radius: number): string =>
  oval(x + radius * 0.06, y + radius * 0.16, radius, radius, edge, `opacity=".3" ${blur(radius * 0.09)}`) +
  oval(x, y, radius, radius, lit('#ffffff', '#e6f5fd', '#b4dbf1', '#76b2d8')) +
  `<path d="M${x + radius * 0.74} ${y - radius * 0.06}` +
  `A${radius * 0.74} ${radius * 0.74} 0 0 1 ${x - radius * 0.06} ${y + radius * 0.74}" fill="none" stroke="#ffffff" stroke-width="${radius * 0.13}" stroke-linecap="round" opacity=".75"/>` +
  gloss(x - radius * 0.36, y - radius * 0.42, radius * 0.3, radius * 0.17, { turn: -42, opacity: 1 }) +
  oval(x - radius * 0.62, y - radius * 0.04, radius * 0.07, radius * 0.09, '#ffffff', 'opacity=".9"');

const bubble = (radius: number, squash = 1) => paint(size, size, `<g transform="translate(0 ${(middle * (1 - squash)).toFixed(1)}) scale(1 ${squash})">${dome(middle, middle - 1, radius)}</g>`);

/** What is left of one: flat film in a ring, creased, with the tear through which the air went. */
function popped(tear: readonly Point[], creases: string) {
  const ring = `M${middle - 31} ${middle}a31 31 0 1 0 62 0a31 31 0 1 0 -62 0Z`;
  return paint(
    size,
    size,
    shape(ring, gradient(['#8fbfdd', '#b4d7ec', '#cde7f5'], { to: [0.8, 1] })) +
      inside(ring, stroke(creases, 3, '#ffffff', 'opacity=".6"') +
        `<g transform="translate(1.6 2)">${stroke(creases, 2.4, edge, 'opacity=".38"')}</g>` + shape(rounded(tear, 0.25), '#6ba5c9') +
        `<g transform="translate(1.5 2)">${shape(rounded(tear, 0.25), '#9fcae3')}</g>`) +
      `<path d="${ring}" fill="none" stroke="#7ab2d4" stroke-width="2.5" opacity=".6"/>`,
  );
}

/** A scrap of film that flies off. */
const scrap = (corners: readonly Point[]) => paint(26, 22, shape(rounded(corners, 0.3), gradient(['#ffffff', '#bfe2f5'], { to: [1, 1] })));

const rows = (columns: number, count: number, step: number): Point[] =>
  range(count).flatMap((row) => range(columns).map((column): Point => [column * step + (row % 2) * (step / 2), row * step * 0.88]));

/** The wrap around a picture of this size: one sees what is in it, but not well. */
function wrapping(width: number, height: number) {
  const sheet = `M14 12Q${width / 2} 4 ${width - 12} 14Q${width - 4} ${height / 2} ${width - 14} ${height - 16}Q${width / 2} ${height - 6} 12 ${height - 14}Q4 ${height / 2} 14 12Z`;
  const tape = (x: number, y: number, turn: number): string =>
    `<g transform="translate(${x} ${y}) rotate(${turn})" ${softShadow({ y: 2, soft: 2, opacity: 0.3 })}>` +
    `${bar(-46, -14, 92, 28, 4, down(colour.coralLight, colour.coral))}${bar(-40, -9, 80, 4, 2, '#ffffff', 'opacity=".4"')}</g>`;
  return paint(
    width,
    height,
    `<g ${softShadow({ y: 5, soft: 5 })}><g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#4f8db8 0.4' })}>${shape(sheet, gradient(['#eef9ff 0.4', `${film} 0.34`], { to: [1, 1] }))}</g></g>` +
      inside(sheet, `<g opacity=".46">${many(rows(Math.ceil(width / 34) + 1, Math.ceil(height / 30) + 1, 34), ([x, y]) => dome(x, y + 4, 14.5))}</g>`) +
      tape(width / 2, 18, -4) + tape(width / 2 + 4, height - 22, 3),
  );
}

export const wrap = (width: number, height: number): Pictures => ({
  wrap: wrapping(width, height),
  /** Stretched behind the cells. */
  sheet: paint(
    120,
    120,
    `<g ${softShadow({ y: 5, soft: 5, opacity: 0.4 })}><g ${relief({ depth: 4, light: '#ffffff 1', dark: '#4f8db8 0.35' })}>${bar(12, 8, 96, 96, 26, '#b4d9ef')}</g></g>`,
  ),
  dome1: bubble(34),
  dome2: bubble(33, 0.97),
  dome3: bubble(35.5),
  popped1: popped([[30, 34], [50, 28], [46, 44], [36, 50]], 'M10 30Q28 26 38 38T70 48M40 8Q34 24 40 38T32 72'),
  popped2: popped([[24, 40], [40, 32], [56, 38], [40, 46]], 'M8 44Q24 34 40 40T72 30M26 10Q38 26 40 40T56 70M14 60Q28 54 38 42'),
  popped3: popped([[38, 22], [44, 38], [40, 56], [33, 40]], 'M12 22Q30 30 38 40T66 62M62 14Q48 26 40 40T18 66'),
  popped4: popped([[28, 28], [42, 36], [52, 50], [36, 44]], 'M8 36Q26 44 40 40T70 36M40 8Q46 26 40 40T44 72M18 16Q30 24 38 38'),
  'pop-ring': paint(90, 90, `<circle cx="45" cy="45" r="36" fill="none" stroke="#ffffff" stroke-width="9" stroke-dasharray="26 12 40 9 18 14" stroke-linecap="round" opacity=".95"/>`),
  'pop-air': paint(60, 60, oval(30, 30, 29, 29, glow('#ffffff 0.95', '#f2fbff 0.7', '#ffffff 0'))),
  scrap1: scrap([[3, 8], [14, 2], [23, 10], [12, 19]]),
  scrap2: scrap([[4, 3], [22, 6], [16, 19]]),
});
