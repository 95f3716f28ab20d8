import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower, spray, warmAir } from '../../gameform/tools/jets';
import { bubbles } from '../../gameform/tools/level-bub';
import { level130 } from './scene';

export default {
  entities: [
    level130,
    shower('level130Shui', { from: [62, 20], to: [0, 0] }, { strength: 2, width: 20, runs: [0xb98356, 0xd8b48a] }),
    shower('level130Huasa', { from: [0, 0], to: [-70, -120] }),
    warmAir('level130Chuifengji', { from: [-180, 0], to: [-300, 0] }),
    bubbles('level130Bub', 0xffffff),
    spray('penwu_130', { drops: 50, tint: [0xff8a3c, 0xf0601e] }),
  ],
  sounds: pick('铲', '打气', '拍球', '投篮', '冲', '铅笔涂', '胶带', '泡沫花洒', '投篮曲'),
} satisfies BundleContent;
