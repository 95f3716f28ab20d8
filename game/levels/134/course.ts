import { nearest } from '../../gameform/items/fits';
import { showHome } from '../../gameform/items/show-home';
import type { Course } from '../../gameform/course/step';
import { peel } from './peel';
import type { levelMap134 } from './map';

/** Nobody has to look for the very spot: each piece has only one in there, or two alike. */
const byHand = { onto: '首饰盒', as: { swaps: true, fits: nearest(160) }, beckons: showHome } as const;

/** A star takes off what makes her one, puts on what Grandma knitted, and goes into the hills. */
export const course: Course<levelMap134> = [
  { things: '首饰', ...byHand, after: (map) => map.letHairDown() },
  {
    tool: '美瞳夹',
    takes: '美瞳',
    brings: ['../jewelCase/首饰盒/美瞳左', '../jewelCase/首饰盒/美瞳右'],
    grabs: (_, map) => map.blink(),
  },
  { things: '假睫毛', ...byHand, strict: true, before: ({ face }) => face.keepEyesOpen(), after: ({ face }) => face.closeEyes() },
  { tool: '卸妆巾', wipes: '卸妆脸ticket', along: '口红ticket', left: 20, after: (map) => map.showMouth() },
  { tool: '镊子', touches: ['瘦脸贴左', '瘦脸贴右'], does: peel, after: (map) => map.puffOut() },
  { tool: '梳子', wipes: ['凌乱头发ticket', '凌乱头发后ticket'], left: 20, brush: 110 },
  { tool: '旧衣服', puts: '旧衣服', lays: ['旧衣服'], before: (map) => map.clearTable() },
  { tool: '旧头饰', puts: '旧头饰', lays: ['旧头饰'] },
  { done: 'map2', lays: [], before: (map) => map.thinkOfHome() },
  { done: 'map3', before: (map) => map.ask() },
];
