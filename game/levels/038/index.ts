import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level38 } from './scene';
import { texts } from './texts';

export default {
  entities: [level38],
  texts,
  sounds: pick('倒奶', '冰块', '外卖订单', '挤奶油', '摇晃雪克杯', '泵', '茶水'),
} satisfies BundleContent;
