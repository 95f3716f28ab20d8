import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { ef_shalunji, ef_zhijia } from './effects';
import { level12 } from './scene';

export default {
  entities: [
    level12,
    ef_shalunji,
    ef_zhijia,
    shower('level12Shui', { from: [70, -70], to: [0, 0] }, { strength: 2, width: 16, runs: [0xb08a66, 0x8a5f42] }),
  ],
  sounds: pick('牛叫', '打磨', '修脚刀', '拔钉子', '绷带'),
} satisfies BundleContent;
