import type { Pictures } from '../../../../../art/picture';
import { colour, down, paint, relief } from '../../../../../art/style';
import { bar, stroke } from '../../../../../art/shapes';

/** The dressing table before her: only screens that are nearly square show it. Stretches to both sides. */
export const tablePictures: Pictures = {
  table: paint(
    200,
    190,
    `${bar(0, 12, 200, 178, 0, down('#ffe1dc', '#f7c6c2'))}<g ${relief({ depth: 5, light: '#ffffff 0.9', dark: '#b4655a 0.4' })}>` +
    `${bar(-20, 0, 240, 34, 0, down('#fffdf8', '#ffeedd'))}</g>${bar(0, 34, 200, 14, 0, down('#a85a50 0.3', '#a85a50 0'))}${stroke('M0 80H200M0 80.1H200', 5, colour.cream, 'opacity=".7"')}`,
    1,
  ),
};
