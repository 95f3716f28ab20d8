import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level30 } from './scene';

export default { entities: [level30], sounds: pick('挤染发膏', '刷头发', '烫头发') } satisfies BundleContent;
