import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level104 } from './scene';

export default {
  entities: [level104],
  sounds: pick('切菜', '倒溶液', '倒物品', '开关', '沸腾', '挖', '搅拌', '捶打', '盖章', '涂抹保湿霜'),
} satisfies BundleContent;
