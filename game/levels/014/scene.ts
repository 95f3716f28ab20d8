import { picture } from '../../../engine';
import { confetti } from '../../gameform/prefabs/confetti';
import { levelScene } from '../../gameform/level/scene';
import { leaps } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { mess } from '../../gameform/storage/things';
import { levelMap14 } from './map';
import { blocks } from './things';
import { FLOOR, HEIGHT } from './tower';

/** A table with wooden blocks, and the outline of the tower that they are to become. */
export const level14 = levelScene(14, levelMap14, { particle: '#particle', cat: '#cat' }, 'room', [
  picture('table', { at: [0, -308], size: [2400, 460] }),
  picture('cloth', { at: [0, -252] }),
  picture('foot', { id: 'foot', at: [0, FLOOR - 18] }),
  ...mess(blocks, { size: [1, 1] }),
  gladCat({
    id: 'cat',
    at: [-420, FLOOR],
    scale: 0.41,
    with: [leaps('#foot', { at: [0, 18 + 4 * HEIGHT], after: 0.08, scale: 0.35, plays: 'proud' })],
  }),
  confetti,
]);
