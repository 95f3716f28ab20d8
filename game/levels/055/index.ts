import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { level55 } from './scene';

export default {
  entities: [level55, shower('level55Shui', { from: [0, 30], to: [0, 0] }, { width: 24, runs: [0xc98a5a, 0xffffff] })],
  sounds: pick('清洁剂', '抹布', '水枪冲洗', '开关', '滴'),
} satisfies BundleContent;
