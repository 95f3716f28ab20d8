import { figure } from '../../../engine';
import { runningShaver } from '../../gameform/care/shaver';
import { levelScene } from '../../gameform/level/scene';
import { tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { befriendingCat } from './cat';
import { levelMap29 } from './map';
import { stray } from './stray';

/** A stray in the garden, and all that it needs in the order in which it needs it. */
export const level29 = levelScene(29, levelMap29, {}, 'garden', [
  watchingCat({ at: [-560, -250], scale: 0.5 }, befriendingCat),
  stray([-100, -325], 1.1),
  toolTray([
    tool('毛巾_1', { size: [139, 128], held: [28, -34], tip: [-10, 14], tipSize: [80, 80] }),
    tool('剃毛刀_2', { shows: 'shaver', size: [147, 147], held: [34, 34], tip: [-52, -52], scale: 0.94 }, [
      figure('anim', runningShaver, { plays: 'zjd', hidden: true }),
    ]),
    tool('棉球_3', { size: [150, 150], held: [44, -44], tip: [-46, 40], scale: 0.9 }),
    tool('药水_4', { size: [87, 157], held: [4, -40], tip: [-140, 64] }),
    tool('棉签_5', { size: [148, 105], held: [-30, -18], tip: [58, 36], tipSize: [30, 30] }),
    tool('创口贴_6', { shows: 'plaster', size: [118, 62], tip: [0, 10], tipSize: [100, 100] }),
    tool('香波_7', { size: [104, 152], held: [0, -40], tip: [-46, 45], scale: 0.92 }),
    tool('食物_8', { size: [138, 112], held: [20, -30], tip: [-10, 40], tipSize: [60, 50] }),
  ]),
]);
