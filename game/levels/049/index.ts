import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level49 } from './scene';

export default { entities: [level49], sounds: pick('铲子', '小刷子', '清洁剂', '刮水器', '水枪冲洗') } satisfies BundleContent;
