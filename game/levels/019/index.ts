import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level19 } from './scene';

export default {
  entities: [level19],
  sounds: pick('毛笔'),
} satisfies BundleContent;
