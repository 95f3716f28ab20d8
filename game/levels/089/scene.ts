import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { vessels } from '../../../art/kitchen/sizes';
import { steaming } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { ticket, tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap89 } from './map';

const HALF = [230, 320] as const;
const AT_HAND = [510, 40] as const;
const scissors = (hidden = false): NodeSpec =>
  tool('剪刀', { shows: 'scissors', at: AT_HAND, size: [171, 171], held: [44, -44], tip: [-54, 54], tipSize: [50, 50], hidden });
const tweezers = (hidden = false): NodeSpec =>
  tool('镊子', { shows: 'tweezers', at: AT_HAND, size: [178, 178], held: [40, -40], tip: [-66, 66], tipSize: [44, 44], hidden });
const knife: NodeSpec = tool('刀', {
  shows: 'knife',
  at: AT_HAND,
  size: [172, 172],
  held: [48, -48],
  tip: [-40, 40],
  tipSize: [60, 60],
  hidden: true,
});

/** Eight legs side by side, each between its two joints. */
const leg = (x: number): NodeSpec =>
  node('腿', { at: [x, 66] }, [
    picture('肉', { shows: 'legMeat', at: [0, 6] }),
    picture('leg'),
    picture('关节1', { shows: 'knuckle', at: [0, 128] }),
    picture('关节2', { shows: 'toe', at: [0, -134] }),
  ]);

/** One half of the crab: meat in its chambers, and roe above it. The names of its layers are as odd as they ever were. */
const half = (side: '左' | '右', shows: (name: string) => string): NodeSpec => {
  const x = side === '左' ? -1 : 1;
  return node(`${side}半`, { at: [x * 115, 0] }, [
    picture(shows('half')),
    ticket(`${side}壳肉ticket`, { size: HALF, wiped: true }, [picture(shows('meat'))]),
    node(`${side}肉壳`, { at: [x * -10, -50], size: [170, 130] }, [picture(shows('walls'), { at: [x * 10, 50] })]),
    ticket(`${side}斜蟹膏ticket`, { size: HALF, wiped: true }, [picture(shows('roe'))]),
  ]);
};
const right = (name: string): string => `right${name[0]!.toUpperCase()}${name.slice(1)}`;

const gills: readonly (readonly [x: number, y: number, angle: number])[] = [
  [-140, -40, 50],
  [-92, -96, 26],
  [140, -40, -50],
  [92, -96, -26],
];
const CRAB: Place = [-70, -80];

