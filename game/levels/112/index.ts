import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level112 } from './scene';

export default { entities: [level112], sounds: pick('擀面杖', '切', '挤大黑头') } satisfies BundleContent;
