import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { throb } from '../../gameform/items/feedback';
import { wipe, wipedShare } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';

/** So much of the cloth's work done, and it is too early for the sticker. */
const TOO_EARLY = 60;

/** Takes lint away where it is let go: that presses it on. */
export class StickerTool extends WorkTool {
  protected override work(): void {}

  protected override showMotion(): void {
    throb(this.node);
  }

  private get lint(): Node {
    return this.map.parts.of(this.steps[0]!)[0]!;
  }

  override onHoming(): void {
    const { lint } = this;
    this.workedAt = this.workPoint;
    if (this.due.length > 0) wipe(lint, this.workedAt);
    Lite.audio?.playAudio('粘纸');
    if (this.due.length === 0 && this.isClothDue && wipedShare(lint) >= TOO_EARLY) this.err();
    super.onHoming();
  }

  private get isClothDue(): boolean {
    return this.map.progress.due[0]?.tool === 'chabu_2';
  }
}
