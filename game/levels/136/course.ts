import { closeUp, onThing, type Course, type Step } from '../../gameform/course/step';
import type { levelMap136 } from './map';

const all = ['清洁勾', '小刷子', '酒精棉', '喷雾', '大刷子', '牙刷', '针'];

/** On this side of the mouse there is never anything to do for these tools, and so nothing to spoil. */
const idle = (harmless: readonly string[], steps: readonly Step<levelMap136>[]): Step<levelMap136>[] =>
  steps.map((step) => ({ harmless, ...step }));

/** A computer mouse is cleaned from above, from the inside and from below, until it can no longer be heard. */
export const course: Course<levelMap136> = [
  { taps: '滚轮', does: (_, __, map) => map.squeak(), lays: [] },
  ...idle(
    ['针'],
    [
      ...closeUp<levelMap136>(
        '滚轮',
        '滑轮',
        [
          { tool: '清洁勾', takes: 'lint' },
          { tool: '小刷子', wipes: '滑轮刷ticket', left: 20, after: ({ fluff }) => void (fluff.active = false) },
        ],
        all,
      ),
      ...onThing<levelMap136>('roleNode', [
        { tool: '喷雾', paints: '洗洁剂ticket' },
        { tool: '酒精棉', wipes: '鼠标脏ticket', along: '洗洁剂ticket' },
        { off: '鼠标壳', lit: true },
        { tool: '清洁勾', takes: 'crumb' },
        { tool: '大刷子', wipes: '鼠标内脏ticket', left: 20, early: () => true },
        { tool: '喷雾', paints: '鼠内泡沫ticket' },
        { tool: '牙刷', paints: '鼠标刷子ticket', covers: '鼠内泡沫ticket' },
        { tool: '酒精棉', wipes: '鼠标内脏1ticket', along: '鼠标刷子ticket' },
        { done: '鼠标壳', before: (map) => map.close() },
      ]),
    ],
  ),
  ...idle(
    ['小刷子', '大刷子'],
    onThing<levelMap136>('underside', [
      { tool: '针', wipes: '牙签ticket', left: 20, brush: 50, through: 'turn' },
      { tool: '喷雾', paints: '背面泡沫ticket' },
      { tool: '牙刷', paints: '背面刷子ticket', covers: '背面泡沫ticket' },
      { tool: '酒精棉', wipes: '背面脏ticket', along: '背面刷子ticket' },
    ]),
  ),
  ...idle(
    ['大刷子'],
    closeUp<levelMap136>('光标', '光标近', [
      { tool: '清洁勾', takes: 'lint' },
      { tool: '小刷子', wipes: '光标刷ticket', left: 20 },
      { tool: '酒精棉', wipes: '光标酒精棉ticket' },
    ]),
  ),
  { done: '滚轮', before: (map) => map.turnSilently(), on: 'roleNode', through: 'turn', lays: [] },
];
