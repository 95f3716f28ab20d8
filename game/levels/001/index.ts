import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level1 } from './scene';

export default { entities: [level1], sounds: pick('震动') } satisfies BundleContent;
