import { Mask, node, part, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { takes } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, slots } from '../../gameform/storage/things';
import { Laundry } from './laundry';
import { levelMap7 } from './map';
import { book, things } from './things';

const basket = [470, -270] as const;
/** Where things come up. */
const rim = basket[1] + 66;

/** A bedroom: the laundry is done, and the wardrobe is empty. */
export const level7 = levelScene(
  7,
  levelMap7,
  {
    earrings: '#stand',
    btnShowItem: '#laundry',
    moveBoxNode: '#panel',
  },
  'room',
  [
    picture('screen', { at: [basket[0], -18] }),
    picture('wardrobe', { at: [-194, -47] }),
    ...things.filter(({ name }) => name!.includes('clothing')).map(({ place: [x] }) => picture('hanger', { at: [x, 182] })),
    picture('stand', { id: 'stand', at: [-97, 166] }),
    emptyPlaces(things),
    node('areaNode', { at: [-194, -47], size: [924, 580] }),
    picture('basketBack', { at: [basket[0], rim + 6] }),
    gladCat({
      id: 'cat',
      at: [basket[0], -338],
      scale: 0.5,
      with: [takes('#hat', { on: 'head', at: [4, 172], scale: 1.65, plays: 'proud' })],
    }),
    node(
      'btnShowItem',
      {
        id: 'laundry',
        at: [basket[0], basket[1] + 20],
        size: [260, 230],
        with: [part(Laundry, { mask: '#pile', showItemNode: '#showItemNode', cat: '#cat', room: { at: [-14, 284], size: [310, 430] } })],
      },
      [picture('laundry', { at: [0, 76] })],
    ),
    node('maskNode', { id: 'pile', at: [basket[0], rim], size: [300, 320], anchor: [0.5, 0], with: [part(Mask)] }),
    picture('basketFront', { at: basket }),
    node('dropItemNode', { id: 'dropItemNode' }),
    looseThings([...things, book]),
    node('shelf', { at: [34, -140] }, [picture('moveBoxNode', { id: 'panel', shows: 'panel', at: [-110, 0] })]),
    slots([...things, book]),
  ],
);
