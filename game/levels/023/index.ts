import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { snips } from '../../gameform/care/snips';
import { level23 } from './scene';

export default {
  entities: [level23, snips('beard')],
  // It scrapes over skin, not over glass.
  sounds: pick('刮胡 as 刮', '剪刀', '电动剃须刀', '泡沫清洁', '扎针', '挤大黑头', '涂抹保湿霜', '涂洗面奶', '擦脸'),
} satisfies BundleContent;
