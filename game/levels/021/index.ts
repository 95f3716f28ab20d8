import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level21, square } from './scene';
import { texts } from './texts';

export default {
  entities: [level21, square],
  sounds: pick('答题bgm', '倒计时1', '倒计时2', '点击'),
  texts,
} satisfies BundleContent;
