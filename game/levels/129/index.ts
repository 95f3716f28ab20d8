import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { sprinkle } from '../../gameform/tools/jets';
import { level129 } from './scene';

const white = { color: '#ffffff', rim: { color: '#b8483f', width: 3 } };
const days = bilingual(
  {
    'day-7': { en: 'Day 7', ft: '第 7 天' },
    'day-60': { en: 'Day 60', ft: '第 60 天' },
    'day-180': { en: 'Day 180!', ft: '第 180 天！' },
  },
  { ...white, size: 76 },
);
const signs = bilingual(
  {
    'day-1': { en: 'Day 1', ft: '第 1 天' },
    'open-it': { en: 'Open it', ft: '打開' },
    'not-yet': { en: 'Not yet', ft: '再等等' },
  },
  { ...white, size: 42 },
);
const asks = bilingual(
  {
    'so-good': { en: 'Good sauce takes half a year…\nbut it smells so good! Open it?', ft: '好醬油要等半年喔！\n可是好香，現在就打開？' },
  },
  { size: 42, color: '#7a4a2a', maxWidth: 580 },
);

export default {
  entities: [level129, sprinkle('level129Flour', [0xffffff, 0xf6ead0])],
  texts: { ...days, ...signs, ...asks },
  sounds: pick('倒粉状', '倒溶液', '倒水', '倒物品', '掉落', '抖动', '翻滚', '火焰', '蒸汽', '搅拌', '推', '水', '滴', '戴美瞳'),
} satisfies BundleContent;
