import type { Pictures } from '../../../../art/picture';
import { down, gloss, gradient, inside, paint, relief, softShadow } from '../../../../art/style';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';

const brass = down('#fff3b0', '#f9c84a', '#d98a2b');
const volume = relief({ depth: 8, light: '#ffffff 0.55', dark: '#1f4a60 0.4' });

/** One half of it, from the hinge in the middle. */
const half = `<g ${volume}>${bar(6, 6, 388, 388, 40, gradient(['#8fe0dc', '#45b0b8', '#25808e'], { to: [0.5, 1] }))}</g>` +
  `${bar(20, 24, 356, 352, 28, '#1f6a78', 'opacity=".55"')}${bar(24, 30, 350, 344, 26, down('#ffeacb', '#fff6e2'))}`;
const lining = many(range(48), (index) => oval(48 + ((index * 151) % 300), 52 + ((index * 67) % 300), 3, 3, '#f3c894', 'opacity=".6"'));

const suitcase = paint(800, 420, `<g transform="translate(400 6)"><g ${softShadow({ y: 9, soft: 9 })}>${both(half + lining)}</g>` +
  `${many([90, 290], (y) => `<g ${relief({ depth: 3 })}>${bar(-17, y, 34, 46, 9, brass)}</g>`)}</g>`, 1.5);

/** Shut, with its handle and a sticker of each journey. */
const packed = paint(430, 440, `<g ${relief({ depth: 5, dark: '#1f4a60 0.4' })}>${stroke('M160 40C160 -2 270 -2 270 40', 20, '#25808e')}</g>` +
  `<g ${softShadow({ y: 9, soft: 9 })}><g ${volume}>${bar(14, 34, 402, 388, 46, gradient(['#8fe0dc', '#45b0b8', '#25808e'], { to: [0.5, 1] }))}</g></g>` +
  `${many([86, 162, 250, 326], (x) => bar(x, 62, 16, 332, 8, '#1f6a78', 'opacity=".28"'))}${many([104, 296], (x) => `<g ${relief({ depth: 3 })}>${bar(x, 28, 34, 50, 9, brass)}</g>`)}` +
  `<g ${relief({ depth: 3 })}>${oval(142, 196, 50, 50, '#fff7ea')}${bar(226, 236, 128, 82, 16, '#ff9d7e')}</g>` +
  `<g transform="translate(142 200) scale(1.900)" >${oval(0, 4, 11, 9, '#f2675c')}${many([[-13, -6], [-5, -12], [5, -12], [13, -6]], ([x, y]) => oval(x!, y!, 4.4, 5, '#f2675c'))}</g>` +
  `${stroke('M248 296L274 260L292 280L308 262L334 296', 7, '#fff7ea')}${gloss(64, 66, 40, 7, { turn: 0 })}`, 1.5);

const padding = (x: number, y: number, w: number, h: number): string =>
  many(range(Math.ceil(w / 26) + 1), (index) => stroke(`M${x + index * 26} ${y}L${x + index * 26 - h} ${y + h}M${x + index * 26 - h + w / 3} ${y}L${x + index * 26 + w / 3} ${y +
    h}`, 2, '#ffffff', 'opacity=".35"'));
const vanityBody = 'M30 40H180Q202 40 202 62V142Q202 164 180 164H30Q8 164 8 142V62Q8 40 30 40Z';
const pink = gradient(['#ffc4d4', '#f78aa8', '#d65c86'], { to: [0.5, 1] });
const vanity = paint(210, 172, `<g ${relief({ depth: 4 })}>${stroke('M74 44C74 8 136 8 136 44', 13, '#d65c86')}</g>` +
  `<g ${volume}>${shape(vanityBody, pink)}</g>${inside(vanityBody, padding(8, 40, 200, 130))}${bar(8, 82, 194, 7, 3, '#a83a64', 'opacity=".5"')}` +
  `<g ${relief({ depth: 3 })}>${bar(88, 70, 34, 36, 9, brass)}</g>${gloss(46, 56, 22, 5, { turn: 0 })}`);

