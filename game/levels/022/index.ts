import type { BundleContent } from '../../../engine';
import { level22 } from './scene';

export default { entities: [level22] } satisfies BundleContent;
