import { node, picture } from '../../../engine';
import { words } from '../../core/windows/parts';
import { levelScene } from '../../gameform/level/scene';
import { leaps } from '../../gameform/storage/cat-wins';
import { gladCat } from '../../gameform/storage/glad-cat';
import { mess } from '../../gameform/storage/things';
import { levelMap40 } from './map';
import { luggage, prohibited } from './things';

const suitcase = [0, 30] as const;

/** On the bed, the evening before a journey. The cat wants to come along. */
export const level40 = levelScene(40, levelMap40, { endItemNode: '#endItemNode' }, 'bedroom', [
  picture('quilt', { at: [0, -80], scale: 2 }),
  picture('suitcase', { id: 'suitcase', at: suitcase }),
  ...mess(luggage, { at: suitcase, size: [720, 360] }, prohibited),
  gladCat({ at: [-318, 214], scale: 0.38, with: [leaps('#suitcase', { at: [0, -70], plays: 'asleep', after: 1.2 })] }),
  node('endItemNode', { id: 'endItemNode', at: [0, -262], hidden: true }, [
    picture('ribbon', { size: [520, 130], insets: [84, 40, 84, 40] }, [words('off-we-go', { at: [0, 8] })]),
  ]),
]);
