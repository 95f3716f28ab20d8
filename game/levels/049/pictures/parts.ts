import { silhouette, type Pictures } from '../../../../art/picture';
import { across, down, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { part } from '../sizes';

const [width, height] = part;

/** The common outline, with a little room for shadows. */
export const outline = `M48 8H${width - 48}Q${width - 8} 8 ${width - 8} 48V${height - 56}Q${width - 8} ${height - 16} ${width - 48} ${height - 16}H48Q8 ${height - 16} 8 ${height - 56}V48Q8 8 48 8Z`;

const rim = relief({ depth: 5, light: '#ffffff 1', dark: '#2f7fb0 0.4' });
const based = (fill: string): string => `<g ${softShadow({ y: 7, soft: 5 })}><g ${rim}>${shape(outline, fill)}</g></g>`;
const pane = `M52 34H${width - 52}Q${width - 34} 34 ${width - 34} 52V${height - 92}Q${width - 34} ${height - 74} ${width - 52} ${height - 74}H52Q34 ${height - 74} 34 ${height - 92}V52Q34 34 52 34Z`;

/** A plate of glass in a white frame, its broad edge in front. */
const shelf = paint(width, height,
  based('#fbfeff') + shape(pane, gradient(['#c2e8f5', '#e8f8fd', '#a8dcf0'], { to: [1, 1] })) +
    inside(pane, shape('M120 230L260 20H320L180 230ZM340 230L430 90V150L390 230Z', '#ffffff', 'opacity=".6"')) +
    stroke(`M60 ${height - 46}H${width - 60}`, 10, '#d5ecf6') + many([70, width - 70], (x) => oval(x, height - 46, 9, 9, lit('#ffffff', '#cfe3ee'))), 1.5);

const flake = many(range(6), (index) => `<path d="M0 0V-26M0 -14L-7 -21M0 -14L7 -21" transform="rotate(${index * 60})" fill="none" stroke="#ffffff" stroke-width="5" stroke-linecap="round"/>`);
/** The front of a freezer drawer. */
const drawer = paint(width, height,
  based(down('#d6effb', '#8fcbe8')) + inside(outline,
    bar(0, 0, width, 84, 0, down('#ffffff', '#e2f3fb')) + many(range(5), (index) => bar(70 + index * 80, 118, 20, 126, 10, across('#ffffff 0.5', '#ffffff 0.15')))) +
    `<g ${softShadow({ y: 4, soft: 3 })}><g ${relief({ depth: 3 })}>${bar(150, 34, 180, 34, 17, down('#7fd6d0', '#3aa9ae'))}</g></g>` +
    `<g transform="translate(240 176)">${oval(0, 0, 44, 44, '#5fb4dc')}${flake}</g>`, 1.5);

/** A box that hangs in the door, for bottles and eggs. */
const bin = paint(width, height,
  based(gradient(['#f2fbff', '#bfe4f3'])) +
  inside(outline, bar(0, 0, width, 92, 0, down('#8fc3dd', '#c3e4f2')) + many(range(5), (index) => oval(80 + index * 80, 66, 30, 20, '#7ab2cf') + oval(80 + index * 80, 71, 27, 16, '#a9d5ea'))) +
    `<g ${rim}>${bar(14, 92, width - 28, 30, 15, '#ffffff')}</g>${stroke('M60 160H420M60 194H420M60 228H420', 9, '#ffffff', 'opacity=".75"')}${gloss(52, 180, 8, 40, { turn: 0 })}`, 1.5);

/** Where a clean part belongs. */
const place = { ...silhouette(shelf, '#2f7fb0', 0.4), density: 0.5 };

export const partPictures: Pictures = { shelf, drawer, bin, place };
