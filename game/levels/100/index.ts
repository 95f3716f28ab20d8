import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { bubbles } from '../../gameform/tools/level-bub';
import { level100 } from './scene';

export default {
  entities: [
    level100,
    bubbles('level100Bub', 0xffffff),
    shower('level100Shui', { from: [62, 20], to: [0, 0] }, { strength: 2, width: 20 }),
  ],
  sounds: pick('抹布', '磨砂纸', '开关', '持续转动'),
} satisfies BundleContent;
