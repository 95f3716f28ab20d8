import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level5 } from './scene';

export default { entities: [level5], sounds: pick('套娃', '套娃音效') } satisfies BundleContent;
