import type { BundleContent } from '../../engine';
import { music } from '../../art/sounds/music';
import { soundClip } from '../../engine/sound/clip';
import { btnClick } from '../resources/sounds';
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
  /** By themselves: all other recipes come with the game screen. */
  sounds: [btnClick, soundClip('bgm', music.bgm)],
  texts,
} satisfies BundleContent;
