import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level93 } from './scene';

export default { entities: [level93], sounds: pick('刮刀', '嘶皮', '刮黑头', '涂抹保湿霜', '毛巾擦', '挤大黑头') } satisfies BundleContent;
