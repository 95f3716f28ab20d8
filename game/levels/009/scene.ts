import { node, part, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { takes } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { Shadow } from '../../gameform/storage/shadow';
import { emptyPlaces, looseThings, slots } from '../../gameform/storage/things';
import { level9DropItem } from './drop-item';
import { levelMap9 } from './map';
import { returnsBox } from './returns';
import { things } from './things';

/** A shop's freezer between two deliveries. One ice cream is far too dear and has to go back. */
export const level9 = levelScene(
  9,
  levelMap9,
  {},
  'floor',
  [
    picture('crateLeft', { at: [-533, -66] }),
    picture('crateRight', { at: [533, 14] }),
    gladCat({
      at: [-290, 200],
      scale: 0.46,
      with: [takes('#heart', { on: 'bust', at: [92, 146], scale: 1.1, angle: -28, plays: 'waving' })],
    }),
    picture('freezer', { at: [0, -36] }),
    emptyPlaces(things),
    node('areaNode', { at: [0, 6], size: [740, 456] }),
    looseThings(things),
    node('dropItemNode', { id: 'dropItemNode' }, [
      picture('3', { shows: 'premium', at: [376, -292], with: [part(Shadow), part(level9DropItem, { bin: '#returns' })] }, [
        picture('盖子', { shows: 'lid', at: [-15, 34] }),
        picture('price', { at: [-15, 128], hidden: true }),
      ]),
    ]),
    slots(things),
  ],
  [returnsBox],
);
