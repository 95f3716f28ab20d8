import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level20 } from './scene';

export default { entities: [level20], sounds: pick('割破', '加油', '摩托车发动') } satisfies BundleContent;
