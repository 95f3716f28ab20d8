import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level126 } from './scene';

export default {
  entities: [level126],
  sounds: pick('撕', '按压', '铲', '倒粉状', '倒溶液', '咕咚咕咚', '搅拌', '切菜', '热气', '滴'),
} satisfies BundleContent;
