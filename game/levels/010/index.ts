import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level10 } from './scene';

export default { entities: [level10], sounds: pick('开机音效') } satisfies BundleContent;
