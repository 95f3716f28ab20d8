import { node, part, picture, Stretch, the, type NodeSpec } from '../../../engine';
import { StopPropagation } from '../../core/widgets/stop-propagation';
import { words } from '../../core/windows/parts';
import { Gaze } from '../../gameform/care/gaze';
import { Jar } from '../../gameform/kitchen/jar';
import { slip } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { curiousCat } from './cat';
import { ShopFront } from './front';
import { levelMap38, SERVED } from './map';
import { SinkingCream } from './sinking-cream';

/** Of the board on the wall. */
const BOARD = 24;
const SMALL = 0.6;
const HANGS = 147.64;
const READ = 54;

/** What nobody has ordered today. */
const spare = [
  ['奶油有盖', 'creamShut', -504, 0.78],
  ['红色茶冻', 'redJelly', -570, 0.72],
  ['黄色茶冻', 'yellowJelly', -642, 0.72],
] as const;

const barrel = (name: string, shows: string, says: string, x: number): NodeSpec =>
  picture(name, { shows, at: [x, BOARD + 94] }, [words(says, { at: [0, -35] }), node('open', { at: [0, -100], size: [30, 60] })]);

/** A picture, its scale, and how far above the middle of the line. */
type Sign = readonly [shows: string, scale: number, up: number];
const pump: Sign = ['syrupBottle', 0.48, 10];
const scoop: Sign = ['ice', 0.84, 0];

/** What it says, and the same once more for those who don't read. */
const line = (name: string, says: string, y: number, [shows, scale, up]: Sign, times: number): NodeSpec =>
  node(name, { at: [0, y], hidden: true }, [
    ...Array.from({ length: times }, (_, index) => picture('one', { shows, scale, at: [-76 - index * 50, up] })),
    words(says, { at: [62, 0] }),
  ]);

const order = slip('小票', { shows: 'orderPaper', at: [-368, HANGS], scale: SMALL, angle: 2, near: [-368, READ] }, [
  words('milk-tea', { at: [0, 92] }),
  line('少糖', 'less-sugar', 10, pump, 1),
  line('半糖', 'half-sugar', 10, pump, 2),
  line('少冰', 'less-ice', -84, scoop, 1),
  line('正常冰', 'normal-ice', -84, scoop, 2),
]);

const glass = (back: string, content: readonly NodeSpec[]): NodeSpec => picture('glass', { shows: back }, content);
const steps: readonly [what: NodeSpec, scale: number][] = [
  [picture('syrupBottle', { at: [0, 10] }), 0.54],
  [picture('ice'), 1.15],
  [picture('blackBarrel'), 0.48],
  [picture('milk'), 0.54],
  [glass('shakerBack', [picture('shaken'), picture('shakerFront'), picture('shakerLid', { at: [0, 70] })]), 0.46],
  [glass('cupBack', [picture('cupTea'), picture('cupFront')]), 0.48],
  [picture('cream'), 0.54],
  [picture('pecan'), 1.25],
];
const recipe = slip('配方2', { shows: 'recipePaper', at: [276, HANGS], scale: SMALL, angle: -1.5, near: [276, READ] }, [
  ...steps.map(([what, scale], index) => node('step', { at: [-180 + (index % 4) * 120, index < 4 ? 52 : -78], scale }, [what])),
]);

const layer = (name: string, shows: string, color = 0xffffff): NodeSpec => picture(name, { shows, color, fill: 'up', hidden: true });
const shaker = tool('雪克杯', { shows: 'shakerBack', at: [-72, -214], size: [124, 210], held: [0, -50], tip: [0, 49], tipSize: [76, 60] }, [
  node('bottom', { at: [0, -82] }),
  layer('葡萄茶底', 'syrupOnce'),
  layer('葡萄茶底1', 'syrupTwice'),
  layer('红茶茶底', 'tea', 0xc0492c),
  layer('绿茶茶底', 'tea', 0xb9d05a),
  layer('乌龙茶底', 'tea', 0xeeb14a),
  layer('冰块底', 'iceOnce'),
  layer('冰块底1', 'iceTwice'),
  layer('牛奶底', 'milkCloud'),
  layer('奶茶', 'shaken'),
  picture('shakerFront'),
  picture('雪克杯盖子', { shows: 'shakerLid', at: [0, 70] }),
]);

