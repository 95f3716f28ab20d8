import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import * as items from './brush';
import { levelMap19 } from './map';
import { level19 } from './scene';

export default {
  entities: [level19],
  scripts: { levelMap19, ...items },
  sounds: pick('毛笔'),
} satisfies BundleContent;
