import { figure, picture } from '../../../engine';
import { runningShaver } from '../../gameform/care/shaver';
import { levelScene } from '../../gameform/level/scene';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { beardedCat } from './cat';
import { face } from './face';
import { levelMap23 } from './map';
import { blades } from '../../gameform/care/scissors';

const slender = { size: [135, 96], held: [-28, -16], tip: [53, 33], tipSize: [24, 24] } as const;

/** A man at the barber's, and ten tools in the order of their turns. */
export const level23 = levelScene(23, levelMap23, {}, 'beautyParlour', [
  watchingCat({ at: [-540, -250], scale: 0.52 }, beardedCat),
  face([-130, 28]),
  toolTray(
    [
      tool('剪刀_10', { size: [130, 130], held: [38, -38], tip: [-36, 36] }, [figure('anim', blades, { plays: 'still', hidden: true })]),
      tool('电动剃须刀_5', { shows: 'shaver', size: [147, 147], held: [34, 34], tip: [-52, -52], scale: 0.86 }, [
        figure('anim', runningShaver, { plays: 'zjd', hidden: true }),
      ]),
      tool('剃须泡沫_6', { size: [66, 132], held: [10, -44], tip: [-6, 74] }, [picture('盖子', { at: [0, 52] })]),
      tool('剃须刀_4', { size: [130, 130], held: [34, -34], tip: [-36, 36], tipSize: [44, 44] }),
      tool('挤痘针_1', slender),
      tool('挤痘器_2', slender),
      tool('面签棒_3', slender),
      tool('洗面奶_9', { size: [88, 122], held: [16, 30], tip: [-34, -64] }),
      tool('毛巾_8', { size: [124, 115], held: [24, -30], tip: [-10, 14], tipSize: [80, 80] }),
      tool('爽肤水_7', { size: [74, 134], held: [4, -34], tip: [-142, 56], tipSize: [60, 60] }),
    ],
    { columns: 3, width: 122 },
  ),
]);
