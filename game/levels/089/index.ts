import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level89 } from './scene';

export default {
  entities: [level89],
  sounds: pick('锤螃蟹', '剪刀', '咀嚼', '镊子夹', '扎针1', '涂抹保湿霜'),
} satisfies BundleContent;
