import { oneByOne, type Course } from '../../gameform/course/step';
import type { levelMap111 } from './map';

/** Whatever works inside comes in there. */
const RIM = '缸口';

/** A fish tank is cleaned from both sides of the glass, while its fish wait in a bowl. */
export const course: Course<levelMap111> = oneByOne<levelMap111>(
  { tool: '清洁剂', paints: '泡沫ticket', cells: 80, brush: 120 },
  { tool: '海绵刷', wipes: '外部灰尘ticket', along: '泡沫ticket', brush: 110 },
  { tool: '磁力刷内', dips: RIM, at: '水中', does: (_, tool, map) => map.letIn(tool) },
  { tool: '磁力刷外', wipes: '水藻外ticket', before: (map) => map.stirUp(), after: (map) => map.takeOutMagnet() },
  {
    tool: '渔网',
    dips: RIM,
    touches: ['鱼/angelfish', '鱼/blue', '鱼/puffer'],
    pace: 0.05,
    does: (fish, net, map) => map.catch(fish, net),
    atRelease: true,
    after: (map) => map.rescue(),
  },
  { tool: '抽水', at: '水中', does: (_, tool, map) => map.pumpOut(tool) },
  { tool: '铲子', dips: RIM, wipes: '水藻内ticket' },
  { tool: '缝隙刷', dips: RIM, wipes: '角落污垢ticket', brush: 90 },
  { tool: '抽水', at: '水中', does: (_, tool, map) => map.letWaterIn(tool) },
);
