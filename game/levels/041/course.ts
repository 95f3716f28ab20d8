import type { Course } from '../../gameform/course/step';
import { throb } from '../../gameform/items/feedback';
import { fillUp } from '../../gameform/tools/layer';
import { Duck } from './duck';
import type { levelMap41 } from './map';

const wetTools = ['鸭子_1', '泡沫液_3', '刷子_2', '花洒_5', '护毛素_4'];
const dryTools = ['毛巾_6', '吹风机_7', '衣服1_8', '衣服2_8'];

/** A cat is bathed, washed twice, dried and dressed. */
export const course: Course<levelMap41> = [
  { placed: 'roleNode', lays: [...wetTools, ...dryTools] },
  { placed: '水动画', calls: '水龙头', beckons: throb },
  { placed: '鸭子_1', lit: true, beckons: (duck) => duck.getComponent(Duck)!.showWater() },
  { tool: '泡沫液_3' },
  { tool: '刷子_2', paints: '../ticket6', shown: 95, guards: 'ticket1' },
  // The first water does it: nobody wants to wait for the thin cat below.
  { tool: '花洒_5', wipes: ['../ticket6', 'ticket1'], cells: 6, brush: 100, guards: 'ticket1', after: (map) => map.feel('sulks') },
  { tool: '护毛素_4' },
  { tool: '刷子_2', wipes: 'ticket2', left: 15, along: 'ticket3', guards: 'ticket1', after: (map) => fillUp(map.roleNode.need('ticket3')) },
  { tool: '花洒_5', paints: 'ticket4', cells: 95, brush: 80, covers: 'ticket3', guards: 'ticket1' },
  { tool: '毛巾_6', wipes: 'ticket4', left: 5, lays: dryTools, guards: 'ticket1', before: (map) => map.toRug() },
  { tool: '吹风机_7', paints: 'ticket5', shown: 95, brush: 100, guards: 'ticket1', after: (map) => map.feel('enjoys') },
  { together: ['衣服1_8', '衣服2_8'].map((tool) => [{ tool, puts: tool, guards: 'ticket1' }]) },
];
