import type { BundleContent } from '../../../engine';
import { level43 } from './scene';

export default { entities: [level43] } satisfies BundleContent;
