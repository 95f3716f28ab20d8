import type { Picture } from '../picture';
import { shape } from '../shapes';
import { down } from '../style';
import { flat, solid, tool } from './prop';

/** A paper bag that something is poured out of: its upper edge in this colour, and a sign of what is in it around (0, 0). */
export const bag = (hue: string, sign: string): Picture => tool(140, 150, { tip: [70, 75] },
  solid(shape('M-44 -40Q0 -52 44 -40Q60 20 46 60Q0 74 -46 60Q-60 20 -44 -40Z', down('#fffaf0', '#f0d9b8')), 5),
  solid(shape('M-46 -42Q0 -58 46 -42L42 -58Q0 -72 -42 -58Z', hue), 3), flat(sign)).picture;
