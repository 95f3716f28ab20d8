import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { dust, shower } from '../../gameform/tools/jets';
import { level127 } from './scene';

export default {
  entities: [
    level127,
    dust('saohui127', [0xb9b4ae, 0x8f8a86]),
    shower('level127Shui', { from: [56, 18], to: [0, 0] }, { strength: 2, width: 20, runs: [0xffffff, 0xc98a5c] }),
  ],
  sounds: pick('下雨', '单打雷', '铲', '小刷子', '磨砂纸', '大刷子', '水枪冲洗', '喷火枪', '燃烧', '烤肉'),
} satisfies BundleContent;
