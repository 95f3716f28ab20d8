import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { level92 } from './scene';
import { said } from './texts';

export default { entities: [level92], texts: said, sounds: pick('抖动', 'lowVoice3', 'highVoice3') } satisfies BundleContent;
