import { node, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { gladCat } from '../../gameform/storage/glad-cat';
import { emptyPlaces, looseThings, slots } from '../../gameform/storage/things';
import { levelMap6 } from './map';
import { bookSlots, emptyShelf, looseBooks } from './shelf';
import { pegs, pens, things } from './things';

/** The holes are painted on the board: this size and place lay the pegs' holes over every second one of them. */
const holes = { at: [-196, 36], size: [718.4, 264] } as const;
const hole = ([column, row]: readonly [number, number]) => [column * 96 - 343.7, row * 48 - 117] as const;

const places = emptyPlaces(things);
const allSlots = slots([...things, ...pens]);

/** A corner to work in: what lies on the desk belongs on the pegboard, and the books into the bookcase. */
export const level6 = levelScene(
  6,
  levelMap6,
  {
    shaderItemNode: '#shadows',
    nailNode: '#pegs',
    bookItemNode: '#books',
    bookNode: '#shelf',
    needNail3: '#penCup',
  },
  'room',
  [
    picture('pegboard', { at: [-204, 60] }),
    picture('bookcase', { at: [452, 58] }),
    gladCat({ at: [452, -118], scale: 0.42 }),
    picture('desk', { at: [0, -370], size: [2400, 460] }),
    picture('mat', { at: [-200, -262] }),
    { ...places, children: [...places.children, ...emptyShelf()] },
    node(
      'nailNode',
      { id: 'pegs', ...holes },
      pegs.map((at) => picture('peg', { at: hole(at) })),
    ),
    node(
      'shaderItemNode',
      { id: 'shadows' },
      things.map(({ name, shows, place: [x, y] }) => picture(name!, { shows: `${shows}-shade`, at: [x + 9, y - 12] })),
    ),
    node('areaNode', { at: [-204, 63], size: [832, 350] }),
    node('dropItemNode', { id: 'dropItemNode' }),
    node('shelf', { id: 'shelf', at: [452, 138], size: [348, 200] }),
    node('bookItemNode', { id: 'books' }, looseBooks()),
    looseThings([...things, ...pens]),
    { ...allSlots, children: [...allSlots.children, ...bookSlots()] },
  ],
);
