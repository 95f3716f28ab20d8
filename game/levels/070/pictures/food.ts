import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, gloss, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { CELL, shapes, spanOf, type Cells } from '../snacks';

/** One shape out of whole cells: neighbours grow together. */
function joined(cells: Cells, inset: number, fill: string): string {
  const has = (x: number, y: number): boolean => cells.some(([column, row]) => column === x && row === y);
  const side = CELL - 2 * inset;
  return many(cells, ([x, y]) => {
    const [left, top] = [x * CELL + inset, y * CELL + inset];
    const right = has(x + 1, y) ? `<rect x="${left + side / 2}" y="${top}" width="${CELL}" height="${side}"/>` : '';
    const below = has(x, y + 1) ? `<rect x="${left}" y="${top + side / 2}" width="${side}" height="${CELL}"/>` : '';
    const middle = has(x + 1, y) && has(x, y + 1) && has(x + 1, y + 1) ? `<rect x="${left + side / 2}" y="${top + side / 2}" width="${CELL}" height="${CELL}"/>` : '';
    return `<g fill="${fill}"><rect x="${left}" y="${top}" width="${side}" height="${side}" rx="20"/>${right}${below}${middle}</g>`;
  });
}

const over = (cells: Cells, markup: string): Picture => {
  const [columns, rows] = spanOf(cells);
  return paint(columns * CELL, rows * CELL, markup);
};
const raised = (markup: string, depth = 4, dark = '#6a2a1e 0.35'): string =>
  `<g ${softShadow({ y: 4, soft: 3, opacity: 0.3 })}><g ${relief({ depth, light: '#ffffff 0.6', dark })}>${markup}</g></g>`;

/** A little cup of soft plastic, and what lies in it: each cell is one bite. */
const cup = (cells: Cells, [rim, floor]: readonly [string, string], food: string): Picture =>
  over(cells, `${raised(joined(cells, 4, rim))}${joined(cells, 12, floor)}<g ${softShadow({ y: 2, soft: 1.5, opacity: 0.3 })}>${food}</g>`);
const inEach = (cells: Cells, icon: string, size = 62): string =>
  many(cells, ([x, y]) => place(emoji(icon, size), x * CELL + (CELL - size) / 2, y * CELL + (CELL - size) / 2));

const crust = 'M30 8C62 0 106 0 138 8C164 14 168 44 152 58V142Q152 160 134 160H34Q16 160 16 142V58C0 44 4 14 30 8Z';
const crumb = 'M36 18C64 11 104 11 132 18C150 23 152 42 140 52V138Q140 148 130 148H38Q28 148 28 138V52C16 42 18 23 36 18Z';
const toast = over(shapes.toast, raised(shape(crust, down('#dd9a50', '#c07a36')), 5) + shape(crumb, down('#ffe9bd', '#f9d493')) +
  many([[60, 50], [104, 74], [74, 108], [112, 122], [52, 84]] as const, ([x, y]) => oval(x, y, 4, 3, '#e9b772', 'opacity=".6"')));

/** On the toast. */
const dan = paint(140, 124, raised(shape('M24 34C14 8 52 4 70 14C96 0 132 14 126 42C140 64 132 96 108 100C92 122 60 118 48 108C20 114 2 92 14 70C6 56 12 42 24 34Z', down('#ffffff',
  '#f3e9f5')), 4, '#a889b5 0.4') +
  gloss(48, 34, 18, 6) + stroke('M46 66Q70 50 96 68', 4, '#e6d5ea'));

/** Written with icing: which blow is for whom. */
const icing = (d: string, x: number, y: number): string =>
  `<g transform="translate(${x} ${y}) scale(.86)"><g ${softShadow({ y: 2, soft: 1, opacity: 0.45 })}><g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#b08aa0 0.6' })}>` +
    `${stroke(d, 11, '#fff4f8')}</g></g></g>`;
const one = 'M-14 -14L4 -30V30';
const two = 'M-17 -16C-14 -36 18 -36 17 -12C16 4 -14 12 -18 30H20';

const cookie = emoji('cookie', 124);
const biscuit = paint(132, 132, `<g ${softShadow({ y: 4, soft: 3, opacity: 0.3 })}>${place(cookie, 4, 2)}</g>${icing(one, 68, 64)}`);
const shards = [['M62 62L0 30V0H70Z', -3, -4, -8], ['M62 62L70 0H124V50Z', 8, -3, 10], ['M62 62L124 50V124H84Z', 7, 8, -7], ['M62 62L84 124H20Z', -1, 9, 6], ['M62 62L20 124H0V30Z', -9, 4,
  9]] as const;
const crumbs = paint(148, 148, `<g transform="translate(11 10) scale(.98)" ${softShadow({ y: 3, soft: 2, opacity: 0.3 })}>` +
  many(shards, ([d, x, y, turn]) => `<g transform="translate(${x} ${y}) rotate(${turn} 62 62)">${inside(d, place(cookie, 0, 0))}</g>`) + '</g>');

