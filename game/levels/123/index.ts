import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { level123 } from './scene';

export default {
  entities: [level123],
  // Chinese is read from the right scroll to the left one.
  texts: bilingual(
    {
      'left-scroll': { en: 'One\nlittle\nleaf', ft: '一\n口\n春\n天' },
      'right-scroll': { en: 'holds\na whole\nspring', ft: '一\n片\n葉\n子' },
    },
    { size: 29, color: '#7a4a2a' },
  ),
  sounds: pick('倒物品', '盖章', '锅铲单节', '火焰', '剪刀', '推', '阳光明媚', '倒茶'),
} satisfies BundleContent;
