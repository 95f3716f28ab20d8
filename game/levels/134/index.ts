import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level134 } from './scene';
import { texts } from './texts';

export default {
  entities: [level134],
  texts,
  sounds: pick('戴美瞳', '撕', '挖', '闲聊 as waBgm', '心跳 as waBgm2'),
} satisfies BundleContent;
