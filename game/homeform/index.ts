import type { BundleContent } from '../../engine';
import { pick } from '../../art/sounds';
import { homeFormPrefab } from './prefabs/home-form';
import { levelCard, levelMark } from './prefabs/level-card';
import { levelWindowPrefab } from './prefabs/level-window';
import { transitionPrefab } from './prefabs/transition-form';
import { texts } from './texts';

export default {
  forms: [homeFormPrefab, transitionPrefab],
  entities: [levelWindowPrefab, levelCard, levelMark],
  sounds: pick('bgm', 'btnClick'),
  texts,
} satisfies BundleContent;
