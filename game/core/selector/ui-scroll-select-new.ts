import { Component, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../lite';
import { Pull } from './pull';

const EventTypeNew = { SCROLL_START: 0, SCROLL_ING: 1, SCROLL_END: 2 } as const;

export interface ScrollReport {
  target: UIScrollSelectNew;
  type: (typeof EventTypeNew)[keyof typeof EventTypeNew];
  index: number;
  /** The name of the item at `index`. */
  nameIndex: string;
}

/** Seconds for which a flick would carry the wheel on at its own speed, though never by more than one item. */
const CARRY = 0.25;
/** An item that grows to this scale is heard. */
const LOUD_SCALE = 0.8;

/**
 * A wheel of the children of `content`, one above the other. It follows the finger, glides on and rests with an
 * item exactly in the centre; the last item is followed by the first.
 */
export class UIScrollSelectNew extends Component {
  static readonly EventTypeNew = EventTypeNew;

  content: Node | null = null;
  /** Between two neighbours, upwards. */
  deltaX = 100;
  centerScale = 1;
  minScale = 1;
  /** Units per second. */
  scrollSpeed = 300;
  selectEvents: ((report: ScrollReport) => void)[] = [];
  btnLeft: Node | null = null;
  btnRight: Node | null = null;
  /** Heard when an item comes near the centre, never twice at once. The bundle of the wheel brings it. */
  slideSound = '';

  childs: readonly Node[] = [];
  currentIndex = 0;
  /** The item that the glide brings to the centre. */
  moveAim = 0;
  /** Up (1) or down (-1). */
  _toMoveX = 1;
  /** A glide is running. */
  isTestX = false;
  isTouching = false;
  /** The sliding sound that plays, or 0. */
  mAudioID = 0;
  /** Along which the items lie. */
  protected readonly axis: 'x' | 'y' = 'y';
  private readonly pull = new Pull();

  private get turn(): number {
    return this.childs.length * this.deltaX;
  }

  override start(): void {
    this.content?.events.on(['touchstart', 'touchmove'], this._onTouch, this);
    this.content?.events.on(['touchend', 'touchcancel'], this._onTouchEnd, this);
    this.bindButtons();
    if (this.childs.length === 0) this.onLoadOK(0);
  }

  protected bindButtons(): void {
    this.btnLeft?.events.on('touchend', this.scrollToLeft, this);
    this.btnRight?.events.on('touchend', this.scrollToRight, this);
  }

  override update(dt: number): void {
    if (this.isTouching) this.pull.measure(dt);
    else if (this.isTestX) this.glide(dt);
  }

  override onDisable(): void {
    // A hidden wheel gets no end of its touch: it settles once it is shown again.
    if (this.isTouching) this.scheduleOnce(this.letGo);
  }

  /** Reads its items, also after one has left or come back, and brings one to the centre. */
  onLoadOK(index = 0): void {
    this.childs = [...(this.content?.children ?? [])];
    this.isTouching = this.isTestX = false;
    this.pull.begin(null);
    this.currentIndex = 0;
    if (this.childs.length > 0) this.scrollTo(Math.min(Math.max(index, 0), this.childs.length - 1), false);
  }

  scrollTo(index: number, animate = true): void {
    if (!this.childs[index]) {
      console.error(`${this.node.name}->移动超出边界面`);
      return;
    }
    this.currentIndex = this.moveAim = index;
    this.isTestX = animate;
    if (!animate) this.childs.forEach((item, i) => this._checkChildX(item, (i - index) * this.deltaX));
    this.report(animate ? EventTypeNew.SCROLL_START : EventTypeNew.SCROLL_END);
  }

  scrollToLeft(): void {
    this.stepBy(-1);
  }

  scrollToRight(): void {
    this.stepBy(1);
  }

  _onTouch(event: TouchEvent): void {
    const { pull, content } = this;
    if (event.type === 'touchstart') {
      this.isTouching = true;
      pull.begin(event.finger);
      return;
    }
    if (event.finger !== pull.finger || this.childs.length === 0) return;
    const way = content!.toLocal(event.location)[this.axis] - content!.toLocal(event.previous)[this.axis];
    if (way === 0) return;
    if (!pull.hasMoved) this.report(EventTypeNew.SCROLL_ING);
    pull.add(way);
    this.move(way % this.turn);
  }

  _onTouchEnd(event: TouchEvent): void {
    if (event.finger === this.pull.finger) this.letGo();
  }

  /** Places one item, wrapped to the shorter way round. */
  _checkChildX(item: Node, at: number): void {
    const { turn, deltaX, centerScale, minScale } = this;
    if (at > turn / 2) at -= turn;
    else if (at < -turn / 2) at += turn;
    item[this.axis] = at;
    const before = item.scale;
    item.scale = (1 - Math.min(Math.abs(at), deltaX) / deltaX) * (centerScale - minScale) + minScale;
    if (!this.slideSound || item.scale < LOUD_SCALE || item.scale <= before || this.mAudioID) return;
    this.mAudioID = Lite.audio?.playAudio(this.slideSound, false, () => (this.mAudioID = 0)) ?? 0;
  }

  private report(type: ScrollReport['type']): void {
    const item = this.childs[this.currentIndex];
    if (!item) return;
    for (const tell of this.selectEvents) tell({ target: this, type, index: this.currentIndex, nameIndex: item.name });
  }

  private move(way: number): void {
    for (const item of this.childs) this._checkChildX(item, item[this.axis] + way);
  }

  private stepBy(step: 1 | -1): void {
    if (this.childs.length < 2) return;
    this._toMoveX = -step;
    this.scrollTo(wrap(this.moveAim + step, this.childs.length));
  }

  /** Picks the nearest item, or the next one where a flick was heading. */
  private readonly letGo = (): void => {
    const { deltaX, childs, pull, axis } = this;
    this.isTouching = false;
    pull.finger = null;
    if (childs.length === 0) return;
    const reach = childs.length > 1 ? deltaX : 0;
    const carry = Math.min(Math.max(pull.speed * CARRY, -reach), reach);
    const steps = Math.round((childs[0]![axis] + carry) / deltaX);
    const way = steps * deltaX - childs[0]![axis];
    const index = wrap(-steps, childs.length);
    this._toMoveX = way > 0 ? 1 : -1;
    const isThere = Math.abs(way) < 0.5;
    this.scrollTo(index, !isThere);
  };

  private glide(dt: number): void {
    const { turn, deltaX, scrollSpeed, _toMoveX: direction } = this;
    // Already in the centre, it comes round once more.
    const left = wrap(-direction * this.childs[this.moveAim]![this.axis], turn) || turn;
    if (dt * scrollSpeed < left) {
      this.move(direction * dt * scrollSpeed);
      return;
    }
    for (const item of this.childs) this._checkChildX(item, Math.round((item[this.axis] + direction * left) / deltaX) * deltaX);
    this.isTestX = false;
    this.currentIndex = this.moveAim;
    this.report(EventTypeNew.SCROLL_END);
  }
}

/** The remainder from 0 to under `size`, also for negative values. */
function wrap(value: number, size: number): number {
  return ((value % size) + size) % size;
}
