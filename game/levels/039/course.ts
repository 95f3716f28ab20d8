import type { Course } from '../../gameform/course/step';
import { callFor } from '../../gameform/items/level-drop-item';
import type { levelMap39 } from './map';
import { CARD, parts } from './parts';

/** A phone is put together, wakes up, and turns out to lie on another one that rings. */
export const course: Course<levelMap39> = [
  // All parts are in, and what is none is out.
  { times: parts.length - 1 },
  { placed: '手机背', calls: 'coverNode/手机背', before: (map) => map.bringBackCover(), after: (map) => map.close() },
  { placed: CARD, calls: `showItemNode/${CARD}`, after: (map) => map.boot() },
  // Not before the other one rings: until then nobody can throw it away.
  { placed: '手机', beckons: (phone) => phone.tss && callFor(phone), after: (map) => map.uncover() },
  { done: 'answered' },
];
