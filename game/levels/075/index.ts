import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower, warmAir } from '../../gameform/tools/jets';
import { bubbles } from '../../gameform/tools/level-bub';
import { level75 } from './scene';

export default {
  entities: [
    level75,
    bubbles('level75Bub', 0xffffff),
    shower('huasa', { from: [-50, -80], to: [-150, -210] }, { runs: [0xffffff, 0xd8b48a] }),
    warmAir('chuifengji'),
  ],
  sounds: pick('镊子夹', '刷头发', '挤沐浴露', '泡沫花洒'),
} satisfies BundleContent;
