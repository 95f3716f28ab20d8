import { picture } from '../../../engine';
import { carpetToolNodes } from '../../gameform/carpet/carpet-tools';
import { dirtyCarpet } from '../../gameform/carpet/scene';
import { levelScene } from '../../gameform/level/scene';
import { swipeSign } from '../../gameform/level/swipe-sign';
import { toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap11 } from './map';

const at = [-130, -52] as const;
/** Where an arm turns: on the bear, and in its own picture. */
const shoulder = [104, 21] as const;
const pivot = [0.11, 0.37] as const;
const eyes = [0, 155] as const;
const dirt = { ticket1: 'dirt1', ticket2: 'dirt2', ticket3: 'dirt3', ticket4: 'dirt4' };
const tools = carpetToolNodes('清洁剂_7', '打磨机_9', '刮水器_3', '洒水壶_5', '清洁刷_6', '水枪_4', '滚轮打沫机_8', '小水枪_1');

export const level11 = levelScene(11, levelMap11, { roleNode: '#地毯', water: '#water', basin: '#basin', sign: '#throw' }, 'laundry', [
  watchingCat({ at: [-560, -240], scale: 0.5 }),
  picture('basin', { id: 'basin', at: [at[0], at[1] - 4] }),
  picture('water', { shows: 'pool', at, hidden: true }),
  toolTray(tools, { columns: 1, width: 250, places: 1 }),
  dirtyCarpet(
    { at, size: [580, 590] },
    [
      picture('shade'),
      picture('armLeft', { shows: 'arm', at: [-shoulder[0], shoulder[1]], anchor: pivot, scale: [-1, 1] }),
      picture('armRight', { shows: 'arm', at: shoulder, anchor: pivot }),
      picture('bear'),
      picture('sad', { at: eyes }),
      picture('glad', { at: eyes, hidden: true }),
      picture('bg', { shows: 'back', hidden: true }),
    ],
    dirt,
  ),
  swipeSign('throw', [at[0], at[1] + 40], 'up'),
]);
