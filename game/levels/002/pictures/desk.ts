import { draw, place, type Pictures } from '../../../../art/picture';
import { across, colour, down, glow, gloss, gradient, paint, relief, softShadow } from '../../../../art/style';
import { planks } from '../../../../art/textures';
import { bar, many, oval, shape, stroke } from '../../../../art/shapes';

const body = relief({ depth: 5, light: '#ffffff 0.7', dark: '#7a3b1e 0.35' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#7a3b1e 0.3' });

/** The whole screen is the top of a desk. */
const top = planks(1700, 750, { colours: ['#f6d3aa', '#eabf92'], seed: 4 });
const room = draw(1700, 750, `${place(top, 0, 0)}${paint(1700, 750, bar(0, 0, 1700, 750, 0, '#fdeedb', 'opacity=".5"') + oval(420, 120, 900, 560, glow('#fffbe8 0.7', '#fffbe8 0'))).markup}`, 1);

/** The compartments of the drawer insert: left, top, width and height. */
const compartments = [
  [22, 22, 290, 128], [322, 22, 210, 128], [542, 22, 196, 128],
  [22, 160, 134, 164], [166, 160, 214, 164], [390, 160, 172, 164], [572, 160, 166, 164],
  [22, 334, 388, 122], [420, 334, 132, 122], [562, 334, 176, 122],
] as const;

const felt = down('#d3ebe2', '#e2f4ec');
const hole = ([x, y, w, h]: readonly [number, number, number, number]): string =>
  bar(x, y, w, h, 16, felt) + bar(x, y, w, Math.min(h, 40), 16, down('#2f6a5c 0.24', '#2f6a5c 0'));

const insert = paint(760, 492,
  `<g ${softShadow({ y: 8, soft: 7 })}><g ${body}>${bar(6, 4, 748, 470, 30, down('#ffe3bd', '#f2b980', '#dd9c62'))}</g></g>${many(compartments, hole)}`);

/** While something is in the hand, the insert calls for it. */
const tips = paint(780, 502,
  `<rect x="12" y="12" width="756" height="478" rx="38" fill="none" stroke="${colour.goldLight}" stroke-width="14" opacity=".45"/>` +
  `<rect x="12" y="12" width="756" height="478" rx="38" fill="none" stroke="#fff8d8" stroke-width="6"/>`, 1);

const lampShade = shape('M-58 44C-58 -6 -28 -34 0 -34S58 -6 58 44Z', gradient(['#ffb39c', '#f2675c', '#c9464c'], { to: [1, 0.6] }));
const lamp = paint(260, 150,
  `<g ${softShadow({ y: 5, soft: 4 })}><g ${thin}>${bar(10, 120, 104, 20, 10, across('#a5e6de', '#3fb3b5', '#23808c'))}</g>` +
  `${stroke('M62 122L96 66L150 36', 10, '#3aa9ae')}<g ${thin}>${oval(96, 66, 10, 10, colour.goldLight)}</g>` +
  `<g transform="translate(186 52) rotate(-24)"><g ${thin}>${lampShade}${bar(-10, -46, 20, 16, 6, '#3aa9ae')}</g>${oval(0, 46, 46, 9, '#fff3c8')}</g></g>`);

const clock = paint(290, 142,
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${body}>` +
  `${shape('M34 52L40 12Q42 4 50 9L92 36H198L240 9Q248 4 250 12L256 52Q276 60 276 84V104Q276 130 250 130H40Q14 130 14 104V84Q14 60 34 52Z',
    down('#fff6ea', '#ffd9c6'))}</g></g>${shape('M46 40L49 22L72 36ZM244 40L241 22L218 36Z', '#ffab9c')}` +
    `${bar(32, 52, 226, 62, 18, down('#3d3458', '#544876'))}${bar(32, 52, 226, 16, 12, '#1f1836', 'opacity=".35"')}${gloss(60, 66, 16, 4, { turn: -8, opacity: 0.5 })}`);

// ---- the clock's digits, each of seven lamps

const lamps = { top: 'M9 5H21', upperLeft: 'M6 8V19', upperRight: 'M24 8V19', middle: 'M9 22H21', lowerLeft: 'M6 25V36', lowerRight: 'M24 25V36', bottom: 'M9 39H21' };
type Lamp = keyof typeof lamps;
const without = (...off: Lamp[]): Lamp[] => (Object.keys(lamps) as Lamp[]).filter((lamp) => !off.includes(lamp));
const lit7: Record<string, Lamp[]> = {
  0: without('middle'), 1: ['upperRight', 'lowerRight'], 2: without('upperLeft', 'lowerRight'), 3: without('upperLeft', 'lowerLeft'), 4: without('top', 'lowerLeft', 'bottom'),
  5: without('upperRight', 'lowerLeft'), 6: without('upperRight'), 7: ['top', 'upperRight', 'lowerRight'], 8: without(), 9: without('lowerLeft'), ' ': [],
};
const digit = (on: Lamp[]) => paint(30, 44,
  `${bar(0, 0, 30, 44, 0, 'none')}${many(Object.keys(lamps) as Lamp[], (lamp) => stroke(lamps[lamp], 5, on.includes(lamp) ? '#9dffe0' : '#6a5d90', on.includes(lamp) ? '' : 'opacity=".45"'))}`);
const digits = Object.fromEntries(Object.entries(lit7).map(([sign, on]) => [`clock${sign}`, sign === ' ' ? paint(12, 44, bar(0, 0, 12, 44, 0, 'none')) : digit(on)]));
const colon = paint(10, 30, oval(5, 6, 3.6, 3.6, '#9dffe0') + oval(5, 24, 3.6, 3.6, '#9dffe0'));

export const desk: Pictures = { room, insert, tips, lamp, clock, colon, ...digits };
