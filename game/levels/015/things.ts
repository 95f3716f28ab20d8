import { node, part, picture, type NodeSpec } from '../../../engine';
import { centreIn } from '../../gameform/items/fits';
import { Pourer } from '../../gameform/items/pourer';
import { steaming } from '../../gameform/kitchen/scene';
import type { LooseThing, Thing } from '../../gameform/storage/things';
import { FlowerItem, PotItem } from './items';

/** On which things stand: at the back of the table, and at its front. */
const back = 4;
const front = -64;

const usual = { fits: centreIn() } as const;

const steam = steaming([0, 0], {}, { rate: 5, speed: [26, 44], area: [26, 4], size: [0.22, 0.36] });
const tea = picture('tea', { at: [-5, 19], hidden: true }, [steam]);
/** Where a flower belongs: it is pressed into the icing. */
const hollow: NodeSpec = node('cake_g', { at: [0, -16] }, [picture('blossom-slot')]);

/** In the order in which they stand before each other, the hindmost first. Either cake may stand in either place. */
const table: readonly Thing[] = [
  { shows: 'stand', place: [-384, back + 42], lies: [-548, -312], leans: -8, under: ['#macarons'] },
  { shows: 'macarons', place: [-384, back + 124], lies: [24, -302], leans: 10 },
  { shows: 'roseCake', name: 'cake', place: [-196, back + 62], lies: [-376, -300], leans: -10, children: [hollow] },
  {
    shows: 'pot',
    name: 'pot',
    item: PotItem,
    place: [10, back + 78],
    lies: [548, -250],
    leans: 16,
    with: [part(Pourer, { spout: { x: -90, y: 30 } })],
  },
  { shows: 'cocoaCake', name: 'cake', place: [212, back + 62], lies: [-16, -196], leans: 8, children: [hollow] },
  { shows: 'sugar', place: [350, back + 48], lies: [398, -322], leans: -20 },
  { shows: 'jug', place: [446, back + 54], lies: [-232, -206], leans: 24 },
  { shows: 'plate', place: [-286, front + 24], lies: [250, -196], leans: -6, under: ['#mochi'] },
  { shows: 'mochi', place: [-286, front + 62], lies: [-206, -326], leans: -6 },
  { shows: 'cup', name: 'cup', place: [-92, front + 42], lies: [-372, -196], leans: -22, fixed: true, children: [tea] },
  { shows: 'cup', name: 'cup', place: [112, front + 42], lies: [188, -310], leans: 26, fixed: true, children: [tea] },
  { shows: 'cupcake', place: [250, front + 44], lies: [114, -206], leans: 18 },
  { shows: 'doughnut', place: [352, front + 42], lies: [-486, -214], leans: 0 },
  { shows: 'croissant', place: [462, front + 42], lies: [300, -320], leans: -30 },
];

export const things = table.map((thing): Thing => ({ ...usual, ...thing }));

/** They are laid on the cakes, wherever those are. */
export const flowers: readonly LooseThing[] = [
  { shows: 'blossom', name: 'flower', item: FlowerItem, lies: [388, -216], leans: 12 },
  { shows: 'blossom', name: 'flower', item: FlowerItem, lies: [-94, -278], leans: -20 },
];
