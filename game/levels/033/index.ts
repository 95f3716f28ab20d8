import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level33 } from './scene';

export default { entities: [level33], sounds: pick('盒子关上', '滑动的音效') } satisfies BundleContent;
