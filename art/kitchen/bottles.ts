import { emoji, place, type Picture } from '../picture';
import { across, gloss, gradient, lit, paint, relief, softShadow } from '../style';
import { bar, oval, shape } from '../shapes';

interface Bottle {
  /** What is in it, seen through the glass, and the cap. */
  holds: string;
  cap?: string;
  /** A picture on its label. */
  label?: string;
  isEmpty?: boolean;
}

/** Oil, soy sauce, vinegar, syrup: a glass bottle whose neck is up, 96 × 220. Its mouth is at [0, 104] from the middle. */
export const bottle = ({ holds, cap = '#f2675c', label = '', isEmpty = false }: Bottle): Picture => paint(96, 220,
  `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#3a2018 0.35' })}>` +
    `${shape('M36 30H60V62C60 78 84 84 84 112V190Q84 212 62 212H34Q12 212 12 190V112C12 84 36 78 36 62Z', gradient(['#ffffff 0.9', '#eef6f4 0.75', '#cfe0de 0.9'], { to: [1, 0] }))}</g>` +
    `${isEmpty ? '' : shape('M18 114C20 96 34 92 40 82H56C62 92 76 96 78 114V188Q78 206 60 206H36Q18 206 18 188Z', lit(holds, holds), 'opacity=".88"')}` +
    `<g ${relief({ depth: 3 })}>${bar(31, 6, 34, 30, 8, cap)}</g>${bar(20, 124, 56, 54, 10, '#fff7ea')}${label || oval(48, 151, 14, 14, holds)}` +
      `${gloss(28, 100, 5, 22, { turn: 12, opacity: 0.8 })}`, 1.6);

/** Open, for it is poured. Its mouth is at [0, 82]. */
export const milk = paint(96, 176, `<g ${softShadow({ y: 4, soft: 4 })}><g ${relief({ depth: 5, light: '#ffffff 0.65', dark: '#4a1a2e 0.3' })}>` +
  `${shape('M34 14H62V44C64 62 88 66 88 92V154Q88 168 74 168H22Q8 168 8 154V92C8 66 32 62 34 44Z', gradient(['#ffffff', '#f4f8ff', '#c6d8ee'], { to: [1, 0.5] }))}</g></g>` +
  `<g ${relief({ depth: 2.5 })}>${bar(30, 9, 36, 13, 6, across('#9fd0ff', '#4f96e0', '#3970bd'))}</g>${oval(48, 10, 17, 5, '#d8ebff')}${oval(48, 11, 13, 3.4, '#8fb4dc')}` +
    `${oval(48, 118, 34, 34, '#dff0ff')}${place(emoji('cow-face', 54), 21, 91)}` +
    `${gloss(24, 84, 4, 16, { turn: 14 })}`, 1.8);
