import { part, picture, toAndFro } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Lively } from '../../core/widgets/lively';
import { face } from './face';
import { levelMap16 } from './map';
import { spreadTowel } from '../../gameform/care/spread-towel';

/** How the slender tools lie: the finger takes the handle, far from the tip. */
const slender = { size: [218, 154], held: [-44, -26], tip: [85, 53], tipSize: [24, 24], scale: 0.95 } as const;

const beckons = toAndFro(0.6, { scale: 1.15 }, { scale: 1 });

/** A face that one goes near to, and the tools for it. */
export const level16 = levelScene(16, levelMap16, { lens: '#lens', lodger: '#lodger' }, 'beautyParlour', [
  watchingCat({ at: [-560, -240], scale: 0.5 }),
  face,
  picture('lens', { at: [10, -14], with: [part(Lively, { does: beckons })] }),
  picture('lodger', { shows: '痘痘', at: [60, -60], hidden: true }, [picture('luggage', { at: [66, -26] })]),
  toolTray(
    [
      // The higher a tool lies, the farther its way to the pimple keeps from the nose.
      tool('面签棒_3', slender),
      tool('挤痘针_1', { ...slender, tipSize: [40, 40] }),
      tool('挤痘器_2', { ...slender, tipSize: [40, 40] }),
      tool('毛巾_4', { size: [196, 128], tip: [0, 0], tipSize: [260, 180] }, [spreadTowel]),
    ],
    { columns: 1, width: 210 },
  ),
]);
