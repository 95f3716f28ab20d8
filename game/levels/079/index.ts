import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { level79 } from './scene';

export default {
  entities: [level79, shower('level79Shui', { from: [62, 20], to: [0, 0] }, { strength: 2, width: 20, runs: [0xffffff, 0xb3a07c] })],
  sounds: pick('螺丝刀', '冲水 as 排水', '风扇开关', '洗衣机转动', '水枪冲洗', '倒溶液'),
} satisfies BundleContent;
