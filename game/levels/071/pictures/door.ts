import { dice } from '../../../../art/dice';
import type { Picture, Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, cropped, down, gloss, inside, line, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import { holeSize } from '../places';

const [wide, high] = holeSize;
const [frameWide, frameHigh] = [550, 606];
/** The middle of the hole in the door's picture. */
const centre = [frameWide / 2, 288] as const;
const roll = dice(11);

// ---- the door, with and without its grain

const hues = ['#e3ab70', '#d2935a', '#bf7d47'] as const;
/** One plain colour where the hole is: whatever mends it has to match. */
const slab = bar(28, 26, frameWide - 56, frameHigh - 26, 6, down(...hues));
const grain = many(range(22), (index) => {
  const x = 46 + index * 22;
  return stroke(line(range(8).map((step): Point => [x + Math.sin(step * 1.3 + index * 0.4) * 7 + roll(-3, 3), 30 + step * 84])), roll(2, 4.5), '#94572c', `opacity="${roll(0.3, 0.6).toFixed(2)}"`);
}) + many([[150, 160], [398, 246], [214, 420]] as const, ([x, y]) => many([24, 15, 7], (r) => `<ellipse cx="${x}" cy="${y}" rx="${r * 0.6}" ry="` +
  `${r}" fill="none" stroke="#94572c" stroke-width="3" opacity=".5"/>`));
const moulding = `<rect x="76" y="70" width="${frameWide - 152}" height="430" rx="10" fill="none" stroke="#8f5229" stroke-width="7" opacity=".55"/>` +
  `<rect x="80" y="75" width="${frameWide - 152}" height="430" rx="10" fill="none" stroke="#ffe3b8" stroke-width="3" opacity=".6"/>`;
const knob = `<g ${softShadow({ y: 6, soft: 4 })}>${oval(frameWide - 52, 320, 19, 19, lit('#fff3b0', '#f9c84a', '#b86a1a'))}</g>`;
/** It bridges the skirting, which lies lower on tall screens. */
const STEP = 64;
const step = `<g ${relief({ depth: 5, light: '#ffffff 0.8', dark: '#7a4a2a 0.35' })}>${bar(2, frameHigh - 4, frameWide - 4, STEP, 8, down('#f6dcc0', '#dcb48e'))}</g>`;
const door = paint(frameWide, frameHigh + STEP, `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#a8805a 0.4' })}>` +
  `${shape(`M0 ${frameHigh}V14Q0 0 14 0H${frameWide - 14}Q${frameWide} 0 ${frameWide} 14V${frameHigh}H${frameWide - 26}V24H26V${frameHigh}Z`,
  down('#fffaf0', '#f3e2cc'))}</g>${slab}${bar(28, 24, frameWide - 56, 14, 0, '#5a2e14', 'opacity=".25"')}${grain}${moulding}${knob}${step}`, 1);

// ---- the hole, and all that fills it

const edge = (grow: number): string => blob(range(18).map((index): Point => {
  const turn = (index * Math.PI) / 9;
  const off = index % 2 ? 1 : 0.93;
  return [wide / 2 + Math.cos(turn) * (wide / 2 - 14 + grow) * off, high / 2 + Math.sin(turn) * (high / 2 - 14 + grow) * off];
}));
const over = (markup: string, density = 1): Picture => paint(wide, high, markup, density);
const patch = (markup: string, grow = 0): string => inside(edge(grow), markup);
const onDoor = (markup: string): string => `<g transform="translate(${wide / 2 - centre[0]} ${high / 2 - centre[1]})">${markup}</g>`;

const hole = over(`<g ${relief({ depth: 4, light: '#8a4e24 0.5', dark: '#fff0d0 0.9' })}>${shape(edge(6), '#f0c48c')}</g>${shape(edge(-6), down('#2e1610', '#54301e'))}` +
  `${patch(many(range(9), (index) => stroke(`M${30 + index * 26} 0l${roll(-8, 8).toFixed(0)} ${roll(24, 52).toFixed(0)}`, 5, '#b8773f')), -6)}`);
/** Its shadow falls onto what lies in it. */
const depth = over(patch(`<path d="${edge(-6)}" fill="none" stroke="#2e1610" stroke-width="34" opacity=".35"/>`, -6), 0.5);

const seeds = range(300).map(() => {
  const [x, y, turn] = [roll(0, wide), roll(0, high), roll(0, 360)];
  return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})">${shape('M0 -14C9 -6 9 8 0 14C-9 8 -9 -6 0 -14Z', '#4a3a3a')}` +
    `${stroke('M-2 -8V8M3 -6V7', 2.4, '#f3ead8')}</g>`;
}).join('');
const seeded = patch(`<rect width="${wide}" height="${high}" fill="#6a5248"/><g ${relief({ depth: 2, light: '#ffffff 0.5', dark: '#1e1010 0.5' })}>${seeds}</g>`);
const glued = patch(`<rect width="${wide}" height="${high}" fill="#fff0b8" opacity=".62"/>` + many(range(16), () => gloss(roll(20, wide - 20), roll(20, high - 20), roll(18, 40), roll(5, 10),
  { turn: roll(-40, 0), opacity: 0.8 })));
