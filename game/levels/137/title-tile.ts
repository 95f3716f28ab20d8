import { backOut, to, wait, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { callOut } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Aims } from '../../gameform/tools/aims';

/** One of its nails has not held. */
export const HANGS = -7;

/** A part of the title that hangs loose. Put onto the mallet, it is no step of the level: the next blow is. */
export class TitleTile extends levelPutItem {
  override goesHome = true;
  override fixed = true;
  private readonly aims = new Aims();

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    if (!this.isPutOver) this.aims.show(this.places);
  }

  override onTouchEnd(event?: TouchEvent): void {
    super.onTouchEnd(event);
    this.aims.clear();
  }

  protected override missed(): void {
    super.missed();
    this.node.run(wait(0.3), to(0.5, { angle: HANGS }, backOut));
    for (const place of this.places) callOut(place.parent!);
  }

  protected override placed(): void {
    Lite.audio?.playAudio('物品吸附音效');
  }
}
