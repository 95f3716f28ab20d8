import { node, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { gladCat } from '../../gameform/storage/glad-cat';
import { mess } from '../../gameform/storage/things';
import { levelMap42 } from './map';
import { things } from './things';

/** From the middle of the plate. */
const holes = [-205, -80, 80, 205];

/** A workbench with an open tool case, whose plate hangs by one screw. */
export const level42 = levelScene(
  42,
  levelMap42,
  { targetItemMgr: '#targetDingNode', plateNode: '#plate', toolCase: '#toolCase', lid: '#lid' },
  'study',
  [
    gladCat({ at: [-592, -236], scale: 0.42 }),
    picture('toolCase', { at: [0, 36] }),
    picture('plate', { at: [0, 230], angle: 4 }, [
      node(
        'targetDingNode',
        {},
        holes.map((x, index) => picture(`dingzi${index + 1}`, { shows: 'hole', at: [x, 0], size: [34, 34] })),
      ),
    ]),
    ...mess(things, { at: [0, 4], size: [930, 350] }),
    picture('lid', { shows: 'caseLid', at: [0, 36], hidden: true }),
  ],
);
