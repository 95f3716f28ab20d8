import { Lite } from '../../core/lite';
import { levelPutItem } from './level-put-item';

/** Takes any free place of its group for a while, but counts only in the one of its own name. */
export class levelGuestItem extends levelPutItem {
  override get isCounted(): boolean {
    return this.isAdd;
  }

  /** In its own place, and there as it should be. */
  protected get isAtHome(): boolean {
    return this.mUnlockNode?.name === this.node.name;
  }

  protected override placed(): void {
    this.isAdd = this.isAtHome;
    if (this.isAdd) super.placed();
    else Lite.audio?.playAudio('物品吸附音效');
  }

  protected override lifted(): void {
    if (!this.isAdd) return;
    this.isAdd = false;
    super.lifted();
  }

  protected override lean(): void {}
}
