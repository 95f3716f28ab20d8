import { shape } from './shapes';
import { down, glow, paint } from './style';

/** Lightning: the storm of `gameform/level/storm.ts` wants it. */
export const bolt = paint(170, 330, `<g opacity=".5">${shape('M96 0L20 160H76L40 330L154 126H92L134 0Z', glow('#ffffff', '#bfd8ff 0.4'))}</g>` +
  `${shape('M98 8L34 152H84L54 300L142 132H88L124 8Z', down('#ffffff', '#fff3a6', '#ffd75c'))}`, 0.8);
