import { oneByOne, type Course, type Step } from '../../gameform/course/step';
import { reveal } from '../../gameform/level/moves';
import { within } from '../../gameform/items/fits';
import type { levelMap115 } from './map';

/** Soap, sandpaper, and a cloth that takes both off, with a coat of what the centuries have left. */
const scour = (soap: string, grit: string, coat: string): Step<levelMap115>[] => [
  { tool: '清洁剂', paints: soap },
  { tool: '砂纸', paints: grit, along: soap, covers: soap },
  { tool: '毛巾擦', wipes: grit, along: coat },
];

/** A bronze mirror is scoured, polished and oiled, and gets its jewels back. */
export const course: Course<levelMap115> = [
  ...oneByOne<levelMap115>(
    ...scour('清洁剂ticket', '砂纸ticket', 'ticket1'),
    ...scour('清洁剂1ticket', '砂纸1ticket', 'ticket2'),
    { tool: '抛光膏', touches: '抛光膏', does: (smear) => reveal(smear, 0.3), atRelease: true },
    { tool: '刷子', paints: '刷子ticket', covers: '抛光膏' },
    { tool: '砂纸', paints: '刷子2ticket', along: '刷子ticket', covers: '刷子ticket' },
    { tool: '毛巾擦', wipes: '刷子2ticket', along: ['ticket3', 'ticket4'] },
    { tool: '光亮油', paints: '光亮油ticket' },
    { tool: '刷子', paints: '刷子1ticket', covers: '光亮油ticket' },
    { tool: '水枪', paints: '水枪ticket', along: '刷子1ticket', covers: '刷子1ticket' },
    { tool: '毛巾擦', wipes: '水枪ticket', after: (map) => map.makeRoom() },
  ),
  { things: '首饰盒', onto: '铜镜', area: 'roleNode', as: { swaps: true, showsPlace: true, fits: within(90), goesHome: false }, lays: [] },
];
