import type { BundleContent } from '../../../engine';
import { level4 } from './scene';

export default { entities: [level4] } satisfies BundleContent;
