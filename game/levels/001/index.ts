import type { BundleContent } from '../../../engine';
import { level1 } from './scene';

export default { entities: [level1] } satisfies BundleContent;
