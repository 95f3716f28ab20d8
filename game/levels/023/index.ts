import { pick, sounds } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { soundClip } from '../../../engine/sound/clip';
import { beard } from './beard';
import { level23 } from './scene';

export default {
  entities: [level23, beard],
  sounds: [
    // Over skin, not over glass.
    soundClip('刮', sounds.刮胡),
    ...pick('剪刀', '电动剃须刀', '泡沫清洁', '扎针', '挤大黑头', '涂抹保湿霜', '涂洗面奶', '擦脸'),
  ],
} satisfies BundleContent;