const scraped = patch(`<rect width="${wide}" height="${high}" fill="${down('#cdb392', '#bb9c78')}"/>` + many(range(60), () => oval(roll(0, wide), roll(0, high), roll(3, 7), roll(3, 5),
  '#6a4a3a', 'opacity=".4"')) +
  many(range(14), (index) => stroke(`M0 ${index * 26}Q130 ${index * 26 - 16} ${wide} ${index * 26 + 6}`, 3, '#ffffff', 'opacity=".3"')));
const puttied = patch(`<rect width="${wide}" height="${high}" fill="${down('#fffaf0', '#efe4d2')}"/>` +
  many(range(9), (index) => stroke(`M-10 ${20 + index * 40}Q120 ${index * 40 - 14} ${wide + 10} ${26 + index * 40}`, 12, index % 2 ? '#ffffff' : '#e2d4bd', 'opacity=".55"')), 5);

const pot = (light: string, hue: string): Picture => paint(86, 92, `<g ${softShadow({ y: 3, soft: 3 })}><g ${relief({ depth: 4 })}>` +
  `${shape('M8 22H78L72 80Q70 88 60 88H26Q16 88 14 80Z', down('#ffffff', '#d9d0e2'))}</g></g>` +
  `${shape('M11 50H75L72 74H14Z', hue)}${oval(43, 22, 36, 13, '#cfc4da')}${oval(43, 23, 30, 10, down(hue, light))}${shape('M60 26C60 44 58 50 62 56C68 52 66 40 68 27Z', hue)}`, 1.2);

export const doorPictures: Pictures = {
  door, hole, depth,
  seeds: over(seeded), holeGlue: over(glued, 0.6), scraped: over(scraped, 0.7), putty: over(puttied, 0.6),
  doorPaint: cropped([0, 0, wide, high], patch(onDoor(slab), 9), 0.6),
  doorGrain: over(patch(onDoor(grain), 9)),
  颜料3: pot('#ff9aa4', '#e8455e'), 颜料6: pot('#ffffff', '#f3eddc'), 颜料11: pot('#e3ab70', '#d2935a'),
  bracket: paint(120, 46, `<g ${softShadow({ y: 5, soft: 5 })}><g ${relief({ depth: 4 })}>${bar(4, 4, 112, 16, 7, down('#f0c48c', '#d99a5e'))}</g></g>` +
    `${many([24, 84], (x) => shape(`M${x} 20H${x + 12}V40Z`, '#c9884e'))}`, 1),
  paper: paint(760, 130, `<g ${softShadow({ y: 3, soft: 3, opacity: 0.2 })}>${shape('M60 8H700L752 120H6Z', down('#fffdf6', '#f0e8dc'))}</g><g opacity=".35">` +
    `${many(range(3), (row) => many(range(5), (column) =>
    bar(100 + column * 122 - row * 8, 28 + row * 28, 96, 7, 3, '#a89a9c') + bar(100 + column * 122 - row * 8, 40 + row * 28, 70, 5, 2, '#a89a9c')))}</g>`, 0.8),
};
