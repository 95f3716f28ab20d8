import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level24 } from './scene';
import { texts } from './texts';

export default { entities: [level24], sounds: pick('胜利喵'), texts } satisfies BundleContent;
