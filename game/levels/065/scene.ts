import { figure, node, part, picture, Sprite, the, type NodeSpec } from '../../../engine';
import { cat } from '../../../art/puppets';
import { words } from '../../core/windows/parts';
import { Jar } from '../../gameform/kitchen/jar';
import { slip } from '../../gameform/kitchen/scene';
import { levelScene } from '../../gameform/level/scene';
import { layer, ticket, tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { Bowl } from './bowl';
import { STRIPS } from './course';
import { levelMap65 } from './map';
import { colours, drinks, flowing, numberOf, SCRAPER, STIRRER, sauces, YOGURT } from './recipes';
import { level65PutItem1 } from './strip';
import { Grip } from './tools';

/** The sheet of yogurt on the cold plate. */
const sheet = [518, 232] as const;
const strip = sheet[0] / STRIPS;
const across = (index: number): number => (index - (STRIPS - 1) / 2) * strip;
/** Sauce runs so much wider than the spoon. */
const SPREADS = 1.5;
/** The back edge of the counter, where bottles and jars stand. */
const BACK = 66;
/** Both blades are held at their necks: the lower edge of the sheet has to be reached well above the end of the screen. */
const HELD = [0, 0] as const;

/** On the empty plate: what every order begins with. */
const begins = picture('begins', { id: 'begins', shows: YOGURT, at: [0, -120], scale: 1.15, opacity: 170 });

const plate = node('roleNode', { id: 'roleNode', at: [0, -120], size: sheet }, [
  picture('酸奶_1', { shows: 'yogurt', hidden: true }),
  layer('ticket1', 'sauce', sheet, { unit: SPREADS, wiped: false, edge: 'film' }),
  node(
    '配料',
    {},
    drinks.map((name) => picture(name, { shows: 'splash', color: flowing[name], hidden: true }, [picture('fizz')])),
  ),
  ticket('ticket2', { size: sheet, edge: 'film' }, [picture('mix')]),
]);

const strips = Array.from({ length: STRIPS }, (_, index) => {
  const rolls = part(level65PutItem1, { bowl: the(Bowl, '#bowl'), flat: the(Sprite, `#strip${index}`), cubes: `#cubes${index}` });
  return node('卷', { at: [across(index), 0], size: [strip, sheet[1]], hidden: true, with: [rolls] }, [
    picture('strip', { id: `strip${index}`, fill: 'down' }),
    picture('cubes', { id: `cubes${index}`, shows: 'curl', hidden: true }),
    picture('up', { shows: 'rollUp', at: [0, -66], hidden: true }),
  ]);
});

const work = node('work', { at: [0, -120] }, [
  picture('yogurtCubes1', { id: 'block', shows: 'mix', fill: 'left', hidden: true }),
  node('yogurtCubes', { id: 'yogurtCubes' }, strips),
]);
const blades = node(
  'shovelNode',
  { id: 'shovelNode', at: [0, -120] },
  Array.from({ length: STRIPS - 1 }, (_, index) => picture('立面铲子', { at: [across(index) + strip / 2 + 15, 440], hidden: true })),
);

const spoons = sauces.map((name, index) => {
  const at = [[-588, -428][index % 2]!, index < 2 ? -52 : -252] as const;
  const { sauce } = colours[index]!;
  return {
    tub: picture('tub', { at: [at[0], at[1] - 20], scale: 0.94 }, [
      picture('surface', { color: sauce, at: [0, 31] }),
      picture('fruit', { shows: `good${index + 1}`, at: [0, -16], scale: 0.84 }),
    ]),
    spoon: tool(
      name,
      { shows: 'spoon', at: [at[0] + 34, at[1] + 62], angle: -34, size: [100, 150], held: [0, 40], tip: [0, -56], tipSize: [44, 44] },
      [
        picture('dab', { color: sauce, at: [0, -52], hidden: true }),
        picture('sunk', { shows: 'surface', color: sauce, at: [4, -66], angle: 34, scale: 0.56 }),
        // Whoever takes the tub has the spoon in the hand.
        node('grip', { at: [18, -87], angle: 34, size: [130, 112], with: [part(Grip)] }),
      ],
    ),
  };
});

const bottles = [YOGURT, ...drinks].map((name, index) =>
  tool(name, { at: [-202 + index * 94, BACK + 84], size: [100, 170], held: [0, -20], tip: [0, 78], tipSize: [40, 30] }),
);

const jar = (name: string, x: number): NodeSpec => {
  const id = `scoop${numberOf(name)}` as const;
  return picture(name, { at: [x, BACK + 70], with: [part(Jar, { scoop: `#${id}` })] }, [
    picture('scoop', { id, shows: id, hidden: true }, [node('trigger', { size: [60, 40] })]),
  ]);
};

/** Four rolls behind, three before them. */
const rolls = [-69, -23, 23, 69, -46, 0, 46].map((x, index) =>
  picture('roll', { at: [x, index < 4 ? 30 : 10], scale: 0.82, hidden: true }),
);
const inBowl: readonly NodeSpec[] = [
  ...rolls,
  picture('巧克力豆', { at: [0, 50], scale: 0.9, hidden: true }),
  picture('彩虹豆', { at: [0, 50], scale: 0.9, hidden: true }),
  picture('喵家碗外', { at: [0, -62] }),
  picture('endNode', { shows: 'flag', at: [64, 86], hidden: true }),
];

const line = (y: number): NodeSpec =>
  node('line', { at: [0, y] }, [
    node('sign', { at: [-84, 0], with: [part(Sprite)] }),
    node('text', { at: [34, 0] }, [words('name', { hidden: true })]),
  ]);
/** The first one lies on top. */
const card = (name: string, at: readonly [number, number], angle: number): NodeSpec =>
  slip(name, { shows: 'paper', at, angle, scale: 0.8, near: [-290, 110] }, [node('物品名', {}, [76, -6, -90].map(line))]);
const orders = node('orderListNode', { id: 'orderListNode' }, [
  card('order3', [-342, 214], 9),
  card('order2', [-356, 210], 4),
  card('order1', [-374, 206], -2),
]);

/** All three orders, and somebody who has to know how they taste. */
const ending = node('endItemNode', { id: 'endItemNode', hidden: true, z: 9 }, [
  picture('dim', { shows: 'white', size: [2600, 1500], color: 0x5a2e4a, opacity: 120 }),
  picture('glow', { color: 0xffe9b8, at: [0, -20], scale: 7, opacity: 200 }),
  figure('eater', cat, { at: [0, -150], scale: 1.3, plays: 'happy' }),
  node(
    'listNode',
    {},
    [-300, 0, 300].map((x) => picture('served', { shows: 'bowlBack', at: [x, -170], hidden: true }, inBowl)),
  ),
]);

export const level65 = levelScene(
  65,
  levelMap65,
  {
    orderListNode: '#orderListNode',
    begins: '#begins',
    shovelNode: '#shovelNode',
    yogurtCubes: '#yogurtCubes',
    yogurtCubes1: the(Sprite, '#block'),
    stirrerNode: `#${STIRRER}`,
    scraperNode: `#${SCRAPER}`,
    bowl: the(Bowl, '#bowl'),
    endItemNode: '#endItemNode',
    catNode: '#cat',
  },
  'kitchen',
  [
    // Beside the blades, which come down from above.
    watchingCat({ id: 'cat', at: [310, BACK - 6], scale: 0.58 }),
    picture('counter', { at: [0, -305], size: [2600, 760] }),
    picture('machine', { at: [0, -158] }),
    begins,
    plate,
    work,
    ...spoons.map(({ tub }) => tub),
    node('showItemNode', {}, [
      ...spoons.map(({ spoon }) => spoon),
      ...bottles,
      jar('巧克力豆_9', 454),
      jar('彩虹豆_10', 566),
      tool(STIRRER, { at: [408, -106], size: [90, 220], held: HELD, tip: [0, 84], tipSize: [50, 40] }),
      tool(SCRAPER, { at: [408, -106], size: [110, 220], held: [0, -20], tip: [0, 98], tipSize: [90, 20], hidden: true }),
      picture('喵家碗_13', { id: 'bowl', shows: 'bowlBack', at: [534, -212], scale: 0.92, with: [part(Bowl)] }, inBowl),
    ]),
    orders,
    blades,
    ending,
  ],
);
