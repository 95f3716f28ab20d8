import { PutTool } from '../../gameform/steps/put-tool';
import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

const foam = { name: 'level72Bub', on: 'ticket7' };

export const tools: ToolRows = {
  搓泥海绵_11: { clip: { name: '搓泥' }, foam },
  刷子_2: { clip: { name: '毛巾擦' }, foam, moves: rubs },
  毛巾_3: { clip: { name: '毛巾擦' } },
  剃毛刀_6: { clip: { name: '刮刀' }, sheds: { name: 'footHair', type: 1 } },
  打磨机_8: { spins: 'disc', clip: { name: '打磨' } },
  纠甲器_12: { is: PutTool },
  切甲刀_5: {},
  棉签_1: { clip: { name: '刮黑头' } },
  指甲刀_9: {},
  弯头钩针_7: { clip: { name: '抠' }, sheds: { name: 'footHair', type: 2 } },
  喷雾药_4: sprayer({ clip: '清洁剂' }),
  // The brush points away from the finger.
  指甲油瓶_10: { draws: 'cap', heldAngle: -135, reach: [-74, 74], clip: { name: '涂指甲油' } },
};
