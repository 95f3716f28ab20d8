import { node, part, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { leaps } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { mess } from '../../gameform/storage/things';
import { ticket } from '../../gameform/tools/scene';
import { levelMap52 } from './map';
import { level52Frame } from './mirror';
import { level52Item } from './rag';
import { cabinet, things } from './things';

/** A bathroom: the mirror over the basin is a cabinet's door. */
export const level52 = levelScene(
  52,
  levelMap52,
  { mirrorNode: '#mirrorNode', dirt: '#ticket6', endNode: '#endNode', showPropNode: '#showPropNode' },
  'bathroom',
  [
    picture('worktop', { at: [0, -350], size: [2400, 460] }),
    picture('basin', { id: 'basin', at: [0, -246] }),
    picture('cabinet', { at: cabinet }),
    gladCat({ at: [-584, -190], scale: 0.42, with: [leaps('#basin', { at: [0, -30], scale: 0.74, plays: 'happy' })] }),
    ...mess(things, { at: cabinet, size: [700, 380] }),
    picture('mirrorNode', { shows: 'mirror', at: cabinet, with: [part(level52Frame)] }, [
      ticket('ticket6', { size: [320, 340], wiped: true, edge: 'film' }, [picture('smears')]),
      picture('endNode', { shows: 'shine', hidden: true }),
    ]),
    picture('peg', { at: [-446, 188] }),
    node('showPropNode', {}, [picture('抹布_1', { shows: 'rag', at: [-446, 130], with: [part(level52Item)] })]),
  ],
);
