import { onThing, type Course, type Step } from '../../gameform/course/step';
import type { levelMap83 } from './map';

const HUNG = ['valance', 'curtainLeft', 'curtainRight', 'flower', 'screen', 'sashLeft', 'sashRight'];
/** They lie there for each wash: which of them the thing needs is for the player to know. */
const all = ['吹风机_1', '清洁液_2', '海绵擦_3', '高压水枪_4', '刷子_5', '洗衣液_6'];

/** Frames and panes: sprayed, rubbed and rinsed. */
const washed = (thing: string, harmless: readonly string[] = []): Step<levelMap83>[] =>
  onThing<levelMap83>(
    thing,
    [
      { tool: '清洁液_2', paints: 'ticket8', cells: 70, harmless },
      { tool: '海绵擦_3', wipes: 'ticket8', cells: 65, foam: 0 },
      { tool: '高压水枪_4', wipes: 'ticket1', cells: 75 },
    ],
    all,
  );

/** A window is taken apart, washed in the garden, and put together again. */
export const course: Course<levelMap83> = [
  { off: HUNG, lays: [] },
  ...washed('纱窗part'),
  ...onThing<levelMap83>(
    '窗帘part',
    [
      { tool: '洗衣液_6', paints: 'ticket2', cells: 68 },
      { tool: '刷子_5', paints: 'ticket3', cells: 68, along: 'ticket2', covers: 'ticket2' },
      { tool: '高压水枪_4', paints: 'ticket4', cells: 75, along: ['ticket3', 'ticket1'] },
      { tool: '吹风机_1', wipes: 'ticket4', cells: 75 },
    ],
    all,
  ),
  // The dryer may still be in the hand.
  ...washed('窗户part', ['吹风机_1']),
  { on: 'room', tool: '抹布_7', wipes: 'ticket1', left: 25, lays: ['抹布_7'] },
  { things: 'washed', onto: 'places', lays: [], before: (map) => map.makeRoom() },
];
