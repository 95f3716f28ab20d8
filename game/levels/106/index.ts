import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level106 } from './scene';

export default {
  entities: [level106],
  sounds: pick('打蛋', '滴滴 as 滴', '油炸食物', '水煮', '嗦粉', '倒入'),
} satisfies BundleContent;