/** A crab for dinner, from the first leg to the first bite. */
export const level89 = levelScene(
  89,
  levelMap89,
  { roleNode: '#layer1', plate: '#plate', lid: '#lid', bowl: '#bowl', bite: '#bite', dim: '#dim' },
  'worktop',
  [
    node('layer1', { id: 'layer1' }, [
      node('螃蟹', { at: [30, -80], scale: 0.9 }, [
        picture('platter'),
        node('左腿', { at: [-168, 20], size: [70, 190] }, [picture('leftLegs', { at: [-88, 4] }), picture('mark', { at: [0, -6] })]),
        node('右腿', { at: [168, 20], size: [70, 190] }, [picture('rightLegs', { at: [88, 4] }), picture('mark', { at: [0, -6] })]),
        picture('back', { at: [0, 10] }),
      ]),
      node('tools', {}, [scissors()]),
    ]),
    node('layer2', { hidden: true }, [
      picture('board', { at: [-20, 50], size: [1040, 470] }),
      ...Array.from({ length: 8 }, (_, index) => leg((index - 3.5) * 112 - 40)),
      node('盘子', { at: [-40, -262] }, [picture('dish', { scale: 1.5 }), node('meat', { id: 'plate' })]),
      node('tools', {}, [
        scissors(),
        tool('针', { shows: 'needle', at: AT_HAND, size: [160, 160], held: [40, -40], tip: [-62, 62], tipSize: [40, 60], hidden: true }),
      ]),
    ]),
    node('layer3', { hidden: true }, [
      picture('board', { at: [-60, -90] }),
      node('螃蟹', { at: CRAB, scale: 1.14 }, [
        half('左', (name) => name),
        half('右', right),
        node('inside', { size: [470, 330] }, [
          ...gills.map(([x, y, angle]) => picture('垃圾', { shows: 'gill', at: [x, y], angle })),
          picture('垃圾', { shows: 'stomach', at: [0, 104] }),
        ]),
        node('蟹背3', { size: [50, 300] }, [picture('mark', { scale: [1, 2], hidden: true })]),
        picture('盖', { id: 'lid', shows: 'lid', at: [0, 6] }, [picture('cracks', { hidden: true })]),
        node('蟹背1', { size: [200, 160] }),
        node('蟹背2', { at: [150, -60], size: [150, 130] }),
      ]),
      node('挖出肉', {}, [picture('碗2', { shows: 'meatHeap', at: [CRAB[0], CRAB[1] - 180], hidden: true })]),
      node('tools', {}, [
        tool('锤子', { shows: 'hammer', at: AT_HAND, size: [196, 196], held: [50, -50], tip: [-50, 40], tipSize: [60, 60] }),
        tool('铲子', { shows: 'lifter', at: AT_HAND, size: [184, 184], held: [46, -46], tip: [-60, 60], tipSize: [60, 60], hidden: true }),
        tweezers(true),
        scissors(true),
        tool(
          '勺子',
          { shows: 'scoop', at: [520, 20], size: [170, 170], held: [46, 46], tip: [-50, -50], tipSize: [60, 60], hidden: true },
          [picture('load', { shows: 'spoonfulOfRoe', at: [-52, -36], hidden: true })],
        ),
        knife,
      ]),
    ]),
    node('layer4', { hidden: true }, [
      picture('board', { at: [-60, -90] }),
      node('背面', { at: CRAB }, [
        picture('cup'),
        ticket('背壳肉ticket', { size: [480, 420], wiped: true }, [picture('inCup')]),
        node('inside', { size: [400, 300] }, [picture('垃圾', { shows: 'stomach', at: [10, 50], scale: 1.3 })]),
      ]),
      node('挖出肉', {}, [picture('碗3', { shows: 'meatHeap', at: [CRAB[0], CRAB[1] - 180], hidden: true })]),
      node('tools', {}, [tweezers(), knife]),
    ]),
    node('layer5', { hidden: true }, [
      node('table', { at: [-60, 20], scale: 0.92 }, [
        picture('platter'),
        picture('leaf', { at: [-250, -110], angle: 20 }),
        picture('leaf', { at: [270, -100], angle: 150 }),
        picture('leftLegs', { at: [-236, 34] }),
        picture('rightLegs', { at: [236, 34] }),
        picture('back', { at: [0, 30] }),
        picture('lemon', { at: [-330, -60] }),
      ]),
      node('肉', { at: [-90, -206], size: [360, 150] }, [
        picture('feast', { at: [0, -14], scale: 0.84 }),
        picture('bigHeap', { at: [0, 76], scale: 0.9 }),
        steaming([0, 130], {}, { rate: 9, area: [200, 20] }),
      ]),
      node('调料', { at: [350, -236], size: [210, 110] }, [
        picture('dish', { scale: 1.2 }),
        picture('vinegar', { at: [0, 16], scale: 1.2 }),
        picture('ginger', { at: [0, 18] }),
      ]),
      node('tools', {}, [
        tool('勺', { shows: 'scoop', at: [530, 10], size: [170, 170], held: [46, 46], tip: [-50, -50], tipSize: [60, 60] }, [
          picture('load', { shows: 'spoonful', at: [-52, -36], hidden: true }),
        ]),
      ]),
    ]),
    node('碗', { id: 'bowl', at: [480, -220], size: vessels.bowl.size, hidden: true }, [
      picture('bowl'),
      picture('碗1', { shows: 'roeHeap', at: [0, 56], hidden: true }),
      node('places', {}, [
        picture('碗2', { shows: 'meatHeap', at: [0, 58], hidden: true }),
        picture('碗3', { shows: 'meatHeap', at: [4, 84], scale: 0.86, hidden: true }),
      ]),
    ]),
    picture('dim', { id: 'dim', shows: 'white', color: 0x3a1a10, opacity: 150, size: [2200, 1400], z: 40, hidden: true }),
    picture('bite', { id: 'bite', z: 41, hidden: true }),
    watchingCat({ at: [-590, -280], scale: 0.5 }),
  ],
);
