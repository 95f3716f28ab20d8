import { part, picture } from '../../../engine';
import type { LooseThing } from '../../gameform/storage/things';
import { CartonItem, FishItem, levelPutItem24, LunchBoxItem } from './items';
import { Contents } from './contents';

const recyclable: readonly LooseThing[] = [
  { shows: 'shirt', lies: [166, -78], leans: 14 },
  { shows: 'cable', lies: [54, -66], leans: -10 },
  { shows: 'wineBottle', lies: [276, -76], leans: 62 },
  { shows: 'waterBottle', lies: [-50, -80], leans: -56 },
  { shows: 'can', lies: [-152, -64], leans: 76 },
  { shows: 'book', name: 'book', lies: [-196, -182], leans: 24 },
  { shows: 'newspaper', name: 'newspaper', lies: [-196, -306], leans: -14 },
  { shows: 'shoebox', lies: [84, -316], leans: 8 },
  {
    shows: 'carton',
    name: 'carton',
    item: CartonItem,
    lies: [-58, -236],
    with: [part(Contents, { things: ['#shoebox', '#stub', '#book', '#newspaper', '#leaves', '#rubbishBag'] })],
    children: [
      ...['book', 'newspaper', 'rubbishBag'].map((name) => picture(name, { shows: `${name}Inside`, at: [0, 46], z: -1 })),
      picture('flaps', { at: [0, 28] }),
    ],
  },
];

const hazardous: readonly LooseThing[] = [
  { shows: 'battery', lies: [-492, -318], leans: 66 },
  { shows: 'pill', lies: [-492, -204], leans: 0 },
];

const kitchen: readonly LooseThing[] = [
  { shows: 'burger', lies: [354, -188], leans: -12 },
  { shows: 'riceLeft', name: 'riceLeft', lies: [322, -328], leans: 0 },
  { shows: 'riceRight', name: 'riceRight', lies: [518, -330], leans: 0 },
  { shows: 'leaves', lies: [62, -176], leans: 10 },
  { shows: 'mapleLeaf', lies: [532, -184], leans: -30 },
  { shows: 'eggshell', lies: [-590, -196], leans: 8 },
  { shows: 'bone', lies: [-590, -308], leans: 0 },
  { shows: 'bananaPeel', lies: [-392, -192], leans: -8 },
  { shows: 'orangePeel', lies: [446, -196], leans: 16 },
  { shows: 'melonRind', lies: [388, -84], leans: -10 },
];

const other: readonly LooseThing[] = [
  { shows: 'whiteBag', lies: [-286, -310], leans: 16 },
  { shows: 'pinkBag', lies: [608, -306], leans: -14 },
  { shows: 'rubbishBag', name: 'rubbishBag', lies: [172, -226], leans: 6 },
  { shows: 'swab', lies: [-392, -306], leans: 30 },
  { shows: 'shards', lies: [618, -196], leans: 0 },
  { shows: 'tissue', lies: [494, -76], leans: 0 },
  { shows: 'stub', lies: [-58, -336], leans: 0 },
  { shows: 'crayon', lies: [604, -88], leans: -20 },
  { shows: 'whiteBall', lies: [-294, -196], leans: 0 },
  { shows: 'blueBall', lies: [238, -320], leans: 40 },
  {
    shows: 'lunchBox',
    name: 'lunchBox',
    item: LunchBoxItem,
    lies: [420, -300],
    leans: -4,
    with: [part(Contents, { things: ['#riceLeft', '#riceRight'] })],
    children: [picture('riceLeft', { shows: 'fan', at: [-24, 22] }), picture('riceRight', { shows: 'fan', at: [24, 22], scale: [-1, 1] })],
  },
];

const into = (bin: `#${string}`, things: readonly LooseThing[]): LooseThing[] =>
  things.map((thing) => ({ item: levelPutItem24, bin, ...thing }));

/** Sorted as they should be. The fish is for nobody's bin. */
export const things: readonly LooseThing[] = [
  ...into('#可回收物', recyclable),
  ...into('#有害垃圾', hazardous),
  ...into('#厨余垃圾', kitchen),
  ...into('#其他垃圾', other),
  { shows: 'fish', name: 'fish', item: FishItem, lies: [248, -178], leans: 12 },
];
