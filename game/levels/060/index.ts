import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bubbles } from '../../gameform/tools/level-bub';
import { level60Chuifengji, level60Huasa, yundou_zhengqi } from './effects';
import { level60 } from './scene';

export default {
  entities: [level60, bubbles('level60Bub', 'foam', 'foam', 'foam'), level60Huasa, level60Chuifengji, yundou_zhengqi],
  sounds: pick('熨斗', '洗衣液', '泡沫花洒'),
} satisfies BundleContent;
