import type { BundleContent } from '../../engine';
import { bubblePrefab } from './prefabs/bubble';
import { effectPrefabs } from './prefabs/effects';
import { gameFormPrefab } from './prefabs/game-form';
import { hintWindow } from './prefabs/hint-window';
import { offerWindows } from './prefabs/offer-windows';
import { sounds } from './sounds';
import { texts } from './texts';

export default {
  forms: [gameFormPrefab],
  entities: [...offerWindows, hintWindow, bubblePrefab, ...effectPrefabs],
  sounds,
  texts,
} satisfies BundleContent;
