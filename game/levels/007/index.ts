import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level7 } from './scene';

export default { entities: [level7], sounds: pick('盒子打开', '盒子关上', '滑动的音效') } satisfies BundleContent;
