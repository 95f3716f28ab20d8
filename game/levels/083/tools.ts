import { forever, sineInOut, to } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';

const rubs = forever(to(0.12, { angle: 8 }, sineInOut), to(0.12, { angle: -8 }, sineInOut));

export const tools: ToolRows = {
  吹风机_1: {
    reach: [-120, 0],
    clip: { name: '烘干机', fromStart: true, staysOn: true },
    effect: { name: 'chuifengji', at: [200, 0] },
  },
  清洁液_2: { clip: { name: '清洁剂', fromStart: true }, effect: { name: 'ef_001', at: [76, 0], scale: 0.6 } },
  海绵擦_3: { clip: { name: '毛巾擦' }, foam: { name: 'bubble83Node', on: 'ticket1' } },
  高压水枪_4: { clip: { name: '水枪冲洗', fromStart: true }, effect: { name: 'level83Shui' } },
  刷子_5: { clip: { name: '清洁刷' }, moves: rubs },
  洗衣液_6: { heldAngle: 145, clip: { name: '毛巾擦' } },
  抹布_7: { clip: { name: '毛巾擦' } },
};
