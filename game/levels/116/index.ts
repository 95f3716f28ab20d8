import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { dust, steam } from '../../gameform/tools/jets';
import { level116 } from './scene';

export default {
  entities: [level116, dust('saohui - 001'), steam('level116Steam', [0, 40])],
  sounds: pick('鸡毛掸子', '小刷子', '刮瓜子', '蒸汽 as 涂指甲油', '涂抹保湿霜'),
} satisfies BundleContent;
