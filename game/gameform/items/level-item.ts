import { Component, HIGHEST_Z, touches, type Node, type Point, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import type { levelMap } from '../level/level-map';
import { follow } from './feedback';
import type { ItemData } from './item-data';
import { poseOf } from './pose';

declare module '../../../engine/scene/node' {
  interface NodeValues {
    /** The item on this node. */
    tss?: levelItem;
    /** A slot that is taken. */
    lock?: boolean;
  }
}

const HELD_SCALE = 1.2;

touches.beforeInterrupt = ({ tss }) => tss?.takeBack();

/**
 * Anything that the player drags: it follows the finger above everything else and comes back into its own parent where
 * it is let go. Whether that counts is for subclasses to say.
 */
export class levelItem<Level extends levelMap = levelMap> extends Component {
  isPutOver = false;
  isAdd = false;
  /** The rest state, taken from the layout whenever the item is enabled. */
  initZindex = 0;
  initAngle = 0;
  initPos: Point = { x: 0, y: 0 };
  initScale = 1;
  parentNode: Node | null = null;
  data: ItemData | null = null;
  /** Where the finger holds it, from its anchor. */
  protected grip: Point = { x: 0, y: 0 };
  /** In this drag. */
  private hasMoved = false;
  /** Where the view saw it as it was taken, while it is in the hand. */
  protected takenAt: Point | null = null;

  override onLoad(): void {
    const { node } = this;
    node.tss = this;
    node.isDraggable = true;
    node.events.on('touchstart', this.onTouchStart, this);
    node.events.on(['touchend', 'touchcancel'], this.onTouchEnd, this);
  }

  override onEnable(): void {
    const { node } = this;
    this.initZindex = node.zIndex;
    this.initAngle = node.angle;
    this.initPos = node.position;
    this.parentNode = node.parent!;
    this.isAdd = false;
    this.isPutOver = false;
    events.on(FrameworkEvent.COUNTDOWN_OVER, this, this.onCountDownOver);
  }

  override onDisable(): void {
    events.off(FrameworkEvent.COUNTDOWN_OVER, this);
  }

  setData(data: ItemData): void {
    this.data = data;
  }

  onTouchStart(event: TouchEvent): void {
    if (this.isFrozen) return;
    event.stopPropagation();
    const { node } = this;
    this.hasMoved = false;
    Lite.audio?.playAudio('拖动音效');
    node.events.on('touchmove', this.onTouchMove, this);
    events.send(FrameworkEvent.SHOW_AREA_TIPS_NODE, true);
    const { view } = this.levelMap!;
    // What somebody wears who stands far away is small in the hand, too.
    const distance = Math.abs(poseOf(node.parent!).scale / poseOf(view).scale);
    follow(node, () => {
      node.moveInto(view);
      this.takenAt = node.position;
      node.zIndex = HIGHEST_Z;
      this.sizeTo(HELD_SCALE * distance);
    });
  }

  /** The middle of the thing comes under the finger, unless it has a grip. */
  onTouchMove({ location }: TouchEvent): void {
    if (this.isFrozen) return;
    const { carried, hasMoved, grip } = this;
    const place = carried.parent!.toLocal({ x: location.x - grip.x, y: location.y - grip.y });
    this.hasMoved = true;
    // The finger rarely takes a thing by its middle.
    if (hasMoved) carried.position = place;
    else follow(carried, () => (carried.position = place));
  }

  onTouchEnd(_event?: TouchEvent): void {
    if (Lite.myGame.isLevelOver) return;
    this.comeBack();
    events.send(FrameworkEvent.SHOW_AREA_TIPS_NODE, false);
  }

  /** Something has come between, a window or a call: the release that follows now changes nothing. */
  takeBack(): void {
    const { node, takenAt } = this;
    if (takenAt) follow(node, () => (node.position = takenAt));
  }

  /** The level is lost: whatever is in the air falls back where it is, to be swept away with the rest. */
  onCountDownOver(): void {
    this.comeBack();
  }

  onChangeInitPos(position: Point): void {
    this.initPos = position;
  }

  /** Lies elsewhere from now on. */
  moveHome(place: Point): void {
    this.node.position = place;
    this.onChangeInitPos(place);
  }

  onChangeInitZindex(zIndex: number): void {
    this.initZindex = zIndex;
    this.node.zIndex = zIndex;
  }

  /** Where it belongs, and counted. */
  get isCounted(): boolean {
    return this.isPutOver;
  }

  /** What goes with the finger: the thing itself, unless it lends only a part. */
  protected get carried(): Node {
    return this.node;
  }

  /** The level that it is in. */
  get map(): Level {
    return this.levelMap!;
  }

  /** Null once that has gone. */
  protected get levelMap(): Level | null {
    return Lite.myGame.currentLevelMap as Level | null;
  }

  /** Nothing moves before the level has begun, nor once it is decided. */
  protected get isFrozen(): boolean {
    const { levelMap } = this;
    return Lite.myGame.isLevelOver || !levelMap || levelMap.isGreeting || levelMap.isDecided;
  }

  protected comeBack(): void {
    const { node } = this;
    this.takenAt = null;
    node.events.off('touchmove', this.onTouchMove, this);
    node.moveInto(this.parentNode!);
    this.sizeTo(1);
    node.zIndex = this.initZindex;
  }

  /** What lies there mirrored, such as the other one of two socks, stays so. */
  protected sizeTo(scale: number): void {
    const { node } = this;
    const side = Math.sign(node.scaleX) || 1;
    node.scale = Math.abs(scale);
    node.scaleX *= side;
  }

  /** Tells whoever counts it that it is placed, or picked up again. */
  protected count(isAdd: boolean): void {
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd, uuid: this.data?.uuid ?? '', node: this.node });
  }
}
