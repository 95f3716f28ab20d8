import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level81 } from './scene';
import { texts } from './texts';

export default {
  entities: [level81],
  sounds: pick('开机', '片头曲', '倒计时1', '倒计时2', '成功', '错误', 'highVoice3', 'lowVoice3'),
  texts,
} satisfies BundleContent;
