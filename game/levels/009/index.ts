import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level9 } from './scene';

export default { entities: [level9], sounds: pick('开始营业') } satisfies BundleContent;
