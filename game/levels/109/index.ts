import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { level109 } from './scene';

export default {
  entities: [level109, shower('level109Shui', { from: [62, 20], to: [0, 0] }, { strength: 2, width: 20, runs: [0xffffff, 0xb3a07c] })],
  sounds: pick('下雨', '打雷', '大刷子', '挤水', '清洁剂', '水枪冲洗', '放水', '戴美瞳'),
} satisfies BundleContent;
