import { dice } from '../../../../art/dice';
import type { Pictures } from '../../../../art/picture';
import { blob, blur, cropped, down, gloss, gradient, groundShadow, inside, line, lit, paint, relief, type Point } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { bed, dots, seal } from '../seal';

// All of it is drawn around the middle of the ash.
const round = (rx: number, ry: number, y = 0): string => `M${-rx} ${y}A${rx} ${ry} 0 1 1 ${rx} ${y}A${rx} ${ry} 0 1 1 ${-rx} ${y}Z`;
const ash = round(205, 146);
const overBed = (markup: string, density = 1): ReturnType<typeof paint> =>
  cropped([-bed.width / 2, -bed.height / 2, bed.width, bed.height], inside(ash, markup), density);

const celadon = lit('#a9e6d6', '#4fb5a9', '#24808a', '#175f6d');
const gold = lit('#fff3b0', '#f9c84a', '#d98a2b');
const bowl = 'M-236 4C-240 130 -190 232 -112 262C-60 280 60 280 112 262C190 232 240 130 236 4Z';
const foot = shape('M84 244C96 300 118 306 130 296C140 286 142 260 146 226Z', celadon);

/** On its belly sits what will be pressed into the ash. */
const emblem = `<g transform="translate(0 216) scale(.34 .3)" ${relief({ depth: 3, light: '#ffffff 0.7', dark: '#0d3a48 0.5' })}>` +
  `${shape('M-70 -70C-62 -80 -40 -66 -26 -52C-10 -58 10 -58 26 -52C40 -66 62 -80 70 -70C78 -50 78 -20 74 4C70 44 36 60 0 60C-36 60 -70 44 -74 4C-78 -20 -78 -50 -70 -70Z', gold)}` +
  `${both(oval(30, 2, 9, 13, '#9a5a1a'))}${stroke('M-12 26Q-6 34 0 26Q6 34 12 26', 7, '#9a5a1a')}</g>`;

const burner = cropped([-270, -190, 540, 520],
  groundShadow(0, 286, 250, 36, 0.45) +
  `<g ${relief({ depth: 8, light: '#ffffff 0.45', dark: '#0a2f3c 0.5' })}>${both(foot)}${shape(bowl, celadon)}</g>` +
  inside(bowl, `${gloss(-150, 200, 26, 60, { turn: 24, opacity: 0.5 })}${stroke('M-222 150Q0 236 222 150', 5, '#d9f6ec', 'opacity=".35"')}`) + emblem +
  `<g ${relief({ depth: 6, light: '#ffffff 0.7', dark: '#0a2f3c 0.4' })}>${shape(round(240, 174), lit('#c8f2e6', '#6cc7ba', '#35949a'))}</g>` +
  shape(round(214, 154), down('#124a56', '#1f6a74', '#2f8a90')) +
  `<g transform="translate(0 3)">${shape(ash, down('#d3c9bd', '#efe8dc', '#f6f0e6'))}` +
    `${inside(ash, `<path d="${round(205, 146, -12)}" fill="none" stroke="#6a584a" stroke-width="26" opacity=".28" ${blur(9)}/>`)}</g>`, 1.4);

const roll = dice(77);
/** Anywhere on the bed, and not twice at the same place. */
const strewn = (count: number, reach = 1): Point[] => range(count).map((index) => {
  const [turn, far] = [index * 2.4, Math.sqrt((index + 0.5) / count) * reach];
  return [Math.cos(turn) * 200 * far + roll(-8, 8), Math.sin(turn) * 142 * far + roll(-6, 6)];
});

const clod = ([x, y]: Point): string => {
  const r = roll(15, 31);
  const edge = range(7).map((index): Point => [x + Math.cos(index * 0.9) * r * roll(0.8, 1.15), y + Math.sin(index * 0.9) * r * 0.7 * roll(0.8, 1.15)]);
  return shape(blob(edge), roll() > 0.14 ? lit('#efe7dd', '#cabdb0', '#a39487') : lit('#bba99c', '#8d7a6e', '#6f5d52'));
};
const lumps = shape(ash, '#bdb0a3') + `<g ${relief({ depth: 4, light: '#ffffff 0.6', dark: '#5a463a 0.5' })}>${many(strewn(74), clod)}</g>`;

