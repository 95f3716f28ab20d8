import { Lite } from '../../script/lite';
import { MoveControl } from '../../script/mover/move-control';
import { UIScrollSelectNew } from '../../script/selector/ui-scroll-select-new';

/** Parts that know nothing of the app get from it what they need. */
export function connectParts(): void {
  MoveControl.isPaused = () => Lite.myGame.gamePause;
  UIScrollSelectNew.playSlide = (onEnd) => Lite.audio?.playAudio('滑动的音效', false, onEnd);
}
