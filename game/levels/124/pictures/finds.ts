import { emoji, type Pictures } from '../../../../art/picture';
import { many, oval, shape, stroke } from '../../../../art/shapes';
import { gloss, lit, paint, relief } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';

const solid = relief({ depth: 3, light: '#ffffff 0.8', dark: '#5a3a2a 0.45' });

/** From so near, a ball of fluff is as large as a bush. */
const fluff = (hue: string, light: string) => paint(96, 80, `<g ${relief({ depth: 4, light: `${light} 0.9`, dark: '#4a3a3a 0.35' })}>` +
  `${many([[30, 46, 22], [62, 50, 24], [48, 30, 22], [74, 34, 15], [20, 30, 13], [46, 56, 18]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.9, hue))}</g>` +
  `${stroke('M16 20C30 6 44 30 60 14C72 6 84 18 82 28M20 60C36 74 52 56 70 68', 2.6, '#6b4034')}${stroke('M36 40C46 30 56 48 66 38', 3, light, 'opacity=".8"')}`, 1.3);

const coin = (light: string, hue: string, dark: string) => paint(84, 84, `<g ${solid}>${oval(42, 42, 37, 37, lit(light, hue, dark))}</g><circle cx="42" cy="42" r="29" fill="none" stroke="` +
  `${light}" stroke-width="3" opacity=".8"/>${pawPrint(42, 42, dark, 1.05)}${gloss(30, 24, 12, 5)}`, 1.4);

const button = paint(72, 72, `<g ${solid}>${oval(36, 36, 31, 31, lit('#ffd0c0', '#f2675c', '#c23f4a'))}</g><circle cx="36" cy="36" r="22" fill="none" stroke="#ffb59c" stroke-width="3"/>` +
  `${many([[29, 29], [43, 29], [29, 43], [43, 43]], ([x, y]) => oval(x!, y!, 4, 4, '#8f2734'))}`, 1.4);

const band = paint(92, 82, `<g ${solid}><path d="M46 12C76 8 84 34 74 54C62 76 28 76 18 56C8 34 20 14 46 12Z" fill="none" stroke="#b98ae0" stroke-width="15"/></g>` +
  `<path d="M46 12C76 8 84 34 74 54C62 76 28 76 18 56C8 34 20 14 46 12Z" fill="none" stroke="#e6ccff" stroke-width="3.5" stroke-dasharray="3 8"/>`, 1.3);

const treat = paint(92, 58, `<g ${solid}>${shape('M6 12L26 28C40 6 74 8 86 29C74 50 40 52 26 30L6 46C12 34 12 24 6 12Z', lit('#ffe0a8', '#e8a04e', '#b8692a'))}</g>` +
  `${oval(68, 23, 3.6, 3.6, '#6b3c1c')}${stroke('M54 16Q48 29 54 42M42 19Q38 29 42 39', 3, '#b8692a', 'opacity=".7"')}`, 1.4);

/** What has got lost under the cushion over the years. */
export const finds: Pictures = {
  greyFluff: fluff('#b7aaa6', '#eee6e0'),
  brownFluff: fluff('#a88a7a', '#dcc4b4'),
  goldCoin: coin('#fff3b0', '#f9c84a', '#c27a1e'),
  silverCoin: coin('#ffffff', '#d5cfe0', '#8f86a3'),
  button, band, treat,
  clip: emoji('paperclip', 74, { turn: 20 }),
};
