import type { Node, TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { levelPutItem } from '../../gameform/items/level-put-item';

/** Seconds under a finger until it shows its other word. */
const PATIENCE = 3;

/** A word that a tap puts into a row, and the next tap back where it lay. */
export class levelLayoutPutItem extends levelPutItem {
  /** Arranges what is put into it. */
  wordLayout!: Node;
  /** What it turns into for whoever holds it: the name of a child, beside the one that is named as the tile is. */
  pun = '';
  isPut = false;
  private hasTurned = false;

  /** What it says now. */
  get myname(): string {
    return this.hasTurned ? this.pun : this.node.name;
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFixed) return;
    if (this.mUnlockNode) this.pickUp();
    if (this.isFrozen) return;
    event.stopPropagation();
    this.sizeTo(1);
    Lite.audio?.playAudio('拖动音效');
    events.send(FrameworkEvent.SHOW_AREA_TIPS_NODE, true);
    if (this.pun) this.scheduleOnce(this.turn, PATIENCE);
  }

  /** It does not follow the finger. */
  override onTouchMove(): void {}

  override onTouchEnd(): void {
    if (this.isFixed) return;
    this.unschedule(this.turn);
    this.sizeTo(1);
    events.send(FrameworkEvent.SHOW_AREA_TIPS_NODE, false);
    if (this.isPut) this.leave();
    else this.addLayout();
  }

  addLayout(): void {
    const { node } = this;
    Lite.audio?.playAudio('物品吸附音效');
    node.moveInto(this.wordLayout);
    node.position = { x: 0, y: 0 };
    this.isPut = true;
    this.count(true);
  }

  /** Back where it lay, with its first word. It counts down wherever it was. */
  resetPos(): void {
    this.unschedule(this.turn);
    this.leave();
    this.show(false);
  }

  private leave(): void {
    const { node } = this;
    this.count(false);
    this.isPut = false;
    node.moveInto(this.parentNode!);
    node.position = this.initPos;
  }

  private readonly turn = (): void => this.show(true);

  private show(hasTurned: boolean): void {
    const { node, pun } = this;
    this.hasTurned = hasTurned;
    if (!pun) return;
    node.need(node.name).active = !hasTurned;
    node.need(pun).active = hasTurned;
  }
}
