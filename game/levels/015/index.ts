import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level15 } from './scene';

export default {
  entities: [level15],
  sounds: pick('倒茶入杯 as 倒茶'),
} satisfies BundleContent;
