import type { BundleContent } from '../../engine';
import { pick } from '../../art/sounds';
import { endFormPrefab } from './prefabs/end-form';
import { texts } from './texts';

export default { forms: [endFormPrefab], sounds: pick('胜利喵', '星星'), texts } satisfies BundleContent;
