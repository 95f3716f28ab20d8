import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower, warmAir } from '../../gameform/tools/jets';
import { bubbles } from '../../gameform/tools/level-bub';
import { level83 } from './scene';

export default {
  entities: [
    level83,
    bubbles('bubble83Node', 0xffffff),
    shower('level83Shui', { from: [62, 20], to: [0, 0] }, { strength: 2, width: 20, runs: [0xd8b48a] }),
    warmAir('chuifengji'),
  ],
  sounds: pick('清洁剂', '水枪冲洗', '阳光明媚'),
} satisfies BundleContent;
