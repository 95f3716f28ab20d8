import { lacquerCase } from '../../../../art/cases';
import type { Pictures } from '../../../../art/picture';
import { cropped, down, gradient, lit, relief } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';

/* What she wears on her head, drawn around the middle of that, or around its own. */

const gold = lit('#fff6c2', '#ffd24a', '#d98a2b');
const feather = down('#a4f0f0', '#3fb4d8', '#2a7fb4');
const volume = relief({ depth: 4, light: '#fffbe0 0.9', dark: '#8a4a14 0.45' });
const pearl = (x: number, y: number, r: number): string => oval(x, y, r, r, lit('#ffffff', '#fff4f4', '#d8b4c4'));
const jewel = (x: number, y: number, rx: number, ry = rx): string => oval(x, y, rx + 4, ry + 4, gold) + oval(x, y, rx, ry, lit('#ffb4bc', '#ee3a58', '#a81838'));
const at = (x: number, y: number, turn: number, markup: string): string => `<g transform="translate(${x} ${y}) rotate(${turn})">${markup}</g>`;

/** So many, evenly on an arch around the head. */
const arch = (count: number, spread: number, radius: number, draw: (index: number) => string): string =>
  many(range(count), (index) => {
    const turn = (index / (count - 1) - 0.5) * 2 * spread;
    const angle = (turn * Math.PI) / 180;
    return at(Math.round(Math.sin(angle) * radius), Math.round(-Math.cos(angle) * radius), Math.round(turn), draw(index));
  });

const pompom = (hues: readonly string[]): string =>
  `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#7a1430 0.4' })}>${many(range(10), (index) => oval(Math.cos(index * 0.628) * 15, Math.sin(index * 0.628) * 15, 10, 10, hues[1]!))}` +
  `${oval(0, 0, 21, 21, lit(...hues))}</g>`;
const red = ['#ff9c9c', '#ee3f52', '#b81c38'];
const rose = ['#ffe2ea', '#ff9fb8', '#e2607f'];
const plume = `<g ${volume}>${shape('M-38 8C-50 -34 -28 -68 0 -92C28 -68 50 -34 38 8Z', gold)}</g>${shape('M-28 4C-37 -30 -20 -58 0 -76C20 -58 37 -30 28 4Z', feather)}` +
  stroke('M0 0V-60M-14 -4C-18 -24 -14 -38 -6 -50M14 -4C18 -24 14 -38 6 -50', 3, '#d6fffa', 'opacity=".7"') + jewel(0, -16, 8) + pearl(0, -90, 9);
const arc = (radius: number, half: number): string => {
  const [x, y] = [Math.round(Math.sin(half) * radius), Math.round(-Math.cos(half) * radius)];
  return `M${-x} ${y}A${radius} ${radius} 0 0 1 ${x} ${y}`;
};

const crown = arch(8, 37, 330, (index) => stroke('M0 44V6', 5, '#e8b45a') + pompom(index % 2 ? rose : red)) + arch(7, 36, 252, () => plume) +
  `<g ${volume}>${stroke(arc(242, 0.76), 30, '#f6be44')}</g>${stroke(arc(246, 0.74), 4, '#fff2b0')}${arch(13, 40, 240, () => pearl(0, 0, 7))}` +
  at(0, -286, 0, `<g ${volume}>${many(range(12), (index) => at(0, 0, index * 30, shape('M-9 -30L0 -54L9 -30Z', gold)))}${oval(0, 0, 36, 36, gold)}</g>` +
    many(range(12), (index) => pearl(Math.cos(index * 0.524) * 28, Math.sin(index * 0.524) * 28, 5)) + jewel(0, 0, 15));

const petals = (count: number, reach: number, size: number, hues: readonly [string, string], start = 0): string =>
  many(range(count), (index) => at(0, 0, start + (index * 360) / count, `<g ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#a02c54 0.35' })}>` +
    `${shape(`M0 ${-reach + size}C${-size} ${-reach + size * 0.7} ${-size} ${-reach - size * 0.7} -4 ${-reach - size * 0.8}Q0 ${-reach - size * 0.5} 4 ${-reach - size * 0.8}` +
      `C${size} ${-reach - size * 0.7} ${size} ${-reach + size * 0.7} 0 ${-reach + size}Z`, down(...hues))}</g>`));
const leaf = (turn: number): string => at(0, 0, turn, shape('M-4 -40C-26 -60 -18 -84 0 -92C18 -84 26 -60 4 -40Z', down('#a8e0b0', '#4fa48a')));
const bloom = (outer: readonly [string, string], inner: readonly [string, string]): string => leaf(-128) + leaf(-96) + leaf(140) +
  petals(7, 40, 29, outer) + petals(6, 22, 21, inner, 26) + many(range(7), (index) => oval(Math.cos(index * 0.9) * 9, Math.sin(index * 0.9) * 9, 4.5, 4.5, gold)) + oval(0, 0, 4, 4, '#fff6c2');

