import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { shower } from '../../gameform/tools/jets';
import { level50 } from './scene';
import { JET } from './tools';

export default {
  entities: [
    level50,
    shower('level50Shui', { from: [0, 0], to: [0, JET] }, { strength: 2, width: 22, runs: [0xffffff, 0xd8b48a, 0xa9774e] }),
  ],
  sounds: pick('倒茶', '倒粉状', '烹饪', '切开', '去虾线', '燃气灶', '燃气灶关', '水枪冲洗', '清洁刷'),
} satisfies BundleContent;
