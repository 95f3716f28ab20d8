import type { TouchEvent } from '../../../engine';
import type { ItemData } from '../../gameform/items/item-data';
import { levelInstallItem } from '../../gameform/stage/install-item';

/** A clean part: small on the tray, in the hand as large as on the fan. */
export class level59PutItem extends levelInstallItem {
  override setData(data: ItemData): void {
    super.setData(data);
    this.initScale = this.node.scale;
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isFrozen && !this.isPutOver) this.node.scale = 1;
  }

  /** Before its turn it would lie in the way of the others. */
  override onHoming(): void {
    this.goesHome = this.places.some((place) => this.isOn(place));
    super.onHoming();
  }

  protected override comeBack(): void {
    super.comeBack();
    this.node.scale = this.initScale;
  }
}