const brooch = `<g ${volume}>${many([-64, -32, 0, 32, 64], (turn) => at(0, 26, turn, shape('M-15 -30C-22 -54 -12 -74 0 -84C12 -74 22 -54 15 -30Z', gold)))}${oval(0, 24, 36, 30, gold)}</g>` +
  many([-64, -32, 0, 32, 64], (turn) => at(0, 26, turn, shape('M-9 -34C-14 -54 -8 -66 0 -74C8 -66 14 -54 9 -34Z', feather) + pearl(0, -82, 6))) + jewel(0, 24, 18, 15) +
  many([-26, 0, 26], (x) => stroke(`M${x} ${x ? 44 : 50}V${x ? 58 : 66}`, 2.5, '#e8b45a') + pearl(x, x ? 62 : 70, 6));

/** Half a butterfly on each side. */
const wing = (d: string, inner: string): string => `<g ${volume}>${shape(d, gold)}</g>${shape(inner, feather)}`;
const butterfly = stroke('M-6 -26C-14 -46 -26 -50 -34 -46M6 -26C14 -46 26 -50 34 -46', 3, '#e8b45a') + pearl(-35, -46, 5) + pearl(35, -46, 5) +
  both(wing('M4 4C10 -36 52 -54 70 -34C80 -14 50 12 4 8Z', 'M14 0C22 -26 50 -40 60 -28C66 -14 44 4 14 2Z') + wing('M4 6C36 8 54 24 46 40C34 54 8 40 2 14Z',
    'M12 14C30 14 42 26 38 34C30 42 14 32 10 18Z') + pearl(48, -22, 6)) + `<g ${volume}>${oval(0, 2, 8, 26, gold)}</g>` + jewel(0, -2, 6);

const hanging = `<g ${volume}>${shape('M0 -104C-24 -100 -26 -74 0 -66C26 -74 24 -100 0 -104Z', gold)}</g>${jewel(0, -85, 8)}` + many([-14, 0, 14], (x) => stroke(`M${x} -68V34`, 2.5, '#e8b45a') +
  many(range(6), (index) => (index % 3 === 2 ? oval(x, -56 + index * 16, 5, 6, feather) : pearl(x, -56 + index * 16, 5.5)))) +
  `<g ${relief({ depth: 2, light: '#ffffff 0.6', dark: '#7a1430 0.4' })}>` +
    `${many([-14, 0, 14], (x) => shape(`M${x - 6} 34H${x + 6}L${x + 9} 98Q${x} 104 ${x - 9} 98Z`, down('#ff8f9c', '#d8304e')))}</g>`;

export const headdress: Pictures = {
  crown: cropped([-270, -384, 540, 236], crown, 1.4),
  bloomRose: cropped([-98, -98, 196, 196], bloom(['#ffd0dc', '#ff7f9f'], ['#ffb0c4', '#ee5078']), 1.4),
  bloomPeach: cropped([-98, -98, 196, 196], bloom(['#fff0d8', '#ffb27f'], ['#ffe0b8', '#f28a50']), 1.4),
  brooch: cropped([-84, -64, 168, 146], brooch, 1.6),
  butterfly: cropped([-80, -56, 160, 112], butterfly, 1.6),
  hanging: cropped([-32, -110, 64, 216], hanging, 1.6),
};

// ---- and where that belongs

const wood = gradient(['#e8b886', '#c98a5a'], { to: [1, 1] });
const turned = relief({ depth: 7, light: '#fff0d8 0.8', dark: '#6a3418 0.4' });
/** A head of wood with a foot. */
const stand = `<g ${turned}>${shape('M-130 250C-130 216 -60 214 -34 196L-26 60H26L34 196C60 214 130 216 130 250Q130 264 114 264H-114Q-130 264 -130 250Z', wood)}` +
  `${shape('M-196 -20C-200 -150 -110 -214 0 -214C110 -214 200 -150 196 -20C180 60 90 92 0 92C-90 92 -180 60 -196 -20Z', wood)}</g>` +
  stroke('M-140 -40C-100 40 100 40 140 -40M-110 -90C-70 -20 70 -20 110 -90M-70 -130C-40 -90 40 -90 70 -130', 5, '#b87848', 'opacity=".45"');

export const cases: Pictures = {
  stand: cropped([-216, -230, 432, 510], stand, 0.8),
  flowerBox: lacquerCase(430, 250),
  rack: lacquerCase(440, 520),
  lashBox: lacquerCase(420, 220),
};
