import type { Node, TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { refuse } from '../../gameform/items/feedback';
import { boxesOverlap } from '../../gameform/items/geometry';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { plugItemNode } from '../../gameform/items/plug';
import type { levelMap22 } from './map';

/** Let go where nothing takes it, it leans so far. */
const LEANS = 10;

/** Something for the cabinet: upright in the hand, and no larger. What lies on top of it has to be moved first, wherever to. */
export class level22PutItem extends levelPutItem {
  override upright = true;
  /** It has been taken and let go. */
  isMove = false;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.takenAt) this.sizeTo(1);
  }

  protected override lean(): void {
    this.node.angle = LEANS;
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isFixed) this.isMove = true;
    super.onTouchEnd(event);
  }

  protected override get isFixed(): boolean {
    return this.load !== undefined || super.isFixed;
  }

  protected override get load(): Node | undefined {
    return this.under.find((other) => !other.getComponent(level22PutItem)!.isMove);
  }
}

/** In another one's sleeve it has nothing to do. */
export class RecordItem extends level22PutItem {
  protected override missed(): void {
    super.missed();
    const { node, levelMap } = this;
    if (levelMap?.showItemNode?.children.some((other) => other.name === 'sleeve' && boxesOverlap(node, other))) refuse(node);
  }
}

/** The cabinet's map judges what comes of it. */
export class plugItemNode22 extends plugItemNode<levelMap22> {
  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isFrozen) this.map.showWhetherReady(true);
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.levelMap?.showWhetherReady(false);
    super.onTouchEnd(event);
  }

  protected override pluggedIn(): void {
    const { node, data } = this;
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: true, uuid: data?.uuid ?? '', node, isPlug: true });
  }
}
