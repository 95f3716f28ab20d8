import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level107 } from './scene';

export default { entities: [level107], sounds: pick('盖章', '搅拌', '铅笔涂', '挤大黑头') } satisfies BundleContent;
