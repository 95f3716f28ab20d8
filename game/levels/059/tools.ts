import { forever, sineInOut, to } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';

const spray = { name: 'ef_001', scale: 0.8 };
const flicks = forever(to(0.16, { angle: 16 }, sineInOut), to(0.16, { angle: -16 }, sineInOut));
const scrubs = forever(to(0.15, { scale: 1.2 }, sineInOut), to(0.15, { scale: 1 }, sineInOut));

export const tools: ToolRows = {
  鸡毛掸子_1: { moves: flicks, clip: { name: '鸡毛掸子', staysOn: true } },
  清洁剂_2: { heldAngle: -45, clip: { name: '清洁剂', staysOn: true }, effect: spray },
  毛巾_3: { heldAngle: -45, clip: { name: '毛巾擦', staysOn: true } },
  除锈剂_4: { heldAngle: -45, clip: { name: '喷雾', staysOn: true }, effect: spray },
  钢丝球_5: { moves: scrubs, clip: { name: '大刷子', staysOn: true } },
};
