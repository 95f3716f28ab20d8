import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bilingual } from '../../core/windows/parts';
import { flake } from './flake';
import { level53 } from './scene';

const blissStyle = { size: 64, color: '#f2675c', rim: { color: '#ffffff', width: 5 }, maxWidth: 350 };

export default {
  entities: [level53, flake],
  texts: bilingual({ bliss: { en: 'Ahh, nice!', ft: '好舒服！' } }, blissStyle),
  sounds: pick('水枪冲洗', '刮黑头', '剪猫指甲', '刮刀', '挤大黑头', '涂抹保湿霜', '剃毛', '喷雾'),
} satisfies BundleContent;
