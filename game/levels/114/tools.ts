import { Scissors } from '../../gameform/care/scissors';
import { rubs } from '../../gameform/tools/motions';
import { dryer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  梳子: { clip: { name: '毛巾擦' } },
  花洒: {
    reach: [-130, -180],
    clip: { name: '泡沫花洒', fromStart: true },
    effect: { name: 'level114Shui', at: [50, 80], behind: true },
  },
  沐浴露: { clip: { name: '挤沐浴露' } },
  刷子: { clip: { name: '小刷子' }, moves: rubs },
  吹风机: dryer('level114Feng'),
  剪刀: {
    is: Scissors,
    atRest: ['look'],
    inHand: ['anim'],
    clip: { name: '剪刀' },
    sheds: { name: 'jianyangmao', type: 1, at: [0, -30] },
  },
  剃毛器: { clip: { name: '电动剃须刀' }, sheds: { name: 'jianyangmao', type: 2, at: [0, -50] } },
};
