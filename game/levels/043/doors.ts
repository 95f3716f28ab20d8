import { by, call, Component, sineInOut } from '../../../engine';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { follow, nudge } from '../../gameform/items/feedback';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** A pane has moved. */
    OPEN_DOOR: object;
  }
}

const WAY = 210;
const SECONDS = 0.3;
/** An open pane runs a little lower than the shut one behind it: one sees that there are two. */
const LOWER = 8;

/** A pane of the cabinet: a tap slides it in front of the next one, and another tap back. */
export class SlidingDoors extends Component {
  /** It opens towards the left. */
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

  onEnd(): void {
    this.isNo = true;
  }

  /** Open, it slips a little way back. */
  callToShut(): void {
    if (this.isClick && !this.isNoClick) nudge(this.node, this.way / 3);
  }

  onShowItem(): void {
    const { node, way } = this;
    if (this.isNo || this.isNoClick || Lite.myGame.currentLevelMap!.isSettled) return;
    Lite.audio?.playAudio('拖动音效');
    this.isNoClick = true;
    this.isClick = !this.isClick;
    node.zIndex = this.isClick ? 1 : 0;
    const stop = (): void => {
      this.isNoClick = false;
      events.send('OPEN_DOOR', {});
    };
    // Tapped while it calls, it sets off from where it is seen, and stays within the cabinet.
    const y = this.isClick ? -LOWER : LOWER;
    follow(node, () => node.run(by(SECONDS, { x: way, y }, sineInOut), call(stop)));
  }

  /** How far the next tap slides it. */
  private get way(): number {
    return this.left === this.isClick ? WAY : -WAY;
  }
}
