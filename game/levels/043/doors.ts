import { by, call, Component, sineInOut } from '../../../engine';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import type { levelMap } from '../../gameform/level/level-map';

const WAY = 210;
const SECONDS = 0.3;

/** A pane of the cabinet: a tap slides it in front of the next one, and back. */
export class SlidingDoors extends Component {
  /** Which way it opens. */
  left = false;
  /** It is open. */
  isClick = false;
  /** It slides. */
  isNoClick = false;
  /** It stays shut for good. */
  isNo = false;

  override onLoad(): void {
    this.node.events.on('touchstart', this.onShowItem, this);
  }

  override onDestroy(): void {
    this.node.events.off('touchstart', this.onShowItem, this);
  }

  getIsClick(): boolean {
    return this.isClick;
  }

  onEnd(): void {
    this.isNo = true;
  }

  onShowItem(): void {
    if (this.isNoClick || this.isNo || (Lite.myGame.currentLevelMap as levelMap).isSettled) return;
    const { node } = this;
    this.isNoClick = true;
    Lite.audio?.playAudio('拖动音效');
    const way = this.left === this.isClick ? WAY : -WAY;
    this.isClick = !this.isClick;
    node.zIndex = this.isClick ? 1 : 0;
    const stop = (): void => {
      this.isNoClick = false;
      events.send('OPEN_DOOR', {});
    };
    node.run(by(SECONDS, { x: way }, sineInOut), call(stop));
  }
}
