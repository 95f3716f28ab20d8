import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { snips } from '../../gameform/care/snips';
import { bubbles } from '../../gameform/tools/level-bub';
import { level72 } from './scene';

export default {
  entities: [level72, snips('footHair'), bubbles('level72Bub', 0xffffff)],
  sounds: pick('搓泥', '毛巾擦', '刮刀', '打磨', '切指甲', '挤清理液', '刮黑头', '剪猫指甲', '抠', '清洁剂', '涂指甲油'),
} satisfies BundleContent;
