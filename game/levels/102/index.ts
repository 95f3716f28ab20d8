import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower, sprinkle } from '../../gameform/tools/jets';
import { level102 } from './scene';

export default {
  entities: [
    level102,
    sprinkle('level102Yan', [0xffffff, 0xf3ece2]),
    sprinkle('level102Ziran', [0x6a4018, 0xa8702e, 0xd9a85a]),
    sprinkle('level102Lajiao', [0xe2321e, 0xff6a3a]),
    shower('level102Shui', { from: [0, 0], to: [-96, -130] }, { width: 50 }),
  ],
  sounds: pick('砍竹子', '吱吱', '倒粉状', '水枪冲洗', '火柴摩擦', '火柴燃烧', '点火', '燃烧', '烤肉', '咀嚼'),
} satisfies BundleContent;
