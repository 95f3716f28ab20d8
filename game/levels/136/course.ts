import { closeUp, onThing, type Course } from '../../gameform/course/step';
import type { levelMap136 } from './map';

/** A computer mouse is cleaned from above, from the inside and from below, until it can no longer be heard. */
export const course: Course<levelMap136> = [
  { taps: '滚轮', does: (_, __, map) => map.squeak(), lays: [] },
  ...closeUp<levelMap136>(
    '滚轮',
    '滑轮',
    [
      { tool: '清洁勾', takes: 'lint' },
      { tool: '小刷子', wipes: '滑轮刷ticket', after: ({ fluff }) => void (fluff.active = false) },
    ],
    ['清洁勾', '小刷子', '喷雾', '酒精棉'],
  ),
  ...onThing<levelMap136>('roleNode', [
    { tool: '喷雾', paints: '洗洁剂ticket' },
    { tool: '酒精棉', wipes: '鼠标脏ticket', along: '洗洁剂ticket' },
    { off: '鼠标壳', lays: [] },
    { tool: '清洁勾', takes: 'crumb', lays: ['清洁勾', '大刷子', '喷雾', '牙刷', '酒精棉'] },
    { tool: '大刷子', wipes: '鼠标内脏ticket' },
    { tool: '喷雾', paints: '鼠内泡沫ticket' },
    { tool: '牙刷', paints: '鼠标刷子ticket', covers: '鼠内泡沫ticket' },
    { tool: '酒精棉', wipes: '鼠标内脏1ticket', along: '鼠标刷子ticket' },
    { done: '鼠标壳', before: (map) => map.close(), lays: [] },
  ]),
  ...onThing<levelMap136>(
    'underside',
    [
      { tool: '针', wipes: '牙签ticket', brush: 50, through: 'turn' },
      { tool: '喷雾', paints: '背面泡沫ticket' },
      { tool: '牙刷', paints: '背面刷子ticket', covers: '背面泡沫ticket' },
      { tool: '酒精棉', wipes: '背面脏ticket', along: '背面刷子ticket' },
    ],
    ['针', '喷雾', '牙刷', '酒精棉'],
  ),
  ...closeUp<levelMap136>(
    '光标',
    '光标近',
    [
      { tool: '清洁勾', takes: 'lint' },
      { tool: '小刷子', wipes: '光标刷ticket' },
      { tool: '酒精棉', wipes: '光标酒精棉ticket' },
    ],
    ['清洁勾', '小刷子', '酒精棉'],
  ),
  { done: '滚轮', before: (map) => map.turnSilently(), on: 'roleNode', through: 'turn', lays: [] },
];
