import { cut } from '../../../../../art/face';
import { lips, softLips } from '../../../../../art/face/make-up';
import type { Pictures } from '../../../../../art/picture';
import { down, lit } from '../../../../../art/style';
import { many, oval, shape, stroke } from '../../../../../art/shapes';

const flat = 'M-46 160C-34 150 -17 141 -9 141C-4 141 -3 144 0 144C3 144 4 141 9 141C17 141 34 150 46 160C36 178 18 186 0 186C-18 186 -36 178 -46 160Z';
const flakes = stroke('M-24 168L-20 178M9 170L6 181', 2.4, '#b0685c', 'opacity=".5"') +
  many([[-33, 166, 5], [-6, 173, 6], [24, 169, 5], [-20, 148, 4], [17, 147, 4]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.5, '#fbe6da', 'opacity=".8"'));

export const lipPictures: Pictures = {
  lipsDry: cut('mouth', `<g ${softLips}>${shape(flat, down('#dfa595', '#e6b3a2', '#dba08f'))}</g>` + flakes + stroke('M-46 161C-28 158 28 158 46 161', 4, '#a3604f')),
  lipsSoft: lips('#f28b86', down('#fa9f9b', '#ffb0a8'), '#b8554e'),
  lipsRed: lips(lit('#f0506a', '#da2c50'), down('#f04460', '#ff7482'), '#97203c', 0.9),
};
