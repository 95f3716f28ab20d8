import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level42 } from './scene';

export default { entities: [level42], sounds: pick('螺丝刀', '盒子关上') } satisfies BundleContent;
