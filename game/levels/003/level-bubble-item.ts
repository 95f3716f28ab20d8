import type { Node, TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { callOut } from '../../gameform/items/feedback';
import { centreIn } from '../../gameform/items/fits';
import { levelPutItem } from '../../gameform/items/level-put-item';

/** It is the last thing to be put away: two others must count first. */
const COUNT_BEFORE = 2;

/** A thing in bubble wrap. The first tap takes the wrap off and opens the level's bubbles. */
export class levelBubbleItem extends levelPutItem {
  override fits = centreIn();
  mBubbleNode!: Node;

  override onEnable(): void {
    super.onEnable();
    this.mBubbleNode = this.node.child('泡泡纸')!;
    this.mBubbleNode.active = true;
    events.on(FrameworkEvent.SHOW_BUBBLE_NODE, this, (isOff) => {
      if (!isOff) this.mBubbleNode.active = true;
    });
    events.on(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => {
      if (isWin) this.node.stopActions();
    });
  }

  override onDisable(): void {
    super.onDisable();
    events.off(FrameworkEvent.SHOW_BUBBLE_NODE, this);
    events.off(FrameworkEvent.GAME_LEVEL_END, this);
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.mBubbleNode.active || this.isFrozen) {
      super.onTouchStart(event);
      return;
    }
    event.stopPropagation();
    this.mBubbleNode.active = false;
    events.send(FrameworkEvent.SHOW_BUBBLE_NODE, true);
  }

  override onTouchEnd(event?: TouchEvent): void {
    // The tap that took the wrap off was no drag.
    if (this.node.parent !== this.parentNode) super.onTouchEnd(event);
  }

  protected override isReady(): boolean {
    return !this.mBubbleNode.active && super.isReady();
  }

  protected override settleIn(slot: Node): void {
    if (this.levelMap!.itemNumCur === COUNT_BEFORE) {
      super.settleIn(slot);
      return;
    }
    this.node.position = slot.position;
    this.mIsArea = true;
    this.lean();
    for (const flower of this.parentNode!.children) if (flower !== this.node) callOut(flower);
  }
}
