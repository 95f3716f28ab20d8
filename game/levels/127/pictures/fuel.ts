import { dice } from '../../../../art/dice';
import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, blob, down, fadeOut, glow, gradient, inside, paint, relief, softShadow } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';
import { coals } from '../sizes';

const solid = (depth: number): string => relief({ depth, light: '#ffffff 0.55', dark: '#2a1008 0.45' });

/** What the last party has left. */
const pile = blob([[6, 96], [30, 62], [70, 46], [104, 18], [136, 12], [166, 34], [204, 56], [232, 92], [180, 108], [60, 110]]);
const roll = dice(7);
const ash = paint(240, 118, `<g ${softShadow({ y: 3, soft: 4 })}><g ${solid(5)}>${shape(pile, down('#f1ece8', '#c9c0c4', '#968c98'))}</g></g>` +
  inside(pile, many(range(26), () => oval(Math.round(roll(16, 226)), Math.round(roll(34, 108)), Math.round(roll(3, 9)), Math.round(roll(2, 6)), roll() > 0.6 ? '#5d5468' : '#ffffff',
    'opacity=".6"'))), 0.9);

const lump = 'M8 46L22 16L58 6L94 18L106 46L84 72L40 78L16 68Z';
const facets = 'M22 16L46 30L58 6M46 30L94 18M46 30L40 78M46 30L106 46';
const coal = paint(114, 84, `<g ${softShadow({ y: 3, soft: 3 })}><g ${solid(4)}>${shape(lump, gradient(['#7a7088', '#463c52', '#2a2233'], { to: [0.6, 1] }))}</g></g>` +
  `${stroke(facets, 3, '#a59ab4', 'opacity=".45"')}`, 1);

/** The whole floor of the box glows. */
const bed = 'M34 56H526L552 178Q553 186 544 186H16Q7 186 8 178Z';
const embers = paint(560, 190, `${shape(bed, glow('#ffd75c', '#ff9a2e', '#e2481e'))}` +
  many(coals, ([x, y]) => `<g transform="translate(${280 + x - 57} ${95 - y - 42})">${shape(lump, glow('#ffc24a', '#f2601e', '#8f2418'))}${stroke(facets, 4, '#fff0a0', 'opacity=".85"')}</g>`), 0.65);

const card = down('#f0c48a', '#d9a05e', '#b87c40');
const boxBack = paint(230, 96, `<g ${solid(3)}>${shape('M26 20H204L222 92H8Z', '#8a5a34')}${shape('M26 20L4 2H60L74 20ZM204 20L226 2H170L156 20Z', card)}</g>`, 0.9);
const boxFront = paint(230, 130, `<g ${softShadow({ y: 5, soft: 4 })}><g ${solid(5)}>${bar(8, 6, 214, 114, 8, card)}</g></g>${pawPrint(115, 66, '#8a4a2a', 1.7)}` +
  `${bar(20, 18, 46, 10, 5, '#fff3dc', 'opacity=".5"')}`, 0.9);

/** A long nozzle, so that no paw gets burnt. */
const lighter = paint(136, 136, `<g transform="translate(16 16) rotate(-45) scale(.82)"><g ${solid(3)}>${bar(-7, 4, 14, 84, 6, across('#93a5b5', '#f6f9fb', '#93a5b5'))}` +
  `${bar(-19, 82, 38, 92, 17, across('#ffb09a', '#f2675c', '#c9444c'))}${bar(-10, 96, 20, 26, 9, '#fff3dc')}</g></g>`, 1.1);

// ---- what the sky has over for those who wait

const bows = ['#ff9a8a', '#ffc46a', '#fff09a', '#a5e3a0', '#9ccdf5', '#c9b0f0'];
const arch = many(bows, (hue, index) => `<ellipse cx="600" cy="560" rx="${620 - index * 20}" ry="${550 - index * 20}" fill="none" stroke="${hue}" stroke-width="21"/>`);
/** It ends behind the hedge. */
const rainbow = paint(1200, 220, fadeOut(arch, [0, 110], [0, 205]), 0.4);

const cloth = 'M6 128C10 50 70 12 140 12C210 12 270 50 274 128Q252 108 229 128Q207 108 184 128Q162 108 140 128Q118 108 96 128Q73 108 51 128Q28 108 6 128Z';
const umbrella = paint(280, 250, `${bar(136, 4, 8, 240, 4, '#8a5a44')}<g ${solid(5)}>${shape(cloth, down('#ffe08a', '#ffc24a', '#f0942e'))}</g>` +
  `${inside(cloth, shape('M140 8Q84 50 96 132H184Q196 50 140 8ZM140 8Q20 40 6 132H-20V0ZM140 8Q260 40 274 132H300V0Z', '#ffffff', 'opacity=".35"'))}`, 0.9);

export const fuelPictures: Pictures = { ash, coal, embers, boxBack, boxFront, lighter, rainbow, umbrella };
