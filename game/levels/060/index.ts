import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bubbles } from '../../gameform/tools/level-bub';
import { bilingual } from '../../script/windows/parts';
import { level60Chuifengji, level60Huasa, yundou_zhengqi } from './effects';
import { level60 } from './scene';

export default {
  entities: [level60, bubbles('level60Bub', 'suds', 'suds-lilac', 'suds-pink'), level60Huasa, level60Chuifengji, yundou_zhengqi],
  texts: bilingual({ 'good-as-new': { en: 'Good as new!', ft: '煥然一新！' } }, { size: 54, color: '#ffffff', rim: { color: '#b8483f', width: 4 }, maxWidth: 400 }),
  sounds: pick('熨斗', '洗衣液', '泡沫花洒'),
} satisfies BundleContent;
