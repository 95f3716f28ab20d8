import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level138 } from './scene';

export default { entities: [level138], sounds: pick('挤粉底液', '戴美瞳', '涂抹保湿霜') } satisfies BundleContent;
