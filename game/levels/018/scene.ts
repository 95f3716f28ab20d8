import { node, picture, type NodeSpec } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap18 } from './map';

const at = [-130, -56] as const;
const size = [540, 380] as const;
const [x, y] = [size[0] / 2 - 22, size[1] / 2 - 22];
const layer = (name: string, shows: string, hidden = false): NodeSpec => ticket(name, { size, hidden }, [picture(shows)]);

/** From the glass upwards. */
const tablet = node('tablet', { id: 'tablet', at, size }, [
  picture('pingban', { shows: 'tablet' }),
  picture('liangping', { shows: 'lit', hidden: true }),
  node('bg'),
  ticket('ticket4', { size, wiped: true }, [picture('dirt')]),
  layer('ticket3', 'wet'),
  layer('ticket2', 'lint'),
  picture('film', { shows: 'laidFilm', hidden: true }),
  layer('ticket1', 'air', true),
  node('corners', { hidden: true }, [
    picture('corner', { at: [-x, y] }),
    picture('corner', { at: [x, y], angle: -90 }),
    picture('corner', { at: [x, -y], angle: 180 }),
    picture('corner', { at: [-x, -y], angle: 90 }),
  ]),
]);

const tools = [
  tool('holchomian_1', { shows: 'pad', size: [130, 130], tip: [0, 0], tipSize: [100, 100] }),
  tool('chabu_2', { shows: 'cloth', size: [140, 130], tip: [0, 0], tipSize: [110, 100] }),
  tool('nianzhi_3', {
    shows: 'sticker',
    size: [130, 140],
    tip: [0, 0],
    tipSize: [110, 120],
    holds: ['fluff1', 'fluff2', 'fluff3'].map((fluff) => picture(fluff, { hidden: true })),
  }),
  tool('tiemo_4', { shows: 'roll', size: [130, 90], tip: [0, 0] }, [picture('film', { at: [0, -20], hidden: true })]),
  tool('guaban_6', { shows: 'card', size: [140, 110], held: [0, 30], tip: [0, -46], tipSize: [130, 20] }),
];

export const level18 = levelScene(18, levelMap18, { roleNode: '#tablet', cornerNode: '#corners' }, 'study', [
  watchingCat({ at: [-560, -240], scale: 0.5 }),
  picture('mat', { at: [at[0], at[1] - 6] }),
  tablet,
  toolTray(tools),
]);
