import { Lite } from '../../core/lite';
import { levelPutItem } from '../../gameform/items/level-put-item';

/** A part of the title that hangs loose. Put onto the mallet, it is no step of the level: the next blow is. */
export class TitleTile extends levelPutItem {
  override goesHome = true;
  override fixed = true;

  protected override placed(): void {
    Lite.audio?.playAudio('物品吸附音效');
  }
}
