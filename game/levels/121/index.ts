import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level121 } from './scene';

export default {
  entities: [level121],
  sounds: pick('戴美瞳', '挤染发膏', '挤大黑头', '涂抹保湿霜', '拍照'),
} satisfies BundleContent;
