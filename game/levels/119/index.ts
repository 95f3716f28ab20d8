import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { bubbles } from '../../gameform/tools/level-bub';
import { level119 } from './scene';

export default {
  entities: [level119, bubbles('level119Bub', 0xffffff), shower('huasa', { from: [0, 0], to: [-70, -120] }, { runs: [0x9cc45a] })],
  sounds: pick('小刷子', '水枪冲洗', '铲子', '啵', '冲水', '抽水', '倒茶'),
} satisfies BundleContent;
