import { forever, node, part, picture, prefab, sineInOut, to } from '../../../engine';
import { tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Backdrop } from '../../core/widgets/backdrop';
import { Lively } from '../../core/widgets/lively';
import { face } from './face';
import { levelMap16 } from './map';
import { spreadTowel } from './towel';

const tray = 548;
const rows = [158, 12, -134, -280] as const;

/** How the slender tools lie: the finger takes the handle, far from the tip. */
const slender = { size: [218, 154], held: [-44, -26], tip: [85, 53], tipSize: [24, 24], scale: 0.95 } as const;

const beckons = forever(to(0.6, { scale: 1.15 }, sineInOut), to(0.6, { scale: 1 }, sineInOut));

/** A face that one goes near to, and the tools for it. */
export const level16 = prefab(
  'level16',
  levelMap16,
  { view: '#view', showItemNode: '#showItemNode', roleNode: '#roleNode', lens: '#lens' },
  [
    picture('beautyParlour', { with: [part(Backdrop)] }),
    node('view', { id: 'view' }, [
      watchingCat({ at: [-560, -240], scale: 0.5 }),
      face,
      picture('lens', { id: 'lens', at: [10, -14], with: [part(Lively, { does: beckons })] }),
      node('showItemNode', { id: 'showItemNode' }, [
        picture('tray', { shows: 'panel', at: [tray, -61], size: [234, 606], insets: [52, 52, 52, 52] }),
        ...rows.map((y) => picture('spot', { shows: 'toolSpot', at: [tray, y], scale: 1.1 })),
        // The higher a tool lies, the farther its way to the pimple keeps from the nose.
        tool('面签棒_3', { at: [tray, rows[0]], ...slender }),
        tool('挤痘针_1', { at: [tray, rows[1]], ...slender }),
        tool('挤痘器_2', { at: [tray, rows[2]], ...slender }),
        tool('毛巾_4', { at: [tray, rows[3]], size: [196, 128], tip: [0, 0], tipSize: [260, 180] }, [spreadTowel]),
      ]),
    ]),
  ],
  { size: [1334, 750] },
);
