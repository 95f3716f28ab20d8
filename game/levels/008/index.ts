import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bubbles } from '../../gameform/tools/level-bub';
import { ef_mao, ef_paomo } from './effects';
import { level8 } from './scene';

export default {
  entities: [level8, bubbles('level8Bub', 0xffffff), ef_mao, ef_paomo],
  sounds: pick('剪猫指甲', '剃毛', '泡沫清洁', '护脚膏'),
} satisfies BundleContent;
