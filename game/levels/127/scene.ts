import { node, picture, type NodeSpec, type Place } from '../../../engine';
import { comesOff } from '../../gameform/items/comes-off';
import { fire, steaming } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { storm } from '../../gameform/level/storm';
import { grip } from '../../gameform/tools/grips';
import { layer, ticket, tool, toolTray } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap127 } from './map';
import { coals, sizes } from './sizes';

const unit = 2;
const grillAt = [-20, -30] as const;
const boxAt = [0, 116] as const;
const netAt = [142, 116] as const;
const hookAt = [0, -46] as const;
const rackAt = [0, -178] as const;

const skewers = ['skewerBeef', 'skewerCorn', 'skewerMushroom', 'skewerSausage', 'skewerBall', 'skewerShrimp'];
const skewerAt = (index: number): Place => [(index - 2.5) * 84, 124];
const leans = [-7, 5, -3, 9, -5, 4];

const RUST = 0xb87a50;
const LILAC = 0xd9b8f5;
const BROWN = 0xd9a074;
const GREY = 0xd3e0ea;
const foam = (name: string, shows: string, size: Place, color = 0xffffff): NodeSpec =>
  layer(name, shows, size, { unit, wiped: false, edge: 'foam', color });

/** Two halves that cover the box. */
const nets = (x: number, scale: number, color = 0xffffff): NodeSpec[] => [
  picture('net', { at: [-x, 0], scale, color }),
  picture('net', { at: [x, 0], scale: [-scale, scale], color }),
];
const shelfAndHook = (color = 0xffffff): NodeSpec[] => [
  picture('rack', { at: [0, 75], scale: 1.15, color }),
  picture('hook', { at: [0, -66], scale: 1.6, color }),
];
const wires = (color = 0xffffff): NodeSpec[] => nets(152, 1, color);

const off = { with: [comesOff({ by: 'either', goes: 'up' })] } as const;

/** Seven lumps, deep in their box. */
const coalBox = node('纸箱子', { id: 'coalBox', at: [130, -205], hidden: true }, [
  picture('纸箱子下半片', { shows: 'boxBack', at: [0, 60] }),
  ...coals.map(([x, y], index) => picture('木炭', { shows: 'coal', at: [x * 0.36, 44 + y * 0.5], scale: 0.7, angle: index * 50 })),
  picture('纸箱子上半片', { shows: 'boxFront', at: [0, -28] }),
]);

const grill = node('roleNode', { at: grillAt, size: sizes.grill }, [
  picture('grill'),
  layer('油ticket', 'grillGrease', sizes.grill, { unit }),
  layer('锈ticket', 'grillRust', sizes.grill, { unit }),
  foam('除锈剂ticket', 'grillSpray', sizes.grill, LILAC),
  foam('钢丝球ticket', 'grillFoam', sizes.grill, BROWN),
  foam('清洁剂ticket', 'grillFoam', sizes.grill),
  foam('钢刷子ticket', 'grillFoam', sizes.grill, GREY),
  layer('大刷子ticket', 'grillDust', sizes.grill, { unit }),
  node('chanhuiNode', { at: boxAt, size: sizes.box }, [
    picture('灰', { shows: 'ash', at: [-124, -14] }),
    picture('灰', { shows: 'ash', at: [118, -6], scale: [-1, 1] }),
  ]),
  node(
    'tanAreaNode',
    { at: boxAt, size: sizes.box },
    coals.map((at) => picture('木炭位', { shows: 'coal', at, hidden: true })),
  ),
  // Smaller than the box: coal is let go over it, not at its rim.
  node('炭床', { at: boxAt, size: [320, 40] }),
  picture('hidehuoxing', { id: 'embers', shows: 'embers', at: boxAt, hidden: true }),
  fire('shaokao_huo', { id: 'fire', at: [0, 70], wide: 400, hidden: true }),
  picture('置物架干净6', { shows: 'rack', at: rackAt, hidden: true }),
  picture('干净钩子1', { shows: 'hook', at: hookAt, hidden: true }),
  picture('干净网子', { shows: 'net', at: [-netAt[0], netAt[1]], hidden: true }),
  picture('干净网子', { shows: 'net', at: netAt, scale: [-1, 1], hidden: true }),
  picture('置物架生锈', { shows: 'rack', at: rackAt, color: RUST, ...off }),
  picture('贴勾生锈', { shows: 'hook', at: hookAt, color: RUST, ...off }),
  node('生锈网子', { at: boxAt, size: [568, 196], ...off }, nets(netAt[0], 1, RUST)),
  ...skewers.map((shows, index) =>
    node('烤串', { at: skewerAt(index), size: sizes.skewer, angle: leans[index], with: [comesOff({ by: 'either', goes: 'fades' })] }, [
      picture('food', { shows }, [picture('soot')]),
    ]),
  ),
  node('showall', { id: 'feast', hidden: true }, [
    ...skewers.slice(1).map((shows, index) => picture('skewer', { shows, at: skewerAt(index + 1) })),
    steaming([0, 170], { name: 'smoke' }, { rate: 9, area: [420, 40], size: [0.7, 1.3], opacity: [0, 0.6, 0] }),
  ]),
  coalBox,
  picture('treat', { id: 'treat', shows: 'skewerBeef', at: skewerAt(0), hidden: true }),
]);

