import type { TouchEvent } from '../../../engine';
import { follow, refuse } from '../../gameform/items/feedback';
import { bringIntoReach } from '../../gameform/items/reach';
import { BottleItem } from '../../gameform/kitchen/bottle-item';
import type { levelMap38 } from './map';

/** What is let go above this hangs before the wall. */
const COUNTER = -190;

/** Whatever is taken in hand in the shop. */
export abstract class level38PutItem extends BottleItem<levelMap38> {
  /** What is not needed yet stays where it is. */
  protected get isFree(): boolean {
    return true;
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFree) super.onTouchStart(event);
    else if (!this.isFrozen) refuse(this.node);
  }

  /** From now on it stands where it is let go, if that is on the counter. Otherwise it goes back to where it stood. */
  protected stay(): void {
    const { node, map } = this;
    if (node.y > COUNTER) return;
    bringIntoReach(node, map.view);
    this.onInitPos();
  }

  protected turnOver(): void {
    follow(this.node, () => (this.node.angle = 180));
  }
}
