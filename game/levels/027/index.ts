import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import * as items from './items';
import { levelMap27 } from './map';
import { level27 } from './scene';

export default { entities: [level27], scripts: { levelMap27, ...items }, sounds: pick('毛巾擦', '开关') } satisfies BundleContent;
