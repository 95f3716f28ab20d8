import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower, spray } from '../../gameform/tools/jets';
import { level54 } from './scene';
import { JET, RAIN } from './tools';

export default {
  entities: [
    level54,
    shower('level54Shui', { from: [0, 0], to: JET }, { strength: 2, width: 26, runs: [0xd8b48a, 0xb98a5c, 0xffffff] }),
    shower('level54Huasa', { from: [-8, -14], to: RAIN }, { width: 40, tint: [0xffffff, 0xffd9ea] }),
    spray('level54Paomo', { drops: 70, tint: [0xffffff, 0xffc4dc, 0xc4e6ff] }),
  ],
  sounds: pick('水枪冲洗', '泡沫花洒', '刹车', '开出', '汽车喇叭声'),
} satisfies BundleContent;
