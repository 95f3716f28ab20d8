import type { ToolRows } from '../../gameform/tools/tool-row';

/** From the mouth of the water gun to where the water lands. */
export const JET = 64;

export const tools: ToolRows = {
  水枪_1: {
    heldAngle: -45,
    clip: { name: '水枪冲洗', fromStart: true, staysOn: true },
    reach: [0, JET],
    effect: { name: 'level50Shui', angle: 45 },
  },
  刷子_2: { heldAngle: -90, clip: { name: '清洁刷' } },
  剪刀_3: { heldAngle: -45, clip: { name: '切开' } },
};
