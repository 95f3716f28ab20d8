import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level18 } from './scene';

export default { entities: [level18], sounds: pick('酒精棉', '搽拭纸', '粘纸', '刮') } satisfies BundleContent;
