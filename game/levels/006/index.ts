import type { BundleContent } from '../../../engine';
import { level6 } from './scene';

export default { entities: [level6] } satisfies BundleContent;
