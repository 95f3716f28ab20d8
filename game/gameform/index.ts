import type { BundleContent } from '../../engine';
import { Lite } from '../core/lite';
import { MoveControl } from '../core/mover/move-control';
import { bubblePrefab } from './prefabs/bubble';
import { effectPrefabs } from './prefabs/effects';
import { gameFormPrefab } from './prefabs/game-form';
import { hintWindow } from './prefabs/hint-window';
import { offerWindows } from './prefabs/offer-windows';
import numberTemplate from './recognizer/number_template.json';
import { sounds } from './sounds';
import { texts } from './texts';

MoveControl.isPaused = () => Lite.myGame.gamePause;

export default {
  forms: [gameFormPrefab],
  entities: [...offerWindows, hintWindow, bubblePrefab, ...effectPrefabs],
  sounds,
  texts,
  data: { 'recognizer/recognizer/number_template': numberTemplate },
} satisfies BundleContent;
