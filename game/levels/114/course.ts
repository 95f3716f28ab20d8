import { onThing, type Course } from '../../gameform/course/step';
import type { levelMap114 } from './map';

/** Each state of the coat is painted over the one before. */
export const course: Course<levelMap114> = [
  { tool: '梳子', paints: '羊2ticket', covers: '羊1ticket' },
  { tool: '花洒', paints: '羊3ticket', covers: '羊2ticket' },
  { tool: '沐浴露', paints: '沐浴露ticket' },
  { tool: '刷子', paints: '羊4ticket', along: '沐浴露ticket', covers: '羊3ticket' },
  { tool: '花洒', paints: '羊5ticket', covers: '羊4ticket', after: (map) => map.shakeDry() },
  { tool: '吹风机', paints: '羊6ticket', covers: '羊5ticket', after: (map) => map.cheerUp() },
  ...onThing<levelMap114>(
    '正羊',
    [
      { tool: '剪刀', wipes: '正羊2ticket', swaps: true },
      { tool: '剃毛器', wipes: '正羊1ticket' },
    ],
    ['剪刀', '剃毛器'],
  ),
  ...onThing<levelMap114>('反羊', [
    { tool: '剪刀', wipes: '反羊2ticket' },
    { tool: '剃毛器', wipes: '反羊1ticket' },
  ]),
];
