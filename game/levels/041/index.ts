import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower, warmAir } from '../../gameform/tools/jets';
import { drop } from './goods';
import { level41 } from './scene';

export default {
  entities: [
    level41,
    drop,
    shower('fangshui', { from: [0, 0], to: [0, -180] }, { strength: 2, width: 20 }),
    shower('huasa', { from: [-50, -80], to: [-180, -260] }),
    warmAir('chuifengji'),
  ],
  sounds: pick('放水', '挤沐浴', '橡皮小鸭', '刷猫', '擦干', '泡沫花洒'),
} satisfies BundleContent;
