import { Lite } from '../../core/lite';
import { wipe, wipedShare } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';

/** So much of the cloth's work done, and it is too early for the sticker. */
const TOO_EARLY = 60;

/** Takes lint away where it is pressed on: once each time. */
export class StickerTool extends WorkTool {
  protected override work(): void {}

  override onHoming(): void {
    const [lint] = this.map.parts.of(this.steps[0]!);
    if (this.due.length > 0) wipe(lint!, this.workPoint);
    this.workedAt = this.workPoint;
    Lite.audio?.playAudio('粘纸');
    if (this.due.length === 0 && this.isClothDue && wipedShare(lint!) >= TOO_EARLY) this.err();
    super.onHoming();
  }

  private get isClothDue(): boolean {
    return this.map.progress.due[0]?.tool === 'chabu_2';
  }
}
