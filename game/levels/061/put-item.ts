import { within } from '../../gameform/items/fits';
import { levelDetectPutItem } from '../../gameform/items/level-detect-put-item';

/** Jewellery goes from the ear to the velvet and back: each time what lies there appears, and this one is hidden in its old place. */
export class level61PutItem extends levelDetectPutItem {
  override fits = within(150);
  override swaps = true;

  protected override placed(): void {
    this.showFitted(false);
    Object.assign(this.node, { position: this.initPos, angle: this.initAngle });
    super.placed();
  }
}
