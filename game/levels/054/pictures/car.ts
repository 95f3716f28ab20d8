import type { Pictures } from '../../../../art/picture';
import { colour, down, gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { axles, side } from '../sizes';

const soft = relief({ depth: 7, dark: '#7a1e2e 0.42' });
const fine = relief({ depth: 2.5 });
export const coral = gradient(['#ffab8c', '#f56d60', '#dc4c55'], { to: [0.25, 1] });
export const cream = gradient(['#fffdf8', '#fff1dd', '#f3d8b8'], { to: [0.4, 1] });
export const steel = gradient(['#ffffff', '#ddd6e6', '#a298b5'], { to: [0.2, 1] });

const body =
  'M50 306C26 302 16 284 18 250C20 210 44 186 92 174C140 162 196 156 246 152H742C786 156 814 184 820 222C824 256 822 286 808 306H724A84 84 0 0 0 556 306H284A84 84 0 0 0 116 306Z';
const roof = 'M222 162C254 108 300 54 352 36C420 14 566 14 624 36C692 62 738 116 766 162Z';
const windows = ['M288 150C308 114 338 74 368 62C398 50 430 48 458 48V150Z', 'M488 48C548 48 590 52 616 64C654 84 688 118 706 150H488Z'];
const wheels = many(axles.x, (x) => `M${x - 68} ${axles.y}a68 68 0 1 0 136 0a68 68 0 1 0 -136 0Z`);
/** All of it, as what lies on it sees it. */
export const outline = `${body}${roof}${wheels}`;

const door = (d: string): string => stroke(d, 3.5, '#a8323f', 'opacity=".55"') + stroke(d, 2, '#ffd3c4', 'opacity=".5" transform="translate(2.5 1)"');

const car = paint(...side,
  many(axles.x, (x) => shape(`M${x - 86} 302A86 86 0 0 1 ${x + 86} 302Z`, '#3a2a44')) +
  `<g ${soft}><path fill-rule="evenodd" d="${roof}${windows.join('')}" fill="${cream}"/></g>` +
  many(windows, (d) => shape(d, gradient(['#e9fbff 0.32', '#bfe9f7 0.08', '#dff6ff 0.2'], { to: [1, 1] }))) +
  inside(windows.join(''), shape('M330 160L420 40H446L356 160ZM560 160L650 40H664L574 160Z', '#ffffff', 'opacity=".35"')) +
  `<g ${soft}>${shape(body, coral)}</g>` +
  inside(body, shape('M0 226C200 208 640 208 840 230V246C640 224 200 224 0 242Z', '#fff3e4')) +
  door('M290 156C280 200 284 250 302 292H470V156M470 292H548C548 250 590 214 650 210C690 206 716 190 722 156') +
  `<g ${fine}>${bar(392, 176, 46, 11, 5.5, steel)}${bar(628, 176, 46, 11, 5.5, steel)}` +
  `${bar(4, 262, 82, 25, 12, steel)}${bar(758, 262, 78, 25, 12, steel)}${bar(290, 296, 260, 15, 7, '#b93a48')}</g>` +
  `<g ${fine}>${oval(56, 214, 25, 30, steel)}${bar(796, 192, 17, 46, 8, '#b3263a')}${shape('M262 154Q244 152 246 134Q250 122 272 124Q286 130 282 154Z', coral)}</g>` +
  oval(54, 214, 18, 23, lit('#fffbe0', '#ffe07a', '#f7b440')) + gloss(48, 204, 5, 8, { turn: 10 }) + bar(800, 200, 6, 20, 3, '#ff9d9a') +
  pawPrint(384, 258, '#fff3e4', 1.5) +
  gloss(168, 176, 52, 7, { turn: -8 }) + gloss(460, 30, 96, 6, { turn: 0 }) + gloss(760, 178, 24, 6, { turn: 26 }));

/** What one sees through the windows: the back of the other side, two seats, and a wheel to hold on to. */
const cabinBack = paint(470, 130,
  shape('M10 124C40 70 80 26 112 16C180 -2 330 -2 368 16C410 40 440 84 460 124Z', down('#8a7396', '#5f4b74')) +
  many([[176, 118], [392, 100]], ([x, y]) => `<g ${fine}>${shape(`M${x} 128V${y! - 66}q2 -16 18 -16q18 0 20 18V128Z`, gradient(['#8fe0d8', '#3f9fa6'], { to: [1, 1] }))}</g>`) +
  stroke('M84 112L62 76', 8, '#3a2a50'));

/** Painted on a circle, so that one sees it turn. */
const wheel = paint(140, 140,
  `<g ${relief({ depth: 4 })}>${oval(70, 70, 67, 67, gradient(['#6a5486', '#43305f', '#2f2147'], { to: [1, 1] }))}</g>` +
  `<circle cx="70" cy="70" r="46" fill="none" stroke="#fff6ea" stroke-width="11"/><g ${fine}>${oval(70, 70, 36, 36, steel)}</g>` +
  many(range(5), (index) => `<g transform="rotate(${index * 72} 70 70)">${oval(70, 48, 6, 8, '#7f7495')}</g>`) +
  oval(70, 70, 13, 13, lit('#ffc5b0', colour.coral, '#c23f4a')) + gloss(54, 30, 16, 5, { turn: -34, opacity: 0.35 }));

export const carPictures: Pictures = { car, cabinBack, wheel };
