import { coat } from '../../../../art/coats';
import { over } from '../../../../art/dirt';
import { plain } from '../../../../art/near';
import type { Picture, Pictures } from '../../../../art/picture';
import { wipes } from '../../../../art/props/wipes';
import { many, oval, range, stroke } from '../../../../art/shapes';
import { lit, paint, relief } from '../../../../art/style';

export const mesh = [660, 500] as const;
const [width, height] = mesh;
const land = plain(['#ffffff', '#fafafa', '#ececec', '#e2e2e2'], { half: [430, 330], hue: '#b2b2b2' });

/** Holes stand in streets and squares, like houses. */
const rows = range(7).flatMap((row) => range(row % 2 ? 8 : 9).map((column) => [(column - (row % 2 ? 3.5 : 4)) * 68, (row - 3) * 60] as const)).filter(([x, y]) => Math.hypot(x / 262, y / 190) < 1);
const holes = many(rows, ([x, y]) => `${oval(x, y, 24, 21, '#2a1f3a')}${oval(x, y + 4, 19, 14, '#4a3a62')}<path d="M${x - 22} ${y + 6}A24 21 0 0 0 ` +
  `${x + 22} ${y + 6}" fill="none" stroke="#ffffff" stroke-width="4" opacity=".5"/>`);
const city = `<g ${relief({ depth: 9, light: '#ffffff 0.9', dark: '#5a4a6a 0.55' })}>${oval(0, 0, 322, 242, lit('#ffffff', '#eee6f0', '#c3b4cc'))}</g>` +
  `<g ${relief({ depth: 7, light: '#5a4a6a 0.5', dark: '#ffffff 0.8' })}>${oval(0, 0, 292, 216, lit('#c8b8d6', '#a08eb4', '#7a6890'))}</g>${holes}`;
const drawn = paint(width, height, `<g transform="translate(${width / 2} ${height / 2})">${city}</g>`, 0.9);
const floor = paint(width, height, oval(width / 2, height / 2, 292, 216, '#fff'));

/** So much of it is `left`. The less, the paler: what is still to go must not look like what stays for now. */
const wax = (left: number, colour: string): Picture => ({
  ...over(floor, { kind: 'grease', colour, covers: 0.42 * left, seed: 4, size: 0.8 }, { kind: 'crumbs', colour: '#f3dcae', covers: 0.3 * left, seed: 6 }), density: 0.45,
});

export const nearPictures: Pictures = {
  land,
  city: drawn,
  thick: wax(1, '#d98a2c'),
  less: wax(0.6, '#efcf80'),
  least: wax(0.3, '#f5e2b4'),
  liquid: coat(floor, 'gloss', { colour: '#7fd0f0', seed: 3, density: 0.45 }),
  foam: coat(floor, 'foam', { seed: 4, density: 0.45 }),
  suds: coat(floor, 'foam', { seed: 8, size: 0.5, density: 0.45 }),
  drops: coat(floor, 'spray', { seed: 5, size: 1.5, density: 0.45 }),
  ...wipes,
  floss: paint(150, 150, `<g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#0e4a5c 0.45' })}>${stroke('M20 62C6 30 34 4 64 20', 13, '#3fb3b5')}` +
    `${stroke('M34 34L126 130', 15, '#3fb3b5')}</g>${stroke('M20 62L64 20', 4, '#ffffff')}${stroke('M20 63L64 21', 1.4, '#b9aecb')}`, 1.3),
};
