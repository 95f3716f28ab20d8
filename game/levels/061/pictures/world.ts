import { emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, blur, colour, cropped, down, glow, gloss, groundShadow, inside, lit, paint, relief, softShadow, type Point } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { honey } from './dirt';

/* What lies inside an ear: its drum, its hammer, its snail. Everything is drawn around the middle of the view, y down. */
const half = { width: 440, height: 312 };
const box = [-470, -342, 940, 684] as const;

/** Rounder than a window, broader than a hole. */
const opening = (grow: number): string =>
  blob(range(20).map((index): Point => {
    const angle = (index / 20) * Math.PI * 2;
    const bent = (value: number): number => Math.sign(value) * Math.abs(value) ** 0.62;
    return [bent(Math.cos(angle)) * (half.width + grow), bent(Math.sin(angle)) * (half.height + grow)];
  }));
const seen = opening(0);

const volume = relief({ depth: 8, light: '#ffffff 0.55', dark: '#3a6a4a 0.3' });
const [drumX, drumY] = [176, -92] as const;

/** The ear drum rises behind the hills like a sun. */
const drum = oval(drumX, drumY, 250, 230, glow('#fff6c0 0.95', '#fff0b0 0.5', '#fff0b0 0')) +
  many(range(12), (index) => `<g transform="rotate(${index * 30} ${drumX} ${drumY})">` +
    `${shape(`M${drumX - 13} ${drumY - 138}L${drumX} ${drumY - 186}L${drumX + 13} ${drumY - 138}Z`, '#ffe08a', 'opacity=".75"')}</g>`) +
  `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#8a2a2a 0.4' })}>${oval(drumX, drumY, 122, 122, lit('#ff9d7e', '#f2675c', '#cf4550'))}</g>` +
  many(range(10), (index) => oval(drumX + Math.cos(index * 0.628) * 108, drumY + Math.sin(index * 0.628) * 108, 7, 7, colour.goldLight)) +
  `<g ${relief({ depth: 4, light: '#a8623a 0.3', dark: '#ffffff 0.6' })}>${oval(drumX, drumY, 94, 94, lit('#fffdf2', '#fff1d2', '#f6d9a8'))}</g>` +
  `<circle cx="${drumX}" cy="${drumY}" r="62" fill="none" stroke="#e9c48e" stroke-width="4" opacity=".5"/>` +
    `<circle cx="${drumX}" cy="${drumY}" r="30" fill="none" stroke="#e9c48e" stroke-width="4" opacity=".5"/>`;

const hill = (points: readonly Point[], ...fill: string[]): string => `<g ${volume}>${shape(blob([[-560, 420], ...points, [560, 420]]), down(...fill))}</g>`;

/** A hammer leans on its anvil. */
const forge = groundShadow(322, 96, 74, 12) + `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#3a2a50 0.4' })}>` +
  `${shape('M262 44H372C372 62 350 66 344 74L352 96H290L298 74C280 70 262 60 262 44Z', down('#c9bfe0', '#9587b8', '#75679c'))}</g>` +
  `<g transform="rotate(24 372 30)"><g ${relief({ depth: 3 })}>${bar(366, 14, 12, 82, 6, '#e2a166')}${bar(344, -8, 56, 32, 10, down('#ffb59c', '#f2675c'))}</g></g>`;

const crown: readonly (readonly [number, number, number])[] = [[-300, -112, 76], [-364, -74, 58], [-236, -76, 60], [-300, -56, 70]];
const tree = groundShadow(-300, 96, 90, 14) + `<g ${relief({ depth: 5 })}>${shape('M-318 90C-308 40 -312 0 -330 -40L-300 -20L-272 -44C-290 0 -292 40 -280 90Z', down('#c98a5a', '#a56840'))}</g>` +
  `<g ${relief({ depth: 9, light: '#f4ffd8 0.7', dark: '#2f6a4a 0.35' })}>${many(crown, ([x, y, r]) => oval(x, y, r, r * 0.9, lit('#d2f0a0', '#96d07e', '#66b070')))}</g>` +
  `<g ${relief({ depth: 3 })}>${stroke('M-372 -18C-330 -6 -270 -6 -214 -22', 11, '#b57648')}</g>`;

