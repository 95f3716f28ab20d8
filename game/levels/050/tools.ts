import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';

/** From the mouth of the water gun to where the water lands. */
export const JET = 64;

const bottle = (colour: number, more: Partial<ToolRow['pours']> = {}): ToolRow => ({ pours: { colour, tilt: -112, ...more } });

export const tools: ToolRows = {
  水枪_1: {
    heldAngle: -45,
    clip: { name: '水枪冲洗', fromStart: true, staysOn: true },
    reach: [0, JET],
    effect: { name: 'level50Shui', angle: 45 },
  },
  刷子_2: { heldAngle: -90, clip: { name: '清洁刷' } },
  剪刀_3: { heldAngle: -45, clip: { name: '切开' } },
  油: { ...bottle(0xffc93f), lasts: true },
  老抽: bottle(0x46251c),
  料酒: bottle(0xc9763a),
  十三香: bottle(0xa8622e, { flow: 'powder' }),
  生抽: bottle(0x84452a),
  啤酒: { ...bottle(0xffd873), lasts: true },
};
