import { node, picture, type Place } from '../../../engine';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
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
  { lid: '#lid', swirl: '#swirl', bin: '#bin', button: '#button', lost: '#lost' },
  'bathroom',
  [
    picture('roll', { at: [254, 120], scale: 1.1 }),
    watchingCat({ at: [-560, -272], scale: 0.5 }),
    node('roleNode', { at: [-100, -46], size: toilet }, [
      picture('toilet'),
      node('水箱', { at: [0, 192], size: [344, 150] }),
      picture('冲洗按钮', { id: 'button', shows: 'button', at: [0, 190] }),
      picture('水箱盖', { id: 'lid', shows: 'lid', at: [0, 276] }),
      node('污水', { ...bowl }, [picture('murky')]),
      node(
        '污水list',
        {},
        ['dirtyWater1', 'dirtyWater2', 'dirtyWater3'].map((shows) => picture(shows, { ...bowl, hidden: true })),
      ),
      inBowl('ticket9', 'grime'),
      ticket('洁厕灵水', { ...bowl, wiped: true, hidden: true }, [picture('gel')]),
      inBowl('ticket8', 'bowlSuds', 'foam'),
      node('漩涡', { id: 'swirl', at: [0, -10], scale: [0.96, 0.6], hidden: true }, [picture('swirl')]),
      picture('lost', { id: 'lost', shows: 'chick', at: [0, -20], scale: 0.9, hidden: true }),
      node('马桶范围', { at: bowl.at, size: [220, 140] }),
      onToilet('ticket13', 'smears'),
      below('ticket11', 'lime'),
      onToilet('ticket3', 'dirt'),
      onToilet('ticket1', 'suds', 'film'),
      onToilet('ticket12', 'mist', 'film'),
      ticket('ticket2', { size: toilet, wiped: true }, []),
    ]),
    toolTray(
      [
        tool('清洁剂_1', grip('sprayBottle', 0.58)),
        tool('刷子_2', grip('scrubbingBrush', 0.7)),
        tool('花洒_3', { size: [90, 122], held: [18, -18], tip: [-22, 18] }),
        tool('洁厕灵_4', { size: [87, 131], held: [11, -16], tip: [-36, 48] }),
        tool('大刷子_5', { size: [128, 128], held: [32, -32], tip: [-32, 32], tipSize: [48, 48] }),
        tool('马桶刷_6', { size: [124, 124], held: [25, 25], tip: [-33, -33], tipSize: [50, 50] }),
        tool('铲子_7', grip('scraper', 0.68)),
        tool('抹布_8', grip('cloth', 0.68)),
      ],
      { places: 8 },
    ),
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
        {},
        rubbish.map(([name, shows, x, y, angle]) => picture(name, { shows, at: [x, y], angle })),
      ),
    ]),
    node('垃圾桶', { id: 'bin', at: [-120, -262], hidden: true }, [
      picture('binBack', { at: [0, 68] }),
      node('binned', {}, thrown),
      picture('bin'),
    ]),
  ],
);
