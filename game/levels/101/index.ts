import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bubbles } from '../../gameform/tools/level-bub';
import { level101 } from './scene';

export default {
  entities: [level101, bubbles('level101Bub', 0xffffff)],
  sounds: pick('涂抹保湿霜', '脱毛', '挤沐浴露', '激光'),
} satisfies BundleContent;
