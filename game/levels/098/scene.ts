import { node, picture } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { caseFor } from '../../gameform/storage/case';
import { single } from '../../gameform/steps/pair';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { singer } from './face';
import { levelMap98 } from './map';

/** As far away as the head on which it was: things keep their size. */
const [FAR, NEAR] = [0.68, 0.84];

/** Behind the stage, late in the evening. */
export const level98 = levelScene(98, levelMap98, { jar: '#jar', cat: '#cat' }, 'backstage', [
  watchingCat({ id: 'cat', at: [-560, -240], scale: 0.5 }),
  singer([-170, -76], FAR),
  caseFor('木架', 'stand', { at: [456, -110], scale: FAR, hidden: true }, [{ name: '凤冠', shows: 'crown', at: [0, 196] }]),
  caseFor('妆花', 'flowerBox', { at: [450, -60], scale: FAR, hidden: true }, [
    { name: '绒花1', shows: 'bloomRose', at: [-98, 0] },
    { name: '绒花2', shows: 'bloomPeach', at: [98, 0] },
  ]),
  caseFor('头饰架', 'rack', { at: [450, -60], scale: FAR, hidden: true }, [
    { name: '头面1', shows: 'brooch', at: [0, 160] },
    { name: '头面2', shows: 'butterfly', at: [-98, 30] },
    { name: '头面2', shows: 'butterfly', at: [98, 30], mirrored: true },
    { name: '头面3', shows: 'hanging', at: [-70, -130] },
    { name: '头面3', shows: 'hanging', at: [70, -130], mirrored: true },
  ]),
  caseFor('睫毛盒', 'lashBox', { at: [320, -60], scale: NEAR, hidden: true }, [
    { name: '假睫毛', shows: 'lash', at: [-92, 0] },
    { name: '假睫毛', shows: 'lash', at: [92, 0], mirrored: true },
  ]),
  node('面霜', { id: 'jar', at: [250, -250], size: [150, 130], hidden: true }, [picture('creamJar')]),
  toolTray(
    [
      single('发箍', 'headband', { size: [150, 90], small: 0.28 }),
      tool('棉签', { shows: 'swab', size: [111, 111], held: [34, -34], tip: [-46, 46], tipSize: [30, 30] }),
      tool('卸妆巾', { shows: 'packet', size: [115, 88], tip: [0, 0] }, [picture('tissue', { at: [0, 24] })]),
      tool('刮片1', { shows: 'spatula', size: [111, 111], held: [34, -34], tip: [-46, 46], tipSize: [30, 30] }, [
        picture('load', { shows: 'cream', at: [-46, 46], scale: 0.8, hidden: true }),
      ]),
      tool('刮片', { shows: 'jade', size: [120, 120], held: [24, -24], tip: [-24, 24], tipSize: [60, 60] }),
    ],
    { columns: 1, places: 1 },
  ),
]);
