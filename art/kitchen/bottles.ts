import type { Picture } from '../picture';
import { gloss, gradient, lit, paint, relief } from '../style';
import { bar, oval, shape } from '../shapes';

interface Bottle {
  /** What is in it, seen through the glass, and the cap. */
  holds: string;
  cap?: string;
  /** A picture on its label. */
  label?: string;
}

/** Oil, soy sauce, vinegar, syrup: a glass bottle whose neck is up, 96 × 220. Its mouth is at [0, 104] from the middle. */
export const bottle = ({ holds, cap = '#f2675c', label = '' }: Bottle): Picture => paint(96, 220,
  `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#3a2018 0.35' })}>` +
    `${shape('M36 30H60V62C60 78 84 84 84 112V190Q84 212 62 212H34Q12 212 12 190V112C12 84 36 78 36 62Z', gradient(['#ffffff 0.9', '#eef6f4 0.75', '#cfe0de 0.9'], { to: [1, 0] }))}</g>` +
    `${shape('M18 114C20 96 34 92 40 82H56C62 92 76 96 78 114V188Q78 206 60 206H36Q18 206 18 188Z', lit(holds, holds), 'opacity=".88"')}` +
    `<g ${relief({ depth: 3 })}>${bar(31, 6, 34, 30, 8, cap)}</g>${bar(20, 124, 56, 54, 10, '#fff7ea')}${label || oval(48, 151, 14, 14, holds)}` +
      `${gloss(28, 100, 5, 22, { turn: 12, opacity: 0.8 })}`, 1.6);
