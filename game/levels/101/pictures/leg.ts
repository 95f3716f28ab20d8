import { coat } from '../../../../art/coats';
import { dice } from '../../../../art/dice';
import { over } from '../../../../art/dirt';
import { leg as legOf, legToe, outlines } from '../../../../art/people';
import { place, resize, silhouette, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blob, blur, down, glow, inside, lit, paint, relief, through, tube, type Point } from '../../../../art/style';
import { field, NEAR, strip } from '../places';

const skin = { skin: 'warm' } as const;
const [left, top, width, height] = field;
/** Drawn on the leg, shown as near as that is. */
const near = (markup: string, density = 0.6): Picture =>
  paint(width * NEAR, height * NEAR, `<g transform="scale(${NEAR}) translate(${-left} ${-top})">${markup}</g>`, density);
const onSkin = (markup: string, density?: number): Picture => near(inside(outlines.leg, markup), density);
const bare = legOf(skin, false);
/** Nothing of what is spread on the shin ends at a ruler. */
const soft = `<g ${blur(16)}>${bar(left + 40, top - 60, width - 80, height + 120, 70, '#ffffff')}</g>`;

// ---- hair

/** How high the shin is there. */
const upper = (x: number): number => 96 + (x - 360) * 0.2;
const lower = (x: number): number => (x < 500 ? 330 + (x - 360) * 0.1 : 344 - (x - 500) * 0.17);

const hues = ['#5f3822', '#754629', '#8a5833'] as const;
/** A hair that has made itself comfortable: it ends in a curl. */
function hair(x: number, y: number, lean: number, length: number, hue: string): string {
  const curl: Point[] = [[0, 0], [2, length * 0.3], [6, length * 0.6], [13, length * 0.86], [21, length * 0.86], [23, length * 0.68], [17, length * 0.62]];
  return `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${lean.toFixed(0)})">${shape(tube(curl, 4, 3.6, 2.6, 1.2), hue)}</g>`;
}
const roll = dice(101);
const hairs = range(112).map((index) => {
  const x = 374 + ((index * 0.7548777) % 1) * 412 + roll(-8, 8);
  const y = upper(x) + ((index * 0.5698403) % 1) * (lower(x) - upper(x) - 26);
  return { y, markup: hair(x, y, roll(-56, 16), roll(24, 44), hues[index % 3]!) };
});
/** Against the light one sees how many there are. */
const fringe = range(15).map((index) => hair(384 + index * 27, upper(384 + index * 27) + 8, 168 + roll(-26, 30), roll(22, 36), hues[index % 3]!));
const hairy = near(`<g ${relief({ depth: 1.2, light: '#e0ac84 0.7', dark: '#2b1008 0.3' })}>${fringe.join('')}` +
  `${hairs.sort((one, other) => one.y - other.y).map(({ markup }) => markup).join('')}</g>`, 0.9);

// ---- what is done to it

const mud = onSkin(through(soft, place(over(bare, { kind: 'mud', covers: 0.16, seed: 21, size: 0.5 }, { kind: 'splashes', covers: 0.06, colour: '#8a6a4a', seed: 3, size: 0.7 }), 0, 0)), 0.7);

const honey = blob([[366, 90], [440, 112], [540, 138], [660, 160], [796, 172], [804, 230], [792, 306], [770, 318], [744, 304], [690, 312], [664, 336], [636, 322], [560, 340],
  [528, 364], [500, 350], [430, 344], [404, 362], [376, 336], [362, 220]]);
const wax = near(`<g ${relief({ depth: 6, light: '#fff3b8 0.95', dark: '#a8580a 0.45' })}>${shape(honey, down('#ffd76a 0.78', '#f9b52e 0.74', '#ee9a1c 0.84'))}</g>` +
  inside(honey, many(range(7), (index) => stroke(`M${372 + index * 62} ${146 + index * 10}Q${400 + index * 62} ${126 + index * 10} ${436 + index * 60} ${150 + index * 8}`, 7, '#ffffff',
    'opacity=".5"') + oval(392 + index * 63, 276 - index * 3, 5 + (index % 3) * 2, 5 + (index % 3) * 2, '#fff3b8', 'opacity=".7"'))));

