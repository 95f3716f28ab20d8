import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level16 } from './scene';

export default {
  entities: [level16],
  sounds: pick('毛巾热敷', '扎针', '挤大黑头', '涂抹保湿霜'),
} satisfies BundleContent;
