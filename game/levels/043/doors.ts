import { by, call, Component, sineInOut, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { nudge } from '../../gameform/items/feedback';
import type { levelMap43 } from './map';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** A pane has moved. */
    OPEN_DOOR: object;
  }
}

const WAY = 210;
const SECONDS = 0.3;

/**
 * A pane of the cabinet: a tap slides it in front of the next one, and back. One of a row is open at a time, and whoever taps
 * an open one wants what is behind it, as long as there are shoes to put away. A tap into an open bay only shuts it.
 */
export class SlidingDoors extends Component {
  /** From the left. */
  column = 0;
  /** From the top. */
  shelf = 0;
  /** It is open. */
  isClick = false;
  /** It slides. */
  isNoClick = false;
  /** It stays shut for good. */
  isNo = false;

  override onLoad(): void {
    const { node } = this;
    node.events.on('touchstart', this.onShowItem, this);
    // Open, it also answers in the bay that it has left.
    node.touchShape = ({ x, y }) => Math.abs(y) < node.height / 2 && Math.min(Math.abs(x), Math.abs(x + this.aside)) < node.width / 2;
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

  /** Open, it slips a little way back. */
  callToShut(): void {
    if (this.isClick && !this.isNoClick) nudge(this.node, -this.aside / 3);
  }

  onShowItem({ location }: TouchEvent): void {
    const map = Lite.myGame.currentLevelMap as levelMap43;
    const { node, row } = this;
    if (this.isNo || map.isSettled || row.some(({ isNoClick }) => isNoClick)) return;
    Lite.audio?.playAudio('拖动音效');
    const covered = row[row.indexOf(this) + (this.left ? -1 : 1)];
    const isOnPane = Math.abs(node.toLocal(location).x) < node.width / 2;
    const isWanted = this.isClick && isOnPane && !map.isPutAway;
    for (const pane of row) if (pane.isClick || pane === this) pane.slide();
    if (isWanted) covered?.slide();
  }

  /** The last one opens the other way. */
  private get left(): boolean {
    return this.column === 2;
  }

  /** How far it stands from its own bay. */
  private get aside(): number {
    if (!this.isClick) return 0;
    return this.left ? -WAY : WAY;
  }

  private get row(): readonly SlidingDoors[] {
    const panes = this.node.parent!.children.map((pane) => pane.getComponent(SlidingDoors)!);
    return panes.filter(({ shelf }) => shelf === this.shelf).sort((one, other) => one.column - other.column);
  }

  private slide(): void {
    const { node } = this;
    this.isNoClick = true;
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
