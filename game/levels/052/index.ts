import type { BundleContent } from '../../../engine';
import { level52 } from './scene';

export default { entities: [level52] } satisfies BundleContent;
