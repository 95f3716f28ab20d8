import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level120 } from './scene';

export default {
  entities: [level120],
  sounds: pick('愤怒猫叫', '剪刀', '铲', '倒水 as 倒溶液', '倒入', '摇晃雪克杯', '吸管'),
} satisfies BundleContent;
