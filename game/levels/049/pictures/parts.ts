import { silhouette, type Pictures } from '../../../../art/picture';
import { across, blob, down, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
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

/** The same shelf in the fridge: one looks at its front, and down on its glass. */
const glass = 'M28 4H156L176 38H8Z';
const front = 'M12 34H172Q180 34 180 42V52Q180 60 172 60H12Q4 60 4 52V42Q4 34 12 34Z';
const shelfInside = paint(184, 70,
  `<g ${softShadow({ y: 5, soft: 3 })}><g ${relief({ depth: 2 })}>${shape(glass, gradient(['#a5d8ec 0.9', '#dff5fd 0.95']))}</g></g>` +
    inside(glass, shape('M60 44L92 4H108L80 44ZM118 44L146 4V16L130 44Z', '#ffffff', 'opacity=".7"')) +
    `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#2f7fb0 0.45' })}>${shape(front, '#f6fcff')}</g>`, 2);
/** Somebody has set down a sticky jar, and crumbled. */
const shelfDirt = paint(184, 70,
  `<g opacity=".85" ${relief({ depth: 1.5, light: '#fff3d0 0.7', dark: '#6b4118 0.35' })}>` +
  `${shape(blob([[66, 24], [90, 17], [116, 22], [112, 32], [86, 35], [68, 32]]), '#d9b06e')}` +
  `${many([[34, 46, 5], [50, 49, 3], [92, 45, 4], [128, 48, 5], [150, 45, 3]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.7, '#c6924e'))}</g>`, 1);

/** Where a clean part belongs. */
const place = { ...silhouette(drawer, '#2f7fb0', 0.4), density: 0.5 };
const shelfPlace = silhouette(shelfInside, '#2f7fb0', 0.4);

export const partPictures: Pictures = { shelf, shelfInside, shelfDirt, drawer, bin, place, shelfPlace };
