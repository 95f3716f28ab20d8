import { by, figure, forever, part, picture, the } from '../../../engine';
import { Lively } from '../../core/widgets/lively';
import { Visitor } from '../../gameform/care/visitor';
import { levelScene } from '../../gameform/level/scene';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat, Watcher } from '../../gameform/tools/watching-cat';
import { cow } from './cow';
import { Hoof, hoof } from './hoof';
import { lickedCat } from './licked-cat';
import { levelMap12 } from './map';

const HOOF = -20;
const turns = forever(by(0.5, { angle: -360 }));

/** A hoof that hangs in from above, and the tools for it in the order of their turns. */
export const level12 = levelScene(
  12,
  levelMap12,
  { roleNode: '#catJoo', limb: the(Hoof, '#catJoo'), visitor: the(Visitor, '#miao'), cow: '#cow' },
  'barn',
  [
    watchingCat({ at: [-520, -250], scale: 0.52 }, lickedCat),
    picture('stool', { at: [HOOF, -272] }),
    hoof(HOOF),
    figure('cow', cow, { id: 'cow', at: [-330, 106], scale: 0.76, hidden: true, plays: 'idle', with: [part(Watcher)] }),
    figure('miaoAnim', cow, { id: 'miao', at: [HOOF, 50], scale: 0.86, with: [part(Visitor)] }),
    toolTray([
      tool('水枪_1', { size: [122, 168], held: [34, -50], tip: [-122, 144] }),
      tool('磨砂刀_2', { size: [150, 150], held: [44, -44], tip: [-35, 35], tipSize: [70, 70] }, [
        picture('disc', { at: [-35, 35], hidden: true, with: [part(Lively, { does: turns })] }),
      ]),
      tool('刮刀_3', { size: [150, 150], held: [40, -40], tip: [-60, 62] }),
      tool('钳子_4', { shows: 'texture/钳子1', size: [138, 138], held: [40, -40], tip: [-58, 58] }),
      tool('消毒液_5', { size: [92, 166], held: [4, -40], tip: [-104, 66] }),
      tool('药_6', { size: [92, 166], held: [6, -40], tip: [-104, 66] }),
      // It may be let go over the hoof as well: that is what hurt.
      tool('绑带_7', { size: [150, 130], tip: [0, 0], tipSize: [160, 420] }),
    ]),
  ],
);
