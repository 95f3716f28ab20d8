import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { dust, sparks } from '../../gameform/tools/jets';
import { level63 } from './scene';
import { texts } from './texts';

export default {
  entities: [level63, dust('saohui'), sparks('dianhan')],
  texts,
  sounds: pick('电焊', '拍打', '雪花', '风扇开关', '新闻', '连续剧'),
} satisfies BundleContent;