/** Parts that lie there to be washed. Rust is the same metal in another colour. */
const bench = (name: string, shows: 'bench' | 'wires', parts: (color?: number) => NodeSpec[]): NodeSpec => {
  const [width, height] = sizes[shows];
  return node(name, { at: grillAt, size: sizes[shows], hidden: true }, [
    node('parts', { size: sizes[shows] }, parts()),
    layer('钢刷子ticket', `${shows}Soot`, sizes[shows], { unit }),
    ticket('锈ticket', { size: [width / unit, height / unit], scale: unit, wiped: true }, [node('rust', { scale: 1 / unit }, parts(RUST))]),
    foam('除锈剂ticket', `${shows}Foam`, sizes[shows], LILAC),
    foam('钢丝球ticket', `${shows}Foam`, sizes[shows], BROWN),
  ]);
};

/** A party that the rain has ended, long ago. */
export const level127 = levelScene(
  127,
  levelMap127,
  {
    storm: '#storm',
    gloom: '#gloom',
    rainbow: '#rainbow',
    umbrella: '#umbrella',
    coalBox: '#coalBox',
    fire: '#fire',
    embers: '#embers',
    feast: '#feast',
    treat: '#treat',
  },
  'poolside',
  [
    picture('rainbow', { id: 'rainbow', hidden: true }),
    picture('gloom', { id: 'gloom', shows: 'white', size: [2600, 1500], color: 0x26304a, opacity: 165 }),
    grill,
    bench('clean2', 'bench', shelfAndHook),
    bench('clean3', 'wires', wires),
    node('cleanParts', { hidden: true }, [
      picture('置物架干净6', { shows: 'rack', at: [476, -190], scale: 0.74 }),
      picture('干净钩子1', { shows: 'hook', at: [430, -40] }),
    ]),
    node('cleanNets', { hidden: true }, [
      picture('干净网子', { shows: 'net', at: [456, 130], scale: 0.84 }),
      picture('干净网子', { shows: 'net', at: [456, -60], scale: 0.84 }),
    ]),
    storm('shandian127', { id: 'storm', bolt: [330, 190] }),
    // The rain falls behind it: it sits in the dry.
    picture('umbrella', { id: 'umbrella', at: [-516, -130], angle: 6 }),
    watchingCat({ at: [-526, -262], scale: 0.5 }),
    toolTray(
      [
        tool('铲子', { size: [158, 158], held: [44, -44], tip: [-20, 20], tipSize: [80, 80] }),
        tool('大刷子', { size: [136, 136], held: [34, 34], tip: [-36, -36], tipSize: [80, 80] }),
        tool('除锈剂', { size: [82, 148], held: [6, -34], tip: [-104, 52] }),
        tool('钢丝球', { size: [114, 102], held: [24, -24], tip: [-10, 10], tipSize: [80, 80] }),
        tool('水枪', { size: [107, 147], held: [26, -20], tip: [-112, 54] }),
        tool('清洁剂', grip('sprayBottle', 0.66)),
        tool('钢刷子', { size: [124, 92], held: [0, 16], tip: [0, -40], tipSize: [90, 40] }),
        tool('海绵擦', { ...grip('sponge', 0.7), tipSize: [80, 80] }),
        tool('火钳', { size: [152, 152], held: [26, 26], tip: [-56, -56], tipSize: [100, 100] }),
        tool('打火器', { shows: 'lighter', size: [136, 136], held: [40, -40], tip: [-46, 46] }),
      ],
      { columns: 2, width: 124, places: 8 },
    ),
  ],
);
