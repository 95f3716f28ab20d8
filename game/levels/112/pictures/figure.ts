import { dice } from '../../../../art/dice';
import type { Picture, Pictures } from '../../../../art/picture';
import { blob, blur, cropped, glow, gradient, groundShadow, inside, line, lit, paint, relief, through, type Point } from '../../../../art/style';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { painted, size } from '../places';

// All of it is drawn around the middle of the figure.
const [width, height] = size;
const onFigure = (markup: string, density = 1.2): Picture => cropped([-width / 2, -height / 2, width, height], markup, density);
/** One part of it, in a box of its own. */
const partOf = (name: string, markup: string): Picture => {
  const { at: [x, y], size: [across, up] } = painted.find(({ shows }) => shows === name)!;
  return cropped([x - across / 2, -y - up / 2, across, up], markup, 1.2);
};

const clay = lit('#ffe0c2', '#f0bd94', '#d0906a');
const soft = (depth = 7): string => relief({ depth, light: '#fff3e0 0.8', dark: '#8a4a2a 0.4' });
const roll = dice(112);
/** Nothing that is made by hand is quite even. */
const uneven = (points: readonly Point[], by: number): string => blob(points.map(([x, y]): Point => [x + roll(-by, by), y + roll(-by, by)]));
const around = (rx: number, ry: number, count = 14): Point[] => range(count).map((index): Point => [Math.cos((index / count) * 6.283) * rx, Math.sin((index / count) * 6.283) * ry]);
/** Where a thumb has been. */
const dents = (places: readonly Point[]): string => many(places, ([x, y]) => oval(x, y, 20, 15, gradient(['#a8643c 0.45', '#ffe6cc 0.7']), blur(2)));

/** Where a hand has closed around it. */
const squeezed = many(range(4), (index) => `<g ${blur(2)}>${stroke(`M${-62 + index * 34} ${-44 + Math.abs(index - 1) * 8}q14 34 2 66`, 13, '#a8643c', 'opacity=".3"')}` +
  `${stroke(`M${-52 + index * 34} ${-40 + Math.abs(index - 1) * 8}q14 34 2 62`, 5, '#fff0dc', 'opacity=".7"')}</g>`);

const gown = 'M-50 -26C-66 40 -118 110 -130 158C-92 186 92 186 130 158C118 110 66 40 50 -26C28 -12 -28 -12 -50 -26Z';
const head = 'M-98 -100C-100 -160 -56 -198 0 -198C56 -198 100 -160 98 -100C96 -40 52 -8 0 -8C-52 -8 -96 -40 -98 -100Z';
const hair = 'M-101 -92C-106 -166 -58 -204 0 -204C58 -204 106 -166 101 -92C92 -104 86 -126 76 -140C40 -124 10 -128 -14 -146C-34 -124 -62 -126 -76 -136C-86 -126 -92 -106 -101 -92Z';
const foot = 'M14 166C10 206 20 236 50 236C80 236 90 206 84 166Z';

const folds = `${stroke('M-34 30C-46 90 -62 140 -66 182M34 30C46 90 62 140 66 182M0 40V190', 5, '#b87850', 'opacity=".4"')}`;
const lids = both(stroke('M24 -84Q42 -70 60 -84', 6, '#5a2f1a')) + stroke('M-12 -46Q0 -38 12 -46', 5, '#a8503c') + oval(0, -64, 7, 5, '#d99a78');

/** White with soft shades: the brush dyes it. */
const dyed = (d: string, more = ''): string => `<g ${relief({ depth: 7, light: '#ffffff 1', dark: '#5a4a6a 0.35' })}>${shape(d, lit('#ffffff', '#f4f1f6', '#d6cede'))}</g>${more}`;
const bristles = (d: string, count: number, turn = 0): string => inside(d, `<g transform="rotate(${turn})">` +
  `${many(range(count), (index) => stroke(`M${-150 + index * (300 / count)} -220Q${-140 + index * (300 / count)} 0 ${-152 + index * (300 / count)} 220`, 4, '#ffffff', 'opacity=".35"'))}</g>`);

const slabEdge = around(226, 166, 18);
const slab = uneven(slabEdge, 9);
/** What the blades leave over, a quarter of the slab each. */
const offcut = (sx: number, sy: number): Picture => cropped([sx < 0 ? -250 : 0, sy < 0 ? -185 : 0, 250, 185],
  `<g ${soft(6)}>${through(`${shape('M-400 -400H400V400H-400Z', '#fff')}${shape(gown, '#000', 'transform="translate(0 -78)"')}`, shape(slab, clay))}</g>`, 1);

const eye = `${oval(0, 10, 25, 13, '#ecb68c')}${oval(0, 0, 19, 24, '#ffffff')}${oval(1, 1, 15.5, 20, lit('#8a5434', '#4a2412', '#2a120a'))}${oval(-4, -7, 6, 7, '#ffffff')}` +
  `${oval(6, 9, 3, 3.4, '#ffffff', 'opacity=".9"')}` +
  `${stroke('M-20 -12Q0 -32 20 -12', 5, '#5a2f1a')}`;

