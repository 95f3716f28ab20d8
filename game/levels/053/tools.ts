import { PutTool } from '../../gameform/steps/put-tool';
import type { ToolRows } from '../../gameform/tools/tool-row';

/** Their tips point to the left: the hand stays on the screen when they work at the heel. */
const heldAngle = 38;

export const tools: ToolRows = {
  水枪: { heldAngle: 45, clip: { name: '水枪冲洗', fromStart: true }, effect: { name: 'ef_001', at: [92, -92], angle: -45 } },
  甲缝勾: { clip: { name: '刮黑头' } },
  指甲钳: {},
  刮刀: { heldAngle, clip: { name: '刮刀' }, sheds: { name: 'level53Skin', type: 0 } },
  钳子: { heldAngle },
  棉签: { heldAngle, clip: { name: '涂抹保湿霜' } },
  纱布: { is: PutTool },
  打磨机: { heldAngle, spins: 'logo', clip: { name: '剃毛', fromStart: true, staysOn: true } },
  喷雾: { clip: { name: '喷雾', fromStart: true, staysOn: true }, effect: { name: 'ef_penwu', at: [110, 0] } },
};
