import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level77 } from './scene';

export default {
  entities: [level77],
  sounds: pick('刮灰', '搅拌ban', '压灰', '刷灰', '倒灰', '点火', '燃烧', 'level77Music'),
} satisfies BundleContent;
