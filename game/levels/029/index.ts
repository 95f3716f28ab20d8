import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { flyingHair, shampooBubbles } from '../../gameform/care/effects';
import { bubbles } from '../../gameform/tools/level-bub';
import { level29 } from './scene';

export default {
  entities: [level29, bubbles('level29Bub', 0xffffff), flyingHair('mao', 0x9aa6d8), shampooBubbles('paomo')],
  sounds: pick('剃毛', '护脚膏', '涂抹保湿霜', '创口贴', '泡沫清洁', '呼噜'),
} satisfies BundleContent;
