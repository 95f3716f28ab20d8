import { by, call, wait, type Node, type Point, type TouchEvent } from '../../../engine';
import { Common } from '../../core/common/common';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import type { UIScrollSelectNew } from '../../core/selector/ui-scroll-select-new';
import { callOut, follow } from '../../gameform/items/feedback';
import { boxesMeet, type Fit } from '../../gameform/items/fits';
import { pointLiesIn, seenOver } from '../../gameform/items/geometry';
import { levelDropItem } from '../../gameform/items/level-drop-item';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { levelMap39 } from './map';
import { CARD } from './parts';

/** A thumb would not find a place that is narrower. */
const NARROWEST = 90;

/** A part on the wheel. Only the one in the middle can be taken. */
export class level39ItemPut extends levelDropItem {
  wheel!: UIScrollSelectNew;
  /** The open phone. */
  phone!: Node;
  isLarge = false;
  /** Doesn't belong into a phone: it goes over an edge of the screen. */
  isDrop = false;
  /** Where it was on the wheel when it was touched. */
  mCurIndex = 0;
  /** Where a finger touched it beside the middle. */
  private refusedAt: Point | null = null;

  /** Its middle has to be let go in its place. */
  override fits: Fit = (part, place) => {
    const across = (size: number): number => Math.max(NARROWEST, size * this.ownScale);
    const size = { width: across(place.width), height: across(place.height) };
    return pointLiesIn(part, Common.toNodeSpaceAR(place, part.parent), size);
  };

  override onTouchStart(event: TouchEvent): void {
    const { node, wheel } = this;
    if (this.isPutOver || this.isFrozen) return;
    this.mCurIndex = node.siblingIndex;
    this.refusedAt = wheel.currentIndex === this.mCurIndex ? null : event.location;
    if (this.refusedAt) return;
    // A wheel that still turned would take it out of the hand.
    if (wheel.isTestX) wheel.scrollTo(this.mCurIndex, false);
    super.onTouchStart(event);
    follow(node, () => Object.assign(node, { scale: this.ownScale, angle: 0 }));
  }

  override onTouchEnd(event: TouchEvent): void {
    const start = this.refusedAt;
    this.refusedAt = null;
    // A swipe is the wheel's, also when it began on a part.
    if (this.isPutOver || (start && isSwipe(start, event.location))) return;
    event.stopPropagation();
    if (start) this.turnWheel();
    else super.onTouchEnd(event);
  }

  override onHoming(): void {
    this.mIsArea = seenOver(this.node, this.phone);
    super.onHoming();
    this.turnWheel();
  }

  protected override get goesOut(): boolean {
    return this.isDrop;
  }

  override onIsDrop(): void {
    if (this.isDrop) super.onIsDrop();
  }

  override onDrop(way: { x?: number; y?: number }): void {
    this.node.moveInto(this.levelMap!.view);
    super.onDrop(way);
  }

  protected override isReady(): boolean {
    return !this.missing && super.isReady();
  }

  protected override placed(): void {
    this.node.scale = this.ownScale;
    super.placed();
  }

  /** Back on the wheel, which lays it where it was. */
  protected override missed(): void {
    // Until then nobody can see where exactly it belongs, and what comes first may be out of sight on the wheel.
    if (this.mIsArea && this.missing) callOut(this.phone.need(`outlines/${this.missing.name}`));
    Object.assign(this.node, { x: 0, angle: this.initAngle });
  }

  /** What has to be in the phone before it. */
  private get missing(): Node | undefined {
    return this.after.find(({ tss }) => !tss?.isPutOver);
  }

  private get ownScale(): number {
    return this.isLarge ? 2 : 1;
  }

  /** The wheel closes its gap, or takes the part back; all that is on it glides there. */
  private turnWheel(): void {
    const { node, mCurIndex: index, parentNode, wheel } = this;
    const turn = (): void => {
      events.send(FrameworkEvent.LEVEL_39_CHANGE_UI, { index, node });
      wheel.onLoadOK(index);
    };
    parentNode!.children.reduce<() => void>((change, item) => () => follow(item, change), turn)();
  }
}

const isSwipe = (from: Point, to: Point): boolean => Math.abs(to.y - from.y) > Math.max(40, Math.abs(to.x - from.x));

/** The last part: it slides into the side of the closed phone. */
export class CardItem extends level39ItemPut {
  override fits = boxesMeet;

  protected override isReady(): boolean {
    return (this.levelMap as levelMap39).isTurnOf(CARD) && super.isReady();
  }

  protected override settleIn(place: Node): void {
    this.isPutOver = true;
    this.onShowCard(place);
  }

  onShowCard(place: Node): void {
    const { node } = this;
    const { view } = this.levelMap!;
    const position = Common.toNodeSpaceAR(place, view);
    this.phone.need(`outlines/${node.name}`).active = false;
    node.moveInto(view);
    Object.assign(node, { position, scale: 1, zIndex: -1 });
    node.stopActions();
    Lite.audio?.playAudio('物品吸附音效');
    const arrive = (): void => {
      node.active = false;
      this.count(true);
    };
    node.run(by(1, { x: -node.width - 30 }), wait(0.2), call(arrive));
  }
}

/** So much is left of the lid while it is over the phone. */
const SEEN_THROUGH = 150;

/** A lid must sit exactly. */
const exactly: Fit = (thing, place) => pointLiesIn(thing, Common.toNodeSpaceAR(place, thing.parent), { width: 40, height: 40 });

/** The back cover. */
export class level39ItemDropPhone1 extends levelPutItem {
  /** Lights up when the lid is right over the phone. */
  rim!: Node;
  override fits = exactly;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isPutOver) follow(this.node, () => Object.assign(this.node, { scale: 1, angle: 0 }));
  }

  /** One sees through it to the phone, until it is right over that and clicks in. */
  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    const { node, rim } = this;
    if (this.isPutOver || this.isFrozen) return;
    const place = this.places.find((one) => this.isOn(one));
    if (place) node.position = Common.toNodeSpaceAR(place, node.parent);
    rim.opacity = place ? 255 : 130;
    node.opacity = !place && seenOver(node, rim) ? SEEN_THROUGH : 255;
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.node.opacity = 255;
    super.onTouchEnd(event);
  }

  /** It stays as high as it was let go, beside the phone. */
  protected override missed(): void {
    Object.assign(this.node, { x: 0, angle: this.initAngle });
    callOut(this.rim);
  }
}

/** The finished phone, which is in the way of one that rings. */
export class level39ItemDropPhone extends levelDropItem {
  protected override readonly reach = 1 / 4;

  /** The keys below it can be pressed while it still slides away. */
  override onDrop(way: { x?: number; y?: number }): void {
    const isNew = !this.mIsDrop;
    super.onDrop(way);
    if (isNew) this.count(true);
  }

  protected override slidOut(): void {
    this.node.active = false;
  }

  /** Pushed aside, it only seems to be out of the way. */
  protected override missed(): void {
    super.missed();
    this.scheduleOnce(() => !this.takenAt && !this.isPutOver && this.showWay(), 0.3);
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    follow(this.node, () => (this.node.scale = 1));
  }
}
