import { soakIn } from '../../gameform/care/skin';
import type { Course } from '../../gameform/course/step';
import { nearest } from '../../gameform/items/fits';
import { fade } from '../../gameform/level/moves';
import { showWayOfCups } from './cup-item';
import type { levelMap135 } from './map';

/** A back is warmed, washed and healed; six hot cups draw the knots out of it, and warm hands do the rest. */
export const course: Course<levelMap135> = [
  { tool: '毛巾', puts: '毛巾', after: (map) => map.flush() },
  { tool: '手套', wipes: 'ticket1', left: 30 },
  { tool: '软膏', paints: '药膏ticket' },
  { tool: '棉签', paints: '棉签ticket', along: '药膏ticket', ends: soakIn('疤') },
  { tool: '喷壶', paints: '喷壶ticket', ends: soakIn('白斑') },
  {
    things: '火罐',
    onto: '罐位',
    as: { swaps: true, fits: nearest(115) },
    beckons: showWayOfCups,
    lays: ['精油', '镊子'],
    before: (map) => map.bringCups(),
  },
  { off: '拔罐', does: (cup, _, map) => map.pop(cup), before: (map) => map.letDraw(), after: (map) => map.breathe(1) },
  { tool: '精油', fills: '精油滴', guards: 'ticket3' },
  { tool: '镊子', paints: '镊子ticket', after: ({ roleNode }) => fade(roleNode.need('精油滴'), 0.4) },
  { tool: '手套1', paints: 'ticket3', lays: ['手套1'], before: (map) => map.soakInOil() },
];
