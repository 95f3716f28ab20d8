import { node, picture, type NodeSpec } from '../../../engine';
import { words } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { gladCat } from '../../gameform/storage/glad-cat';
import { looseThings, rubbish, slots } from '../../gameform/storage/things';
import { levelMap24 } from './map';
import { things } from './things';

const bin = (name: string, x: number, says: string): NodeSpec =>
  picture(name, { id: name, at: [x, 92] }, [words(says, { at: [0, -57] }), node('mouth', { at: [0, 62] })]);

const wish = picture('wish', { id: 'wish', at: [150, 356], scale: 1.6 }, [picture('ofFish', { shows: 'fish', at: [0, 8], scale: 0.56 })]);

/** The morning after a party. */
export const level24 = levelScene(
  24,
  levelMap24,
  { binsNode: '#bins', tailNode: '#tail', animNode: '#cat', wishNode: '#wish' },
  'livingRoom',
  [
    picture('floor', { at: [0, -296], size: [2400, 652] }),
    node('bins', { id: 'bins' }, [
      bin('可回收物', -72, 'recyclable'),
      bin('有害垃圾', 106, 'hazardous'),
      bin('厨余垃圾', 284, 'food-waste'),
      bin('其他垃圾', 462, 'other-waste'),
    ]),
    picture('tail', { id: 'tail', at: [-440, -56], anchor: [0.156, 0.167] }),
    gladCat({ at: [-528, 30], size: [220, 330], anchor: [0.5, 0], scale: 0.62 }, [wish]),
    picture('armchair', { at: [-528, 18] }),
    looseThings(things),
    rubbish([]),
    slots([]),
  ],
);
