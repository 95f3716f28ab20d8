import { sineInOut, to, toAndFro } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';

const spray = { name: 'ef_001', scale: 0.8 };
/** At work they are as large as what they wipe; on the tray there are five of them. */
const LARGE = 1.4;
const flicks = toAndFro(0.16, { angle: 16, scale: LARGE }, { angle: -16 });
const scrubs = toAndFro(0.15, { scale: LARGE + 0.1 }, { scale: LARGE - 0.1 });
const spreads = to(0.16, { scale: LARGE }, sineInOut);

export const tools: ToolRows = {
  鸡毛掸子_1: { moves: flicks, clip: { name: '鸡毛掸子', staysOn: true } },
  清洁剂_2: { heldAngle: -45, clip: { name: '清洁剂', staysOn: true }, effect: spray },
  毛巾_3: { heldAngle: -45, moves: spreads, clip: { name: '毛巾擦', staysOn: true } },
  除锈剂_4: { heldAngle: -45, clip: { name: '喷雾', staysOn: true }, effect: spray },
  钢丝球_5: { moves: scrubs, clip: { name: '大刷子', staysOn: true } },
};
