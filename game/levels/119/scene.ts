import { node, part, picture, type Place } from '../../../engine';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap119 } from './map';
import { bowl, inside, rubbish, toilet } from './places';

const layerOf =
  (size: Place, at: Place = [0, 0]) =>
  (name: string, shows: string, edge?: 'foam' | 'film') =>
    ticket(name, { at, size, wiped: !edge, edge }, [picture(shows)]);
const onToilet = layerOf(toilet);
const inBowl = layerOf(bowl.size, bowl.at);
const inCistern = layerOf(inside);
const below = layerOf([340, 170], [0, -141]);

/** In the bin one sees the last of each. */
const thrown = rubbish.map(([name, shows], index) =>
  picture(name, { shows, at: [((index * 37) % 100) - 50, 52 + (index % 3) * 14], scale: 0.7, angle: index * 50, hidden: true }),
);

/** A toilet that nobody wants to use any more. */
export const level119 = levelScene(
  119,
  levelMap119,
  { lid: '#lid', swirl: '#swirl', bin: '#bin', button: '#button', lost: '#lost', roll: '#roll' },
  'bathroom',
  [
    picture('roll', { id: 'roll', at: [300, 120], scale: 1.1 }),
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    node('roleNode', { at: [-100, -46], size: toilet }, [
      picture('toilet'),
      node('水箱', { at: [0, 192], size: [344, 150] }),
      picture('冲洗按钮', { id: 'button', shows: 'button', at: [0, 190] }),
      picture('水箱盖', { id: 'lid', shows: 'lid', at: [0, 276] }),
      node('污水', { ...bowl }, [picture('murky')]),
      inBowl('ticket9', 'grime'),
      picture('洁厕灵水', { shows: 'gel', ...bowl, hidden: true }),
      ticket('ticket8', { ...bowl, wiped: true }, []),
      node('漩涡', { id: 'swirl', at: [0, -10], scale: [0.96, 0.6], hidden: true }, [picture('swirl')]),
      picture('lost', { id: 'lost', shows: 'chick', at: [0, -20], scale: 0.9, hidden: true }),
      node('马桶范围', { at: bowl.at, size: [220, 140] }),
      below('ticket11', 'lime'),
      onToilet('ticket13', 'smears'),
      onToilet('ticket3', 'dirt'),
      onToilet('ticket1', 'suds', 'film'),
      onToilet('ticket12', 'mist', 'film'),
      ticket('ticket2', { size: toilet, wiped: true }, []),
    ]),
    node('水箱里', { at: [-100, -30], size: inside, hidden: true }, [
      picture('cisternIn'),
      picture('干净的水', { shows: 'clearWater', hidden: true }),
      picture('蓝水', { shows: 'blueWater', hidden: true }),
      inCistern('ticket6', 'slime'),
      picture('1污水', { shows: 'foulWater' }),
      inCistern('ticket4', 'cisternSuds', 'film'),
      ticket('ticket5', { size: inside, wiped: true }, []),
      node(
        '垃圾List',
        { id: 'rubbish' },
        rubbish.map(([name, shows, x, y, angle]) => picture(name, { shows, at: [x, y], angle, with: [part(levelPutItem, {})] })),
      ),
    ]),
    node('垃圾桶', { id: 'bin', at: [440, -250], hidden: true }, [
      picture('binBack', { at: [0, 68] }),
      node('binned', {}, thrown),
      picture('bin'),
    ]),
    toolTray(
      [
        tool('清洁剂_1', { size: [86, 155], held: [8, -34], tip: [-108, 56] }),
        tool('刷子_2', { size: [138, 102], held: [0, 16], tip: [0, -40], tipSize: [90, 40] }),
        tool('花洒_3', { size: [100, 135], held: [20, -20], tip: [-24, 20] }),
        tool('洁厕灵_4', { size: [112, 168], held: [14, -20], tip: [-46, 62] }),
        tool('大刷子_5', { size: [160, 160], held: [40, -40], tip: [-40, 40], tipSize: [60, 60] }),
        tool('马桶刷_6', { size: [150, 150], held: [30, 30], tip: [-40, -40], tipSize: [60, 60] }),
        tool('铲子_7', { size: [147, 147], held: [40, -40], tip: [-46, 46], tipSize: [60, 60] }),
        tool('抹布_8', { size: [142, 131], held: [24, -14], tip: [-10, 0], tipSize: [90, 70] }),
      ],
      { columns: 1, places: 1 },
    ),
  ],
);
