import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level86 } from './scene';

export default {
  entities: [level86],
  sounds: pick('涂抹保湿霜', '加热器', '搅拌', '开关', '挤大黑头'),
} satisfies BundleContent;
