import type { Course, Step } from '../../gameform/course/step';
import type { levelMap129 } from './map';
import { daysGoBy, ladle, sink, soak, steam, stirred, takesMore, turn } from './brewing';

const tip: Step<levelMap129> = { tool: 'tools篮子', fills: '黄豆1' };
/** It is empty by then. */
const harmless = ['tools篮子'];
/** The beans are spread out, and what was heaped up is gone. */
const spread: Step<levelMap129> = { tool: 'tools推子', harmless, paints: '黄豆2ticket', brush: 130, after: (map) => map.clearHeap() };

/** Soy sauce: beans are soaked, steamed, dusted, salted, and left alone for half a year. */
export const course: Course<levelMap129> = [
  { ...tip, lays: ['tools篮子', 'tools水桶'] },
  { tool: 'tools水桶', fills: '水', harmless, does: soak },
  { ...tip, on: 'map2', lays: ['tools篮子', 'tools推子'] },
  spread,
  { tool: 'tools锅盖', at: '锅盖', does: steam, lays: ['tools锅盖'] },
  { ...tip, on: 'map3', lays: ['tools篮子', 'tools推子', 'tools小麦粉', 'tools手套'] },
  spread,
  { tool: 'tools小麦粉', paints: '小麦粉ticket', harmless },
  { tool: 'tools手套', harmless, stirs: '黄豆2', way: 2400, from: ['黄豆2ticket', '小麦粉ticket'], becomes: '黄豆3', meanwhile: turn },
  { ...tip, on: 'map4', lays: ['tools篮子', 'tools水桶', 'tools盐', 'tools棍'] },
  { tool: 'tools水桶', fills: '水' },
  { tool: 'tools盐', fills: '盐' },
  { tool: 'tools棍', stirs: '搅拌', way: 2400, from: '盐', becomes: '黄豆2', does: stirred },
  { taps: '../map6/view/btnClose', on: 'map5', lays: [], before: (map) => map.ask(), does: daysGoBy },
  { tool: 'tools篓子', at: '篓子遮罩', does: sink, lays: ['tools篓子', 'tools打捞桶'] },
  { tool: 'tools打捞桶', scoops: '篓子遮罩', into: '酱油瓶', times: 3, isRipe: takesMore, does: ladle },
];
