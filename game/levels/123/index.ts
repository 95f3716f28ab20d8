import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { level123 } from './scene';

/** Chinese is read from the right scroll to the left one, and a single character fills a line. */
const lines = {
  'left-scroll': { en: 'One\nlittle\nleaf', ft: '一\n口\n春\n天' },
  'right-scroll': { en: 'holds\na whole\nspring', ft: '一\n片\n葉\n子' },
};
const texts = Object.fromEntries(
  Object.entries(bilingual(lines, { size: 26, color: '#7a4a2a' })).map(([name, text]) => [
    name,
    name.startsWith('texture_ft') ? { ...text, size: 56 } : text,
  ]),
);

export default {
  entities: [level123],
  texts,
  sounds: pick('倒物品', '盖章', '锅铲单节', '火焰', '剪刀', '推', '阳光明媚', '蒸汽', '倒茶'),
} satisfies BundleContent;
