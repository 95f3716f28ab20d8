import { sounds } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { soundClip } from '../../../engine/sound/clip';
import { level15 } from './scene';

export default {
  entities: [level15],
  sounds: [soundClip('倒茶', sounds.倒茶入杯)],
} satisfies BundleContent;
