import { toAndFro } from '../../../engine';
import type { ToolClip, ToolRows } from '../../gameform/tools/tool-row';

/** From the mouths of the guns to where they hit the car, and from the shower to the seats. */
export const JET = [-56, 56] as const;
export const RAIN = [-62, -84] as const;
const scrubs = toAndFro(0.15, { angle: 9 }, { angle: -9 });

/** From where it first works until it is let go. */
const heard = (name: string): ToolClip => ({ name, staysOn: true });

export const tools: ToolRows = {
  高压水枪_1: { reach: JET, clip: heard('水枪冲洗'), effect: { name: 'level54Shui' } },
  泡沫枪_2: { reach: JET, clip: heard('泡沫花洒'), effect: { name: 'level54Paomo', angle: -45, scale: 0.8, onlyNear: true } },
  抹布擦_3: { clip: heard('毛巾擦') },
  花洒_4: { reach: RAIN, clip: heard('泡沫花洒'), effect: { name: 'level54Huasa', onlyNear: true } },
  抹布_5: { clip: heard('毛巾擦') },
  吸尘器_6: { clip: heard('烘干机') },
  刷子_7: { moves: scrubs, clip: heard('清洁刷'), foam: { name: 'bubbleNode', on: 'ticket4' } },
  拖把_8: { moves: scrubs, clip: heard('清洁刷'), foam: { name: 'bubbleNode', on: 'ticket2', room: 44 } },
};
