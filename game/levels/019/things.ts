import { node, part } from '../../../engine';
import { within } from '../../gameform/items/fits';
import type { LooseThing, Thing } from '../../gameform/storage/things';
import { level19Item } from './brush';
import { onCat } from './likeness';

const pieces: readonly Thing[] = [
  { shows: 'cushionPiece', place: onCat(0, -4), lies: [-416, -330], leans: -4 },
  { shows: 'tailPiece', place: onCat(103, 82), lies: [-224, -246], leans: 30 },
  { shows: 'bodyPiece', place: onCat(0, 75), lies: [168, -262], leans: -12 },
  { shows: 'headPiece', place: onCat(0, 221), lies: [-36, -256], leans: 10 },
  { shows: 'plantPiece', place: [276, -32], lies: [336, -292], leans: 40 },
  { shows: 'ballPiece', place: [-84, -60], lies: [-452, -232], leans: 20 },
  { shows: 'butterflyPiece', place: [-146, 130], lies: [-580, -238], leans: -24 },
];

export const things = pieces.map((piece): Thing => ({ fits: within(50), ...piece }));

export const brush: LooseThing = {
  shows: 'brush',
  name: '画笔',
  lies: [510, -262],
  with: [part(level19Item)],
  children: [node('written', { at: [-73, 73] })],
};

/** What the brush gives the cat. */
export const marks = [
  { shows: 'eyeMark', at: onCat(-44, 199) },
  { shows: 'eyeMark', at: onCat(44, 199) },
  { shows: 'mouthMark', at: onCat(0, 152) },
  { shows: 'whiskersMark', at: onCat(-104, 161) },
  { shows: 'whiskersMark', at: onCat(104, 161), scale: [-1, 1] },
] as const;
