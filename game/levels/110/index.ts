import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower, spray, warmAir } from '../../gameform/tools/jets';
import { bubbles } from '../../gameform/tools/level-bub';
import { level110 } from './scene';

export default {
  entities: [
    level110,
    bubbles('level110Bub', 0xffffff, 0xffffff, 0xffffff),
    shower('level110Huasa', { from: [62, 20], to: [0, 0] }, { strength: 2, width: 20, runs: [0xb98356, 0xd8b48a] }),
    warmAir('level110Chuifengji'),
    spray('penwu_926', { drops: 50, tint: [0xff6f91, 0xffb04f, 0xc963cf] }),
  ],
  sounds: pick('铲石头', '倒入'),
} satisfies BundleContent;
