import { cut, hairPictures, type Person } from '../../../../../art/face';
import { headbands } from '../../../../../art/face/headbands';
import type { Pictures } from '../../../../../art/picture';
import { gradient, lit, relief } from '../../../../../art/style';
import { many, oval, range } from '../../../../../art/shapes';

const flower = `<g transform="translate(156 -158) rotate(14) scale(1.2)"><g ${relief({ depth: 3, dark: '#c2507a 0.35' })}>` +
  `${many(range(5), (index) => `<g transform="rotate(${index * 72})">${oval(0, -17, 12, 15, gradient(['#ffffff', '#ffd0de']))}</g>`)}</g>${oval(0, 0, 9, 9, lit('#fff3b0', '#f9c84a'))}</g>`;

/** Tied back while the face is worked on, and what comes down in the end. */
export const headPictures = (person: Person): Pictures => ({
  tied: hairPictures({ ...person, hair: 'tied' })['hairFront']!,
  headband: cut('headband', headbands.bow),
  flower: cut('hairFront', flower),
});
