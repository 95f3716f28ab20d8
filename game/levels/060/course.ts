import type { Course, Step } from '../../gameform/course/step';
import type { levelMap60 } from './map';

/** Soap, its foam, and a rinse that shows the dress a little cleaner: it is painted over the one before. */
const wash = (soap: string, foam: number, dress: number): Step<levelMap60>[] => [
  { tool: soap, paints: `${soap}ticket` },
  // The water of the rinse before has run off by now.
  { tool: '刷子', wipes: `${soap}ticket`, foam, after: (map) => map.setWater(foam) },
  { tool: '花洒', paints: `ticket${dress}`, along: 'ticket8', covers: `ticket${dress - 1}` },
];

/** A dress is washed three times, bleached, dried, ironed and hung up. */
export const course: Course<levelMap60> = [
  ...wash('洗衣粉', 0, 2),
  ...wash('洗衣液', 1, 3),
  ...wash('香皂', 2, 4),
  { tool: '漂白剂', paints: 'ticket5', covers: 'ticket4' },
  { tool: '吹风机', paints: 'ticket6', covers: 'ticket5', swaps: true },
  { tool: '烫斗', paints: 'ticket7', covers: 'ticket6', after: (map) => map.ironed() },
  { placed: '衣服' },
];
