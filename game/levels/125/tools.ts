import { forever, sineInOut, to, wait } from '../../../engine';
import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

const puffs = forever(to(0.1, { scale: 0.88 }), to(0.2, { scale: 1 }, sineInOut), wait(0.3));

export const tools: ToolRows = {
  充电器: { inHand: ['cable'] },
  清洁勾: { grips: '抠' },
  清洁刷: { clip: { name: '小刷子' }, moves: rubs, effect: { name: 'level125Saohui', onlyNear: true, behind: true } },
  小刷子: { clip: { name: '小刷子' }, moves: rubs },
  吹风机: { clip: { name: '气', fromStart: true }, effect: { name: 'level125Air' }, moves: puffs },
  清洁剂: sprayer({ clip: '清洁剂' }),
  海绵: { draws: 'pad', clip: { name: '毛巾擦' } },
};
