import type { BundleContent } from '../../engine';
import { gameFormPrefab } from './prefabs/game-form';

export default { forms: [gameFormPrefab] } satisfies BundleContent;