/** A mirror in the lid, and two compartments. */
const vanityOpen = paint(364, 304, `<g ${volume}>${bar(22, 6, 320, 112, 34, pink)}${bar(6, 88, 352, 210, 34, pink)}</g>` +
  `${bar(62, 22, 240, 62, 24, gradient(['#f4fdff', '#bfe6f5', '#e6f8ff'], { to: [1, 1] }))}${stroke('M100 74L128 32M124 76L150 36', 6, '#ffffff', 'opacity=".8"')}` +
  `${many([14, 186], (x) => bar(x, 98, 164, 182, 24, '#a83a64', 'opacity=".45"') + bar(x + 3, 103, 158, 174, 22, down('#ffe4ea', '#fff4f2')))}`);

const net = many(range(9), (index) => stroke(`M${index * 24 - 20} 34L${index * 24 + 60} 176M${index * 24 + 50} 34L${index * 24 - 30} 176`, 1.8, '#ffffff', 'opacity=".4"'));
const pouchBody = 'M22 4H142Q160 4 160 22V154Q160 172 142 172H22Q4 172 4 154V22Q4 4 22 4Z';
const violet = down('#cdb8f2', '#a58bdc', '#8a6cc8');
const zip = (y: number): string => many(range(13), (index) => bar(14 + index * 11, y - 5, 6, 10, 2, '#ffe9a0'));
const slider = (x: number, y: number): string => `<g ${relief({ depth: 2 })}>${bar(x - 9, y - 10, 18, 20, 5, brass)}${bar(x - 5, y + 8, 10, 24, 5, brass)}</g>`;
const zipped = paint(164, 176, `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#4a2a80 0.4' })}>${shape(pouchBody, violet)}</g>${inside(pouchBody, net)}` +
  `${bar(10, 22, 144, 14, 7, '#6a4aa8')}${zip(29)}${slider(30, 29)}`);
/** Folded down to its lower edge. */
const unzipped = paint(164, 176, `<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#4a2a80 0.4' })}>` +
  `${shape('M4 22Q4 4 22 4H142Q160 4 160 22V154Q160 172 142 172H22Q4 172 4 154ZM14 26V148H150V26Q150 14 138 14H26Q14 14 14 26Z', violet, 'fill-rule="evenodd"')}</g>` +
  `${bar(10, 149, 144, 12, 6, '#6a4aa8')}${zip(155)}${slider(134, 146)}`);

const leather = gradient(['#e8a86c', '#c47a44', '#94522c'], { to: [0.6, 1] });
const stitches = (x: number, y: number, w: number, h: number): string =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="12" fill="none" stroke="#ffe2b4" stroke-width="3" stroke-dasharray="8 7" opacity=".8"/>`;
const wallet = paint(118, 92, `<g ${relief({ depth: 6, dark: '#4a1f0c 0.4' })}>${bar(5, 5, 108, 82, 16, leather)}</g>${stitches(13, 13, 92, 66)}` +
  `<g ${relief({ depth: 3 })}>${bar(74, 34, 42, 24, 11, '#b0683a')}</g>${oval(90, 46, 6, 6, brass)}`);
const walletOpen = paint(272, 192, `<g ${relief({ depth: 7, dark: '#4a1f0c 0.4' })}>${bar(5, 5, 262, 182, 22, leather)}</g>${stitches(13, 13, 246, 166)}` +
  `${bar(134, 10, 4, 172, 2, '#6a3418', 'opacity=".6"')}`);

/** The bed on which all of it lies, in half its size; it reaches beyond the widest and the highest screen. */
const quilt = paint(960, 400, `${bar(0, 10, 960, 400, 0, down('#ffdfe2', '#f9cdd6', '#f3bccb'))}` +
  many(range(27), (index) => stroke(`M${index * 60 - 390} 10L${index * 60} 400M${index * 60} 10L${index * 60 - 390} 400`, 2, '#ffffff', 'opacity=".38"')) +
  `${bar(0, 0, 960, 34, 0, down('#ffffff', '#f6eef4'))}${bar(0, 34, 960, 6, 0, '#c47a94', 'opacity=".25"')}`, 1);

export const suitcasePictures: Pictures = { quilt, suitcase, packed, zipped, unzipped };
export const casePictures: Pictures = { vanity, vanityOpen, wallet, walletOpen };
