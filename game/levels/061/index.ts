import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level61 } from './scene';

export default { entities: [level61], sounds: pick('小刷子', '镊子夹', '涂抹保湿霜', '鸟鸣') } satisfies BundleContent;
