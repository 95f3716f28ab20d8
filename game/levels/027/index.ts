import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level27 } from './scene';

export default { entities: [level27], sounds: pick('毛巾擦', '开关') } satisfies BundleContent;
