import { picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { takes } from '../../gameform/storage/cat-wins';
import { cornerBin } from '../../gameform/storage/corner-bin';
import { gladCat } from '../../gameform/storage/glad-cat';
import { levelMap4 } from '../../gameform/storage/storage-map';
import { mess } from '../../gameform/storage/things';
import { leftovers, things } from './things';

/** A kitchen after cooking: things hang, stand or are stacked, and the rest goes into the bin at the edge of the screen. */
export const level4 = levelScene(
  4,
  levelMap4,
  {},
  'room',
  [
    picture('worktop', { at: [0, -318], size: [2400, 460] }),
    picture('rail', { at: [-240, 222] }),
    picture('cupboard', { at: [440, 78] }),
    gladCat({
      at: [380, 250],
      scale: 0.3,
      with: [takes('#bowl', { on: 'bust', at: [0, 30], scale: 1.3, plays: 'happy' })],
    }),
    picture('hob', { at: [146, -78] }),
    picture('towel', { at: [-40, -236] }),
    ...mess(things, { at: [0, 80], size: [1320, 360] }, leftovers),
  ],
  [cornerBin],
);
