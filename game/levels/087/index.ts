import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level87 } from './scene';
import { texts } from './texts';

export default { entities: [level87], sounds: pick('水果', '水果落'), texts } satisfies BundleContent;
