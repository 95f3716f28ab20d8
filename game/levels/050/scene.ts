import { node, part, picture, the } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { layer, ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { hungryCat } from './cat';
import { level50Map2 } from './cooking';
import { kitchen, RAW } from './kitchen';
import { levelMap50 } from './map';
import { back, shell } from './sizes';
import { level50Item4 } from './vein';

const coat = (name: string, shows: string) => layer(name, shows, [shell, shell], { unit: 1.7 });

/** A crayfish fresh from the pond, and the stove that waits for it. */
export const level50 = levelScene(
  50,
  levelMap50,
  { xiaXianNode: '#vein', cutNode: '#cut', cooking: the(level50Map2, '#cooking') },
  'kitchen',
  [
    node('roleNode', { at: [-60, -36], size: [shell, shell] }, [
      picture('whole', { color: RAW }),
      picture('cut', { id: 'cut', at: back.at, hidden: true }),
      ticket('开背ticket3', { ...back, edge: 'paint' }, [picture('flesh')]),
      coat('污垢ticket2', 'algae'),
      coat('污垢ticket1', 'mudCoat'),
      picture('board', { at: [0, -8], z: -1 }),
      picture('虾线', { id: 'vein', shows: 'vein', at: back.at, hidden: true, with: [part(level50Item4)] }),
    ]),
    kitchen,
    watchingCat({ at: [-560, -250], scale: 0.5 }, hungryCat),
    toolTray(
      [
        tool('水枪_1', { shows: '水枪', size: [110, 112], held: [26, -30], tip: [-43, 62] }),
        tool('刷子_2', { shows: '刷子', size: [112, 100], held: [10, 24], tip: [-8, -24] }),
        tool('剪刀_3', { shows: '剪刀', size: [112, 112], held: [36, -36], tip: [-48, 50] }),
      ],
      { columns: 1 },
    ),
  ],
);
