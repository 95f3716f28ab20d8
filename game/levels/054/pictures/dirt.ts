import { dirtFor } from '../../../../art/dirt';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { gradient, inside, paint, relief, through } from '../../../../art/style';
import { lather, water } from '../../../../art/textures';
import { many, oval, range, shape } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { cabin, plan, side, upholstery } from '../sizes';
import { outline as sideOutline } from './car';
import { onSeats, outlineBelow, seatShape } from './plan';

/** Noise weighs a lot and is soft: few pixels do. */
const on = ([width, height]: readonly [number, number], outline: string, markup: string, density = 0.55): Picture => paint(width, height, inside(outline, markup), density);
const spread = (texture: Picture): string => place(texture, 0, 0);

/** Pink and blue foam, as it falls from the ceiling of a car wash. */
const suds = (width: number, height: number, seed: number): string =>
  spread(lather(width, height, { seed })) +
  `<rect width="${width}" height="${height}" fill="${gradient(['#ff8fb8 0.4', '#ffffff 0', '#7cc8ff 0.42', '#ffffff 0', '#c79cff 0.4'], { to: [1, 0.25] })}"/>`;

/** What lies on the seats, cut out of the drawing of the car. */
const onUpholstery = (markup: string, density = 0.45): Picture => {
  const [x, y] = upholstery.at;
  const [width, height] = upholstery.size;
  const away = `translate(${width / 2 - x} ${height / 2 - y})`;
  return paint(width, height, `<g transform="${away}">${through(onSeats((size) => seatShape(size, '#ffffff')), markup)}</g>`, density);
};

/** Somebody has been in the garden before. */
const walk = many(range(9), (index) => pawPrint(360 + index * 38, index % 2 ? 150 + index * 24 : 110 + index * 24, '#6b4128', 1.15, 115 + (index % 3) * 8)) +
  many(range(5), (index) => pawPrint(372 + index * 34, index % 2 ? 392 : 340, '#6b4128', 1.1, 80));
const spill = (x: number, y: number, size: number, hue: string): string =>
  `<g transform="translate(${x} ${y}) scale(${size})" ${relief({ depth: 2 })}>` +
  `${shape('M-30 -8C-26 -26 -6 -24 4 -26C22 -30 34 -14 30 0C36 14 22 26 8 22C-4 32 -22 26 -26 12C-36 6 -34 0 -30 -8Z', hue)}${oval(40, 12, 7, 6, hue)}${oval(-38, 20, 5, 5, hue)}</g>`;
const stains = dirtFor(plan, { kind: 'haze', covers: 0.26 }, { kind: 'smears', colour: '#a57a50', covers: 0.26, seed: 15 }, { kind: 'crumbs', covers: 0.2, seed: 4 }) + walk +
  spill(390, 176, 0.9, '#c8743a') + spill(606, 120, 1, '#d8523e') + spill(380, 320, 0.8, '#d8523e') + spill(610, 350, 1.1, '#c8743a');

/** What one finds under seats, and only there: crumbs, and more crumbs. */
const crumb = (index: number): string => {
  const [x, y] = [(index * 0.754878 * cabin.size[0]) % cabin.size[0], (index * 0.56984 * cabin.size[1]) % cabin.size[1]];
  return oval(Math.round(x), Math.round(y), 3 + (index % 4), 3 + (index % 3), ['#f6c56a', '#b56b34', '#7a4a2a', '#e8e0d4'][index % 4]!);
};
const [wide, high] = cabin.size;
const underSeats = `<g transform="translate(${wide / 2 - cabin.at[0]} ${high / 2 - cabin.at[1]})">${onSeats((size) => seatShape(size, '#ffffff'))}</g>`;
const crumbs = dirtFor(cabin.size, { kind: 'dust', colour: '#8f8176', covers: 0.6, seed: 8 }) + many(range(200), crumb);

/** Foam has loosened the dirt: only water is left. */
const wet = (width: number, height: number, seed: number): string => spread(water(width, height, { cover: 0.4, seed }));

export const dirtPictures: Pictures = {
  wet: on(side, sideOutline, wet(...side, 21), 0.36),
  wetBelow: on(plan, outlineBelow, wet(...plan, 22), 0.33),
  wetInside: onUpholstery(wet(...plan, 24), 0.35),
  mud: on(side, sideOutline, dirtFor(side, { kind: 'mud', covers: 0.42, seed: 4, spares: [[360, 98, 76, 40]] }, { kind: 'splashes', colour: '#7d5436', covers: 0.08, seed: 11, size: 0.8 }), 0.6),
  film: on(side, sideOutline, dirtFor(side, { kind: 'haze', covers: 0.3 }, { kind: 'dust', covers: 0.5, seed: 6 }), 0.45),
  suds: on(side, sideOutline, suds(...side, 41), 0.36),
  mudBelow: on(plan, outlineBelow, dirtFor(plan, { kind: 'mud', covers: 0.46, seed: 12 }), 0.42),
  oil: on(plan, outlineBelow, dirtFor(plan, { kind: 'soot', colour: '#5f4a38', covers: 0.2, seed: 5 }, { kind: 'grease', colour: '#8a6a3c', covers: 0.36, seed: 9 }), 0.38),
  sudsBelow: on(plan, outlineBelow, suds(...plan, 43), 0.36),
  stains: onUpholstery(stains, 0.44),
  sudsInside: onUpholstery(suds(...plan, 45)),
  crumbs: paint(...cabin.size, through(underSeats, crumbs), 0.42),
};
