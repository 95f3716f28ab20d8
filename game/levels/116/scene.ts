import { node, picture, type Place } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap116 } from './map';

const at = [-100, 6] as const;
/** Without its frame it stands lower on the easel. */
const bare = (lower: number): Place => [at[0], at[1] - lower];
const framed = [676, 516] as const;
const canvas = [580, 420] as const;
const painted = [560, 400] as const;
const torn = [680, 300] as const;
const nearAt = [-120, -10] as const;
const layer = (name: string, shows: string, size: Place, edge?: 'foam' | 'film' | 'clean' | 'paint') =>
  ticket(name, { size, wiped: !edge || edge === 'clean', edge }, [picture(shows)]);
const tap = comesOff({ by: 'tap', goes: 'left' });

/** Somebody important, under the smoke of three hundred years. */
export const level116 = levelScene(116, levelMap116, { roleNode: '#front', mark: '#mark', frame: '#frame', hat: '#hat' }, 'workshop', [
  picture('easel', { at: [at[0], at[1] - 30] }),
  node('相册拆_1', { id: 'front', at, size: framed }, [
    picture('varnish'),
    picture('脏画框', { shows: 'tired', with: [tap] }),
    layer('ticket1', 'frontDust', framed),
  ]),
  node('相册背拆_2', { at: bare(46), size: canvas, hidden: true }, [
    picture('canvas'),
    picture('破损小', { id: 'mark', shows: 'tearMark', at: [96, 66] }),
    layer('ticket3', 'softGlue', canvas),
    picture('干胶', { shows: 'driedGlue' }),
    layer('ticket2', 'hotWater', canvas, 'film'),
    picture('patch1', { shows: 'paper1', at: [-150, 84], angle: 6 }),
    picture('patch2', { shows: 'paper2', at: [110, -92], angle: -5 }),
    picture('patch3', { shows: 'paper3', at: [-100, -88], angle: 9 }),
    layer('ticket1', 'backDust', canvas),
    picture('画框脏', { shows: 'oldBoard', with: [tap] }),
    node('背面修复好', {}, [picture('board', { shows: 'newBoard', hidden: true })]),
  ]),
  node('boards', { at: [470, -70], hidden: true }, [picture('board', { shows: 'newBoard', scale: 0.42 })]),
  node('破损大', { at: nearAt, size: torn, hidden: true }, [
    picture('weave', { at: [-nearAt[0], -nearAt[1]] }),
    picture('tear'),
    layer('ticket4', 'glue', torn, 'paint'),
    layer('ticket5', 'mended', torn, 'paint'),
  ]),
  node('相册洗_3', { at: bare(56), size: painted, hidden: true }, [
    picture('portrait'),
    layer('ticket8', 'losses', painted),
    layer('ticket7', 'varnish', painted, 'clean'),
    layer('ticket6', 'oil', painted, 'film'),
    layer('ticket9', 'gloss', painted, 'film'),
  ]),
  picture('干净画框', { id: 'frame', shows: 'golden', at, hidden: true }),
  picture('hat', { id: 'hat', at: [-425, 500], hidden: true }),
  watchingCat({ at: [-566, -272], scale: 0.5 }),
  toolTray(
    [
      tool('鸡毛禅_1', { size: [154, 154], held: [44, -44], tip: [-30, 30], tipSize: [90, 90] }),
      tool('刷灰刷_2', { ...grip('brushFan', 0.78), tipSize: [90, 90] }),
      tool('刀_3', { ...grip('scraper', 0.8), tipSize: [50, 50] }),
      tool('热水_4', { shows: 'flask', size: [110, 170], tip: [0, 0] }, [picture('head', { shows: 'nozzle', at: [0, 56] })]),
      tool('胶水_5', { size: [108, 151], held: [20, 34], tip: [-46, -68] }),
      tool('刷水胶刷_6', grip('brushSmall', 0.95)),
      tool('油瓶_7', { shows: 'oilBottle', size: [104, 150], tip: [0, 0] }, [
        picture('head', { shows: 'pipette', at: [0, 66], angle: 180, z: -1 }),
      ]),
      tool('棉花_8', {
        size: [150, 150],
        held: [44, -44],
        tip: [-58, 58],
        tipSize: [60, 60],
        holds: [picture('smoke', { at: [-46, 46], hidden: true })],
      }),
      tool('刷水胶刷_9', { size: [146, 146], held: [44, -44], tip: [-40, 40], tipSize: [70, 70] }),
      tool('清漆_10', grip('sprayBottle', 0.7)),
    ],
    { columns: 1, places: 1 },
  ),
]);
