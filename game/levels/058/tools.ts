import { toAndFro } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { levelItem58zhang } from './stamp';
import { Tweezers } from './tweezers';

const dabs = toAndFro(0.14, { angle: 10 }, { angle: -10 });

/** Among fragile things nothing is picked up for fun: the first three cost a mistake when they are let go before their turn. */
const misuse = 'released';

export const tools: ToolRows = {
  镊子: { is: Tweezers, misuse, grips: '夹起来' },
  刷子: { misuse, moves: dabs, clip: { name: '小刷子' }, effect: { name: 'fen', onlyNear: true } },
  棉签: { misuse, clip: { name: '刮黑头' } },
  清理液: {},
  牙刷: { moves: dabs, clip: { name: '小刷子' } },
  喷壶: { clip: { name: '喷雾' }, effect: { name: 'ef_001', at: [100, 0] } },
  酒精棉: { atRest: ['sachet'], clip: { name: '毛巾擦' } },
  打磨机: {},
  印章: { is: levelItem58zhang },
  胶水: { atRest: ['cap'] },
};
