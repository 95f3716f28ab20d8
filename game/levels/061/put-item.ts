import type { TouchEvent } from '../../../engine';
import { within } from '../../gameform/items/fits';
import { levelDetectPutItem } from '../../gameform/items/level-detect-put-item';
import { Aims } from '../../gameform/tools/aims';

/** Jewellery goes from the ear to the velvet and back: each time what lies there appears, and this one is hidden in its old place. */
export class level61PutItem extends levelDetectPutItem {
  override fits = within(150);
  override swaps = true;
  private readonly aims = new Aims();

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isFrozen) this.aims.show(this.places);
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.aims.clear();
    super.onTouchEnd(event);
  }

  override onCountDownOver(): void {
    this.aims.clear();
    super.onCountDownOver();
  }

  protected override placed(): void {
    this.showFitted(false);
    Object.assign(this.node, { position: this.initPos, angle: this.initAngle });
    super.placed();
  }
}
