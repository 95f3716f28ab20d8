import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { within } from '../items/fits';
import { levelDetectPutItem } from '../items/level-detect-put-item';
import { TearDown1 } from './tear-down';

/** A clean part on its way back: close to a free place of its kind, the part that came off there takes over. */
export class levelInstallItem extends levelDetectPutItem {
  override fits = within(80);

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
