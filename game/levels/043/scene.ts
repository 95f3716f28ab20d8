import { node, part, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { Basket } from '../../gameform/storage/basket';
import { takes } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, rubbish, slots } from '../../gameform/storage/things';
import { SlidingDoors } from './doors';
import { levelMap43 } from './map';
import { bay, bays, cabinet, hues, ladysShoes, sneakers } from './things';

const box = [-452, -262] as const;
/** The floor before the cabinet, from the rim of the box. */
const room = { at: [490, -48], size: [760, 204], rows: 2 } as const;

/** A sneaker shop with a glass cabinet. */
export const level43 = levelScene(
  43,
  levelMap43,
  { boxNode: '#boxNode', doorNode: '#doorNode', placeNode: '#placeNode', endItemNode: '#endItemNode' },
  'shop',
  [
    picture('cushion', { at: [520, -180], scale: 0.85 }),
    picture('cabinet', { at: cabinet }),
    emptyPlaces(sneakers),
    ...bays.map(([x, y], index) => picture(`tag${hues[index % 3]!}`, { at: [x, y - 62] })),
    node('areaNode', { at: cabinet, size: [3 * bay.width, 2 * bay.height] }),
    looseThings([...sneakers, ...ladysShoes]),
    node(
      'doorNode',
      {},
      bays.map((at, index) =>
        picture(`玻璃门${index + 1}`, {
          shows: 'pane',
          at,
          size: [bay.width, bay.height],
          with: [part(SlidingDoors, { left: index % 3 === 2 })],
        }),
      ),
    ),
    gladCat({ at: [520, -242], scale: 0.42, with: [takes('#heel', { on: 'head', at: [0, 166], scale: 1.6, angle: -8, plays: 'proud' })] }),
    node('maskNode', { at: [box[0], box[1] + 50] }),
    node('placeNode'),
    picture(
      'boxNode',
      { shows: 'shoeBox', at: box, with: [part(Basket, { mask: '#maskNode', showItemNode: '#placeNode', lid: '#盖', room })] },
      [picture('盖', { shows: 'lid', at: [0, 58] })],
    ),
    rubbish([]),
    slots(sneakers),
    node(
      'endItemNode',
      { at: [cabinet[0], cabinet[1] + 130], hidden: true },
      bays.slice(0, 3).map((_, index) => picture('beam', { at: [(index - 1) * bay.width, -60] })),
    ),
  ],
);
