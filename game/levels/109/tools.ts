import { toAndFro } from '../../../engine';
import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

const presses = toAndFro(0.15, { scale: 1.12 }, { scale: 1 });

export const tools: ToolRows = {
  除锈剂: sprayer(),
  钢丝球: { clip: { name: '大刷子' }, moves: presses },
  清洁剂: sprayer({ clip: '清洁剂' }),
  刷子: { clip: { name: '清洁刷' }, moves: rubs },
  水枪: { clip: { name: '水枪冲洗', fromStart: true }, effect: { name: 'level109Shui' } },
  海绵擦: { clip: { name: '毛巾擦' } },
  捞棍: { clip: { name: '毛巾擦' } },
  吸尘器: { clip: { name: '烘干机', fromStart: true, staysOn: true } },
  清洁液: { heldAngle: 125, clip: { name: '挤水' } },
  毛巾: { clip: { name: '毛巾擦' }, moves: presses },
};
