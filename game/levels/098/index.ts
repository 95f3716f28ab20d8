import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level98 } from './scene';

export default { entities: [level98], sounds: pick('挤粉底液') } satisfies BundleContent;
