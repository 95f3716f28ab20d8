import type { Node, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { within } from '../items/fits';
import type { ItemData } from '../items/item-data';
import { levelDetectPutItem } from '../items/level-detect-put-item';
import { TearDown1 } from './tear-down';

/**
 * A clean part on its way back: close to a free place of its kind, the part that came off there takes over. One that is
 * small on its tray is as large in the hand as in its place.
 */
export class levelInstallItem extends levelDetectPutItem {
  override fits = within(80);

  override setData(data: ItemData): void {
    super.setData(data);
    this.initScale = this.node.scale;
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (this.initScale !== 1 && !this.isFrozen && !this.isPutOver) this.node.scale = 1;
  }

  protected override comeBack(): void {
    super.comeBack();
    this.node.scale = this.initScale;
  }

  /** What is back already would not take its place. */
  protected override isOn(place: Node): boolean {
    return !place.getComponent(TearDown1)!.mIsIntall && super.isOn(place);
  }

  protected override settleIn(place: Node): void {
    place.lock = true;
    this.isPutOver = true;
    this.node.active = false;
    Lite.audio?.playAudio('物品吸附音效');
    place.getComponent(TearDown1)!.onInstall();
  }
}
