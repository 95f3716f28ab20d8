import { emoji, place, resize, type Pictures } from '../../../../art/picture';
import { blob, colour, down, glow, gradient, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { axles } from '../sizes';
import { carPictures, coral } from './car';
import { planPictures } from './plan';

const [wide, high] = [1700, 750];
/** Where the floor of the hall begins, and the gate ends. */
const threshold = 520;

const cloud = (x: number, y: number, scale: number): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${shape(blob([[-90, 20], [-64, -12], [-20, -36], [30, -28], [76, -4], [92, 22], [0, 32]]), '#ffffff', 'opacity=".9"')}</g>`;
const rays = many(range(16), (index) => `<path d="M0 -120L-42 -1400H42Z" fill="#fff6c4" opacity=".2" transform="translate(450 206) rotate(${index * 22.5})"/>`);
const palm = (x: number, y: number, scale: number): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${stroke('M0 0C10 -60 4 -120 26 -180', 15, '#c98a58')}` +
  `${many([-150, -105, -60, -15, 25], (turn) => `<path d="M0 0C30 -26 80 -22 112 14C72 2 34 8 0 0Z" fill="#4fae6e" transform="translate(26 -180) rotate(${turn})"/>`)}</g>`;
/** Where it goes when it is clean. */
const outdoors = paint(wide, high,
  `<rect width="${wide}" height="${high}" fill="${down('#7fd0f7', '#c6edfb', '#fff0c9')}"/>${rays}` +
  oval(450, 206, 330, 330, glow('#fffbe6 1', '#fff6d2 0.7', '#fffaf0 0')) + oval(450, 206, 92, 92, lit('#fffbe0', '#ffe27a', '#ffc94a')) +
  cloud(760, 120, 1) + cloud(1180, 200, 0.8) + cloud(1480, 96, 1.2) + cloud(210, 90, 0.6) +
  `<rect y="400" width="${wide}" height="90" fill="${down('#5cc3e6', '#9fe3ee')}"/>` +
    `${many([[460, 424, 120], [420, 444, 200], [500, 462, 90]], ([x, y, w]) => bar(x! - w! / 2, y!, w!, 6, 3, '#fff6c4', 'opacity=".8"'))}` +
  shape('M700 490C860 390 1010 380 1160 420S1460 330 1700 400V560H700Z', '#9fd58a') + shape('M0 476C240 440 520 470 800 478S1300 430 1700 470V600H0Z', '#f9e2a8') +
  palm(1040, 470, 0.9) + palm(1130, 480, 0.7) + palm(620, 484, 0.6), 1);

/** Wet tiles. */
const floor = paint(wide, high,
  `<rect y="${threshold}" width="${wide}" height="${high - threshold}" fill="${down('#c3d3df', '#a9bdcd')}"/><rect y="${threshold}" width="${wide}" height="8" fill="#ffffff" opacity=".7"/>` +
  many(range(15), (index) => stroke(`M${850 + (index - 7) * 130} ${threshold + 8}L${850 + (index - 7) * 210} ${high}`, 3, '#8fa6b8', 'opacity=".35"')) +
  stroke(`M0 570H${wide}M0 650H${wide}`, 3, '#8fa6b8', 'opacity=".35"') +
  many([[470, 640, 190, 16], [960, 690, 240, 18], [1370, 620, 130, 10], [200, 600, 110, 9]], ([x, y, w, h]) =>
    oval(x!, y!, w!, h!, gradient(['#ffffff 0.65', '#d9f0fb 0.25'], { to: [1, 1] }))), 0.6);

const bubble = (x: number, y: number, r: number): string => `<circle cx="${x}" cy="${y}" r="${r}" fill="#ffffff" opacity=".4"/>` +
  `${oval(x - r * 0.35, y - r * 0.4, r * 0.28, r * 0.18, '#ffffff', 'opacity=".8"')}`;
/** The gate fills the wall behind the car. It is drawn up when all is clean. */
const shutter = paint(wide, high,
  `<rect width="${wide}" height="${threshold}" fill="${down('#e4f3f4', '#cfe7ea')}"/>` +
  many(range(8), (index) => `<rect y="${index * 62 + 50}" width="${wide}" height="5" fill="#8fbcc4" opacity=".4"/>` +
    `<rect y="${index * 62 + 55}" width="${wide}" height="5" fill="#ffffff" opacity=".7"/>`) +
  many(range(8), (index) => bar(28 + index * 216, 122, 130, 40, 14, '#bfe3ee') + shape(`M${48 + index * 216} 162L${78 + index * 216} 122H${100 + index * 216}L${70 +
    index * 216} 162Z`, '#ffffff', 'opacity=".6"')) +
  many([[700, 250, 26], [676, 320, 16], [1020, 254, 30], [1050, 330, 18], [980, 200, 14], [740, 200, 12], [330, 300, 24], [380, 250, 12], [1390, 280, 22]], ([x, y, r]) => bubble(x!, y!, r!)) +
  bar(0, threshold - 24, wide, 24, 0, down('#8fa3b5', '#6f8498')) +
  many(range(29), (index) => shape(`M${index * 60} ${threshold - 24}h30l-14 24h-30Z`, colour.goldLight, 'opacity=".8"')), 0.7);

/** A parking space from above. */
const space = paint(900, 560,
  `<rect x="8" y="8" width="884" height="544" rx="34" fill="none" stroke="#ffffff" stroke-width="12" stroke-dasharray="70 30" opacity=".85"/>`, 0.7);
const plain = paint(16, 16, `<rect width="16" height="16" fill="#ffffff"/>`, 1);

/** Holds the car up. */
const lift = paint(190, 92,
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${relief({ depth: 5 })}>${bar(4, 30, 160, 34, 12, down('#ffe27a', '#f7b733', '#e08a1e'))}` +
    `${oval(150, 46, 34, 34, gradient(['#7a6494', '#43305f'], { to: [1, 1] }))}</g></g>` +
  many(range(4), (index) => shape(`M${14 + index * 28} 64l14 -34h12l-14 34Z`, '#5b4574', 'opacity=".7"')));

const arrow = paint(104, 90,
  `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 4 })}>${bar(8, 4, 88, 74, 26, coral)}</g></g>${stroke('M32 53L52 31L72 53', 12, '#ffffff')}`);

const { car, wheel, open, underside, seat, bench } = { ...carPictures, ...planPictures };
/** The three views, small. */
const small = 0.084;
const little = (width: number, height: number, markup: string) => resize(paint(width, height, markup), small);
const wheels = many(axles.x, (x) => place(wheel!, x - 70, axles.y - 70));

export const hallPictures: Pictures = {
  outdoors,
  shutter,
  floor,
  space,
  plain,
  lift,
  arrow,
  outsideSign: little(840, 380, place(car!, 0, 0) + wheels),
  insideSign: little(810, 500, place(open!, 0, 0) + place(seat!, 332, 63) + place(seat!, 332, 271) + place(bench!, 536, 64)),
  undersideSign: little(810, 500, place(underside!, 0, 0)),
  done: { ...emoji('check-mark-button', 30), density: 1.5 },
  sunglasses: emoji('sunglasses', 170),
};
