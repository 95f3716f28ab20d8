import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level45 } from './scene';

export default { entities: [level45], sounds: pick('烧烤') } satisfies BundleContent;
