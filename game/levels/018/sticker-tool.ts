import type { Node, Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { wipe, wipedShare } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';

/** So much of the cloth's work done, and it is too early for the sticker. */
const TOO_EARLY = 60;

/** Who rubs with it instead presses it on again after so many units. */
const NEXT_PRESS = 150;

/** Takes lint away where it is pressed on. */
export class StickerTool extends WorkTool {
  private pressedAt: Point = { x: 0, y: 0 };

  protected override work(): void {
    const { x, y } = this.workPoint;
    const isAtRim = !this.lint.holds(this.workPoint);
    if (isAtRim || Math.hypot(x - this.pressedAt.x, y - this.pressedAt.y) < NEXT_PRESS) return;
    this.press();
  }

  private get lint(): Node {
    return this.map.parts.of(this.steps[0]!)[0]!;
  }

  private press(): void {
    if (this.due.length > 0) wipe(this.lint, this.workPoint);
    this.pressedAt = this.workPoint;
    this.workedAt = this.workPoint;
    Lite.audio?.playAudio('粘纸');
  }

  override onHoming(): void {
    const { lint } = this;
    this.press();
    if (this.due.length === 0 && this.isClothDue && wipedShare(lint) >= TOO_EARLY) this.err();
    super.onHoming();
  }

  private get isClothDue(): boolean {
    return this.map.progress.due[0]?.tool === 'chabu_2';
  }
}
