import { forever, to } from '../../../engine';
import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

const raises = { name: 'level136Saohui', onlyNear: true, behind: true } as const;
const hums = forever(to(0.05, { scale: 0.95 }), to(0.05, { scale: 1 }));

export const tools: ToolRows = {
  清洁勾: { grips: '挖' },
  小刷子: { clip: { name: '小刷子' }, moves: rubs, effect: raises },
  喷雾: sprayer(),
  酒精棉: { draws: 'pad', clip: { name: '毛巾擦' } },
  大刷子: { clip: { name: '大刷子' }, moves: rubs, effect: raises },
  牙刷: { clip: { name: '电动剃须刀', fromStart: true, staysOn: true }, moves: hums },
  针: { clip: { name: '牙签' } },
};
