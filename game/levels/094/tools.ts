import { toAndFro } from '../../../engine';
import { dryer } from '../../gameform/tools/stock';
import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';

const whirls = toAndFro(0.1, { angle: 16 }, { angle: -16 });
const shakes = toAndFro(0.08, { angle: 5 }, { angle: -5 });
/** Tilted, its spout a little above what it fills. */
const beaker: ToolRow = { heldAngle: 50, reach: [0, -70], atWork: ['stream'], clip: { name: '涂抹保湿霜' } };

export const tools: ToolRows = {
  打磨机_1: { clip: { name: '打磨', fromStart: true }, effect: { name: 'polished', onlyNear: true } },
  透明胶_2: beaker,
  喷火抢_3: { inHand: ['flame'], clip: { name: '喷火枪' } },
  蓝胶_4: beaker,
  绿胶_5: beaker,
  搅拌机_6: { clip: { name: '搅拌' }, moves: whirls },
  沙子_7: {
    heldAngle: 130,
    reach: [0, -60],
    clip: { name: '倒粉状' },
    effect: { name: 'shazi', onlyNear: true, angle: -130 },
    moves: shakes,
  },
  白胶_8: beaker,
  吹风机_9: dryer('chuifengji'),
  贝壳_10: {
    heldAngle: 130,
    reach: [0, -60],
    clip: { name: '倒瓜子' },
    effect: { name: 'beike', onlyNear: true, angle: -130 },
    moves: shakes,
  },
  刷子_11: { clip: { name: '毛巾擦' } },
};
