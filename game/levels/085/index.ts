import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level85 } from './scene';

export default {
  entities: [level85],
  sounds: pick('放屁', '拍照', '扎针', '刮黑头', '抠', '拉扯', '戴美瞳', '喷雾', '挤粉底液', '涂抹保湿霜'),
} satisfies BundleContent;
