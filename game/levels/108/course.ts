import { clipNail } from '../../gameform/care/clip-nail';
import { closeUp, oneByOne, onThing, type Course } from '../../gameform/course/step';
import { within } from '../../gameform/items/fits';
import { heal, squeezeOut, wear } from './handwork';
import type { levelMap108 } from './map';

/** A tired hand is washed and healed, its nails are done from near, it rests in a mask, and gets a new set of nails. */
export const course: Course<levelMap108> = [
  ...oneByOne<levelMap108>(
    { tool: '喷雾', paints: 'ticket4', brush: 120 },
    { tool: '毛巾', wipes: 'ticket2', along: 'ticket4', brush: 120 },
    { tool: '软膏', touches: '药膏', stay: 0.33, during: squeezeOut, does: () => {}, atRelease: true },
    { tool: '棉签', paints: 'ticket6', along: 'ticket5', ends: heal },
  ),
  ...closeUp<levelMap108>(
    '指尖',
    '指甲',
    oneByOne(
      { tool: '打磨机', wipes: 'ticket7', left: 20 },
      { tool: '指甲钳', touches: 'free', pace: 0.1, does: (end, clipper) => clipNail(end, clipper, end.x < 0 ? -90 : 90), atRelease: true },
      { tool: '弯头钩针', wipes: 'ticket9', brush: 64 },
      { tool: '锉刀', paints: 'ticket11', covers: 'ticket10', after: (map) => map.showNeatNails() },
    ),
  ),
  ...onThing<levelMap108>('roleNode', oneByOne({ tool: '甲片', at: '手1', does: wear })),
  { things: 'show甲片', onto: 'hide甲片', as: { swaps: true, fits: within(50) }, lays: [], before: (map) => map.openBox() },
];