/** The surface of the tea, from the middle of the cup. */
const SURFACE = 54;
const veils = ['veilOne', 'veilTwo', 'veilOne', 'veilTwo'].map((shows, index) =>
  picture('veil', { shows, at: [0, SURFACE], anchor: [0.5, 1], scale: [index < 2 ? 0.94 : -0.94, 1], opacity: 0 }),
);
const cup = tool(
  '茶杯2',
  { id: 'cup', shows: 'cupBack', at: [160, -214], size: [140, 196], held: [0, -40], tip: [0, 82], tipSize: [110, 110] },
  [
    node('bottom', { at: [0, -36] }),
    layer('杯子奶茶', 'cupTea'),
    picture('haze', { id: 'haze', shows: 'cupHaze', hidden: true }),
    node('veils', { hidden: true, with: [part(SinkingCream, { haze: '#haze' })] }, veils),
    picture('cupFront'),
    picture('奶油成品', { shows: 'creamTop', at: [0, 84], anchor: [0.5, 0.2], hidden: true }, [
      picture('naiyouAndBi', { shows: 'pecan', at: [16, 46], angle: -18, hidden: true }),
    ]),
  ],
);

/** The shop is shut, and an order comes in. */
const front = node(
  'frontLayer',
  { id: 'front', with: [part(ShopFront, { top: '#top', bottom: '#bottom', bg: '#bg', xiaopiao: '#ticket' })] },
  [
    picture('bg', { id: 'bg', shows: 'white', color: 0xfff0dc, size: [1334, 750], with: [part(Stretch), part(StopPropagation)] }),
    node('top', { id: 'top' }, [
      picture('shutter', { at: [0, 193], size: [2600, 390] }),
      ...Array.from({ length: 13 }, (_, index) => picture('awning', { at: [(index - 6) * 160, 312] })),
      picture('sign', { at: [0, 132] }, [words('shop-name', { at: [74, 0] })]),
    ]),
    node('bottom', { id: 'bottom' }, [
      picture('shutter', { at: [0, -193], size: [2600, 390] }),
      picture('ticket', { id: 'ticket', at: [0, -218] }, [words('new-order', { at: [0, 88] })]),
      picture('printer', { at: [0, -218] }),
      picture('counter', { at: [0, -338], size: [2600, 120] }),
    ]),
  ],
);

export const level38 = levelScene(
  38,
  levelMap38,
  {
    roleNode: '#cup',
    frontLayer: the(ShopFront, '#front'),
    xiaopiaoBack: '#小票',
    peifangNode: '#配方2',
    shakerNode: '#雪克杯',
    syrupNode: '#葡萄糖',
    cupGai: '#cupGai',
    catNode: '#cat',
    dimNode: '#dim',
  },
  'kitchen',
  [
    picture('splashback', { at: [0, BOARD - 60], size: [2600, 110], tiled: true }),
    picture('ledge', { at: [0, BOARD - 10], size: [2600, 40] }),
    picture('table', { at: [0, -300], size: [2600, 460] }),
    ...spare.map(([name, shows, x, scale]) => picture(name, { shows, at: [x, BOARD], anchor: [0.5, 0.04], scale })),
    order,
    recipe,
    node('teas', {}, [
      barrel('乌龙茶', 'oolongBarrel', 'oolong', 50),
      barrel('绿茶', 'greenBarrel', 'green', -190),
      barrel('红茶', 'blackBarrel', 'black', -70),
    ]),
    watchingCat({ id: 'cat', at: [-560, -330], scale: 0.54, with: [part(Gaze, { view: '#view', reach: 9 })] }, curiousCat),
    node('showItemNode', {}, [
      picture('cupGai', { id: 'cupGai', shows: 'lidAlone', at: [42, -300], scale: 0.86, hidden: true }),
      picture('制冰机', { shows: 'iceMaker', at: [546, BOARD + 94], with: [part(Jar, { scoop: '#ice' })] }, [
        picture('ice', { id: 'ice', at: [0, -16], hidden: true }),
      ]),
      tool('葡萄糖', { shows: 'syrupBottle', at: [-330, -206], size: [100, 200], held: [0, -50], tip: [42, 72] }, [
        picture('挤压盖', { shows: 'pumpHead', at: [10, 71], z: -1 }),
      ]),
      tool('牛奶', { at: [-212, -218], shows: 'milk', size: [96, 176], held: [0, -40], tip: [0, 80] }),
      shaker,
      cup,
      tool('奶油', { at: [310, -220], shows: 'cream', size: [96, 180], held: [0, -40], tip: [0, 84] }),
      picture('碧根果', { shows: 'pecanJar', at: [446, -240], with: [part(Jar, { scoop: '#bigen' })] }, [
        picture('bigen', { id: 'bigen', shows: 'pecan', at: [0, 20], hidden: true }),
      ]),
    ]),
    node('dim', { id: 'dim', hidden: true, z: 5 }, [
      picture('shade', { shows: 'white', color: 0x5a2e1e, size: [2600, 1500], opacity: 110 }),
      picture('glow', { color: 0xffe9b8, at: [SERVED.cup.x, -40], scale: 5.6, opacity: 190 }),
    ]),
  ],
  [front],
);
