import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { ef_shalunji, ef_zhijia } from './effects';
import { level12 } from './scene';

export default {
  entities: [level12, ef_shalunji, ef_zhijia],
  sounds: pick('牛叫', '打磨', '修脚刀', '拔钉子', '绷带'),
} satisfies BundleContent;
