import type { BundleContent } from '../../engine';
import language from './config/language.json';
import cfg from './data/cfg.json';
import { loadingOverlay } from './prefabs/loading-overlay';
import { maskLayer } from './prefabs/mask-layer';
import { toastForm } from './prefabs/toast-form';
import { mainScene } from './scenes/main';
import { btnClick } from './sounds';

/** What every screen may need. */
export default {
  prefabs: { scene: [mainScene], 'prefab/ui': [toastForm, loadingOverlay], 'prefab/entity': [maskLayer] },
  sounds: [btnClick],
  data: { 'config/language': language, 'data/cfg': cfg },
} satisfies BundleContent;
