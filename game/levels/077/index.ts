import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { sprinkle } from '../../gameform/tools/jets';
import { level77 } from './scene';

export default {
  entities: [level77, sprinkle('level77Chips', [0x6a3a1c, 0x9c5c32, 0xc98a55])],
  sounds: pick('刮灰', '搅拌ban', '压灰', '刷灰', '倒灰', '点火', '燃烧', 'level77Music'),
} satisfies BundleContent;
