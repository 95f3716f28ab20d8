import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { level49 } from './scene';
import { JET } from './tools';

export default {
  entities: [level49, shower('level49Shui', { from: [0, 0], to: [0, JET] }, { strength: 2, width: 22 })],
  sounds: pick('铲子', '小刷子', '清洁剂', '刮水器', '水枪冲洗'),
} satisfies BundleContent;