const redness = onSkin(`<g ${blur(30)}>${bar(left + 72, 0, width - 144, 420, 100, '#ff7a70', 'opacity=".4"')}</g>` +
  many(range(40), (index) => oval(left + 30 + ((index * 61.8) % (width - 60)), 110 + ((index * 43.7) % 220), 3.4, 3.4, '#e0403f', 'opacity=".4"')), 0.5);

const smooth = paint(960, 400, soft);
const cream = onSkin(place(coat(smooth, 'cream', { colour: '#ffe3ec', size: 0.5 }), 0, 0), 0.5);
/** Iodine, so brown that one sees on any skin where there is none yet. */
const lotion = onSkin(place(silhouette(smooth, '#c65a00', 0.3), 0, 0) + place(coat(smooth, 'gloss', { colour: '#e07010', size: 0.5 }), 0, 0), 0.5);
const dry = onSkin(through(soft, place(over(bare, { kind: 'haze', covers: 0.34, colour: '#c4a48f', seed: 4 },
  { kind: 'scratches', covers: 0.2, colour: '#fff6ea', size: 0.5, seed: 8 }), 0, 0)), 0.5);

const dot = paint(120, 100, `<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#c98aa0 0.45' })}>` +
  `${shape('M60 8C74 4 84 14 86 26C108 30 118 52 106 70C96 92 70 96 54 92C28 96 6 80 10 56C10 38 24 28 38 28C40 14 48 8 60 8Z', '#ffe9f0')}</g>` +
  stroke('M38 62C44 44 66 38 84 50C92 62 78 76 62 72', 8, '#ffffff') + oval(60, 24, 10, 7, '#ffffff'));

/** It has slept here for years, like a bean in a warm bed. */
const bean = (face: string): Picture => paint(68, 76, oval(34, 46, 31, 28, glow('#a8623a 0.35', '#a8623a 0')) +
  stroke('M33 22C30 12 36 4 44 6C50 8 49 16 43 15', 3, '#6e4128') + `<g ${relief({ depth: 4, light: '#ffe3c0 0.9', dark: '#5a2a12 0.4' })}>` +
  `${oval(34, 43, 24, 22, lit('#dba070', '#bd7c4c', '#9c5e36'))}</g>` + face);
const mole = bean(stroke('M21 43Q25.500 47 30 43M38 43Q42.500 47 47 43', 3, '#5a2a12'));
const woken = bean(oval(26, 42, 3.4, 4.4, '#4a200e') + oval(42, 42, 3.4, 4.4, '#4a200e') + stroke('M29 51Q34 56 39 51', 3, '#5a2a12'));

const scratch = paint(96, 76, many([[16, 8, 8], [40, 4, 2], [64, 8, -3]], ([x, y, bend]) =>
  stroke(`M${x! + 8} ${y}Q${x! + bend!} ${y! + 30} ${x! + 4} ${y! + 56}`, 9, '#ffb8a6') + stroke(`M${x! + 8} ${y! + 2}Q${x! + bend!} ${y! + 30} ${x! + 4} ${y! + 54}`, 4.5, '#e05058')));

// ---- strips of cloth

const [wide, high] = strip;
const cloth = (hue: string, shade: string, more: string): Picture =>
  paint(wide, high, `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: `${shade} 0.5` })}>${bar(4, 4, wide - 8, high - 8, 18, hue)}</g>` + more, 1);
