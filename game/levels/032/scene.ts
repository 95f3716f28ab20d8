import { figure, forever, Label, label, node, part, picture, the, to, type NodeSpec } from '../../../engine';
import { catWith } from '../../../art/puppets';
import { Lively } from '../../core/widgets/lively';
import { levelScene } from '../../gameform/level/scene';
import { tool } from '../../gameform/tools/scene';
import { watchingCat } from '../../gameform/tools/watching-cat';
import { levelMap32 } from './map';
import { goodsRecipe, money, names } from './recipe';

const ink = 0x7a4a2a;
const size = [104, 150] as const;
/** From the middle of a package to where it is open. */
const mouth = 68;

/** Two by two on either side of the scales. */
const shelf = (index: number): [number, number] => [
  [-596, -478, 478, 596][Math.floor(index / 4) * 2 + (index % 2)]!,
  index % 4 < 2 ? -66 : -250,
];

const ingredients = names.map((name, index) =>
  name === '炼乳'
    ? tool(name, { at: shelf(index), size, tip: [0, -mouth + 14] }, [picture('盖子', { at: [0, -mouth + 6] })])
    : tool(name, { at: shelf(index), size, tip: [0, mouth] }),
);

/** Which package, and how much of it. */
const card = picture('配料表', { id: 'card', at: [418, 142] }, [
  ...names.flatMap((name, index): NodeSpec[] => {
    const [x, y] = [-166 + (index % 4) * 104, index < 4 ? 44 : -46];
    return [
      node(`row-${name}`, { at: [x, y] }, [
        picture('now', { at: [10, 0], hidden: true }),
        picture('package', { shows: name, at: [-12, 0], scale: 0.48 }),
        label('amount', { text: String(goodsRecipe[name]!.totalNum), at: [38, -4], fontSize: 28, bold: true, color: ink }),
        picture('tick', { at: [10, 2], hidden: true }),
      ]),
    ];
  }),
]);

const scales = node('goodsNode', { id: 'goodsNode' }, [
  picture('scales', { at: [0, -268] }),
  label('labNum', { id: 'labNum', text: '0', at: [0, -284], fontSize: 44, bold: true, color: 0x2b7f88 }),
  picture('bowlBack', { at: [0, -130] }),
  node('托盘', { id: 'bowl', at: [0, -124], size: [240, 120] }, [
    picture('mix', { at: [0, -66], anchor: [0.5, 0], scale: 0.55, hidden: true }),
    picture('swirl', { at: [0, 16], hidden: true }),
  ]),
  picture('bowlFront', { at: [0, -130] }),
  node('tools', {}, [
    ...ingredients,
    tool('搅拌棍', { at: [300, -190], size: [76, 210], held: [0, 10], tip: [0, -70], tipSize: [60, 60] }),
  ]),
]);

const freezer = node('freezerNode', { at: [0, -150], hidden: true }, [
  picture('打开冰柜', { shows: 'freezerOpen' }),
  picture('关闭冰柜', { shows: 'freezerShut', hidden: true }),
  picture('rime', { hidden: true }),
  picture('表盘', { shows: 'dial', at: [0, 236] }, [
    picture('时针', { shows: 'hourHand', anchor: [0.5, 0.1] }),
    picture('分针', { shows: 'minuteHand', anchor: [0.5, 0.08] }),
  ]),
]);

const flickers = forever(to(0.07, { scale: 1.12 }), to(0.07, { scale: 0.94 }));

const plate = node('plateNode', { id: 'plateNode', at: [0, -190], hidden: true }, [
  picture('platter'),
  node('雪糕', { at: [-36, 8], size: [220, 130] }, [picture('iceBar', { angle: 72 }), picture('frost', { angle: 72 })]),
  picture('印章', { shows: 'seal', at: [142, -6], angle: -12, hidden: true }),
  node('tools', {}, [
    tool('喷火枪', { at: [338, -20], size: [130, 170], held: [16, -30], tip: [-104, 58] }, [
      picture('anim', { shows: 'flame', at: [-58, 58], anchor: [1, 0.5], hidden: true, with: [part(Lively, { does: flickers })] }),
    ]),
  ]),
]);

const ending = node('imgEnd', { id: 'imgEnd', hidden: true }, [
  picture('dim', { shows: 'white', size: [2600, 1500], color: 0x5a2e4a, opacity: 130 }),
  picture('rays', { scale: 2 }),
  figure('winner', catWith('iceBar'), { at: [0, -250], scale: 1.7, plays: 'hugs' }),
]);

/** A kitchen table with scales, and all that makes ice cream. */
export const level32 = levelScene(
  32,
  levelMap32,
  {
    card: '#card',
    roleNode: '#goodsNode',
    bowl: '#bowl',
    plateNode: '#plateNode',
    sealAnim: '#sealAnim',
    imgEnd: '#imgEnd',
    labCostCoin: the(Label, '#labCostCoin'),
    labNum: the(Label, '#labNum'),
  },
  'kitchen',
  [
    picture('table', { at: [0, -268], size: [2400, 560] }),
    card,
    picture('poster', { at: [-440, 146], angle: 3 }, [picture('iceBar', { at: [0, -4], angle: 16, scale: 0.6 })]),
    picture('costs', { at: [-2, 210] }, [
      label('labCostCoin', { id: 'labCostCoin', text: money(0), at: [22, 4], fontSize: 30, bold: true, color: ink }),
    ]),
    watchingCat({ at: [-300, -70], scale: 0.56 }),
    scales,
    freezer,
    plate,
    picture('sealAnim', { id: 'sealAnim', shows: 'paw', at: [142, 510], hidden: true }),
    ending,
  ],
);
