import type { Place } from '../../../engine';
import type { Thing } from '../../gameform/storage/things';

interface Food {
  name: string;
  shows: string;
  /** Its place, seen from the middle of its plate. */
  on: Place;
  /** Where it lies about, and how. */
  lies: Place;
  leans: number;
}

export interface Plate {
  shows: string;
  at: Place;
  /** Only what is stretched. */
  size?: Place;
  takes: readonly Food[];
  /** Appears when the plate is full: picture, place on the plate, angle. */
  garnish: readonly (readonly [shows: string, x: number, y: number, angle: number])[];
}

/** Plates on both sides of the grill; the skewers lie on it, ready to be done. All the food waits in front. */
export const plates: readonly Plate[] = [
  {
    shows: 'plateCoral',
    at: [268, 203],
    garnish: [['lemonWedge', 40, -42, -20]],
    takes: [{ name: '皮皮虾', shows: 'lobster', on: [0, 0], lies: [585, -305], leans: 29 }],
  },
  {
    shows: 'plateTeal',
    at: [424, 203],
    garnish: [['sprig', -44, 38, 0]],
    takes: [{ name: '雪花牛排', shows: 'steak', on: [0, 0], lies: [-76, -304], leans: 31 }],
  },
  {
    shows: 'dishYellow',
    at: [-540, 203],
    garnish: [['sprig', 2, 44, 0]],
    takes: [
      { name: '黄瓜片', shows: 'cucumberSlices', on: [-50, 0], lies: [-593, -313], leans: -32 },
      { name: '大块肉', shows: 'meatOnBone', on: [46, 0], lies: [212, -310], leans: 30 },
    ],
  },
  {
    shows: 'dishTeal',
    at: [-312, 203],
    garnish: [['flower', 6, -44, 0]],
    takes: [
      { name: '柠檬鱼片', shows: 'lemonFish', on: [-44, 0], lies: [185, -176], leans: -26 },
      { name: '柠檬', shows: 'lemon', on: [52, 0], lies: [-12, -222], leans: -34 },
    ],
  },
  {
    shows: 'dishTeal',
    at: [312, 79],
    garnish: [['lemonWedge', 0, -44, 0]],
    takes: [
      { name: '三文鱼', shows: 'salmon', on: [-48, 0], lies: [-538, -247], leans: -9 },
      { name: '三文鱼菜', shows: 'lettuce', on: [48, 0], lies: [-82, -171], leans: 21 },
    ],
  },
  {
    shows: 'plateCoral',
    at: [268, -45],
    garnish: [['sprig', 42, 36, 0]],
    takes: [{ name: '羊肉卷', shows: 'lambRolls', on: [0, 0], lies: [314, -307], leans: -18 }],
  },
  {
    shows: 'plateTeal',
    at: [424, -45],
    garnish: [['flower', -44, 36, 0]],
    takes: [{ name: '牛肉卷', shows: 'beefRolls', on: [0, 0], lies: [-442, -241], leans: -24 }],
  },
  {
    shows: 'plateTeal',
    at: [580, -45],
    garnish: [['lemonWedge', -40, -40, 20]],
    takes: [{ name: '香菜5', shows: 'coriander', on: [0, 0], lies: [585, -179], leans: -6 }],
  },
  {
    shows: 'plateCoral',
    at: [580, 203],
    garnish: [['sprig', 42, -38, 90]],
    takes: [{ name: '五花肉', shows: 'porkBelly', on: [0, 0], lies: [-253, -307], leans: -19 }],
  },
  {
    shows: 'fruitBoard',
    at: [-424, 16],
    garnish: [
      ['flower', -196, -50, 0],
      ['sprig', 196, -48, 0],
    ],
    takes: [
      { name: '紫包菜', shows: 'redCabbage', on: [-172, 50], lies: [-176, -169], leans: 11 },
      { name: '黄瓜', shows: 'cucumber', on: [-86, 50], lies: [494, -318], leans: 11 },
      { name: '猕猴桃', shows: 'kiwi', on: [0, 50], lies: [118, -321], leans: -10 },
      { name: '火龙果', shows: 'dragonFruit', on: [86, 50], lies: [21, -316], leans: 10 },
      { name: '芒果', shows: 'mango', on: [172, 50], lies: [68, -255], leans: -6 },
      { name: '西红柿2', shows: 'tomato', on: [-130, -46], lies: [407, -320], leans: -12 },
      { name: '西红柿1', shows: 'cherryTomatoes', on: [-43, -46], lies: [266, -219], leans: -11 },
      { name: '苹果', shows: 'apple', on: [43, -46], lies: [-268, -166], leans: -15 },
      { name: '橙子', shows: 'orangeHalf', on: [130, -46], lies: [-165, -261], leans: 12 },
    ],
  },
  {
    shows: 'rack',
    size: [112, 208],
    at: [-121, 146],
    garnish: [['sprig', 0, -82, 0]],
    takes: [
      { name: '烤串1', shows: 'skewerBeef', on: [-26, 0], lies: [488, -204], leans: 36 },
      { name: '烤串2', shows: 'skewerCorn', on: [26, 0], lies: [-408, -325], leans: -83 },
    ],
  },
  {
    shows: 'dishYellow',
    at: [540, 79],
    garnish: [['lemonWedge', 0, -44, 0]],
    takes: [
      { name: '生蚝', shows: 'oyster', on: [-48, 0], lies: [-593, -171], leans: -11 },
      { name: '扇贝', shows: 'scallop', on: [48, 0], lies: [-364, -171], leans: -34 },
    ],
  },
  {
    shows: 'rack',
    size: [160, 208],
    at: [15, 146],
    garnish: [
      ['sprig', -26, -82, 0],
      ['sprig', 26, -82, 0],
    ],
    takes: [
      { name: '烤串3', shows: 'skewerMushroom', on: [-52, 0], lies: [345, -204], leans: 36 },
      { name: '烤串4', shows: 'skewerSausage', on: [0, 0], lies: [-298, -244], leans: -75 },
      { name: '烤串5', shows: 'skewerBall', on: [52, 0], lies: [420, -205], leans: -145 },
    ],
  },
  {
    shows: 'rack',
    size: [76, 208],
    at: [136, 146],
    garnish: [['lemonWedge', 24, -84, -70]],
    takes: [{ name: '虾串', shows: 'skewerShrimp', on: [0, 0], lies: [112, -204], leans: -144 }],
  },
];

/** Every piece is named after its food and the number of its plate, and finds its place anywhere on that. */
export const things: readonly Thing[] = plates.flatMap(({ at, takes }, index) =>
  takes.map(({ name, shows, on, lies, leans }) => ({
    name: `${name}_${index + 1}`,
    shows,
    place: [at[0] + on[0], at[1] + on[1]] as const,
    lies,
    leans,
    anywhereOn: `#plate${index + 1}`,
  })),
);
