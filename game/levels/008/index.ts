import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { flyingHair, shampooBubbles } from '../../gameform/care/effects';
import { bubbles } from '../../gameform/tools/level-bub';
import { level8 } from './scene';

export default {
  entities: [level8, bubbles('level8Bub', 0xffffff), flyingHair('ef_mao'), shampooBubbles('ef_paomo')],
  sounds: pick('剪猫指甲', '剃毛', '泡沫清洁', '护脚膏'),
} satisfies BundleContent;
