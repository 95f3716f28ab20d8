import { lit, paint, relief } from '../style';
import { many, oval, range, shape } from '../shapes';

/** A folded sheet: rough below, paper above. */
export const sandpaper = paint(140, 120,
  `<g ${relief({ depth: 4, light: '#ffffff 0.5', dark: '#5a2a10 0.45' })}>${shape('M10 40L100 12L132 84L42 112Z', lit('#e2a070', '#b8683a', '#8f4a24'))}</g>` +
    `${many(range(90), (index) => oval(28 + ((index * 37.3) % 88), 34 + ((index * 23.7) % 56), 1.6, 1.5, index % 2 ? '#f3c9a0' : '#7a3b1e', 'opacity=".7"'))}` +
    `<g ${relief({ depth: 3 })}>${shape('M10 40L100 12L110 36C80 40 50 50 22 66Z', lit('#fff7ea', '#f0dcc0'))}</g>`);