const at = (name: string, size: number, x: number, y: number): string => place(emoji(name, size), x - size / 2, y - size);
const blossoms = many([[-170, 150], [-220, 214], [60, 132], [232, 196], [300, 150], [150, 232], [-390, 160], [-120, 92]], ([x, y], index) =>
  many(range(5), (leaf) => oval(x! + Math.cos(leaf * 1.257) * 7, y! + Math.sin(leaf * 1.257) * 7, 5.5, 5.5, ['#ffffff', '#ffd1dc', '#fff0a8'][index % 3]!)) + oval(x!, y!, 4.5, 4.5, '#f9b83a'));
const brook = 'M34 40C10 62 60 78 40 100C10 128 -90 120 -120 160C-150 196 -260 220 -300 330H-130C-120 250 -40 216 -24 180C-8 142 90 130 96 96C100 70 60 62 64 40Z';

const land =
  `<rect x="-480" y="-350" width="960" height="700" fill="${down('#ffc6b8', '#ffe0c8', '#fff3d6')}"/>${drum}` +
  many([[-120, -210, 1], [20, -256, 0.6], [-390, -200, 0.7]], ([x, y, size]) =>
    `<g transform="translate(${x} ${y}) scale(${size})">${shape(blob([[-80, 20], [-60, -10], [-20, -34], [30, -26], [74, -4], [86, 22], [0, 30]]), '#fff', 'opacity=".85"')}</g>`) +
  hill([[-470, 30], [-330, -14], [-170, 40], [-20, 20], [120, 2], [300, 34], [470, -20]], '#c9b8e8', '#b3a5dc') +
  hill([[-470, 60], [-300, 70], [-120, 36], [40, 34], [200, 74], [330, 72], [470, 60]], '#c2ecb0', '#94d39a') +
  `<g ${relief({ depth: 3, light: '#ffffff 0.8', dark: '#2b7fb0 0.35' })}>${shape(brook, down('#d6f6ff', '#8fd8f2', '#62bde6'))}</g>` +
  hill([[-470, 190], [-330, 176], [-180, 250], [0, 226], [190, 250], [340, 180], [470, 190]], '#aee08e', '#7cc67c', '#5eae70') +
  tree + forge + at('mushroom', 62, -70, 88) + at('mushroom', 42, -36, 98) + at('tulip', 54, 400, 186) + blossoms;

/** The walls of the ear, and what one looks through. */
const walls = `<path d="${opening(34)}${seen}" fill-rule="evenodd" fill="${lit('#ffe0c8', '#fbbf9c', '#ef9f7c')}"/>`;
const rim =
  inside(seen, `<g ${blur(14)}><path d="${opening(60)}${opening(-16)}" fill-rule="evenodd" fill="#d9694e" opacity=".6"/></g>`) +
  `<g ${relief({ depth: 8, light: '#fff6e8 0.8', dark: '#a8482c 0.4' })}>${walls}</g>`;

// ---- its dirt

const flows = [
  'M-430 -330H-96C-92 -280 -116 -262 -124 -214C-128 -180 -162 -182 -164 -214C-166 -244 -186 -248 -192 -216C-198 -150 -190 -96 -206 -58C-216 -36 -246 -40 -248 -66' +
    'C-250 -110 -260 -140 -282 -128C-306 -112 -296 -40 -310 -6C-322 20 -352 14 -356 -14C-364 -70 -372 -96 -392 -84C-420 -60 -446 -70 -446 -120Z',
  'M30 -330H430L450 -60C440 -16 404 -10 398 -50C394 -84 372 -92 362 -62C354 -20 356 6 338 24C322 36 304 24 304 0C302 -50 290 -84 268 -80C246 -74 252 -30 236 -14' +
    'C220 0 204 -12 204 -34C202 -92 190 -128 160 -128C132 -126 140 -92 124 -82C108 -74 96 -86 96 -106C94 -160 90 -196 66 -204C44 -214 30 -260 30 -330Z',
  'M-180 82C-150 60 -110 66 -84 50C-50 34 0 40 24 58C60 66 96 58 112 80C128 104 92 122 56 116C20 126 -20 114 -58 122C-100 130 -140 124 -168 114C-196 108 -200 92 -180 82Z',
  'M-420 80C-390 62 -340 68 -316 88C-292 110 -320 130 -360 126C-400 128 -440 104 -420 80ZM214 96C250 72 330 78 370 92C400 106 386 132 340 130C290 136 232 136 212 120C200 112 204 102 214 96Z',
] as const;
const shines = [
  [[-330, -262, 26], [-230, -110, 9], [-330, -40, 8], [-412, -130, 10]],
  [[150, -250, 28], [330, -240, 20], [318, -20, 8], [222, -50, 7], [420, -90, 8]],
  [[-90, 70, 14], [40, 76, 10]],
  [[-380, 84, 10], [270, 94, 12]],
] as const;
const waxed = many(flows, (d, index) => honey(d, shines[index]!));

