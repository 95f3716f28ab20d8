import { picture } from '../../../engine';
import type { Thing } from '../../gameform/storage/things';
import { places } from './tower';

const narrow = ['cubeCoral', 'cubeYellow', 'cubeTeal'] as const;
const wide = ['brickBlue', 'brickGreen', 'brickLilac'] as const;

/** Where blocks lie: their place in two rows on the table, and how they lean. */
const back = -186;
const front = -296;
const lies = [
  [-588, front, 8],
  [-438, back, -6],
  [296, front, 5],
  [-296, back, 9],
  [438, back, -10],
  [-452, front, -5],
  [-30, front, 4],
  [136, front, -8],
  [-158, front, 7],
  [592, back, 6],
  [-590, back, -9],
  [458, front, -4],
  [602, front, 10],
  [-302, front, -7],
] as const;

/** Narrow ones and wide ones: each goes wherever there is a place for its shape. */
export const blocks: readonly Thing[] = places.map(({ shape, at }, index) => {
  const [x, y, leans] = lies[index]!;
  const looks = shape === 1 ? narrow : wide;
  return {
    name: String(shape),
    shows: looks[index % looks.length]!,
    full: shape === 1 ? 'cube' : 'brick',
    place: at,
    lies: [x, y],
    leans,
    children: [picture('face', { shows: 'face-asleep' })],
  };
});
