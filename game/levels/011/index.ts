import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level11 } from './scene';

export default {
  entities: [level11],
  sounds: pick('水枪冲洗', '刮水器', '泡沫花洒', '清洁剂', '滚轮打磨机'),
} satisfies BundleContent;
