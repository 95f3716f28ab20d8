import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level70 } from './scene';

export default { entities: [level70], sounds: pick('倒茶', '砸手机') } satisfies BundleContent;
