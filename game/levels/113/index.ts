import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level113 } from './scene';

export default { entities: [level113], sounds: pick('挤沐浴', '剃毛', '刮刀', '挤大黑头', '大笑') } satisfies BundleContent;