/** Where nobody has aired for years. Low down, around the snail, it is clear. */
const haze = inside(seen, `<g ${blur(12)}>` +
  `${shape('M-500 -360H500V92C360 116 240 88 120 104C20 114 -80 98 -180 106C-300 118 -400 96 -500 108Z', down('#f3dfae', '#f6e6bd', '#f7ecd0'), 'opacity=".74"')}</g>` +
  `<g ${blur(7)} opacity=".7">${many([[-300, -220, 150], [40, -170, 190], [310, -60, 130], [-120, -40, 170], [-340, 60, 110], [180, 70, 130]], ([x, y, w]) =>
    stroke(`M${x! - w!} ${y}q${w! / 2} -34 ${w} 0t${w} 0`, 26, '#fffaf0', 'opacity=".8"'))}</g>`);

// ---- the snail

const body = 'M-92 62C-98 50 -92 34 -76 30C-66 26 -62 12 -66 0C-70 -16 -44 -20 -38 -2C-32 18 -24 30 0 34H70C90 40 98 52 92 62Z';
const swirl = range(40).map((index): Point => {
  const angle = index * 0.36;
  return [16 + Math.cos(angle) * (46 - index * 1.05), 4 - Math.sin(angle) * (44 - index * 1.02)];
});
const shell = `<g ${relief({ depth: 7, light: '#ffffff 0.75', dark: '#5a2a70 0.4' })}>${oval(16, 4, 56, 54, lit('#ffd6ea', '#f0a0cc', '#b877c8'))}</g>` +
  stroke(`M${swirl.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`, 8, '#a860b4', 'opacity=".75"') + gloss(-10, -28, 14, 6);
const snailWith = (face: string): Picture =>
  cropped([-110, -80, 220, 150], groundShadow(0, 62, 100, 9) + `<g ${relief({ depth: 5, light: '#ffffff 0.7', dark: '#a8623a 0.35' })}>` +
    `${shape(body, down('#fff0c8', '#fbd69a', '#f0b878'))}</g>${shell}${face}`, 1.5);
const feelers = (up: number): string => stroke(`M-60 -6Q-66 ${-16 - up} -74 ${-18 - up}M-48 -8Q-46 ${-18 - up} -40 ${-20 - up}`, 6, '#f3c489') + oval(-74, -20 - up, 6, 6, '#f7cf9a') +
  oval(-40, -22 - up, 6, 6, '#f7cf9a');

/** It is fast asleep. */
const snore = paint(92, 84, `<g ${softShadow({ y: 2, soft: 2 })}>${many([[66, 60, 9], [42, 40, 12], [16, 18, 15]], ([x, y, r]) =>
  stroke(`M${x! - r!} ${y! - r!}H${x! + r! * 0.8}L${x! - r!} ${y! + r!}H${x! + r!}`, r! / 2, '#7a5ab0'))}</g>`, 1.3);

export const worldPictures: Pictures = {
  land: cropped(box, inside(seen, land), 1),
  rim: cropped(box, rim, 1),
  waxed: cropped([-440, -312, 880, 452], inside(seen, waxed), 1),
  hazy: cropped([-440, -312, 880, 452], haze, 0.7),
  snore,
  snail: snailWith(feelers(0) + stroke('M-64 10Q-59 15 -54 10M-50 10Q-45 15 -40 10M-60 22Q-54 25 -49 22', 3.2, '#7a4a2a')),
  snailCross: snailWith(feelers(16) + oval(-60, 8, 6.5, 7.5, '#fff') + oval(-44, 8, 6.5, 7.5, '#fff') + oval(-59, 9, 3, 3.6, '#3a2418') + oval(-45, 9, 3, 3.6, '#3a2418') +
    stroke('M-69 -2L-56 4M-35 -2L-48 4', 4, '#7a4a2a') + stroke('M-60 24Q-52 17 -45 24', 3.4, '#7a4a2a')),
};
