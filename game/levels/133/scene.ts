import { label, node, part, picture, the, type NodeSpec, type Place } from '../../../engine';
import { pillButton, words } from '../../core/windows/parts';
import { Customers, customers } from '../../gameform/kitchen/customers';
import { levelScene } from '../../gameform/level/scene';
import { layer, tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { eggs } from './course';
import { levelMap133 } from './map';
import { OrderSlip } from './order-slip';
import { dishes } from './recipes';
import { griddle, half } from './sizes';
import { Toppings } from './toppings';

const sheet = [half[0] * 2 + 16, half[1] * 2 + 16] as const;
const onGriddle = (name: string, shows: string): NodeSpec => layer(name, shows, sheet, { unit: 1.6, wiped: false });
const guest = [-476, 118] as const;

/** Where eggs fall, one beside the other. The spreader lies in the middle, and would hide the first one. */
const eggAt = (index: number): Place => {
  const [way, turn] = [Math.sqrt((index + 1.4) / 13), index * 2.4 + Math.PI / 2];
  return [Math.cos(turn) * half[0] * way * 0.82, Math.sin(turn) * half[1] * way * 0.82];
};

/** All that stands on the counter, seen from the middle of the screen. */
const utensils = node('tools', { at: [-griddle[0], -griddle[1]] }, [
  tool('油擦子', { shows: 'oilBrush', at: [-122, -116], size: [120, 130], held: [0, 40], tip: [0, -50], tipSize: [90, 50] }),
  tool('面糊勺', {
    shows: 'ladle',
    at: [-262, -64],
    size: [200, 200],
    scale: 0.72,
    held: [50, 56],
    tip: [-52, -52],
    tipSize: [70, 60],
  }),
  tool('竹蜻蜓', { shows: 'spreader', at: griddle, size: [240, 60], tip: [96, 0], tipSize: [40, 40], light: 0, hidden: true }),
  tool('鸡蛋', { shows: 'eggBasket', at: [414, -270], size: [150, 116], tip: [0, 0] }, [
    picture('egg', { shows: 'eggAlone', at: [4, 26] }),
  ]),
  tool('酱勺', { shows: 'spoon', at: [-236, -240], size: [170, 170], scale: 0.8, held: [44, 48], tip: [-50, -50], tipSize: [70, 60] }),
  tool('芝麻勺', { shows: 'sesameShaker', at: [-124, -288], size: [88, 124], held: [0, -20], tip: [0, 54], tipSize: [70, 50] }),
  tool('包装纸', { shows: 'papers', hidden: true, at: [414, -264], size: [140, 120], tip: [0, 0], tipSize: [100, 80] }),
  tool('煎饼', {
    id: 'wrapped',
    shows: 'wrapped',
    at: [griddle[0], griddle[1] + 20],
    size: [150, 212],
    tip: [0, 30],
    tipSize: [80, 80],
    hidden: true,
  }),
]);

const pan = node('roleNode', { id: 'roleNode', at: griddle, size: sheet }, [
  picture('griddle', { at: [0, -8] }),
  onGriddle('油ticket', 'oil'),
  picture('面糊', { shows: 'puddle', hidden: true }),
  picture('面饼', { shows: 'batter', hidden: true }),
  ...eggs.map((name, index) => node(name, { size: sheet }, [picture('egg', { at: eggAt(index), hidden: true })])),
  picture('蛋饼', { shows: 'eggSheet', hidden: true }),
  onGriddle('酱勺ticket', 'sauce'),
  onGriddle('芝麻勺ticket', 'sesame'),
  node('配料', { id: 'pieces' }),
  node('圈', { size: [half[0] * 2.3, half[1] * 2.3] }),
  picture('flap', { id: 'flap', anchor: [0.5, 0], hidden: true }),
  picture('折饼', { shows: 'folded', at: [0, 30], hidden: true }),
  node('taps', { id: 'taps', size: sheet, hidden: true }),
  utensils,
]);

/** A pile of it. */
const piled = [
  [-20, 14],
  [18, 16],
  [-1, -4],
] as const;
const dish = (name: string, index: number): NodeSpec =>
  picture(
    name,
    { shows: 'dish', at: [(index % 4) * 118 - 177, Math.floor(index / 4) * 108 - 54] },
    piled.map((at) => picture('some', { shows: name, at, scale: 0.64 })),
  );

const line = (name: string): NodeSpec =>
  node(name, { size: [60, 80], hidden: true }, [
    picture('icon', { shows: name === 'egg' ? 'eggAlone' : name, scale: 0.66 }),
    picture('tick', { at: [4, -26], hidden: true }),
    label('times', { at: [16, -24], fontSize: 28, color: 0xd9304a, text: '' }),
  ]);

const [people, said] = customers(
  [
    { of: 'boy', voice: 'middleVoice' },
    { of: 'granny', voice: 'highVoice' },
    { of: 'clerk', voice: 'highVoice' },
  ],
  { at: guest, scale: 0.46, mouth: [66, -44], stays: true },
);

/** A stall on the corner: three customers, and each of them wants something else. */
export const level133 = levelScene(
  133,
  levelMap133,
  {
    customers: the(Customers, '#customers'),
    slip: the(OrderSlip, '#slip'),
    toppings: the(Toppings, '#dishes'),
    doneButton: '#done',
    saucePot: '#saucePot',
    flap: '#flap',
    wrapped: '#wrapped',
    meal: '#meal',
    treat: '#treat',
  },
  'street',
  [
    people,
    // Whoever lays it on the counter before them has served them as well.
    node('customer', { at: [guest[0] + 50, guest[1] - 90], size: [400, 420] }),
    picture('counter', { at: [0, -302], size: [2200, 580] }),
    picture('meal', { id: 'meal', shows: 'wrapped', at: [guest[0], guest[1] - 104], scale: 0.8, hidden: true }),
    picture('pinned', { id: 'slip', at: [530, 98], with: [part(OrderSlip)] }, ['egg', ...dishes].map(line)),
    picture('ladlePot', { at: [-306, -100] }),
    picture('saucePot', { id: 'saucePot', at: [-274, -282] }),
    pan,
    picture('rack', { at: [150, 124] }),
    node('dishes', { id: 'dishes', at: [150, 130], with: [part(Toppings, { ring: '#chosen', pancake: '#taps', pieces: '#pieces' })] }, [
      ...dishes.map(dish),
      picture('chosen', { id: 'chosen', hidden: true }),
    ]),
    watchingCat({ at: [588, -316], scale: 0.42 }),
    node('showItemNode'),
    pillButton('完成', 'coral', { id: 'done', at: [510, -122], size: [220, 96], hidden: true }, [words('ready', { at: [0, 4] })]),
    picture('treat', { id: 'treat', shows: 'wrapped', at: griddle, hidden: true }),
    node('dropItemNode', {}),
    said,
  ],
);
