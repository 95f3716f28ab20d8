import { cats } from '../../../../art/cat';
import { place, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { down, glow, gradient, groundShadow, inside, lit, paint, relief, rounded } from '../../../../art/style';

const metal = relief({ depth: 7, light: '#ffffff 0.75', dark: '#2a1a5a 0.45' });
const fine = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#2a1a4a 0.4' });

const [width, height] = [560, 288];
const screenShape = `M26 0H${width - 26}A26 26 0 0 1 ${width} 26V${height - 26}A26 26 0 0 1 ${width - 26} ${height}H26A26 26 0 0 1 0 ${height - 26}V26A26 26 0 0 1 26 0Z`;
const page = (background: string, markup: string) => paint(width, height, inside(screenShape, `<rect width="${width}" height="${height}" fill="${background}"/>${markup}`), 1);

const notes = (x: number, y: number, hue: string, scale = 1): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${stroke('M0 0V-34L24 -40V-6', 5, hue)}${oval(-6, 1, 8, 6, hue)}${oval(18, -5, 8, 6, hue)}</g>`;

const phone = paint(780, 420, `<g transform="translate(370 200)">${groundShadow(0, 182, 360, 26, 0.35)}` +
  // The end that one sees: a port, and the holes of the speaker on both sides of it.
  `<g ${metal}>${bar(230, -172, 136, 344, 46, gradient(['#b9a9f0', '#8c78d6', '#6a56b4'], { to: [0.2, 1] }))}</g>` +
  `${bar(327, -44, 18, 88, 9, '#2a1c4c')}${bar(333, -34, 6, 68, 3, '#f7c14a')}` +
  `${many([-112, 112], (middle) => many(range(6), (index) => many([330, 343], (x) => oval(x, middle + (index - 2.5) * 11, 4, 4, '#2a1c4c'))))}` +
  `<g ${metal}>${bar(-350, -172, 660, 344, 46, gradient(['#d6cbff', '#a493e6', '#7c69c8'], { to: [0.6, 1] }))}</g>${bar(-336, -158, 632, 316, 36, '#1f1638')}` +
  `${bar(-320, -26, 9, 52, 4.5, '#4a3c78')}${oval(-316, -60, 5, 5, '#4a5a9a')}</g>`, 1);

const disc = paint(200, 200, `<g ${fine}>${oval(100, 100, 94, 94, lit('#5a4a6a', '#2f2440', '#1a1228'))}</g>` +
  `${many([82, 70, 58], (r) => `<circle cx="100" cy="100" r="${r}" fill="none" stroke="#6a5a80" stroke-width="2" opacity=".7"/>`)}` +
  `${oval(100, 100, 42, 42, '#ffb3ab')}${place(cats['cat-happy']!, 72, 72, 56 / cats['cat-happy']!.width)}${shape('M100 100L30 50A86 86 0 0 1 56 26Z', '#ffffff', 'opacity=".16"')}`, 1.1);

const battery = (hue: string, more = ''): string =>
  `<g ${fine}><rect x="151" y="85" width="238" height="120" rx="22" fill="none" stroke="${hue}" stroke-width="14"/>${bar(400, 122, 16, 46, 8, hue)}</g>${more}`;

/** A tuft of lint. */
const tuft = ([light, dark]: readonly [string, string]): string =>
  many(range(5), (index) => stroke(`M8 ${14 + index * 12}C${24 + index * 4} ${4 + index * 14} ${20 + (index % 3) * 9} ${26 + index * 8} 42 ${16 + index * 11}`, 5, index % 2 ? light : dark));

export const phonePictures: Pictures = {
  phone,
  player: page(gradient(['#ffd9c2', '#ffb3ab', '#c9a4f0'], { to: [1, 1] }),
    `${oval(150, 150, 180, 180, glow('#ffffff 0.6', '#ffffff 0'))}${bar(282, 62, 190, 22, 11, '#ffffff', 'opacity=".9"')}${bar(282, 98, 120, 14, 7, '#ffffff', 'opacity=".6"')}` +
    `${bar(282, 232, 240, 10, 5, '#ffffff', 'opacity=".5"')}${bar(282, 232, 84, 10, 5, '#ffffff')}${oval(366, 237, 10, 10, '#ffffff')}${notes(500, 100, '#ffffff', 0.9)}`),
  disc,
  stylus: paint(70, 150, `<g ${fine}>${stroke('M52 18L48 92L22 132', 9, '#f3eef6')}${oval(52, 18, 15, 15, lit('#ffffff', '#d5cfe0', '#8f86a3'))}` +
    `${bar(8, 118, 26, 22, 6, '#f2675c', 'transform="rotate(30 21 129)"')}</g>`, 1.2),
  play: paint(104, 104, `<g ${relief({ depth: 4 })}>${oval(52, 52, 48, 48, lit('#ffb59c', '#f2675c', '#d94a4a'))}</g>${shape(rounded([[40, 28], [80, 52], [40, 76]], 0.14), '#ffffff')}`, 1.4),
  pause: paint(104, 104, `<g ${relief({ depth: 4 })}>${oval(52, 52, 48, 48, lit('#ffb59c', '#f2675c', '#d94a4a'))}</g>${bar(34, 30, 13, 44, 6, '#ffffff')}${bar(57, 30, 13, 44, 6, '#ffffff')}`, 1.4),
  empty: page('#2a1f48', battery('#8a7ab8', bar(166, 100, 26, 90, 8, '#f2504a') + `${oval(280, 145, 150, 120, glow('#f2504a 0.3', '#f2504a 0'))}` +
    `${shape('M292 104L256 152H280L268 190L308 138H284Z', '#f2504a')}`)),
  charging: page(gradient(['#2f2a6a', '#2b6a8c', '#3aa9ae'], { to: [1, 1] }), `${oval(270, 145, 230, 170, glow('#8ff0d0 0.4', '#8ff0d0 0'))}${battery('#ffffff')}`),
  cell: paint(40, 90, `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#1a6a4a 0.4' })}>${bar(2, 2, 36, 86, 9, down('#b9f5a0', '#5fd08a'))}</g>`, 1.2),
  note: paint(60, 66, `<g ${relief({ depth: 2 })}>${notes(20, 54, '#f2675c', 1.05)}</g>`, 1.2),
  /** What looks out of the port when one pushes. */
  peep: paint(54, 80, tuft(['#cfc6c0', '#a89e98']), 1.2),
  mat: paint(1000, 520, `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#a87a5a 0.35' })}>${bar(8, 8, 984, 496, 44, down('#fff6e6', '#fbe3c6'))}</g>` +
    `<rect x="28" y="28" width="944" height="456" rx="30" fill="none" stroke="#f2a58c" stroke-width="5" stroke-dasharray="18 13" stroke-linecap="round" opacity=".8"/>`, 0.5),
};