/** Stirred up: soft furrows round and round. */
const loose = shape(ash, '#e2d8cc') + `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#8a7868 0.55' })}>${many(range(6), (index) => {
  const r = 190 - index * 33;
  return many(range(7), (part) => {
    const from = part * 0.9 + index * 0.5;
    const at = (angle: number): Point => [Math.cos(angle) * r, Math.sin(angle) * r * 0.71];
    return stroke(line([at(from), at(from + 0.25), at(from + 0.5), at(from + 0.72)]), 17, part % 2 ? '#efe7dc' : '#e6dccf');
  });
})}</g>`;

/** Left on the pressed bed, and on the rim around it. */
const crumbs = `<g ${relief({ depth: 2, light: '#ffffff 0.9', dark: '#5a483a 0.6' })}>` +
  `${many(strewn(120, 1.13), ([x, y]) => oval(x, y, roll(4, 10), roll(3, 7), roll() > 0.3 ? '#cfc3b6' : '#9b8b7d'))}</g>`;

const flip = (points: readonly Point[]): Point[] => points.map(([x, y]) => [x, -y]);
const drawn = (width: number, hue: string): string => stroke(line(flip(seal)), width, hue) + many(flip(dots), ([x, y]) => oval(x, y, width * 0.9, width * 0.86, hue));

const plate = round(196, 139);
const handle = (hue: string): string => `<g ${relief({ depth: 4 })}>${shape('M176 34C206 30 232 40 244 58C250 70 240 82 226 78C206 72 184 66 168 62Z', hue)}</g>`;
const mould = cropped([-204, -150, 464, 312],
  `${shape(round(196, 139, 12), '#7a4a1a', `opacity=".35" ${blur(5)}`)}${handle(gold)}` +
  `<g ${relief({ depth: 4 })}>${shape(round(196, 139, 7), '#b5701f')}${shape(plate, lit('#fff0a8', '#f5c455', '#dc9a38'))}</g>` +
  `<g ${relief({ depth: 2, light: '#7a4410 0.9', dark: '#fff6c8 0.8' })}>${drawn(16, '#8f5a22')}</g>`, 1.3);

const powder = lit('#c98a55', '#9c5c32', '#74401f');
const heap = blob([[-150, 24], [-136, -34], [-84, -66], [-30, -92], [34, -88], [92, -62], [142, -30], [154, 22], [110, 74], [40, 96], [-44, 94], [-116, 70]]);
const grains = (count: number, reach: number): string => many(strewn(count, reach), ([x, y]) => oval(x, y, 3, 2.4, roll() > 0.5 ? '#e0a878' : '#6a3a1c', 'opacity=".7"'));

const lid = 'M-226 0C-226 -104 -150 -196 0 -196C150 -196 226 -104 226 0A226 162 0 0 1 -226 0Z';
const petal = 'M0 -6C-14 -20 -13 -44 0 -52C13 -44 14 -20 0 -6Z';
const flower = (x: number, y: number, scale: number): string =>
  `<g transform="translate(${x} ${y}) scale(${scale} ${scale * 0.86})" ${relief({ depth: 2, light: '#06262f 0.9', dark: '#d9f6ec 0.8' })}>` +
    `${many(range(6), (index) => shape(petal, '#0f4450', `transform="rotate(${index * 60})"`))}</g>`;
const knob = `<g transform="translate(0 -222) scale(.56)" ${relief({ depth: 5 })}>` +
  `${shape('M-70 -70C-62 -80 -40 -66 -26 -52C-10 -58 10 -58 26 -52C40 -66 62 -80 70 -70C78 -50 78 -20 74 4C70 44 36 60 0 60C-36 60 -70 44 -74 4C-78 -20 -78 -50 -70 -70Z', gold)}</g>`;
