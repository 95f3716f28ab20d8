import { picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { takes } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { levelMap1 } from '../../gameform/storage/storage-map';
import { mess } from '../../gameform/storage/things';
import { razor } from './razor';
import { things } from './things';

/** A dressing table: cosmetics belong on the shelves and in front of the mirror. */
export const level1 = levelScene(1, levelMap1, {}, 'room', [
  picture('table', { at: [0, -318], size: [2400, 460] }),
  picture('cupboard', { at: [-440, 78] }),
  picture('cupboard', { at: [440, 78] }),
  razor([336, 300]),
  gladCat({
    at: [-366, 250],
    scale: 0.32,
    with: [takes('#ribbon', { on: 'head', at: [64, 118], scale: 1.1, angle: -24, plays: 'proud' })],
  }),
  picture('mirror', { at: [0, 88] }),
  picture('step', { at: [0, -84] }),
  picture('cloth', { at: [0, -236] }),
  ...mess(things, { at: [0, 90], size: [1260, 350] }),
]);
