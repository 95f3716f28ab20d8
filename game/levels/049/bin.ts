import type { Node, TouchEvent } from '../../../engine';
import { settle } from '../../gameform/items/feedback';
import { levelItem } from '../../gameform/items/level-item';
import { pointOut } from '../../gameform/tools/guide';
import { Common } from '../../core/common/common';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';

/** The one step in which the fridge is emptied. */
export const RUBBISH_STEP = 1;
const REACH = { place: 50, rubbish: 140 };
const TILT = 15;

/** The bin is small on the tray and large where it stands. */
export class level49Item1 extends levelItem {
  /** It stands in its place and takes rubbish. */
  isUse = false;
  private isHeld = false;

  override start(): void {
    this.initScale = this.node.scale;
    this.schedule(this.beckon, 0.3);
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isPutOver || this.isFrozen) return;
    super.onTouchStart(event);
    this.isHeld = true;
    this.node.angle = 0;
    this.beckon();
    if (this.isDue) pointOut(this.place);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    super.onTouchEnd(event);
    if (!this.isFrozen) this.onHoming();
  }

  /** Whether a piece of rubbish falls into it. */
  isPlace(rubbish: Node): boolean {
    const { x, y } = Common.toNodeSpaceAR(rubbish, this.node);
    return this.isUse && Math.hypot(x, y) < REACH.rubbish;
  }

  private get isDue(): boolean {
    return this.levelMap!.currentStep === RUBBISH_STEP && !this.isPutOver;
  }

  private get place(): Node {
    return this.data!.targetNodeArr![0]!;
  }

  private onHoming(): void {
    const { node, place } = this;
    if (!this.isDue) {
      this.goHome();
      events.send('GAME_END', {});
      return;
    }
    const letGoAt = node.worldPosition;
    const { x, y } = Common.toNodeSpaceAR(place, node.parent);
    if (Math.hypot(node.x - x, node.y - y) < REACH.place) {
      node.position = { x, y };
      this.isPutOver = true;
      this.isUse = true;
      place.active = false;
      Lite.audio?.playAudio('物品吸附音效');
      settle(node, letGoAt);
    } else if (Math.hypot(node.x - this.initPos.x, node.y - this.initPos.y) < node.width / 2) this.goHome();
    else node.angle = Common.randomNumBoth(0, 1) === 1 ? TILT : -TILT;
  }

  /** As it lay on the tray. */
  private goHome(): void {
    this.node.position = this.initPos;
    this.node.scale = this.initScale;
  }

  private readonly beckon = (): void => {
    this.node.child('due')!.active = this.isDue && !this.isHeld;
  };
}
