import { node, picture } from '../../../engine';
import { ribbon } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { gladCat } from '../../gameform/storage/glad-cat';
import { mess } from '../../gameform/storage/things';
import { levelMap40, TAIL } from './map';
import { luggage, prohibited } from './things';

const suitcase = [0, 30] as const;

/** On the bed, the evening before a journey. The cat wants to come along. */
export const level40 = levelScene(
  40,
  levelMap40,
  { endItemNode: '#endItemNode', suitcase: '#suitcase', packed: '#packed', cat: '#cat' },
  'bedroom',
  [
    picture('quilt', { at: [0, -150], scale: 2 }),
    picture('suitcase', { id: 'suitcase', at: suitcase }),
    gladCat({ id: 'cat', at: [-318, 214], scale: 0.38 }),
    ...mess(luggage, { at: suitcase, size: [720, 360] }, prohibited),
    picture('packed', { at: suitcase, hidden: true }, [
      picture('tail', { shows: 'cat-long-tail', at: [186, -150], anchor: [0.04, 0.46], scale: 0.2, angle: TAIL, z: -1 }),
    ]),
    node('endItemNode', { id: 'endItemNode', at: [0, -262], hidden: true }, [ribbon('off-we-go', [520, 130])]),
  ],
);
