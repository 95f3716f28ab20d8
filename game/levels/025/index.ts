import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level25 } from './scene';

export default {
  entities: [level25],
  sounds: pick('刮水器', '泡沫花洒', '清洁剂', '滚轮打磨机'),
} satisfies BundleContent;
