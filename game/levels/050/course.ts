import type { Course } from '../../gameform/course/step';
import { reveal } from '../../gameform/level/moves';
import type { levelMap50 } from './map';

const BOTTLES = ['油', '老抽', '料酒', '十三香', '生抽', '啤酒'];

/** A crayfish is cleaned, and then ten of them are cooked. */
export const course: Course<levelMap50> = [
  { tool: '水枪_1', wipes: '污垢ticket1', left: 5, lit: true },
  { tool: '刷子_2', wipes: '污垢ticket2', left: 5, lit: true, after: ({ cutNode }) => reveal(cutNode, 0.4) },
  { tool: '剪刀_3', paints: '开背ticket3', shown: 95, brush: 110, guards: '污垢ticket1', after: (map) => map.bareVein() },
  { done: '虾线', lays: [], after: (map) => map.cooking.begin(map.node.uuid) },
  { taps: '开火', strict: true, on: 'level50Map2', does: (_, __, { cooking }) => cooking.switchFire(), lays: BOTTLES },
  { tool: '油', fills: '锅/锅内物品/油', after: (map) => map.cooking.sizzle() },
  { done: '小龙虾', times: 10, after: (map) => map.cooking.putAway('xiaNode') },
  { done: '配菜', times: 4, after: (map) => map.cooking.putAway('peiCaiNode') },
  {
    together: ['老抽', '料酒', '十三香', '生抽'].map((tool) => [
      { tool, fills: `锅/锅内物品/${tool}`, after: (map: levelMap50) => map.cooking.crossOff('十三香', tool) },
    ]),
  },
  { tool: '啤酒', fills: '锅/锅内物品/啤酒', after: (map) => map.cooking.bringLid() },
  { done: '锅盖', after: (map) => map.cooking.steam() },
  { taps: '开火', strict: true, does: (_, __, { cooking }) => cooking.switchFire() },
];
