import { frame, Mask, node, part, picture, type Node, type NodeSpec, type Place } from '../../../engine';
import { within } from '../../gameform/items/fits';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { fade } from '../../gameform/level/moves';
import { levelScene } from '../../gameform/level/scene';
import { grip } from '../../gameform/tools/grips';
import { layer, ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap94 } from './map';
import { puddleSize, top } from './sizes';

const at = [-80, 40] as const;
const coat = (name: string, shows: string, edge: 'paint' | 'film' | 'foam' = 'film'): NodeSpec =>
  layer(name, shows, top, { unit: 1.5, wiped: false, edge });

/** Where resin is poured, and what spreads from there. */
const poured = (name: string, at: Place, color: number, shows = 'puddle', size: Place = [puddleSize, puddleSize]): NodeSpec =>
  node(name, { at, size: [260, 200] }, [picture('puddle', { shows, size, color, scale: 0 })]);

const boards = [
  { name: '上木板', shows: 'upperBoard', place: [0, 145], lies: [-60, -240] },
  { name: '下木板', shows: 'lowerBoard', place: [0, -145], lies: [-20, -318] },
] as const;
const fillGap = (place: Node): void => fade(place.parent!.children[place.siblingIndex - 1]!, 0.2);
const looseSize = [624, 80] as const;

const beaker = (name: string, color: number): NodeSpec =>
  tool(name, { size: [130, 150], held: [20, -10], tip: [-54, 62] }, [
    picture('stream', { shows: 'flow-liquid', at: [-54, 62], anchor: [0.5, 1], angle: -50, color, hidden: true }),
  ]);

/** A mould, two boards, and all that it takes to make a sea between them. */
export const level94 = levelScene(
  94,
  levelMap94,
  { roleNode: '#roleNode', mould: '#mould', bottom: '#bottom', legs: '#legs', fish: '#fish' },
  'workshop',
  [
    picture('plan', { at: [466, 190], angle: -4 }),
    picture('legs', { id: 'legs', at: [at[0], at[1] - 258], hidden: true }),
    watchingCat({ at: [-580, -270], scale: 0.5 }),
    picture('框', { id: 'mould', shows: 'mould', at }),
    node('washItem', { id: 'roleNode', at, size: top }, [
      picture('桌子背景', { id: 'bottom', shows: 'bottom' }),
      node('glue', { size: top, with: [part(Mask, { kind: 'picture', picture: frame('sea') })] }, [
        poured('透明胶上', [-190, 0], 0xdff2f8),
        poured('透明胶下', [190, 0], 0xdff2f8),
        // Paler than the sea: what the whisk has missed has to be seen.
        poured('蓝胶上', [-190, 20], 0x62bdf2),
        poured('蓝胶下', [190, 20], 0x62bdf2),
        poured('绿胶上', [-190, -60], 0x5fe0c4, 'softPuddle', [560, 260]),
        poured('绿胶下', [190, -60], 0x5fe0c4, 'softPuddle', [560, 260]),
      ]),
      // Only the sea counts: nobody looks for bubbles in the boards.
      ticket('ticket2', { size: [520, 150], scale: 1.5, wiped: true }, [picture('bubblesIn', { size: [520, 260] })]),
      coat('ticket4', 'sea'),
      coat('ticket5', 'sand'),
      coat('ticket6', 'thick', 'foam'),
      coat('ticket7', 'foam'),
      coat('ticket8', 'shells'),
      node(
        'hideNode',
        {},
        boards.flatMap(({ name, shows, place }) => [
          picture('empty', { shows: 'upperPlace', at: place }),
          picture(name, { shows, at: place, hidden: true }),
        ]),
      ),
      coat('ticket1', 'polished', 'paint'),
      layer('ticket11', 'haze', top, { unit: 1.5 }),
      coat('ticket9', 'shine', 'paint'),
      coat('ticket10', 'lacquer', 'paint'),
    ]),
    node(
      'showNode',
      {},
      boards.map(({ name, shows, lies }) =>
        picture(name, {
          shows,
          at: lies,
          size: looseSize,
          with: [part(levelPutItem, { swaps: true, fits: within(100), then: fillGap })],
        }),
      ),
    ),
    picture('fish', { id: 'fish', at: [at[0] + 60, at[1] + 30], hidden: true, z: 5 }),
    toolTray(
      [
        tool('打磨机_1', grip('polisher', 0.68)),
        beaker('透明胶_2', 0xdff2f8),
        tool('喷火抢_3', { size: [153, 153], held: [38, -38], tip: [-84, 84] }, [picture('flame', { at: [-64, 64], hidden: true })]),
        beaker('蓝胶_4', 0x62bdf2),
        beaker('绿胶_5', 0x5fe0c4),
        tool('搅拌机_6', { size: [152, 152], held: [44, 44], tip: [-44, -44], tipSize: [50, 50] }),
        tool('沙子_7', { size: [140, 150], held: [20, -10], tip: [0, 64] }),
        beaker('白胶_8', 0xffffff),
        tool('吹风机_9', grip('hairDryer', 0.78)),
        tool('贝壳_10', { size: [140, 150], held: [20, -10], tip: [0, 64] }),
        tool('刷子_11', grip('brushFan', 0.74)),
      ],
      { columns: 1, places: 1 },
    ),
  ],
);
