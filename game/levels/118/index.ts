import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { dust, shower, sparks, warmAir } from '../../gameform/tools/jets';
import { level118 } from './scene';

export default {
  entities: [
    level118,
    dust('level118Saohui'),
    shower('level118Shui', { from: [-50, -80], to: [-180, -260] }, { runs: [0xffffff, 0xd9cabb, 0xb5a696] }),
    warmAir('level118Feng'),
    sparks('dianhan'),
  ],
  sounds: pick('电焊', '转动'),
} satisfies BundleContent;
