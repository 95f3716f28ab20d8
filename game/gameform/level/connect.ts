import { Lite } from '../../core/lite';
import { MoveControl } from '../../core/mover/move-control';
import { UIScrollSelectNew } from '../../core/selector/ui-scroll-select-new';

/** Parts that know nothing of the app get from it what they need. */
export function connectParts(): void {
  MoveControl.isPaused = () => Lite.myGame.gamePause;
  UIScrollSelectNew.playSlide = (onEnd) => Lite.audio?.playAudio('滑动的音效', false, onEnd);
}
