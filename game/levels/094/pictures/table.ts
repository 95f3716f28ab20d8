import { dice } from '../../../../art/dice';
import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, blur, cropped, down, gloss, glow, gradient, inside, line, paint, relief, softShadow, star, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { puddleSize, rim, top } from '../sizes';

const [width, height] = top;

// ---- coasts: wavy lines from the left to the right

const coast = (y: number, swings: readonly number[]): Point[] => swings.map((dy, index) => [(index * width) / (swings.length - 1), y + dy]);
const north = coast(74, [8, -10, 14, 2, -14, 10, -4, 12]);
const south = coast(318, [-6, 10, -12, 4, 12, -10, 6, -4]);
const beach = coast(222, [22, -4, 14, 34, 10, -8, 20, 30]);
const surf = beach.map(([x, y]): Point => [x, y - 26]);
const along = (points: readonly Point[]): string => line(points).replace(/^M[^C]*/, '');
const between = (upper: readonly Point[], lower: readonly Point[]): string =>
  `M${upper[0]!.join(' ')}${along(upper)}L${lower.at(-1)!.join(' ')}${along([...lower].reverse())}Z`;
const seaShape = between(north, south);
const sandShape = between(beach, south);

// ---- wood

const plank = (points: readonly Point[], isUpper: boolean, polished: boolean): string => {
  const edge = isUpper ? 0 : height;
  const d = `M0 ${edge}L${points[0]!.join(' ')}${along(points)}L${width} ${edge}Z`;
  const hues = polished ? (['#e9a866', '#c47a3e', '#a05a2a'] as const) : (['#d9bd9c', '#bb9a78', '#9c7c5e'] as const);
  const grain = many(range(7), (index) => stroke(line(points.map(([x, y], at): Point => [x, y + (isUpper ? -1 : 1) * (12 + index * 13) + ((at * 7 + index * 5) % 9) - 4])), 3, hues[2],
    'opacity=".45"'));
  const knots = many([[170, 30], [560, 24]] as const, ([x, y]) => many([18, 11, 5], (r) => `<ellipse cx="${x}" cy="${isUpper ? y : height - y}" rx="${r * 1.7}" ry="${r}" fill="none" stroke="` +
    `${hues[2]}" stroke-width="3" opacity=".55"/>`));
  return `<g ${relief({ depth: 5, light: '#fff0d8 0.6', dark: '#4a2410 0.45' })}>${shape(d, gradient([...hues]))}</g>${inside(d, grain + knots + stroke(line(points), 12, '#6d3f22', 'opacity=".55"') +
    (polished ? gloss(260, isUpper ? 22 : height - 40, 150, 7, { turn: -1, opacity: 0.45 }) : ''))}`;
};
/** A board by itself, cut out of the table top. */
const board = (isUpper: boolean, polished: boolean): Picture => cropped([0, isUpper ? 0 : height - 100, width, 100], plank(isUpper ? north : south, isUpper, polished), 1.1);

// ---- the sea

/** White, for any colour of resin: it spreads from where it is poured. */
/** Its border is never a circle's, and what is poured flows in slow folds. */
const middle = puddleSize / 2;
const ripples = range(30).map((index): Point => {
  const turn = (index * Math.PI) / 15;
  const far = 250 + 10 * Math.sin(2 * turn + 0.6) + 6 * Math.sin(3 * turn);
  return [middle + Math.cos(turn) * far, middle + Math.sin(turn) * far];
});
const spill = blob(ripples);
const puddle = paint(puddleSize, puddleSize, `<g ${relief({ depth: 7, light: '#ffffff 0.8', dark: '#7fa6ba 0.4' })}>` +
  `${shape(spill, '#e6f0f4')}</g>` +
  inside(spill, `<g ${blur(2)}>${many(range(7), (index) => {
    const [x, y] = [70 + (index % 3) * 26, 120 + index * 50];
    return stroke(`M${x} ${y}C190 ${y - 40} 300 ${y + 50} ${470 - (index % 2) * 40} ${y - 10}`, 12 - (index % 3) * 3, index % 2 ? '#ffffff' : '#c9dde6', 'opacity=".7"');
  })}</g>` +
    many([[150, 180, 46], [330, 250, 66], [250, 130, 34], [200, 380, 50]] as const, ([x, y, w]) => gloss(x, y, w, 7, { turn: -8, opacity: 0.9 }))), 0.5);
const wave = (points: readonly Point[], dy: number, hue: string, wide: number, opacity: number): string =>
  stroke(line(points.map(([x, y], index): Point => [x, y + dy + (index % 2) * 6])), wide, hue, `opacity="${opacity}"`);