const sweets = ['#ff8f7a', '#ffd166', '#7fd1c4', '#9cc8f5', '#f7a8cf', '#b9dd7c'];
const chocolate = (cells: Cells): string =>
  raised(joined(cells, 3, '#6b3d2a'), 5, '#2a120a 0.5') + many(cells, ([x, y]) => {
    const hue = sweets[(x + y * 2) % sweets.length]!;
    return raised(bar(x * CELL + 12, y * CELL + 12, CELL - 24, CELL - 24, 15, down('#8a5238', '#754330')), 3, '#2a120a 0.4') +
      raised(bar(x * CELL + 24, y * CELL + 24, CELL - 48, CELL - 48, 11, hue), 2);
  });
/** A phone of chocolate, with sweets for its apps. */
const phone = over(shapes.phone, chocolate(shapes.phone) + bar(CELL - 22, 5, 44, 7, 3.500, '#3f2014') + oval(CELL, 3 * CELL - 7, 5, 4, '#3f2014') + icing(two, CELL, 1.5 * CELL));
const brokenPhone = over(shapes.brokenPhone, chocolate(shapes.brokenPhone) +
  stroke(`M${CELL - 4} 8L${CELL - 16} 34L${CELL - 6} 58L${CELL - 18} 88L${CELL - 5} 120L${CELL - 12} 150L${CELL + 20} ${2 * CELL + 10}L${CELL + 48} ${2 * CELL + 4}L${2 * CELL - 8} ` +
    `${2 * CELL + 12}`, 5, '#b47a58') +
  stroke('M14 60L40 74L34 96L62 108', 3, '#4a2617', 'opacity=".7"'));
const bite = paint(60, 60, raised(bar(6, 6, 46, 46, 12, down('#8a5238', '#6b3d2a')), 4) + raised(bar(17, 17, 24, 24, 7, '#ffd166'), 2));

const steel = down('#ffffff', '#c3bccf');
/** On its napkin. */
const spoon = over(shapes.spoon, raised(joined(shapes.spoon, 4, '#7cc3d8')) + joined(shapes.spoon, 11, '#d9f1f6') +
  many(range(8), (index) => bar(14, 22 + index * 39, CELL - 28, 9, 4, '#a7dbe8', 'opacity=".6"')) +
  raised(`${oval(42, 66, 24, 38, steel)}${shape('M36 96H48L50 300Q50 312 42 312Q34 312 34 300Z', steel)}`, 4, '#5a5070 0.5') + oval(42, 66, 15, 27, down('#d4cede', '#f4f1f8')));

const dango = cup(shapes.dango, ['#b79ade', '#ece2fa'],
  bar(14, 38, 226, 8, 4, '#d8a468') + many([['#ffc0d0', 42], ['#fffaf0', 126], ['#a8d68c', 210]] as const, ([hue, x]) =>
    `<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#7a4a3a 0.25' })}>${oval(x, 42, 29, 28, hue)}</g>${gloss(x - 9, 29, 9, 4)}`));

const veins = 'M30 26L40 34L36 46L48 52M56 28L50 38L58 46M34 58L42 62M40 34L50 38M36 46L28 50';
/** Boiled in tea: its shell has left a net on it. */
const egg = cup(shapes.egg, ['#8ec07a', '#e3f3d6'],
  `<g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#5a2a12 0.35' })}>${oval(42, 42, 24, 28, lit('#f0c08a', '#c98a52', '#a5663a'))}</g>${stroke(veins, 2.500, '#7a4222', 'opacity=".75"')}` +
    `${gloss(34, 26, 8, 4)}`);

const juice = over(shapes.juice, raised(joined(shapes.juice, 4, '#f6b04c')) + joined(shapes.juice, 11, '#ffe9c2') +
  `<g ${softShadow({ y: 2, soft: 2, opacity: 0.3 })}>${place(emoji('beverage-box', 134), -25, 17)}</g>`);

const yogurt = 'M30 40H96L104 56V140Q104 152 92 152H34Q22 152 22 140V56Z';
const suannai = paint(126, 160, raised(shape(yogurt, down('#ffffff', '#e7dcf2')) + bar(34, 14, 58, 30, 10, down('#b79ade', '#9374c4')), 5, '#6a4a8a 0.35') +
  bar(22, 74, 82, 50, 0, '#f6a8c4') + place(emoji('strawberry', 44), 41, 77));

/** It won't last long: its neck is cracked, and taped. */
const tape = `<g transform="translate(80 62) rotate(47)" ${softShadow({ y: 2, soft: 1.5, opacity: 0.5 })}>` +
  `${bar(-13, -19, 26, 38, 7, down('#ffe0c2', '#f2b48c'))}${bar(-6, -8, 12, 16, 3, '#fff3e4')}</g>`;
const hammer = place(emoji('hammer', 150), 0, 0) + stroke('M80 97L86 95L85 88L92 88L91 82L97 80', 2.5, '#2c1620') + tape;
const half = (d: string): Picture => paint(150, 150, inside(d, hammer));

export const foodPictures: Pictures = {
  toast, dan, biscuit, crumbs, phone, brokenPhone, bite, spoon, dango, egg, juice, suannai,
  berries: cup(shapes.berries, ['#f59ab0', '#ffe1e8'], inEach(shapes.berries, 'strawberry')),
  riceBalls: cup(shapes.riceBalls, ['#6fbfae', '#dcf3ec'], inEach(shapes.riceBalls, 'rice-ball', 64)),
  hammer: half('M0 0H150V150H0Z'),
  hammerHead: half('M0 0H88L40 88H0Z'),
  handle: half('M88 0L40 88V150H150V0Z'),
};
