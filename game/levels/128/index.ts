import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level128 } from './scene';

export default { entities: [level128], sounds: pick('撕', '串珠', '刮', '胶带', '涂抹保湿霜') } satisfies BundleContent;
