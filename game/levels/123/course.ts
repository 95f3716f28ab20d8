import { within } from '../../gameform/items/fits';
import type { Course, Step } from '../../gameform/course/step';
import type { levelMap123 } from './map';
import { press, snip, toss } from './tea';

const pressed: Step<levelMap123> = { tool: 'tools石碾', at: '茶饼', does: press, lays: ['tools石碾'] };

/** Tea: picked, dried in the sun, fried, pressed and wrapped. */
export const course: Course<levelMap123> = [
  { tool: 'tools剪刀', touches: '嫩叶', does: snip, lays: ['tools剪刀'] },
  { tool: 'tools竹蜻蜓', on: 'map2', paints: '晒干前ticket', lays: ['tools竹蜻蜓'], after: (map) => map.clearHeap() },
  { done: '晒干后', lays: [], before: (map) => map.dry() },
  {
    tool: 'tools铲子',
    on: 'map3',
    stirs: '茶节点',
    way: 4200,
    meanwhile: toss,
    atRelease: true,
    lays: ['tools铲子'],
    before: (map) => map.warmUp(),
  },
  { tool: 'tools碗', on: 'map4', fills: '茶饼/叶', lays: ['tools碗', 'tools石碾'] },
  pressed,
  pressed,
  { things: 'map5/papers', onto: 'map5/places', on: 'map5', as: { swaps: true, fits: within(180) }, lays: [] },
];