const paw = (x: number, y: number, turn: number): string => `<g transform="translate(${x} ${y}) rotate(${turn})" fill="#f79bb4">${oval(0, 6, 11, 9, '#f79bb4')}` +
  `${many([[-12, -5], [-4.500, -11], [4.500, -11], [12, -5]], ([dx, dy]) => oval(dx!, dy!, 4, 5, '#f79bb4'))}</g>`;
const front = cloth('#fff6f2', '#c9808a', `<rect x="13" y="13" width="${wide - 26}" height="${high - 26}" rx="11" fill="none" stroke="#f9b9c8" stroke-width="3" stroke-dasharray="10 8"/>` +
  many(range(5), (index) => paw(wide / 2 + (index % 2 ? 17 : -17), 58 + index * 72, index % 2 ? 16 : -16)));
/** What it has taken along. */
const back = cloth('#ffe9a8', '#a8580a', bar(12, 12, wide - 24, high - 24, 14, down('#ffcf5a', '#f7ae2a', '#ffcf5a')) +
  many(range(34), (index) => hair(22 + ((index * 38.2) % (wide - 50)), 22 + ((index * 87.3) % (high - 80)), ((index * 47) % 60) - 40, 30 + (index % 3) * 8, hues[index % 3]!)));
/** The edge where it bends back. */
const bend = paint(wide, 34, bar(5, 3, wide - 10, 28, 13, down('#ffffff', '#f6cdd4', '#c98a96')), 1);

const heart = 'M0 20C-26 2 -24 -20 -9 -20C-3 -20 0 -15 0 -11C0 -15 3 -20 9 -20C24 -20 26 2 0 20Z';
/** Without its fur the cat is pink. */
const bald = paint(90, 80, `<g transform="translate(45 40) scale(1.7)">${shape(heart, lit('#ffd2d0', '#ffaeb0', '#f28f98'))}${stroke('M-12 -10Q-10 -15 -6 -14', 3, '#ffffff')}</g>`);

const anklet = paint(150, 290, `<g ${relief({ depth: 4, light: '#fff3b0 1', dark: '#8a5010 0.5' })}>${stroke('M62 48C94 104 97 190 69 252', 9, '#f7b92e')}` +
  `${many([[66, 56], [82, 104], [86, 152], [82, 200], [72, 244]], ([x, y], index) => oval(x!, y!, 12, 12, ['#ff8f9e', '#8fdcd4', '#ffd75a', '#b9a0f0', '#ff8f9e'][index]!))}</g>` +
  `<g ${relief({ depth: 4, light: '#fff3b0 1', dark: '#8a5010 0.5' })}>${oval(108, 160, 22, 22, lit('#ffe27a', '#f7b92e', '#d98a12'))}</g>` + stroke('M92 164H124', 4, '#9a5a10') + oval(108,
    172, 4, 4, '#9a5a10'));

const stool = paint(360, 300, `<g ${relief({ depth: 9, light: '#ffffff 0.6', dark: '#7a2a4a 0.35' })}>${bar(50, 130, 34, 190, 12, '#e0b48a')}${bar(276, 130, 34, 190, 12, '#e0b48a')}` +
  `${bar(10, 60, 340, 110, 50, down('#ffb3c2', '#f48aa2', '#e06c8a'))}</g>` +
  `<g ${relief({ depth: 6, light: '#ffffff 0.9', dark: '#3a7a80 0.35' })}>${bar(46, 20, 268, 62, 28, down('#e6fbf8', '#a9e2dd'))}</g>` + stroke('M62 44H298M62 60H298', 5, '#ffffff', 'opacity=".8"') +
  many([120, 180, 240], (x) => oval(x, 128, 7, 6, '#c94a6c', 'opacity=".6"')), 1);

export const legPictures: Pictures = {
  leg: { ...resize(bare, NEAR), density: 1 },
  toe: { ...resize(legToe(skin), NEAR), density: 1 },
  hairy, mud, wax, redness, dry, dot, mole, woken, scratch, bald, anklet, stool,
  strip: front, stripBack: back, bend,
  cream, lotion,
};
