import { frame, node } from '../../../engine';
import { centreIn } from '../../gameform/items/fits';
import type { LooseThing, Thing } from '../../gameform/storage/things';
import { level27TicketItem } from './towel';

/** Upper sides of what things stand on. */
const mattress = -20;
const nightstand = 4;
const dresser = 36;
const shelf = 188;

/** Things lie about on the floor only: from anywhere else they go back to where they were. */
const usual = { fits: centreIn(), goesHome: true, rests: ['#floorArea'] } as const;

/** What is let go over the bin falls in here. */
const binMouth = node('target', { at: [0, 46], size: [150, 190] });

const furnishings: readonly Thing[] = [
  { shows: 'lamp', place: [22, nightstand + 62], lies: [-592, -222], leans: 74 },
  { shows: 'clock', place: [96, nightstand + 33], lies: [-514, -316], leans: -24 },
  // Sheet first, blanket after: whoever was too quick has to take it off again.
  {
    shows: 'sheet',
    name: 'bind3',
    fitted: frame('sheetSpread'),
    place: [-275, mattress - 36],
    lies: [66, -218],
    leans: 6,
    before: ['#blanket'],
  },
  { shows: 'blanket', fitted: frame('blanketSpread'), place: [-205, mattress - 69], lies: [-352, -300], leans: -8 },
  { shows: 'pillow', place: [-462, mattress + 36], lies: [296, -224], leans: 18 },
  { shows: 'teddy', place: [-352, mattress + 46], lies: [-64, -312], leans: -38 },
  { shows: 'books', place: [236, dresser + 46], lies: [-462, -218], leans: 26 },
  { shows: 'photo', place: [352, dresser + 50], lies: [186, -306], leans: -32 },
  { shows: 'slippers', place: [-170, -196], lies: [430, -316], leans: 24 },
  { shows: 'can', place: [562, -118], lies: [566, -292], leans: 82, children: [binMouth] },
  { shows: 'curtains', name: 'bind15', fitted: frame('curtainsDrawn'), place: [-318, 176], lies: [-206, -318], leans: 10, after: ['#rod'] },
  { shows: 'rod', name: '16', place: [-318, 302], lies: [-330, -356], leans: 2, fixed: true },
  { shows: 'plant', name: 'bind17', place: [272, shelf + 50], lies: [62, -318], leans: -66, after: ['#board'] },
  { shows: 'board', name: '18', place: [332, shelf - 19], lies: [300, -352], leans: -3, fixed: true },
  { shows: 'towel', name: 'ticket19', item: level27TicketItem, place: [560, 62], lies: [436, -216], leans: -14 },
];

export const things = furnishings.map((thing): Thing => ({ ...usual, ...thing }));

/** The bin has to stand in its place before it takes anything. */
const inBin = { ...usual, bin: '#target', after: ['#can'] } as const;

export const rubbish: readonly LooseThing[] = [
  { shows: 'paperBall', lies: [-410, -240], leans: 20, ...inBin },
  { shows: 'sketch', lies: [178, -232], leans: -30, ...inBin },
  { shows: 'carton', lies: [-600, -322], leans: 64, ...inBin },
  { shows: 'wrapper', lies: [-40, -232], leans: -18, ...inBin },
];
