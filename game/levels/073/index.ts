import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level73 } from './scene';
import { texts } from './texts';

export default {
  entities: [level73],
  texts,
  sounds: pick('73bgm', '成功通关', '猫跳', '吃', '吃东西猫叫', '石头杀猫', '猫嗝屁', '老鹰叫声', '金色砖块', '咚咚咚'),
} satisfies BundleContent;
