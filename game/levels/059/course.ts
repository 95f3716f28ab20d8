import { onThing, type Course, type Step } from '../../gameform/course/step';
import { within } from '../../gameform/items/fits';
import type { levelMap59 } from './map';

const feather: Step = { tool: '鸡毛掸子_1', wipes: 'ticket3', cells: 70 };
// Each spray lies in what it loosens, and goes with that.
const loosen: Step = { tool: '除锈剂_4', paints: 'ticket1/ticket_mask/ticket2', cells: 55 };
const scour: Step = { tool: '钢丝球_5', wipes: 'ticket1', cells: 60 };
const soap: Step = { tool: '清洁剂_2', paints: 'ticket4/ticket_mask/ticket1', cells: 50, brush: 150 };
const dry: Step = { tool: '毛巾_3', wipes: 'ticket4', cells: 60 };

const allTools = ['鸡毛掸子_1', '除锈剂_4', '钢丝球_5', '清洁剂_2', '毛巾_3'];

/** A fan is taken apart, cleaned piece by piece, put together and switched on. */
export const course: Course<levelMap59> = [
  { off: '螺丝', lays: [] },
  {
    off: ['风扇外壳', '扇叶', '风扇内壳'],
    before: ({ pullSign }) => (pullSign.active = true),
    after: ({ pullSign }) => (pullSign.active = false),
  },
  ...onThing('风扇外壳_2', [feather, loosen, scour], allTools),
  ...onThing('风扇叶_3', [loosen, scour, soap, dry]),
  ...onThing('风扇内壳_4', [loosen, scour]),
  ...onThing('电风扇_1', [loosen, scour, soap, dry]),
  { things: 'cleanParts', onto: '电风扇_1', as: { fits: within(80), goesHome: 'early' }, lays: [] },
  { placed: '插头', after: (map) => map.lightKeys() },
  { done: 'keys' },
];
