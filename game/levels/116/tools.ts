import { toAndFro } from '../../../engine';
import { rubs } from '../../gameform/tools/motions';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

const sweeps = toAndFro(0.3, { angle: 15 }, { angle: -15 });
const dust = { name: 'saohui - 001', onlyNear: true, behind: true };

export const tools: ToolRows = {
  鸡毛禅_1: { clip: { name: '鸡毛掸子' }, moves: sweeps, effect: dust },
  刷灰刷_2: { clip: { name: '小刷子' }, moves: sweeps, effect: dust },
  刀_3: { clip: { name: '刮瓜子' } },
  热水_4: { draws: 'head', reach: [0, 80], clip: { name: '涂指甲油' }, effect: { name: 'level116Steam' } },
  胶水_5: { clip: { name: '刮黑头' } },
  刷水胶刷_6: { clip: { name: '涂抹保湿霜' }, moves: rubs },
  油瓶_7: { draws: 'head', clip: { name: '涂抹保湿霜' } },
  棉花_8: { clip: { name: '毛巾擦' }, moves: rubs, stain: 'smoke' },
  刷水胶刷_9: { clip: { name: '毛巾擦' }, moves: rubs },
  清漆_10: sprayer(),
};
