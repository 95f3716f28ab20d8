import { hide, to, type TouchEvent } from '../../../engine';
import type { ItemData } from '../items/item-data';
import { levelItem } from '../items/level-item';

/** Something that is taken off: wherever it is let go, it is gone, and counts. */
export class levelItemDoop extends levelItem {
  override setData(data: ItemData): void {
    super.setData(data);
    this.initScale = this.node.scale;
    this.showDue(true);
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen || this.isPutOver) return;
    super.onTouchStart(event);
    this.node.scale = this.initScale;
    this.node.angle = 0;
    this.showDue(false);
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (this.isFrozen || this.isPutOver) return;
    super.onTouchEnd(event);
    this.isPutOver = true;
    this.node.run(to(0.2, { opacity: 0, scale: this.initScale * 1.15 }), hide);
    this.count(true);
  }

  /** The light around it, where it has one. */
  private showDue(isDue: boolean): void {
    const light = this.node.child('due');
    if (light) light.active = isDue;
  }
}
