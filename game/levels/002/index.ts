import type { BundleContent } from '../../../engine';
import { level2 } from './scene';

export default { entities: [level2] } satisfies BundleContent;
