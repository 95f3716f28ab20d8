import { forever, sineInOut, to } from '../../../engine';
import { rubs } from '../../gameform/tools/motions';
import type { ToolRows } from '../../gameform/tools/tool-row';

const presses = forever(to(0.15, { scale: 1.12 }, sineInOut), to(0.15, { scale: 1 }, sineInOut));
const mist = { name: 'ef_001', at: [76, 0], scale: 0.6 } as const;

export const tools: ToolRows = {
  除锈剂: { clip: { name: '喷雾', fromStart: true }, effect: mist },
  钢丝球: { clip: { name: '大刷子' }, moves: presses },
  清洁剂: { clip: { name: '清洁剂', fromStart: true }, effect: mist },
  刷子: { clip: { name: '清洁刷' }, moves: rubs },
  水枪: { clip: { name: '水枪冲洗', fromStart: true }, effect: { name: 'level109Shui' } },
  海绵擦: { clip: { name: '毛巾擦' } },
  捞棍: { clip: { name: '毛巾擦' } },
  吸尘器: { clip: { name: '烘干机', fromStart: true, staysOn: true } },
  清洁液: { clip: { name: '挤水' } },
  毛巾: { clip: { name: '毛巾擦' }, moves: presses },
};
