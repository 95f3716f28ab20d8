import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level32 } from './scene';

export default {
  entities: [level32],
  sounds: pick('倒茶', '倒粉状', '挤奶油', '搅拌', '关冰箱门', '时钟', '叮', '喷火枪', '盖章'),
} satisfies BundleContent;
