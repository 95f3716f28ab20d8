import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level65 } from './scene';
import { texts } from './texts';

export default { entities: [level65], texts, sounds: pick('倒茶', '刮黑头', '炒', '铲子', '切') } satisfies BundleContent;
