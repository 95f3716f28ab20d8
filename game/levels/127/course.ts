import { onThing, type Course, type Step } from '../../gameform/course/step';
import { kindle } from './fire';
import type { levelMap127 } from './map';

/** Rust is dissolved, scrubbed off and rinsed away. */
const derust: readonly Step[] = [
  { tool: '除锈剂', paints: '除锈剂ticket' },
  { tool: '钢丝球', paints: '钢丝球ticket', along: ['除锈剂ticket', '锈ticket'], covers: '除锈剂ticket' },
  // Where water has been nearly everywhere, the rest of the foam runs off with it.
  { tool: '水枪', wipes: '钢丝球ticket', left: 25 },
];
const scrub: readonly Step[] = [...derust, { tool: '钢刷子', wipes: '钢刷子ticket' }];
const put = { swaps: true, showsPlace: true, goesHome: false };

/** A grill that was forgotten in the rain is cleared, washed, put together and lit. */
export const course: Course<levelMap127> = [
  {
    off: ['烤串', '置物架生锈', '贴勾生锈', '生锈网子'],
    lays: [],
    does: (part, _, map) => map.tookOff(part),
    after: (map) => map.thunder(),
  },
  { tool: '铲子', takes: '灰', heldUntil: 'out', atRelease: true, lays: ['铲子'], after: (map) => map.calm() },
  { tool: '大刷子', wipes: '大刷子ticket', lays: ['大刷子', '除锈剂', '钢丝球', '水枪', '清洁剂', '钢刷子', '海绵擦'] },
  ...derust,
  { tool: '清洁剂', paints: '清洁剂ticket' },
  { tool: '钢刷子', paints: '钢刷子ticket', along: ['清洁剂ticket', '油ticket'], covers: '清洁剂ticket' },
  { tool: '海绵擦', wipes: '钢刷子ticket' },
  ...onThing('clean2', scrub, ['除锈剂', '钢丝球', '水枪', '钢刷子']),
  ...onThing('clean3', scrub),
  { on: 'roleNode', things: 'cleanParts', onto: 'roleNode', as: put, lays: [] },
  {
    tool: '火钳',
    takes: '木炭',
    into: '炭床',
    atRelease: true,
    does: (coal, _, map) => map.heap(coal),
    lays: ['火钳', '打火器'],
    before: (map) => map.bringCoal(),
  },
  { tool: '打火器', at: 'tanAreaNode', does: kindle, lays: ['打火器'], after: (map) => map.takeBoxAway() },
  { things: 'cleanNets', onto: 'roleNode', as: put, lays: [] },
];
