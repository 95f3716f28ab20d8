import { lit, paint, relief } from '../style';
import { many, oval, scattered, shape } from '../shapes';

/** On the sheet, which lies aslant. */
const grain = (across: number, down: number): readonly [x: number, y: number] => [16 + across * 79 + down * 29, 36 - across * 20 + down * 63];

/** A sheet, rough all over, with one corner curled up: there its paper shows. */
export const sandpaper = paint(140, 120,
  `<g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#5a2a10 0.45' })}>${shape('M12 34L98 12L130 82L44 105Z', lit('#efc08f', '#d99a62', '#bd7a48'))}</g>` +
    `${many(scattered(230), (place, index) => oval(...grain(...place), 1.5, 1.4, index % 3 ? '#8a4a24' : '#ffe2bd', 'opacity=".75"'))}` +
    `<g ${relief({ depth: 4 })}>${shape('M18 50C40 56 66 66 84 94C70 102 56 104 44 105C34 88 26 70 18 50Z', lit('#fffaf0', '#f4e4c8', '#d9c19c'))}</g>`);