const cover = cropped([-240, -276, 480, 456],
  `${knob}<g ${relief({ depth: 8, light: '#ffffff 0.55', dark: '#0a2f3c 0.5' })}>${shape(lid, celadon)}</g>` +
  inside(lid, `${stroke('M-226 0A226 162 0 0 0 226 0', 30, '#f5c455')}${stroke('M-226 -12A226 162 0 0 0 226 -12', 4, '#fff3b0', 'opacity=".8"')}` +
    `${gloss(-120, -110, 60, 26, { turn: -38, opacity: 0.6 })}`) +
  flower(0, 30, 1.2) + flower(-116, -10, 0.92) + flower(116, -10, 0.92) + flower(-62, -96, 0.74) + flower(62, -96, 0.74), 1.3);

export const burnerPictures: Pictures = {
  burner,
  lumps: overBed(lumps, 1.1),
  loose: overBed(loose),
  crumbs: cropped([-236, -170, 472, 340], crumbs, 1),
  mould,
  heap: overBed(`<g ${relief({ depth: 8, light: '#ffdcb0 0.7', dark: '#3a1c0a 0.5' })}>${shape(heap, powder)}</g>${grains(90, 0.7)}`),
  filled: overBed(`<g ${relief({ depth: 2, light: '#ffdcb0 0.5', dark: '#3a1c0a 0.4' })}>${drawn(16, '#8a4c26')}</g>`, 1.2),
  pattern: overBed(`<g opacity=".35" transform="translate(3 7)" ${blur(3)}>${drawn(17, '#5a3a24')}</g><g ${relief({ depth: 4, light: '#ffd2a0 0.8', dark: '#3a1c0a 0.6' })}>` +
    `${drawn(17, '#9a5a30')}</g>`, 1.4),
  embers: overBed(`<g ${blur(9)} opacity=".8">${drawn(30, '#ff8a2a')}</g>${drawn(16, '#ff9a2e')}${drawn(8, '#fff0a0')}`, 1.1),
  cover,
};

const smoke = (d: string, width: number, opacity = 0.9): string => stroke(d, width, gradient(['#ffffff', '#e9e2ff']), `opacity="${opacity}"`);
const fish = 'M-96 6C-60 -54 20 -60 74 -8C92 -26 112 -40 128 -44C120 -18 120 14 130 40C112 34 92 22 74 8C24 58 -56 56 -96 6Z';
const dreamt = `${shape(fish, '#ffffff', `opacity=".35" ${blur(6)}`)}<g ${blur(1.6)}>${smoke(fish, 9)}` +
  `${smoke('M-46 -26C-30 -10 -30 18 -46 30M0 -22C12 -8 12 12 0 24M34 -14C42 -6 42 8 34 14', 6, 0.8)}` +
  `${oval(-68, -6, 7, 8, '#ffffff')}</g>`;
export const smokePictures: Pictures = {
  bigFish: paint(420, 400, `<g ${blur(4)}>${smoke('M20 396C70 350 0 320 50 280C84 250 60 226 96 206', 14, 0.5)}</g><g transform="translate(232 128) rotate(-10) scale(1.36)">${dreamt}</g>`, 0.9),
  smallFish: paint(200, 130, `<g transform="translate(96 64) rotate(8) scale(.72)">${dreamt}</g>`, 1),
  dusk: paint(1700, 750, shape('M0 0H1700V750H0Z', gradient(['#2b2a5e 0.86', '#5a4a86 0.72', '#7a4a5a 0.5'])) +
    many(range(26), (index) => oval((index * 397) % 1700, 20 + ((index * 83) % 260), 2.6 + (index % 3), 2.6 + (index % 3), '#fff3c8', 'opacity=".8"')), 0.5),
};
