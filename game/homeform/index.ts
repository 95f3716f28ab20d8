import type { BundleContent } from '../../engine';
import { pick } from '../../art/sounds';
import { addDeskWindowPrefab } from './prefabs/desk-window';
import { homeFormPrefab } from './prefabs/home-form';
import { levelCard, levelMark } from './prefabs/level-card';
import { levelWindowPrefab } from './prefabs/level-window';
import { modelItemPrefab, modelWindowPrefab } from './prefabs/model-window';
import { musicSettingPrefab } from './prefabs/music-setting';
import { powerWindowPrefab } from './prefabs/power-window';
import { newLevelWindowPrefab, reviewWindowPrefab } from './prefabs/question-windows';
import { starWindowPrefab } from './prefabs/star-window';
import { tipsPrefab } from './prefabs/tips';
import { transitionPrefab } from './prefabs/transition-form';
import { openAllWindow, unlockLevelWindow } from './prefabs/unlock-windows';
import { texts } from './texts';

export default {
  forms: [homeFormPrefab, transitionPrefab],
  entities: [
    levelWindowPrefab,
    levelCard,
    levelMark,
    modelWindowPrefab,
    modelItemPrefab,
    powerWindowPrefab,
    musicSettingPrefab,
    reviewWindowPrefab,
    starWindowPrefab,
    newLevelWindowPrefab,
    openAllWindow,
    addDeskWindowPrefab,
    unlockLevelWindow,
    tipsPrefab,
  ],
  sounds: pick('btnClick', 'bgm'),
  texts,
} satisfies BundleContent;
