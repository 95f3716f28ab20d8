import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { levelMap21 } from './map';
import { level21, square } from './scene';
import { level21Item } from './square';
import { texts } from './texts';

export default {
  entities: [level21, square],
  scripts: { levelMap21, level21Item },
  sounds: pick('答题bgm', '倒计时1', '倒计时2', '点击'),
  texts,
} satisfies BundleContent;
