import { portrait } from '../../../../art/face';
import { cats } from '../../../../art/cat';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, down, glow, inside, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { he, she } from './people';

const [width, height] = [620, 440];
const frame = `M20 20H${width - 20}V${height - 20}H20Z`;
const print = (markup: string): Picture => paint(width, height, `<g ${relief({ depth: 5, dark: '#7a4a2a 0.3' })}>${bar(4, 4, width - 8, height - 8, 14, '#fffdf6')}</g>${inside(frame, markup)}`, 1);
const sky = (...hues: string[]): string => `<rect width="${width}" height="${height}" fill="${down(...hues)}"/>`;
const fir = (x: number, y: number, size: number, hue: string): string => `<g transform="translate(${x} ${y}) scale(${size})">${shape('M0 -120L34 -60H18L48 -8H-48L-18 -60H-34Z', hue)}` +
  `${bar(-6, -10, 12, 24, 2, '#7a5a4a')}</g>`;
const [him, her, himLaughing, herLaughing] = [portrait(he, 'oh'), portrait(she, 'laugh'), portrait(he, 'laugh'), portrait(she, 'glad')];

/** What hides the rest of them begins there. */
const behind = (y: number, markup: string): string => inside(`M0 0H${width}V${y}H0Z`, markup);

/** It rained, and the tent lay down. */
const tent = print(sky('#5a6a9c', '#8a94b8', '#a8a8b8') + many([[70, 300, 1.2], [160, 280, 0.9], [480, 290, 1.1], [570, 310, 1.3]], ([x, y, size]) => fir(x!, y!, size!, '#4f7468')) +
  `<rect y="300" width="${width}" height="160" fill="#6a8a5c"/>` + behind(300, place(him, 130, 116, 0.3) + place(her, 300, 104, 0.3)) +
  `<g ${relief({ depth: 6 })}>` +
    `${shape(blob([[90, 400], [110, 310], [190, 270], [240, 300], [310, 262], [390, 276], [450, 250], [530, 330], [540, 410], [310, 424]]), lit('#ffc48a', '#f2935a', '#c9683c'))}</g>` +
  stroke('M190 280C200 330 180 370 160 400M330 270C350 330 340 380 350 410M450 260C460 320 480 360 510 390', 5, '#c9683c', 'opacity=".6"') + stroke('M540 410L470 200', 7, '#d8dce8') +
  many(range(26), (index) => stroke(`M${(index * 83) % 620} ${(index * 137) % 420}l-10 34`, 3, '#e4f0ff', 'opacity=".65"')));

/** The big one. */
const lake = print(sky('#bfe6f4', '#e8f6ee') + oval(480, 90, 130, 130, glow('#fff8d0 0.9', '#fff8d0 0')) + shape('M0 210C120 120 220 140 330 200C430 130 540 140 640 200V280H0Z', '#a4cfa8') +
  `<rect y="240" width="${width}" height="220" fill="${down('#8fd0dc', '#5aa8c4')}"/>` + behind(320, place(himLaughing, 60, 70, 0.32) + place(her, 210, 78, 0.3)) +
  `<g ${relief({ depth: 6 })}>${shape('M40 296H450L400 392H96Z', lit('#f0b080', '#d08a58', '#a8643c'))}</g>${stroke('M44 300H446', 12, '#ffe0b8')}` +
  stroke('M250 290C320 180 400 110 500 90', 7, '#a8743c') + stroke('M500 90V214', 2.5, '#ffffff') +
  `<g ${relief({ depth: 4 })}>${shape('M484 212H520V262L556 274Q568 280 564 296H484Z', lit('#8a7a5c', '#6a5a44', '#4a3e30'))}</g>` +
    `${many([[492, 310], [512, 330], [540, 312]], ([x, y]) => oval(x!, y!, 4, 7, '#d8f4ff'))}` +
  many(range(8), (index) => stroke(`M${(index * 157) % 560} ${330 + (index * 37) % 90}h50`, 4, '#ffffff', 'opacity=".5"')));

/** Tea on the top. */
const summit = print(sky('#ffb8a0', '#ffd8a8', '#fff4cc') + oval(310, 210, 220, 220, glow('#fffbe0 1', '#ffedb0 0.5', '#ffedb0 0')) + oval(310, 210, 70, 70, '#fffbe4') +
  shape('M0 300C100 220 180 230 280 290C400 220 500 230 640 300V460H0Z', '#d8a8b4') + place(himLaughing, 80, 84, 0.4) + place(herLaughing, 280, 92, 0.38) +
  shape('M0 400C200 370 420 370 640 400V460H0Z', '#8fb47c') + many([[226, 392], [420, 390]], ([x, y]) => `<g ${relief({ depth: 3 })}>${bar(x! - 20, y! - 40, 40, 44, 8, '#7fd0c8')}</g>` +
    `${stroke(`M${x! - 6} ${y! - 52}q8 -12 0 -24M${x! + 8} ${y! - 52}q8 -12 0 -24`, 4,
    '#ffffff', 'opacity=".8"')}`));

/** The cat has found out where one presses. */
const selfie = paint(560, 600, `<g ${relief({ depth: 7, dark: '#5a3a2a 0.35' })}>${bar(6, 6, 548, 588, 14, '#fffdf6')}</g>${inside('M36 36H524V484H36Z',
  `<rect width="560" height="520" fill="${down('#a8dcf4', '#e4f4e4', '#b4d894')}"/>${place(himLaughing, 10, 40, 0.42)}${place(herLaughing, 250, 52, 0.4)}` +
    `${place(cats['cat-happy']!, -110, 150, 1.6)}`)}`, 1);

export const memories: Pictures = { tent, lake, summit, selfie };
