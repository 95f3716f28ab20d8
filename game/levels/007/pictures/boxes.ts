import { draw, emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { down, paint, relief } from '../../../../art/style';
import { bar, many, oval, shape } from '../../../../art/shapes';
import { hollow } from '../../../gameform/storage/thing-pictures';
import { turned } from '../../../gameform/storage/turned';

type Hues = readonly [light: string, middle: string, dark: string];

const body = relief({ depth: 5, light: '#ffffff 0.6', dark: '#4a1a2e 0.3' });
const size = [196, 152] as const;

/** Open and closed pictures have one size, and the box stands on the lower edge of both. */
const lower = (hues: Hues, emblem: string): string =>
  `<g ${body}>${bar(12, 68, 172, 81, 14, down(...hues))}</g><g transform="translate(98 112)">${emblem}</g>`;

const closed = (hues: Hues, emblem: string): Picture =>
  paint(...size, `${lower(hues, emblem)}<g ${body}>${bar(4, 46, 188, 30, 11, down(hues[0], hues[1]))}</g>${bar(16, 53, 70, 5, 2.5, '#ffffff', 'opacity=".6"')}`);

/** One looks into it, and at the lid that stands up behind. */
const open = (hues: Hues, emblem: string, content = ''): Picture =>
  draw(...size, place(paint(...size, `<g ${body}>${shape('M13 8Q13 2 21 2H175Q183 2 183 8L194 64H2Z', down(hues[1], hues[2]))}</g>` +
    `${shape('M27 12H169L176 54H20Z', '#ffffff', 'opacity=".34"')}${shape('M8 60H188L178 84H18Z', down('#5a2e3a', '#8a4a4e'))}`), 0, 0) +
    content + place(paint(...size, lower(hues, emblem) + `<g ${body}>${bar(4, 60, 188, 16, 7, hues[0])}</g>`), 0, 0));

const cream = '#fff8ea';
const paw = oval(0, 8, 15, 12, cream) + many([[-17, -4], [-7, -14], [7, -14], [17, -4]], ([x, y]) => oval(x!, y!, 5.5, 7, cream));
const heart = shape('M0 20C-24 4 -24 -16 -10 -16C-4 -16 0 -11 0 -8C0 -11 4 -16 10 -16C24 -16 24 4 0 20Z', cream);

const coral: Hues = ['#ffb49c', '#f47a68', '#d9545a'];
const teal: Hues = ['#a3e8df', '#55bfbf', '#2b939d'];
const gold: Hues = ['#ffe9a6', '#f9c252', '#dd9434'];

/** A diary. In the hand it lies on its side, and so it goes into its box. */
export const book = turned(emoji('notebook-with-decorative-cover', 134), 0, 96, 118);
const lying = turned(book, 90, 118, 96);
const inBox = (picture: Picture): string => place(picture, 39, 16);
const emblem = place(book, -20, -26, 0.42);

/** Smaller than the others. Its lower edge is wide: on their places it sinks by so much. */
const diaryBox = (picture: Picture): Picture => draw(169, 134, place(picture, 0, 0, 0.86));

export const boxes: Pictures = {
  boxCoral: closed(coral, paw),
  boxTeal: closed(teal, heart),
  boxGold: diaryBox(closed(gold, emblem)),
};

export const openBoxes: Pictures = {
  boxCoralOpen: open(coral, paw),
  boxTealOpen: open(teal, heart),
  boxGoldOpen: diaryBox(open(gold, emblem, inBox(hollow(lying)))),
  boxGoldFull: diaryBox(open(gold, emblem, inBox(lying))),
};
