import { cut } from '../../../../art/face';
import type { Pictures } from '../../../../art/picture';
import { down, lit, relief } from '../../../../art/style';
import { many, oval, shape, stroke } from '../../../../art/shapes';

// The corners are up: under the balm she begins to smile.
const upper = 'M-56 146C-40 143 -20 137 -10 137C-4 137 -3 141 0 141C3 141 4 137 10 137C20 137 40 143 56 146C34 168 -34 168 -56 146Z';
const lower = 'M-56 146C-34 168 34 168 56 146C46 178 22 193 0 193C-22 193 -46 178 -56 146Z';
const flat = 'M-46 160C-34 150 -17 141 -9 141C-4 141 -3 144 0 144C3 144 4 141 9 141C17 141 34 150 46 160C36 178 18 186 0 186C-18 186 -36 178 -46 160Z';
const soft = relief({ depth: 3, light: '#ffffff 0.5', dark: '#a8483c 0.3' });

const lips = (up: string, low: string): string => `<g ${soft}>${shape(upper, up)}${shape(lower, low)}</g>`;
const parting = (hue: string): string => stroke('M-56 146C-34 168 34 168 56 146', 4, hue);
const shine = (strength: number): string =>
  oval(-6, 177, 22, 5, '#fff', `opacity="${strength}"`) + oval(26, 171, 6, 4, '#fff', `opacity="${strength}"`) +
  oval(-14, 146, 9, 3, '#fff', `opacity="${strength * 0.7}" transform="rotate(-18 -14 146)"`);
const flakes = stroke('M-24 168L-20 178M9 170L6 181', 2.4, '#b0685c', 'opacity=".5"') +
  many([[-33, 166, 5], [-6, 173, 6], [24, 169, 5], [-20, 148, 4], [17, 147, 4]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.5, '#fbe6da', 'opacity=".8"'));

export const lipPictures: Pictures = {
  lipsDry: cut('mouth', `<g ${soft}>${shape(flat, down('#dfa595', '#e6b3a2', '#dba08f'))}</g>` + flakes + stroke('M-46 161C-28 158 28 158 46 161', 4, '#a3604f')),
  lipsSoft: cut('mouth', lips('#f28b86', down('#fa9f9b', '#ffb0a8')) + parting('#b8554e') + shine(0.75)),
  lipsRed: cut('mouth', lips(lit('#f0506a', '#da2c50'), down('#f04460', '#ff7482')) + parting('#97203c') + shine(0.9)),
};