const water = paint(width, height, `<rect width="${width}" height="${height}" fill="${gradient(['#0f5f9c', '#1f8fc4', '#35bcd0', '#8fe6d8'], { at: [0.18, 0.36, 0.56, 0.72] })}"/>` +
  wave(north, 44, '#63c6ee', 8, 0.45) + wave(beach, -96, '#8fe0f0', 8, 0.4) + wave(beach, -66, '#c9f7f2', 6, 0.5) + many([[180, 130, 70], [470, 116, 90], [660, 158, 50], [320, 176, 60]] as const,
    ([x, y, w]) => gloss(x, y, w, 6, { turn: -4, opacity: 0.5 })), 1);
const sea = paint(width, height, inside(seaShape, place(water, 0, 0)), 1);

const roll = dice(7);
const grains = many(range(420), () => oval(roll(0, width), roll(190, 330), 1.8, 1.6, roll() > 0.5 ? '#c98f45' : '#fff6dc', 'opacity=".7"'));
const sand = paint(width, height, inside(seaShape, `<g ${relief({ depth: 4, light: '#fffbe8 0.8', dark: '#b07a3a 0.4' })}>${shape(sandShape, down('#ffe7ae', '#f3c878'))}</g>` +
  `${inside(sandShape, grains + wave(beach, 40, '#e0ad62', 4, 0.5) + wave(beach, 62, '#e0ad62', 4, 0.4))}`), 1);

const thick = paint(width, height, inside(seaShape, `<g ${relief({ depth: 3, light: '#ffffff 1', dark: '#5a9ab0 0.4' })}>${stroke(line(surf), 24, '#ffffff')}</g>`), 0.8);
/** Blown apart, white glue becomes lace. */
const lace = (): string => {
  const cells = range(260).map(() => {
    const at = Math.floor(roll(0, surf.length - 1));
    const part = roll();
    const [[ax, ay], [bx, by]] = [surf[at]!, surf[at + 1]!];
    const out = roll(-1, 1);
    return [ax + (bx - ax) * part, ay + (by - ay) * part + out * 42, (12 - Math.abs(out) * 8) * roll(0.6, 1.1)] as const;
  });
  return many(cells, ([x, y, r]) => `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${(r * 1.5).toFixed(1)}" ry="` +
    `${r.toFixed(1)}" fill="#ffffff" fill-opacity=".14" stroke="#ffffff" stroke-width="2.6"/>`);
};
const foam = paint(width, height, inside(seaShape, `<g ${blur(6)}>${stroke(line(surf), 30, '#ffffff', 'opacity=".55"')}</g>${lace()}` +
  `${stroke(line(beach.map(([x, y]): Point => [x, y - 4])), 9, '#ffffff', 'opacity=".95"')}`), 1);

const starfish = (x: number, y: number, r: number, turn: number, hue: string): string => `<g transform="translate(${x} ${y}) rotate(${turn})" ${relief({ depth: 3 })}>` +
  `${shape(star(0, 0, r, { waist: 0.5, soft: 0.4 }), hue)}` +
  `${many(range(5), (arm) => oval(Math.sin(arm * 1.257) * r * 0.4, -Math.cos(arm * 1.257) * r * 0.4, 2.5, 2.5, '#fff3dc'))}</g>`;
const found = (name: string, x: number, y: number, wide: number, turn = 0): string => `<g ${softShadow({ y: 3, soft: 2 })}>${place(emoji(name, wide, { turn }), x - wide / 2, y - wide / 2)}</g>`;
const shells = paint(width, height, found('spiral-shell', 96, 280, 64, 20) + found('crab', 330, 280, 84) + found('spiral-shell', 610, 264, 54, -40) + found('turtle', 560, 136, 96, -10) +
  starfish(210, 274, 24, 12, '#ff8d6a') + starfish(700, 284, 20, 40, '#f2675c') + starfish(462, 292, 16, -10, '#ffb04f') + found('tropical-fish', 190, 126, 76) +
  many([[400, 256], [426, 274], [452, 252], [480, 268], [508, 248]] as const, ([x, y], index) => pawPrint(x, y, '#c98f45', 0.42, 70 + (index % 2) * 20)), 1.2);

