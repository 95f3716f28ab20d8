import type { Pictures } from '../../../art/picture';
import { across, colour, down, paint, relief } from '../../../art/style';
import { pawPrint } from '../../../art/ui';

/** One breadth of cloth: its folds meet those of the next. The upper and lower 40 units are the hems. */
const width = 340;
const height = 200;
const hem = 40;
const folds = 4;

const cloth = Array.from({ length: folds }, (_, index) => {
  const breadth = width / folds;
  return `<rect x="${index * breadth}" y="${hem / 2}" width="${breadth + 0.5}" height="${height - hem}" fill="${across('#f6806f', '#ff9c86', '#ffae97', '#ff9c86', '#f6806f')}"/>`;
}).join('');

const scallops = (y: number): string =>
  `<g fill="${colour.cream}">${Array.from({ length: folds * 2 }, (_, index) => `<circle cx="${(index + 0.5) * (width / folds / 2)}" cy="${y}" r="${width / folds / 4 + 0.5}"/>`).join('')}</g>`;
const ribbon = (y: number): string => `<rect y="${y}" width="${width}" height="10" fill="${down(colour.goldLight, colour.gold)}"/>`;

export const curtain: Pictures = {
  'curtain-cloth': paint(width, height, scallops(hem / 2 + 2) + scallops(height - hem / 2 - 2) + cloth + ribbon(hem / 2) + ribbon(height - hem / 2 - 10)),
  'curtain-paw': paint(200, 190, `<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#d99a6a 0.5' })}>${pawPrint(100, 92, colour.cream, 4.9)}</g>`),
};
