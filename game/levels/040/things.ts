import { node, part, picture, frame, type NodeSpec } from '../../../engine';
import { UIToggle } from '../../core/widgets/ui-toggle';
import { within } from '../../gameform/items/fits';
import type { LooseThing, Thing } from '../../gameform/storage/things';
import { level40Case, level40SmallItem } from './containers';
import { level40PutItem6 } from './pouch';

const fits = within(50);

const inCase = (rules: Partial<Thing>, things: readonly Thing[]): readonly Thing[] =>
  things.map((thing) => ({ ...thing, ...rules, item: level40SmallItem }));

/** They go into the pouch of the vanity case, wherever they are let go over it. */
const makeUp = inCase({ anywhereOn: '#pouch', behind: ['#pouch'] }, [
  { shows: 'lipstick', name: '化妆品1', place: [-122, -2], lies: [240, -238], leans: 24 },
  { shows: 'polish', name: '化妆品2', place: [-50, -2], lies: [330, -328], leans: -18 },
  { shows: 'lotion', name: '化妆品3', place: [-86, -78], lies: [420, -240], leans: 14 },
]);

const brushes = inCase({ anywhereOn: '#compartment' }, [
  { shows: 'brush', name: '笔7', place: [50, -2], lies: [242, -326], leans: -70 },
  { shows: 'comb', name: '笔8', place: [122, -2], lies: [332, -236], leans: 40 },
  { shows: 'mascara', name: '笔9', place: [86, -78], lies: [422, -330], leans: -30 },
]);

/** Four cards, and a pocket for each. */
const cards = inCase({ fits }, [
  { shows: 'card1', name: '卡1', place: [-62, 34], lies: [540, -206], leans: 12 },
  { shows: 'card2', name: '卡2', place: [62, 34], lies: [602, -276], leans: -20 },
  { shows: 'card3', name: '卡3', place: [-62, -42], lies: [508, -284], leans: 30 },
  { shows: 'card4', name: '卡4', place: [62, -42], lies: [576, -344], leans: -8 },
]);

const inVanity: readonly NodeSpec[] = [
  node('范围_2', { id: 'compartment', at: [86, 30], size: [190, 330] }),
  picture('pouch', {
    id: 'pouch',
    shows: 'zipped',
    at: [-86, -36],
    with: [part(UIToggle, { Frams: [frame('zipped'), frame('unzipped')] }), part(level40PutItem6)],
  }),
];

/** They fill the left half of the suitcase. */
const clothes: readonly Thing[] = [
  { shows: 'shirt', place: [-285, 146], lies: [-590, -286], leans: -16 },
  { shows: 'jeans', place: [-125, 146], lies: [-466, -290], leans: 20 },
  { shows: 'swimsuit', place: [-285, 28], lies: [-340, -276], leans: -26 },
  { shows: 'shoes', place: [-125, 28], lies: [-214, -290], leans: 14 },
  { shows: 'headphones', place: [-285, -90], lies: [-88, -276], leans: -20 },
  { shows: 'camera', place: [-125, -90], lies: [40, -290], leans: 12 },
  { shows: 'hat', place: [306, 108], lies: [586, 184], leans: 18 },
  { shows: 'teddy', place: [80, -82], lies: [-474, 172], leans: -14 },
  { shows: 'sunglasses', place: [314, -82], lies: [466, 110], leans: -24 },
];

export const luggage: readonly Thing[] = [
  ...clothes.map((thing, index) => ({ ...thing, name: `行李${index + 1}`, fits })),
  {
    shows: 'vanity',
    name: '行李17',
    place: [126, 104],
    lies: [-482, -70],
    item: level40Case,
    fits,
    parts: [...makeUp, ...brushes],
    children: inVanity,
  },
  {
    shows: 'wallet',
    name: '行李15',
    place: [198, -86],
    lies: [526, -44],
    item: level40Case,
    fits,
    parts: cards,
  },
];

/** No airport lets them through. */
const sign: readonly NodeSpec[] = [picture('forbidden', { at: [34, -30] })];
export const prohibited: readonly LooseThing[] = [
  { shows: 'knife', name: '违禁品1', lies: [-598, 186], leans: 10, children: sign },
  { shows: 'firecracker', name: '违禁品2', lies: [148, -284], leans: -10, children: sign },
  { shows: 'axe', name: '违禁品3', lies: [466, 214], leans: 8, children: sign },
];