const haze = paint(width, height, inside(seaShape, '<rect width="780" height="390" fill="#f4fbff" opacity=".62"/>'), 0.4);
const bubblesIn = paint(width, height, inside(seaShape, many(range(70), () => {
  const [x, y, r] = [roll(10, width - 10), roll(84, 312), roll(4, 13)];
  return `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${r.toFixed(1)}" fill="#ffffff" fill-opacity=".35" stroke="#ffffff" stroke-width="2.5"/>` +
    `${gloss(x - r * 0.3, y - r * 0.35, r * 0.3, r * 0.2, { opacity: 1 })}`;
})), 1);
const allSides = (draw: (points: readonly Point[], isUpper: boolean) => string): string => draw(north, true) + draw(south, false);
/** Deep colours and hard lights: wood that is oiled, and resin that is polished. */
const lacquer = paint(width, height, allSides((points, isUpper) => plank(points, isUpper, true)) + allSides((points, isUpper) => {
  const edge = isUpper ? 0 : height;
  const d = `M0 ${edge}L${points[0]!.join(' ')}${along(points)}L${width} ${edge}Z`;
  return shape(d, '#8a3a10', 'opacity=".3"') + inside(d, many([40, 300, 610], (x) => gloss(x + 60, isUpper ? 26 : height - 26, 80, 9, { turn: -2, opacity: 0.8 })));
}) + inside(seaShape, many([[90, 120, 60], [360, 108, 90], [660, 126, 70], [240, 200, 40], [540, 214, 46]] as const, ([x, y, w]) => gloss(x, y, w, 6, { turn: -5, opacity: 0.85 }))), 1);

/** How it shall be. */
const plan = paint(236, 150, `<g ${softShadow({ y: 4, soft: 4 })}>${bar(8, 10, 220, 130, 8, '#fffaf0')}</g><g transform="translate(21 26) scale(.25)">` +
  `${[sea, sand, foam, shells].map((one) => place(one, 0, 0)).join('')}` +
  `${allSides((points, isUpper) => plank(points, isUpper, true))}</g>${bar(86, 2, 64, 20, 3, '#ffc9bd', 'opacity=".85" transform="rotate(-3 118 12)"')}`, 1.1);

/** The edge of the top, and what it stands on. */
const legs = paint(width + 20, 150, `<g ${relief({ depth: 4 })}>${many([70, width - 90], (x) => stroke(`M${x} 16L${x + 26} 138L${x + 52} 16`, 11, '#3a2a50'))}</g>` +
  `<g ${relief({ depth: 4, light: '#ffd9a4 0.7', dark: '#4a2410 0.5' })}>${bar(10, 0, width, 24, 8, down('#b5713c', '#8a4e24'))}</g>`, 1);

const mould = paint(width + rim * 2, height + rim * 2, `<g ${softShadow({ y: 7, soft: 6, opacity: 0.34 })}><g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#6a4a2a 0.4' })}>` +
  `${bar(2, 2, width + rim * 2 - 4, height + rim * 2 - 4, 16, down('#f9dcb2', '#e5b27c'))}</g></g>` +
    `${many([[14, 14], [width + rim * 2 - 14, 14], [14, height + rim * 2 - 14], [width + rim * 2 - 14, height + rim * 2 - 14]] as const,
    ([x, y]) => oval(x, y, 6, 6, '#a08a9a'))}`, 0.9);
const bottom = paint(width, height, `<rect width="${width}" height="${height}" fill="${down('#5d6f7c', '#7c8f9a')}"/><rect width="${width}" height="16" fill="#22303a" opacity=".35"/>`, 0.4);

export const tablePictures: Pictures = {
  mould, bottom,
  upperBoard: board(true, false), lowerBoard: board(false, false),
  upperPlace: paint(width, 100, `<rect x="8" y="8" width="${width - 16}" height="62" rx="12" fill="none" stroke="#ffe7c9" stroke-width="5" stroke-dasharray="18 14" opacity=".8"/>`, 0.7),
  polished: paint(width, height, plank(north, true, true) + plank(south, false, true), 1.1),
  puddle,
  bubblesIn, sea, sand, thick, foam, shells, haze,
  lacquer,
  plan, legs,
  softPuddle: paint(300, 300, oval(150, 150, 150, 150, glow('#ffffff 1', '#ffffff 1', '#ffffff 0.8', '#ffffff 0')), 0.4),
  shine: paint(width, height, many([[120, 0, 70], [250, 0, 26], [560, 0, 90]] as const, ([x, , w]) => shape(`M${x + 150} 0H${x + 150 + w}L${x + w} ${height}H${x}Z`, '#ffffff', 'opacity=".22"')), 0.5),
  fish: emoji('fish', 110),
  grain: paint(10, 9, oval(5, 4.5, 4.5, 4, '#e9b765')),
  littleShell: emoji('spiral-shell', 30),
};
