import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { bubblePrefab, level3 } from './scene';

export default { entities: [level3, bubblePrefab], sounds: pick('点击泡沫') } satisfies BundleContent;
