import { node, picture } from '../../../engine';
import { face, speech } from '../../gameform/care/scene';
import { levelScene } from '../../gameform/level/scene';
import { basket } from '../../gameform/storage/basket';
import { gladCat } from '../../gameform/storage/glad-cat';
import { mess } from '../../gameform/storage/things';
import { levelMap80 } from './map';
import { BOARD, boards, cabinet, post } from './sizes';
import { things } from './things';

const { left, right, top, bottom, frame } = cabinet;
const middle = [(left + right) / 2, (top + bottom) / 2] as const;
const girl = [-420, 16] as const;
const sign = [-388, 262] as const;
const lightAt = (under: number) => picture('shelfLight', { at: [(post.to + right - frame) / 2, under - 65] });

/** A bar before it opens: its cabinet is empty, and all that belongs there waits in a basket. */
export const level80 = levelScene(
  80,
  levelMap80,
  { basketNode: '#basketNode', girlNode: '#girl', toast: '#toast', milk: '#milk', bubble: '#bubble' },
  'bar',
  [
    picture('sign', { at: sign }),
    picture('wineCabinet', { at: [middle[0], middle[1] - 5] }),
    node('lightAnim', { hidden: true }, [
      picture('roomLight', { at: girl, scale: 1.6 }),
      picture('signLit', { at: sign }),
      lightAt(top - frame),
      ...boards.shelves.map((shelf) => lightAt(shelf - BOARD)),
    ]),
    face('girl', { id: 'girl', at: girl, scale: 0.5, size: [440, 620], feels: 'glad' }),
    picture('toast', { id: 'toast', at: [-250, -380], scale: 1.25, hidden: true }),
    picture('counter', { at: [0, -425], size: [2200, 460] }),
    gladCat({ at: [592, -308], scale: 0.42 }),
    picture('milk', { id: 'milk', at: [504, -296] }),
    basket([], { at: [-490, -262], peeps: 'bottlesPeep', throws: true, room: { at: [520, -70], size: [760, 190] } }),
    ...mess(things, { at: middle, size: [right - left, top - bottom] }),
    speech('bubble', { face: '#girl', at: [girl[0] + 60, girl[1] + 30] }),
  ],
);
