import type { ToolClip, ToolRows } from '../../gameform/tools/tool-row';

/** From the mouth of the water gun to where the water lands. */
export const JET = 64;
const foam = { name: 'bubbleNode', on: 'ticket4', room: 30 };
const spray = { name: 'ef_001', scale: 0.8, onlyNear: true };

/** Heard from the tray on, until it is let go; what foams is heard at its work only. */
const heard = (name: string): ToolClip => ({ name, fromStart: true, staysOn: true });

export const tools: ToolRows = {
  铲子_2: { heldAngle: -45, clip: heard('铲子') },
  清洁剂_3: { heldAngle: -45, clip: { name: '清洁剂' }, effect: spray, foam: { ...foam, on: 'ticket5', room: 44 } },
  海绵擦_4: { heldAngle: -45, clip: heard('毛巾擦') },
  清洁剂_5: { heldAngle: -45, clip: { name: '清洁剂' }, effect: spray, foam },
  水管_6: { heldAngle: -45, clip: heard('水枪冲洗'), reach: [0, JET], effect: { name: 'level49Shui', angle: 45 } },
  刷子_7: { heldAngle: -45, clip: heard('小刷子') },
  毛巾_8: { heldAngle: -45, clip: heard('毛巾擦') },
  清洁刷_9: {
    heldAngle: -90,
    clip: { name: '清洁刷' },
    effect: { name: 'ef_010', angle: 90, scale: 0.5, behind: true, onlyNear: true },
    foam,
  },
  刮水器_10: { heldAngle: -90, clip: heard('刮水器') },
};
