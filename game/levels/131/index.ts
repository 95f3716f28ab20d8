import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { snips } from '../../gameform/care/snips';
import { level131 } from './scene';
import { texts } from './texts';

export default {
  entities: [level131, snips('toufa')],
  texts,
  sounds: pick('剪刀', '电动剃须刀', '磨砂纸', '粉扑', '涂抹保湿霜', '胶带', '闲聊', '心跳', 'lowVoice2', 'highVoice2', 'highVoice3'),
} satisfies BundleContent;
