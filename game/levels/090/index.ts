import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { level90 } from './scene';

export default {
  entities: [level90],
  texts: bilingual(
    { oil: { en: 'Oil', ft: '油' }, flour: { en: 'Flour', ft: '麵粉' }, eggs: { en: 'Eggs', ft: '蛋' } },
    { size: 28, color: '#8a5a34', maxWidth: 130 },
  ),
  sounds: pick('倒茶', '倒粉状', '搅拌', '擀面杖', '切', '戴美瞳', '盖章', '小刷子', '挤大黑头', '开关', '加热器', '时钟', '叮', '咀嚼'),
} satisfies BundleContent;
