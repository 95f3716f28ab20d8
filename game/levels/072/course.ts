import { clipNail } from '../../gameform/care/clip-nail';
import { closeUp, oneByOne, onThing, type Course } from '../../gameform/course/step';
import { fade } from '../../gameform/level/moves';
import { cutOff, gleam, scrape, squeeze } from './handwork';
import type { levelMap72 } from './map';

/** A foot is washed and smoothed; from near its nails are straightened, cut and cleaned, and each of them gets some colour. */
export const course: Course<levelMap72> = [
  ...oneByOne<levelMap72>(
    { tool: '搓泥海绵_11', wipes: 'ticket9', left: 25, foam: 0, brush: 120 },
    { tool: '刷子_2', wipes: 'ticket8', left: 15, foam: 0, brush: 120 },
    { tool: '毛巾_3', wipes: 'ticket7', left: 15, brush: 140 },
    { tool: '剃毛刀_6', wipes: 'ticket6', left: 8, brush: 110 },
    { tool: '打磨机_8', wipes: 'ticket4', along: 'ticket5', left: 16, brush: 110 },
  ),
  ...closeUp<levelMap72>(
    '趾尖',
    '脚趾',
    oneByOne(
      { tool: '纠甲器_12', puts: '纠甲器', before: ({ waiting }) => fade(waiting, 0.4), after: (map) => map.straighten() },
      { tool: '切甲刀_5', touches: '切指甲', does: cutOff, atRelease: true },
      { tool: '棉签_1', wipes: 'ticket3_1', left: 60, brush: 90, before: squeeze, after: (map) => map.soothe() },
      { tool: '指甲刀_9', touches: '剪指甲', pace: 0.15, does: (end, clipper) => clipNail(end, clipper, 70), atRelease: true },
    ),
  ),
  // What is only smeared under the nails is scraped off, and two lumps have to be lifted out.
  {
    together: [
      [{ on: '脚趾', tool: '弯头钩针_7', wipes: 'ticket3', left: 8, brush: 90, lays: ['弯头钩针_7'] }],
      [{ on: '脚趾', tool: '弯头钩针_7', touches: '污垢', does: scrape, atRelease: true }],
    ],
  },
  ...onThing<levelMap72>(
    '脚趾',
    oneByOne(
      { tool: '喷雾药_4', wipes: 'ticket2', left: 8 },
      { tool: '指甲油瓶_10', paints: 'ticket1', shown: 92, brush: 100, ends: gleam },
    ),
  ),
];
