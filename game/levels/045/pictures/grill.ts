import type { Pictures } from '../../../../art/picture';
import { across, colour, down, glow, gradient, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape } from '../../../../art/shapes';
import { paw } from './paw';

const solid = relief({ depth: 5, light: '#ffffff 0.7', dark: '#7a3b1e 0.35' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.8', dark: '#7a3b1e 0.3' });

const coal = (x: number, y: number, size: number, hue: string): string =>
  shape(`M${x - size} ${y + 4}L${x - size * 0.6} ${y - size * 0.7}L${x + size * 0.4} ${y - size * 0.8}L${x + size} ${y}L${x + size * 0.5} ${y + size * 0.8}L${x - size * 0.5} ${y + size * 0.7}Z`, hue);
const coals = range(60).map((index) => [30 + (index % 12) * 28 + (Math.floor(index / 12) % 2) * 13, 34 + Math.floor(index / 12) * 40 + ((index * 7) % 5) * 3, 15 + ((index * 5) % 4)] as const);
const flame = 'M0 -15C4 -7 11 -3 10 6C9 13 5 16 0 16S-9 13 -10 6C-10 1 -6 -1 -5 -6C-3 -4 -1 -8 0 -15Z';

const body = paint(400, 322,
  `<g ${softShadow({ y: 7, soft: 6, opacity: 0.4 })}><g ${solid}>${bar(10, 6, 380, 296, 34, down('#8d8496', '#5d5468', '#463e52'))}</g></g>${bar(22, 18, 356, 206, 22, '#2b2533')}` +
    `${many(coals, ([x, y, size], index) => coal(x, y, size, index % 3 ? '#40384a' : '#4d4458'))}${bar(22, 18, 356, 26, 22, down('#14101a 0.6', '#14101a 0'))}` +
    `<g ${thin}>${bar(22, 236, 356, 56, 24, gradient(['#ff9d7e', colour.coral, '#d94f52'], { to: [1, 1] }))}</g>`, 1.5);

/** The same coals, hot. */
const embers = paint(356, 206,
  `${bar(0, 0, 356, 206, 22, glow('#ffb03a', '#ff7a2a', '#d8401e'))}${many(coals, ([x, y, size], index) => coal(x - 22, y - 18, size - 3, ['#ffd766', '#ff9a3a', '#ffbf4a'][index % 3]!))}`, 1);

const grate = paint(364, 214,
  `<g ${relief({ depth: 1.6, light: '#ffffff 0.8', dark: '#1a1420 0.5' })}>` +
  `${many(range(9), (index) => bar(4, 12 + index * 23, 356, 6, 3, '#7b7188'))}${bar(2, 2, 8, 210, 4, '#a79fb2')}${bar(354, 2, 8, 210, 4, '#a79fb2')}</g>`, 1.5);

/** Frames the skewers that belong together. */
const rack = paint(80, 80, `<rect x="5" y="5" width="70" height="70" rx="14" fill="none" stroke="#cfc6d8" stroke-width="5"/>`);

const knob = paint(88, 92,
  `<g ${softShadow({ y: 4, soft: 3, opacity: 0.5 })}><g ${solid}>${oval(44, 42, 37, 37, lit('#ffffff', '#fff3e2', '#e9cdb2'))}</g></g><g ${thin}>` +
  `${bar(36, 8, 16, 68, 8, across('#ffd2c4', '#f2a593'))}</g>${bar(41, 12, 6, 20, 3, colour.coralDark)}`);
const halo = paint(170, 170, `${oval(85, 85, 84, 84, glow('#fff3a8 0', '#fff3a8 0', '#ffe680 0.95', '#ffd04a 0.5', '#ffd04a 0'))}`, 1);
const flameMark = paint(30, 36, `<g transform="translate(15 18)">${shape(flame, '#fff0d0')}</g>`);
const pawMark = paint(40, 36, paw(20, 18, 0, '#ffcdbd'));

export const grill: Pictures = { grill: body, embers, grate, rack, knob, halo, flameMark, pawMark };
