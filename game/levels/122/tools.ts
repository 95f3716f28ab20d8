import { toAndFro } from '../../../engine';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';

const sweeps = toAndFro(0.12, { angle: 10 }, { angle: -10 });

const brush: ToolRow = { clip: { name: '毛巾擦' }, moves: sweeps, effect: { name: 'level122Saohui', onlyNear: true, behind: true } };

export const tools: ToolRows = {
  大锤子_1: {},
  小刷子_2: brush,
  铲子_3: {},
  小锤子_4: { moves: sweeps },
  大刷子_5: brush,
  清洁剂_6: sprayer(),
  海绵_7: { clip: { name: '毛巾擦' }, moves: sweeps },
  海绵_8: { draws: 'pad', clip: { name: '毛巾擦' } },
};
