import { nearest } from '../../gameform/items/fits';
import { closeUp, oneByOne, onThing, type Course, type Step } from '../../gameform/course/step';
import { reveal } from '../../gameform/level/moves';
import type { levelMap99 } from './map';

/** What the tool will leave behind: there already, under what it wipes off. */
const leaves = (layer: string) => (map: levelMap99) => reveal(map.roleNode.need(layer), 0.3);

/** From near one or two strokes are enough: there are fourteen layers of them, and little time. */
const broad = 440;

/** One earbud: wiped from the side, and then what one hears through, from near. */
const earbud = (bud: string, near: string): Step<levelMap99>[] => [
  ...onThing<levelMap99>(bud, [{ tool: '酒精棉_1', wipes: 'ticket4' }], ['酒精棉_1']),
  ...closeUp<levelMap99>(
    'mesh',
    near,
    oneByOne<levelMap99>(
      { tool: '牙线_3', wipes: 'ticket5', left: 20, brush: 300 },
      { tool: '清洁液_4', paints: 'ticket7', shown: 90, brush: broad },
      { tool: '毛巾_5', wipes: 'ticket7', along: 'ticket6', cells: 65, brush: broad },
      { tool: '清洁液_4', paints: 'ticket9', shown: 90, brush: broad },
      { tool: '刷子_6', wipes: 'ticket9', along: 'ticket8', cells: 65, brush: broad, before: leaves('ticket10') },
      { tool: '酒精棉_1', wipes: 'ticket10', brush: broad, before: leaves('ticket11') },
      { tool: '吹风机_7', wipes: 'ticket11', cells: 65, brush: broad },
    ),
    ['牙线_3'],
  ),
];

/** A case and its two earbuds are cleaned, each from near, and put back. */
export const course: Course<levelMap99> = [
  ...oneByOne<levelMap99>(
    { tool: '酒精棉_1', wipes: 'ticket1', cells: 68 },
    { off: 'earbud', before: (map) => map.open() },
    { tool: '酒精棉_1', wipes: ['ticket2', 'ticket2_1'] },
    { tool: '小刷子_2', wipes: 'ticket3' },
  ),
  ...earbud('left', 'leftNear'),
  ...earbud('right', 'rightNear'),
  { things: 'showNode', onto: 'hideNode', area: 'case', as: { swaps: true, fits: nearest(150), goesHome: false }, on: 'case', lays: [] },
];
