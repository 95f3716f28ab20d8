import { toAndFro } from '../../../engine';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { level61Item, Thread } from './item';

const is = level61Item;
const dusts = toAndFro(0.3, { angle: 15 }, { angle: -15 });

export const tools: ToolRows = {
  /** A thread for pierced ears. */
  工具_1: { is: Thread, draws: 'threadEnd', misuse: 'never' },
  /** A brush. */
  工具_2: { is, moves: dusts, clip: { name: '小刷子' } },
  /** A spoon for ears, outside and inside. */
  工具_3: { is, clip: { name: '刮黑头' } },
  工具_7: { is, clip: { name: '刮黑头' } },
  /** Tweezers, outside and inside. */
  工具_4: { misuse: 'never' },
  工具_6: { is, misuse: 'never', grips: '镊子夹' },
  /** A cloth. */
  工具_5: { is, clip: { name: '毛巾擦' } },
};
