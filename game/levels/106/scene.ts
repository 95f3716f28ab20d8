import { node, part, picture, type NodeSpec, type Place } from '../../../engine';
import { vessels } from '../../../art/kitchen/sizes';
import { steaming, stove } from '../../gameform/kitchen/scene';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { levelScene } from '../../gameform/level/scene';
import { tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap106 } from './map';

const { at: inPot } = vessels.pot.inside;
const { at: inBowl } = vessels.bigBowl.inside;
const potAt = [20, -106] as const;

/** White would not be seen before this wall. */
const vapour = { tint: 0xf2e2d4, rate: 16 } as const;

/** Places at both sides of the stove: two shelves, and the counter. */
const shelf = (x: number, y: number): NodeSpec => picture('shelf', { at: [x, y] });

const contents = (names: Readonly<Record<string, string>>, shown: readonly string[] = []): NodeSpec[] =>
  Object.entries(names).map(([name, shows]) => picture(name, { shows, at: inPot, hidden: !shown.includes(name) }));

const pot = (things: readonly NodeSpec[]): NodeSpec =>
  node('锅', { at: potAt, size: vessels.pot.size }, [
    picture('pot'),
    ...things,
    picture('paopao', { shows: 'bubbles', at: inPot, hidden: true }),
  ]);

/** A dish with something on it, that is emptied into the pot. */
const dish = (name: string, shows: string, at: Place, scale = 0.92): NodeSpec =>
  tool(name, { shows: 'dish', at, size: vessels.saucer.size, scale: 0.94, light: 1.5, tip: [-84, 16] }, [
    picture('load', { shows, at: [0, 18], scale }),
  ]);
const bowl = (name: string, shows: string, at: Place, more: readonly NodeSpec[] = []): NodeSpec =>
  tool(name, { shows: 'bowl', at, size: vessels.bowl.size, scale: 0.86, light: 2.3, tip: [-92, 34] }, [
    ...more,
    picture('load', { shows, at: vessels.bowl.inside.at, hidden: more.length > 0 }),
  ]);

/** What is cooked in the soup, and still lies in it when that is served. */
const cooked = [
  { name: '腐竹盘', shows: 'beancurd', lies: [-104, 6] },
  { name: '花生米盘', shows: 'peanuts', lies: [100, 4] },
  { name: '豆角盘', shows: 'beans', lies: [-40, -30] },
  { name: '酸笋盘', shows: 'bamboo', lies: [62, -28] },
  { name: '白菜盘', shows: 'cabbage', lies: [0, 26] },
] as const;

const toppings = [
  { name: '螺丝盘', shows: 'snails', at: [-470, 120], lies: [-92, 18] },
  { name: '肥肠盘', shows: 'intestine', at: [-470, -40], lies: [92, 18] },
  { name: '炸蛋盘', shows: 'friedEgg', at: [-330, -250], lies: [0, -26] },
  { name: '猪蹄盘', shows: 'trotter', at: [480, 120], lies: [-84, -18] },
  { name: '鸡爪盘', shows: 'claw', at: [480, -40], lies: [86, -20] },
  { name: '臭豆腐盘', shows: 'tofu', at: [420, -250], lies: [0, 32] },
] as const;
const topping = ({ name, shows, at }: (typeof toppings)[number]): NodeSpec =>
  picture(name, { shows: 'dish', at, with: [part(levelPutItem, { anywhereOn: '#bowl', swaps: true, goesHome: true })] }, [
    picture('food', { shows, at: [0, 20], scale: 0.92 }),
  ]);

/** A bowl of snail noodles, from the egg to the last topping. */
export const level106 = levelScene(106, levelMap106, { served: '#bowl', noodle: '#noodle', roleNode: '#layer1' }, 'kitchen', [
  node('layer1', { id: 'layer1' }, [
    node('shelves', {}, [shelf(-450, 34), shelf(470, 34)]),
    stove([20, -282]),
    pot(contents({ 油: 'oil', 蛋: 'rawEgg', 炸蛋: 'friedEgg' })),
    picture('盘子', { shows: 'plate', at: [470, -262], hidden: true }, [
      picture('蛋', { shows: 'friedEgg', at: [0, 22], scale: 0.86, hidden: true }),
    ]),
    node('tools', {}, [
      bowl('蛋液碗', 'eggInBowl', [-440, 104], [picture('yolks', { at: vessels.bowl.inside.at })]),
      tool('打蛋', { at: [-330, -236], size: [152, 152], held: [4, 4], tip: [-42, -42], tipSize: [50, 50] }),
      tool('油瓶', { at: [410, 128], size: [77, 176], tip: [0, 84] }),
      tool('滤网', { at: [548, 128], size: [181, 181], held: [44, 50], tip: [-42, -38], tipSize: [70, 60] }),
    ]),
  ]),
  node('layer2', { hidden: true }, [
    node('shelves', {}, [shelf(-450, 34), shelf(470, 34), shelf(470, -120)]),
    stove([20, -282]),
    pot([
      ...contents({ 水: 'clear', 白汤: 'whiteBroth', 汤碗: 'soup' }, ['水']),
      ...contents({ 米粉盘: 'dryNoodles', 米粉1: 'cookedNoodles' }),
      // Each has its own corner, but any part of the soup will do to pour it in. On the shelf beside the pot it isn't there yet.
      ...cooked.map(({ name, shows, lies }) =>
        node(name, { at: inPot, size: [300, 140], hidden: true }, [picture(shows, { at: lies, scale: 0.66 })]),
      ),
      steaming([0, 130], { hidden: true }, vapour),
    ]),
    node('tools', {}, [
      dish('米粉盘', 'dryNoodles', [-450, 92], 0.66),
      bowl('汤碗', 'soupInBowl', [-400, -230]),
      dish('腐竹盘', 'beancurd', [362, 90]),
      dish('花生米盘', 'peanuts', [560, 90]),
      dish('豆角盘', 'beans', [362, -64]),
      dish('酸笋盘', 'bamboo', [560, -64]),
      dish('白菜盘', 'cabbage', [520, -262]),
    ]),
  ]),
  node('layer3', { hidden: true }, [
    node('shelves', {}, [shelf(-470, 62), shelf(-470, -98), shelf(480, 62), shelf(480, -98)]),
    node('锅', { id: 'bowl', at: [20, -170], size: vessels.bigBowl.size }, [
      picture('bigBowl'),
      picture('fullBowl', { at: inBowl }),
      picture('cookedNoodles', { at: inBowl, scale: 1.1 }),
      ...cooked.map(({ shows, lies: [x, y] }) => picture(shows, { at: [inBowl[0] + x, inBowl[1] + y], scale: 0.66 })),
      ...toppings.map(({ name, shows, lies: [x, y] }) =>
        picture(name, { shows, at: [inBowl[0] + x, inBowl[1] + y], scale: 0.86, hidden: true }),
      ),
      steaming([0, 150], {}, vapour),
    ]),
    node('tools', {}, toppings.map(topping)),
  ]),
  picture('noodle', { id: 'noodle', at: [20, 116], anchor: [0.5, 1], hidden: true }),
  watchingCat({ at: [-590, -280], scale: 0.5 }),
]);