/** As a child would colour it. */
const crayon = `${both(`<circle cx="76" cy="-190" r="34" fill="#f9c84a"/>${shape('M70 -12C96 10 112 50 116 80L92 92L40 -4Z', '#ff9d8e')}${shape(foot, '#7fcfca')}`)}${shape(gown, '#ff9d8e')}` +
  `${shape(head, '#fff0e0')}${shape(hair, '#f9c84a')}${both(oval(62, -60, 14, 10, '#ffb8b0'))}`;
const plan = `${crayon}${stroke(`${gown}${head}${foot}`, 7, '#8a5a3a')}` +
  `${both(stroke(`${foot}M22 -84Q42 -70 62 -84M70 -12C96 10 112 50 116 80`, 7, '#8a5a3a') + `<circle cx="76" cy="-190" r="34" fill="none" stroke="#8a5a3a" stroke-width="7"/>`)}` +
  `${stroke('M-16 -50Q0 -36 16 -50', 7, '#8a5a3a')}`;
/** What it wears, in the same hand. */
const worn = both(stroke('M112 92C150 98 182 72 178 45C174 20 150 14 160 -12C168 -34 194 -50 198 -88', 15, '#ff9db4')) +
  `${shape('M-80 58Q0 76 80 58L88 84Q0 106 -88 84Z', '#f9c84a')}${stroke('M-80 58Q0 76 80 58M88 84Q0 106 -88 84', 5, '#8a5a3a')}` +
  `${many([-42, -14, 14, 42], (x) => `<circle cx="${x}" cy="${2 - Math.abs(x) / 4}" r="17" fill="#ffffff" stroke="#8a5a3a" stroke-width="4"/>`)}` +
  `${many(range(5), (index) => oval(46, -176, 11, 14, '#ff9db4', `transform="rotate(${index * 72} 46 -160)"`))}${oval(46, -160, 8, 8, '#ffffff')}` +
  `${stroke('M130 92V112M130 160V182', 6, '#8a5a3a')}<ellipse cx="130" cy="136" rx="27" ry="24" fill="#f2675c" stroke="#8a5a3a" stroke-width="6"/>`;

export const figurePictures: Pictures = {
  board: paint(700, 600, `${groundShadow(350, 560, 330, 34, 0.5)}<g ${relief({ depth: 8, light: '#ffffff 0.6', dark: '#8a4a1e 0.4' })}>` +
    `${bar(20, 14, 660, 550, 60, gradient(['#fbe0b8', '#efc48e']))}</g>` +
    many(range(7), (index) => stroke(`M50 ${70 + index * 72}C220 ${56 + index * 72} 460 ${92 + index * 72} 650 ${66 + index * 72}`, 4, '#d9a468', 'opacity=".35"')), 0.9),
  /** What it is going to be. */
  sketch: paint(150, 190, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#8a4a1e 0.35' })} transform="rotate(4 75 95)">${bar(10, 10, 130, 168, 8, '#fffaf0')}</g>` +
    `<g transform="translate(73 96) rotate(4) scale(.31)">${plan}${worn}</g><g ${relief({ depth: 2 })}>${oval(78, 16, 8, 8, '#f2675c')}</g>`, 1.5),
  lump: cropped([-130, -110, 260, 230], `${groundShadow(0, 92, 120, 20, 0.5)}<g ${soft(12)}>${shape(uneven(around(112, 92), 9), clay)}</g>${squeezed}`, 1.2),
  slab: cropped([-250, -185, 500, 370], `<g ${soft(7)}>${shape(slab, clay)}</g>`, 1),
  gown: cropped([-140, -110, 280, 230], `<g ${soft(7)} transform="translate(0 -78)">${shape(gown, clay)}</g>${dents([[-34, -18], [30, 34], [-62, 66], [78, 82]])}`, 1.2),
  offcut1: offcut(-1, -1), offcut2: offcut(1, -1), offcut3: offcut(-1, 1), offcut4: offcut(1, 1),
  foot: cropped([6, 160, 88, 84], `<g ${soft(5)}>${shape(foot, clay)}</g>`, 1.3),
  head: cropped([-110, -210, 220, 214], `<g ${soft(10)}>${shape(uneven(around(97, 94), 4), clay, 'transform="translate(0 -102)"')}</g>${dents([[34, -120]])}`, 1.3),
  smooth: onFigure(`<g ${soft(7)}>${both(shape(foot, clay))}${shape(gown, clay)}${inside(gown, folds)}</g><g ${soft(10)}>${shape(head, clay)}</g>${lids}` +
    stroke('M-101 -92C-92 -106 -86 -126 -76 -136C-62 -126 -34 -124 -14 -146C10 -128 40 -124 76 -140C86 -126 92 -104 101 -92', 5, '#b87850', 'opacity=".6"'), 1.4),
  robePaint: partOf('robePaint', dyed(gown, bristles(gown, 13) + inside(gown, stroke('M-150 160C-90 192 90 192 150 160', 16, '#ffffff', 'opacity=".7"') +
    stroke('M-34 30C-46 90 -62 140 -66 182M34 30C46 90 62 140 66 182M0 40V190', 5, '#8a7a9a', 'opacity=".35"')))),
  hairPaint: partOf('hairPaint', dyed(hair, inside(hair, many(range(9), (index) => stroke(`M0 -210Q${-96 + index * 24} -190 ${-120 + index * 30} -90`, 4, '#8a7a9a', 'opacity=".3"'))))),
  shoePaint: partOf('shoePaint', both(dyed('M13 180C11 210 22 236 50 236C80 236 89 210 85 180Q50 192 13 180Z'))),
  eye: paint(52, 64, `<g transform="translate(26 34)">${eye}</g>`, 2),
  smile: paint(60, 40, `${shape('M6 8Q30 18 54 8C52 30 42 36 30 36S8 30 6 8Z', '#a8403c')}${oval(30, 32, 12, 6, '#ff9d8e')}`, 1.6),
  shine: paint(620, 620, oval(310, 310, 300, 300, glow('#fff6c8 0.9', '#ffe9a0 0.5', '#ffe9a0 0')), 0.4),
};

