import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { levelMap16 } from './map';
import { level16 } from './scene';
import { level16Item1, level16Item2, level16Item3, level16Item4 } from './tools';

export default {
  entities: [level16],
  scripts: { levelMap16, level16Item1, level16Item2, level16Item3, level16Item4 },
  sounds: pick('毛巾热敷', '扎针', '挤大黑头', '涂抹保湿霜'),
} satisfies BundleContent;
