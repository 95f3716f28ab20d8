import { paint, relief } from './style';
import { oval, shape } from './shapes';

/** Rises from whoever sings. */
export const note = paint(44, 54, `<g ${relief({ depth: 3 })}>${shape('M14 40V10Q14 6 18 5L36 1Q40 0 40 4V34H33V13L21 16V40Z', '#f2675c')}${oval(13, 42, 10, 8, '#f2675c')}` +
  `${oval(32, 36, 10, 8, '#f2675c')}</g>`, 1.4);