/** It flies up from the hand. */
const ribbon = line([[98, 196], [62, 190], [40, 150], [62, 100], [30, 60], [16, 14]]);
export const ornamentPictures: Pictures = {
  ribbon: paint(112, 210, `<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#a83a5a 0.4' })}>${stroke(ribbon, 20, '#ff9db4')}</g>` +
    `${stroke(ribbon, 4, '#ffe3ea', 'transform="translate(-4 0)" opacity=".8"')}`, 1.4),
  hand: paint(96, 130, `<g ${soft(4)}>${oval(24, 108, 17, 16, clay)}</g>`, 1.3),
  sleeve: paint(96, 130, `<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#5a4a6a 0.4' })}>` +
    `${shape('M90 14C74 2 54 10 42 34C30 58 10 80 4 92C14 110 36 114 48 104C66 84 90 60 92 40Z', lit('#ffffff', '#f4f1f6', '#d6cede'))}</g>`, 1.5),
  bun: paint(86, 84, `<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#5a4a6a 0.4' })}>${oval(43, 42, 37, 36, lit('#ffffff', '#f4f1f6', '#d6cede'))}</g>` +
    `${stroke('M22 40C24 22 54 18 60 36C64 52 42 60 38 46', 5, '#8a7a9a', 'opacity=".45"')}`, 1.6),
  collar: paint(130, 62, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#8a7a9a 0.4' })}>` +
    `${many(range(5), (index) => oval(25 + index * 20, 24 + Math.sin((index / 4) * 3.14) * 14, 19, 17, '#fffaf2'))}</g><g ${relief({ depth: 2 })}>` +
    `${oval(65, 40, 9, 9, lit('#fff3b0', '#f9c84a', '#d98a2b'))}</g>`, 1.6),
  sash: paint(186, 84, `<g ${relief({ depth: 4, light: '#fff3c0 0.9', dark: '#8a4a1e 0.4' })}>${shape('M8 16Q93 40 178 16L182 40Q93 66 4 40Z', lit('#ffe9a0', '#f9c84a', '#e08a1e'))}` +
    `${shape(blob([[93, 38], [62, 20], [52, 42], [66, 60]]), '#f9c84a')}${shape(blob([[93, 38], [124, 20], [134, 42], [120, 60]]), '#f9c84a')}${oval(93, 40, 11, 11, '#f2675c')}</g>`, 1.5),
  cheeks: paint(150, 44, many([22, 128], (x) => `<g ${relief({ depth: 2, light: '#ffffff 0.6', dark: '#c23f5a 0.3' })}>${oval(x, 22, 18, 14, '#ff9d9a', 'opacity=".9"')}</g>`), 1.3),
  flower: paint(76, 76, `<g ${relief({ depth: 3 })}>${many(range(5), (index) => oval(38, 18, 13, 16, lit('#ffffff', '#ffd3dc', '#ff9db4'), `transform="rotate(${index * 72} 38 38)"`))}` +
    `${oval(38, 38, 10, 10, '#f9c84a')}</g>`, 1.7),
  lantern: paint(76, 116, `${stroke('M38 4V26', 4, '#8a5a3a')}<g ${relief({ depth: 4, light: '#ffe9c0 0.9', dark: '#8a1a1a 0.4' })}>` +
    `${oval(38, 58, 33, 29, lit('#ff9d7e', '#f2574c', '#c8323a'))}</g>${bar(24, 26, 28, 9, 4, '#f9c84a')}${bar(24, 82, 28, 9, 4, '#f9c84a')}${stroke('M38 92V112M30 92V108M46 92V108', 3, '#f9c84a')}` +
    `<g ${blur(1)}>${oval(30, 48, 9, 6, '#ffffff', 'opacity=".6"')}</g>`, 1.5),
};
