import { node, picture } from '../../../engine';
import { carpetToolNodes } from '../../gameform/carpet/carpet-tools';
import { dirtyCarpet } from '../../gameform/carpet/scene';
import { levelScene } from '../../gameform/level/scene';
import { toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap25 } from './map';

const at = [-130, -52] as const;
const size = [620, 430] as const;
const dirt = { ticket1: 'dirt1', ticket2: 'dirt2', ticket3: 'dirt3', ticket4: 'dirt4', ticket8: 'dirt5' };
const tools = carpetToolNodes(
  '清洁剂_7',
  '打磨机_9',
  '刮水器_3',
  '杀菌药水_10',
  '清洁刷_6',
  '水枪_4',
  '洒水壶_5',
  '滚轮打沫机_8',
  '吸水机_2',
);

export const level25 = levelScene(
  25,
  levelMap25,
  { roleNode: '#地毯', water: '#water', posNode: '#地毯位置', basin: '#basin' },
  'livingRoom',
  [
    watchingCat({ at: [-560, -240], scale: 0.5 }),
    picture('basin', { at }),
    picture('water', { shows: 'pool', at, hidden: true }),
    toolTray(tools, { columns: 1, width: 250, places: 1 }),
    node('地毯位置', { at: [490, -64], size: [300, 420], hidden: true }, [picture('floor'), picture('spot')]),
    dirtyCarpet({ at, size }, [picture('shade'), picture('carpet')], dirt),
  ],
);
