import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level108 } from './scene';

export default { entities: [level108], sounds: pick('搓泥', '打磨', '抠', '剪猫指甲', '挤大黑头', '涂抹保湿霜') } satisfies BundleContent;
