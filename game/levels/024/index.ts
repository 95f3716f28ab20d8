import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { levelPutItem24 } from './items';
import { levelMap24 } from './map';
import { level24 } from './scene';
import { texts } from './texts';

export default { entities: [level24], scripts: { levelMap24, levelPutItem24 }, sounds: pick('胜利喵'), texts } satisfies BundleContent;
