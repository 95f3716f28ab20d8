import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level76 } from './scene';

export default { entities: [level76], sounds: pick('挤粉底液', '戴美瞳', '涂抹保湿霜') } satisfies BundleContent;
