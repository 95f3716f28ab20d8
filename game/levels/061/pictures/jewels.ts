import type { Picture, Pictures } from '../../../../art/picture';
import { colour, cropped, down, gloss, gradient, lit, relief, star } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';

/* Three pieces of jewellery. Off the ear one sees how they are fastened. */
const gold = lit('#fff3b0', '#f9c84a', '#d98a2b');
const metal = relief({ depth: 3, light: '#ffffff 0.8', dark: '#8a4a10 0.5' });
const pin = `<g ${relief({ depth: 1.5 })}>${bar(-2.5, 0, 5, 34, 2.5, '#f0b840')}${bar(-9, 26, 18, 7, 3.5, '#f0b840')}</g>`;
const pearl = lit('#ffffff', '#fdf1f6', '#d9bcd4');

const starFace = `<g ${metal}>${shape(star(0, 0, 34, { soft: 0.34 }), gold)}</g>${oval(0, 1, 10, 10, lit('#c9f6ff', '#5bc8e8', '#2b8fc0'))}${gloss(-10, -14, 8, 3)}`;

/** From pearl to pearl hangs a chain with a little moon. */
const links = range(9).map((index) => {
  const part = index / 8;
  return [4 + Math.sin(part * Math.PI) * 30, -47 + part * 94] as const;
});
const chain = many(links, ([x, y]) => `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="5.5" fill="none" stroke="#eeb23a" stroke-width="3.5"/>`) +
  `<g ${metal}>${shape('M30 -2C48 0 52 26 34 34C58 36 66 8 48 -4C42 -8 34 -6 30 -2Z', gold)}</g>`;
const pearls = many([-47, 47], (y) => `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#8a5a8a 0.4' })}>${oval(0, y, 17, 17, pearl)}</g>${gloss(-5, y - 6, 5, 3)}`);

const gem = 'M0 -14L20 8L0 52L-20 8Z';
const drop = `<g ${metal}>${oval(0, -26, 9, 9, gold)}${shape('M-11 -12H11L8 -22H-8Z', gold)}</g>` +
  `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#8a1a4a 0.5' })}>${shape(gem, gradient(['#ffb3cf', '#ff5f93', '#d92f6c'], { to: [1, 0.6] }))}</g>` +
  `${shape('M0 -14L20 8H-20Z', '#ffffff', 'opacity=".4"')}${shape('M-20 8H-4L0 52Z', '#ffffff', 'opacity=".2"')}`;
const hook = stroke('M0 -30C-2 -52 22 -62 26 -42C28 -30 22 -22 20 -14', 4.5, '#eeb23a');

const star34 = (markup: string): Picture => cropped([-40, -40, 80, 80], markup, 1.6);
const chain94 = (markup: string): Picture => cropped([-46, -70, 112, 140], markup, 1.6);
const drop52 = (markup: string): Picture => cropped([-32, -64, 64, 124], markup, 1.6);

/** A velvet tray for three pieces. */
const velvet = cropped([-76, -284, 152, 568],
  `<g ${relief({ depth: 6, light: '#ffe2b8 0.8', dark: '#6a2f14 0.45' })}>${bar(-72, -280, 144, 560, 34, down('#f0b987', '#d9915c'))}</g>` +
  `<g ${relief({ depth: 5, light: '#4a2a60 0.3', dark: '#ffffff 0.35' })}>${bar(-58, -266, 116, 532, 24, down('#8f74b8', '#6d5296'))}</g>` +
  many([-172, 0, 172], (y) => bar(-46, y - 76, 92, 152, 30, '#ffffff', 'opacity=".12"')) +
  `<g ${relief({ depth: 2 })}>${oval(0, 272, 12, 7, colour.gold)}</g>`, 1.2);

export const jewelPictures: Pictures = {
  velvet,
  star: star34(`<g transform="translate(0 -4) rotate(18)">${pin}</g>${starFace}`),
  starWorn: star34(starFace),
  chain: chain94(`<g transform="translate(0 -47) rotate(64)">${pin}</g><g transform="translate(0 47) rotate(64)">${pin}</g>${chain}${pearls}`),
  chainWorn: chain94(chain + pearls),
  drop: drop52(hook + drop),
  dropWorn: drop52(`${stroke('M0 -30V-42', 4.5, '#eeb23a')}<g ${metal}>${oval(0, -46, 8, 8, gold)}</g>${drop}`),
};
