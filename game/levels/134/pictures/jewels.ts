import { lacquerCase } from '../../../../art/cases';
import type { Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { cropped, down, gradient, lit, relief, star } from '../../../../art/style';
import { lashStrip } from '../../../../art/face/eyes';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';

const gold = lit('#fff6c2', '#ffd24a', '#d98a2b');
const cut = lit('#ffffff', '#dff4ff', '#9cc8ea');
const volume = relief({ depth: 4, light: '#ffffff 0.8', dark: '#6a4a14 0.4' });
const at = (x: number, y: number, turn: number, markup: string): string => `<g transform="translate(${x} ${y}) rotate(${turn})">${markup}</g>`;
const diamond = (x: number, y: number, r: number): string => oval(x, y, r + 3, r + 3, gold) + oval(x, y, r, r, cut) + shape(star(x, y, r * 0.8, { tips: 4, waist: 0.4 }), '#ffffff', 'opacity=".9"');

const clip = `<g ${volume}>${shape(star(0, 0, 54, { tips: 5, waist: 0.5, soft: 0.2 }), gold)}</g>${shape(star(0, 0, 40, { tips: 5, waist: 0.5, soft: 0.2 }), cut)}` +
  many(range(5), (index) => at(0, 0, index * 72, stroke('M0 0V-32', 2.5, '#8ab8dc', 'opacity=".7"') + oval(0, -40, 4, 4, '#ffffff'))) + diamond(0, 0, 8);
const feather = `<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#2f3f9c 0.4' })}>` +
  `${shape('M0 84C-44 50 -52 -20 -14 -92C34 -60 48 20 0 84Z', gradient(['#b8a4ff', '#7a6ae8', '#4a9ad8'], { to: [0.4, 1] }))}</g>` +
  stroke('M0 92C-6 30 -12 -30 -12 -82', 4, '#fff2b0') + many(range(6), (index) => stroke(`M-4 ${60 - index * 22}L-28 ${38 - index * 22}M-4 ${60 - index * 22}L${24 - index * 2} ` +
    `${38 - index * 22}`, 2.5, '#ffffff', 'opacity=".5"')) +
  diamond(0, 78, 12);
const comb = `<g ${volume}>${shape('M-104 40C-96 -10 -50 -44 0 -44C50 -44 96 -10 104 40C70 8 40 -4 0 -4C-40 -4 -70 8 -104 40Z', gold)}` +
  `${many([-46, 0, 46], (x) => at(x, x ? -30 : -40, x * 0.7, shape('M-16 8L0 -34L16 8Z', gold)))}</g>` +
  diamond(0, -24, 13) + both(diamond(-46, -14, 10) + diamond(-82, 12, 8)) + many([-46, 0, 46], (x) => at(x, x ? -30 : -40, x * 0.7, oval(0, -34, 6, 6, cut)));
const rose = many([[0, 54], [72, 54], [144, 54], [216, 54], [288, 54]], ([turn]) => at(0, 0, turn!, `<g ${relief({ depth: 3, light: '#ffffff 0.6', dark: '#7a1440 0.4' })}>` +
  `${oval(0, -30, 32, 28, down('#ffa4c0', '#e84f80'))}</g>`)) +
  many(range(4), (index) => at(0, 0, 30 + index * 90, oval(0, -13, 20, 17, down('#ff8fb0', '#d83a6c')))) + stroke('M-8 0C-8 -12 10 -12 10 0C10 10 -4 10 -3 2', 5, '#a82454');
const necklace = stroke('M-106 -52C-90 20 -40 42 0 44C40 42 90 20 106 -52', 5, '#f6c048') + many(range(13), (index) => {
  const part = (index - 6) / 6;
  return diamond(part * 98, 36 - Math.abs(part) ** 2.2 * 74, 10 - Math.abs(part) * 3);
}) + `<g ${volume}>${shape('M0 40L22 60L0 96L-22 60Z', gold)}</g>${shape('M0 48L14 61L0 84L-14 61Z', lit('#e0fff8', '#4fd0c4', '#1f8a94'))}`;

export const jewels: Pictures = {
  clip: cropped([-60, -60, 120, 120], clip, 1.4),
  feather: cropped([-56, -98, 112, 196], feather, 1.4),
  comb: cropped([-110, -82, 220, 128], comb, 1.4),
  rose: cropped([-64, -64, 128, 128], rose, 1.4),
  necklace: cropped([-116, -62, 232, 164], necklace, 1.4),
  earring: art('earring', 0.72),
  lash: cropped([-188, -62, 154, 90], lashStrip(true), 1.6),
};
export const jewelCase = lacquerCase(400, 690, ['#b8a4f0', '#8a70d8', '#5f48a8']);
