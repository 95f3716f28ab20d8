import { forever, to } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { level68Item2 } from './cleaner';

/** From the mouth of the water gun to where the water lands. */
export const JET = 70;
const hums = forever(to(0.04, { angle: 0.5 }), to(0.04, { angle: -0.5 }));

export const tools: ToolRows = {
  清洁剂: { reach: [-70, 0], clip: { name: '喷雾', fromStart: true, staysOn: true }, effect: { name: 'ef_001', scale: 0.5 } },
  海绵擦: { clip: { name: '毛巾擦' } },
  刷子: { heldAngle: -45, clip: { name: '清洁刷' } },
  水枪: {
    reach: [-JET, 0],
    clip: { name: '水枪冲洗', fromStart: true, staysOn: true },
    effect: { name: 'level68Shui' },
  },
  吸尘器: {
    is: level68Item2,
    atRest: ['logo1'],
    inHand: ['logo2'],
    moves: hums,
    clip: { name: '烘干机', fromStart: true, staysOn: true },
    effect: { name: 'level68Xi', at: [-80, 0], onlyNear: true },
  },
};
