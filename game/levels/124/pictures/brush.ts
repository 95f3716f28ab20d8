import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import { dice } from '../../../../art/dice';
import type { Picture, Pictures } from '../../../../art/picture';
import { bar, both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { hairColours, combed, type Way } from '../../../../art/face/strands';
import { centred, down, gloss, groundShadow, inside, lit, paint, relief, type Point } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';
import { cushion, head } from '../places';

/** As wide and as high as a box, with soft corners. */
const pad = ([width, height]: readonly [number, number], less = 0): string => {
  const [x, y] = [width / 2 - less, height / 2 - less];
  const [bendX, bendY] = [x * 0.78, y * 0.78];
  return `M${x} 0C${x} ${bendY} ${bendX} ${y} 0 ${y}C${-bendX} ${y} ${-x} ${bendY} ${-x} 0C${-x} ${-bendY} ${-bendX} ${-y} 0 ${-y}C${bendX} ${-y} ${x} ${-bendY} ${x} 0Z`;
};

const handle = 'M-236 -112C-300 -92 -320 -50 -372 -46C-430 -42 -470 -60 -540 -54C-590 -50 -612 -26 -612 0C-612 26 -590 50 -540 54C-470 60 -430 42 -372 46C-320 50 -300 92 -236 112Z';
const lacquer = lit('#a9ece4', '#4dbfbd', '#2b929b');
const shine = relief({ depth: 7, light: '#ffffff 0.7', dark: '#0e4a5c 0.4' });

const brush = paint(980, 480, `<g transform="translate(640 240)">${groundShadow(-70, 196, 520, 40, 0.3)}` +
  `<g ${shine}>${shape(handle, lacquer)}${shape(pad(head), lacquer)}</g>` +
  `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#8a4a10 0.5' })}>${shape('M-372 -47C-362 -30 -362 30 -372 47L-396 45C-386 28 -386 -28 -396 -45Z', lit('#fff3b0', '#f9c84a', '#d98a2b'))}</g>` +
  `${pawPrint(-512, 0, '#d9f7f2', 1.25, -90)}${gloss(-500, -34, 62, 8, { turn: 1 })}${gloss(-150, -186, 110, 10, { turn: -9 })}</g>`, 1);

/** The hollow under the cushion. */
const hollow = centred(cushion, `${shape(pad(cushion), '#1f7a84')}<g transform="translate(0 9)">${shape(pad(cushion, 9), down('#2f98a0', '#5cc7c6'))}</g>` +
  inside(pad(cushion, 9), `${many(range(7), (index) => stroke(`M${-210 + index * 70} -180V180`, 9, '#8fe0da', 'opacity=".35"'))}` +
    `${many([-1, 1], (side) => stroke(`M-250 ${side * 62}H250`, 9, '#8fe0da', 'opacity=".35"'))}`) +
  both(`<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#0e4a5c 0.5' })}>${oval(176, 0, 19, 19, '#3fb3b5')}</g>${oval(176, 0, 8, 8, '#1f6f7a')}`) +
  gloss(-120, -124, 90, 9, { turn: -5, opacity: 0.4 }));

const rubber = centred(cushion, `<g ${relief({ depth: 9, light: '#ffffff 0.75', dark: '#a83a52 0.4' })}>${shape(pad(cushion, 3), lit('#ffe0dc', '#ffb8b4', '#f08c92'))}</g>` +
  gloss(-96, -132, 110, 12, { turn: -4, opacity: 0.7 }));

const ball = (x: number, y: number): string => `<g ${relief({ depth: 2.5, light: '#ffffff 1', dark: '#8a6a9a 0.5' })}>${oval(x, y, 12.5, 12.5, lit('#ffffff', '#fdf3e2', '#dcc8d2'))}</g>` +
  `${oval(x - 4, y - 5, 3.4, 2.6, '#ffffff')}`;
const steel = '#b9aecb';

/** A pin that stands in the cushion, seen from above, and one that lies about. */
const pin = paint(44, 62, `${oval(25, 51, 15, 6, '#b8485c', 'opacity=".3"')}${oval(21, 49, 10, 6, '#c95a6a')}${stroke('M21 48L22 18', 7, steel)}${stroke('M19.4 46L20.4 18', 2.2, '#ffffff')}` +
  `${ball(22, 16)}`, 1.6);
const loosePin = paint(40, 76, `${stroke('M20 64V20', 7, steel)}${stroke('M18 62V20', 2.2, '#ffffff')}<g ${relief({ depth: 2 })}>${bar(10, 60, 20, 11, 5, '#f08c92')}</g>${ball(20, 16)}`, 1.6);
const hole = paint(30, 22, `${oval(15, 11, 12, 8, '#b8485c')}${oval(15, 13, 9, 5, '#7a2436')}`, 1.4);

const catHairs = ['#f2a055', '#d9742f', '#ffd49a'];
const hairs = ['#75452f', '#a06a4c', '#4d2a20'] as const;
/** Hairs that stand off, and curl up. */
const curl = 'M-22 5C-10 -14 10 -10 8 2C5 10 -7 8 -5 0C-2 -7 14 -4 20 7';
const strays = (width: number, height: number, count: number, seed: number, hues: readonly string[] = hairs): string => {
  const roll = dice(seed);
  return many(range(count), (index) => {
    const place = `translate(${roll(0.12, 0.88) * width} ${roll(0.25, 0.75) * height}) rotate(${roll(0, 360)}) scale(${roll(0.9, 1.9)})`;
    return stroke(curl, roll(1.8, 2.8), hues[index % hues.length]!, `transform="${place}"`);
  });
};

/** One lock of a mop that nobody has combed out for years: it rolls up and down, thick in the middle. */
const lock = (width: number, y: number, thick: number, waves: number, phase: number): string => {
  const way = (side: number): Way => range(13).map((step): Point => {
    const part = step / 12;
    return [8 + part * (width - 16), y + Math.sin(part * waves * Math.PI * 2 + phase) * thick * 0.42 + side * thick * 0.5 * Math.sin(Math.PI * (0.08 + part * 0.84))];
  });
  return combed([way(-1), way(0), way(1)], hairColours.brown, { strands: 8, shine: [0.25, 0.45], depth: 4 });
};
const tangle = (seed: number): Picture => paint(280, 180, strays(280, 180, 7, seed) + lock(280, 56, 62, 1.4, seed) + lock(270, 124, 62, 1.3, seed + 2) + lock(280, 90, 58, 1.5, seed + 4) +
  strays(280, 180, 5, seed + 9), 1);
/** What a cat leaves behind. */
const catHair = paint(160, 100, strays(160, 100, 4, 4, catHairs) +
  combed([[[14, 70], [46, 26], [96, 22], [144, 40]], [[22, 80], [54, 66], [98, 62], [140, 68]]], hairColours.ginger, { strands: 7, depth: 5 }) + strays(160, 100, 3, 7, catHairs), 1);
const fuzz = (seed: number): Picture => paint(130, 90, `${oval(66, 48, 46, 27, '#a8928c', 'opacity=".5"')}${oval(50, 40, 24, 16, '#d9cac2', 'opacity=".7"')}${strays(130, 90, 9, seed)}`, 1.3);

const whole = centred(head, shape(pad(head, 4), '#fff'));
const well = centred(cushion, shape(pad(cushion, 10), '#fff'));

const soft = (picture: Picture): Picture => ({ ...picture, density: 0.55 });

export const brushPictures: Pictures = {
  catHair, brush, hollow, rubber, pin, loosePin, hole,
  tangle1: tangle(1), tangle2: tangle(2), tangle3: tangle(5), fuzz1: fuzz(3), fuzz2: fuzz(8),
  greasy: soft(over(whole, { kind: 'grease', colour: '#d9b48a', covers: 0.13, seed: 3, size: 0.6 }, { kind: 'dust', covers: 0.5, seed: 6, size: 0.8 },
    { kind: 'crumbs', colour: '#fff3e2', covers: 0.3, seed: 9, size: 0.6 })),
  powder: coat(whole, 'powder', { seed: 2, density: 0.45 }),
  foam: coat(whole, 'foam', { seed: 3 }),
  scale: soft(over(well, { kind: 'scale', covers: 0.3, seed: 12, size: 0.7 })),
  grime: soft(over(well, { kind: 'mud', colour: '#a08a6e', covers: 0.22, seed: 5, size: 0.7 }, { kind: 'dust', colour: '#9aa89a', covers: 0.35, seed: 4, size: 0.7 })),
  powder1: coat(well, 'powder', { seed: 5, density: 0.45 }),
  foam1: coat(well, 'foam', { seed: 6, colour: '#e6f9ee' }),
};
