import { forever, sineInOut, to } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { level59Item } from './tool';

const is = level59Item;
const spray = { name: 'ef_001', scale: 0.8 };
const flicks = forever(to(0.16, { angle: 16 }, sineInOut), to(0.16, { angle: -16 }, sineInOut));
const scrubs = forever(to(0.15, { scale: 1.2 }, sineInOut), to(0.15, { scale: 1 }, sineInOut));

export const tools: ToolRows = {
  鸡毛掸子_1: { is, moves: flicks, clip: { name: '鸡毛掸子', staysOn: true } },
  清洁剂_2: { is, heldAngle: -45, clip: { name: '清洁剂', staysOn: true }, effect: spray },
  毛巾_3: { is, heldAngle: -45, clip: { name: '毛巾擦', staysOn: true } },
  除锈剂_4: { is, heldAngle: -45, clip: { name: '喷雾', staysOn: true }, effect: spray },
  钢丝球_5: { is, moves: scrubs, clip: { name: '大刷子', staysOn: true } },
};
