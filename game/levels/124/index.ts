import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level124 } from './scene';

export default {
  entities: [level124],
  sounds: pick('剪刀', '粘纸', '撬开', '弹簧'),
} satisfies BundleContent;
