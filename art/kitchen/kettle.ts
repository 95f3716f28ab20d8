import type { Picture } from '../picture';
import { gloss, gradient, groundShadow, lit, paint, relief } from '../style';
import { bar, oval, shape, stroke } from '../shapes';
import { glazes, type Glaze } from './vessels';

/** A kettle with its spout on the left, 280 × 250. The mouth is at [-128, 34] from the middle. */
export const kettle = ([light, middle, dark]: Glaze = glazes.coral): Picture => paint(280, 250,
  `${groundShadow(150, 232, 104, 16, 0.45)}${stroke('M98 84C96 16 214 16 212 84', 16, '#5a4038')}<g ${relief({ depth: 3 })}>${bar(120, 20, 70, 24, 12, gradient(['#e2a166', '#a9673c']))}</g>` +
    `<g ${relief({ depth: 6, light: '#ffffff 0.6', dark: '#3a1018 0.4' })}>` +
      `${shape('M70 190C52 168 48 138 14 96L4 92Q2 82 14 82L44 88C60 100 66 116 78 128Z', gradient([light, middle, dark], { to: [0.6, 1] }))}` +
      `${shape('M62 150C62 96 100 78 155 78S248 96 248 150C248 196 232 226 214 228H96C78 226 62 196 62 150Z', lit(light, middle, dark))}${oval(155, 84, 54, 14, lit(light, middle))}` +
        `${oval(155, 66, 12, 12, '#f7d774')}</g>` +
      `${gloss(96, 138, 11, 32, { turn: 14, opacity: 0.6 })}`, 1.3);
