import { within } from '../../gameform/items/fits';
import type { Course } from '../../gameform/course/step';
import type { levelMap132 } from './map';

const atMirror = ['眼瞳夹', '梳子', '发胶', '卸妆巾', '眉笔'];

/** He has two hands for it. */
const either = within(300);

/** The stage is washed off him, and he is dressed for the mountains. */
export const course: Course<levelMap132> = [
  {
    tool: '眼瞳夹',
    takes: '美瞳',
    brings: ['../美瞳盒/左', '../美瞳盒/右'],
    guards: 'eyeWhite',
    grabs: (_, map) => map.blink(),
    lays: atMirror,
    after: (map) => map.removeLenses(),
  },
  { tool: '梳子', paints: '头发2ticket', along: '头发1ticket', brush: 110 },
  { tool: '发胶', paints: '头发3ticket', along: '头发2ticket', brush: 110 },
  { tool: '卸妆巾', wipes: '粉底ticket' },
  { tool: '眉笔', paints: '眉毛ticket', brush: 40 },
  { tool: '胡子', puts: '胡子', lays: [...atMirror, '胡子'] },
  {
    on: '穿搭',
    things: '衣物',
    onto: '身上',
    as: { swaps: true, fits: (thing, place) => (thing.name === '保温杯' ? either : within(150))(thing, place) },
    lays: [],
  },
];
