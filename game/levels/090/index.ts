import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level90 } from './scene';

export default {
  entities: [level90],
  sounds: pick('倒茶', '倒粉状', '搅拌', '擀面杖', '切', '盖章', '小刷子', '挤大黑头', '开关', '加热器', '时钟', '叮', '咀嚼'),
} satisfies BundleContent;
