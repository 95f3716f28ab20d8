import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { level11 } from './scene';

export default {
  entities: [level11, shower('level11Drips', { from: [0, 470], to: [0, -60] }, { width: 150 })],
  sounds: pick('水枪冲洗', '刮水器', '泡沫花洒', '清洁剂', '滚轮打磨机'),
} satisfies BundleContent;
