import { place, type Pictures } from '../picture';
import { cats } from '../cat';
import { bar, oval } from '../shapes';
import { down, paint, relief } from '../style';
import { kinds } from './kinds';
import { over } from './index';

/*
 * All kinds on one thing, from very dirty to nearly clean:
 *   npm run sheet -- art/dirt/sheet.ts shots/dirt.png 240
 */
const face = cats['cat-happy']!;
const cushion = paint(420, 320, `<g ${relief({ depth: 8 })}>${bar(10, 10, 400, 300, 70, down('#8fd6d0', '#4fb3b5'))}</g>${oval(210, 160, 104, 96, '#fff3dc')}` +
  place(face, 210 - face.width * 0.27, 168 - face.height * 0.27, 0.54), 1);

const grades = [0.55, 0.3, 0.12];

export const sheet: Pictures = Object.fromEntries(Object.keys(kinds).flatMap((kind) => grades.map((covers) => [`${kind} ${covers}`,
  paint(420, 320, place(cushion, 0, 0) + place(over(cushion, { kind: kind as keyof typeof kinds, covers, seed: 4, spares: [[210, 160, 90, 80]] }), 0, 0), 1)])));
