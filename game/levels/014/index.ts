import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level14 } from './scene';

export default { entities: [level14], sounds: pick('叠高高掉落') } satisfies BundleContent;
