import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  水管: { heldAngle: 45, clip: { name: '高压水枪', fromStart: true }, effect: { name: 'ef_001', at: [92, -92], angle: -45 } },
  吸管: { waits: true },
  冲牙器: { clip: { name: '冲牙', fromStart: true }, effect: { name: 'level105Jet' } },
  镊子: { grips: '镊子夹' },
  喷雾: sprayer(),
  美白仪: { clip: { name: '打磨机', fromStart: true }, inHand: ['anim'] },
  刮舌仪: { clip: { name: '刮黑头' } },
};
