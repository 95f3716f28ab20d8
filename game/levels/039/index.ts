import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { clickRing, oldPhone } from './old-phone';
import { level39 } from './scene';
import { texts } from './texts';

export default {
  entities: [level39, oldPhone, clickRing],
  sounds: pick('按键', '滑动的音效', '老手机铃声', '手机开机'),
  texts,
} satisfies BundleContent;
