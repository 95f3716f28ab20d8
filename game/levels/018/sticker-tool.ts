import type { Node, Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { hop } from '../../gameform/items/feedback';
import { wipe, wipedShare } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';

/** So much of the cloth's work done, and it is too early for the sticker. */
const TOO_EARLY = 60;

/** Whoever rubs the glass with it for so long sees how it is used. */
const RUBBED = 240;
/** After so many presses more fluff clings to it. */
const GATHERS = [1, 3, 6];

/** Takes lint away where it is let go: that presses it on. */
export class StickerTool extends WorkTool {
  private rubbed = 0;
  private lastAt: Point | null = null;
  private presses = 0;

  protected override work(): void {
    const { finger, lastAt } = this;
    this.lastAt = finger;
    if (!lastAt || !this.isOnWork(finger)) return;
    this.rubbed += Math.hypot(finger.x - lastAt.x, finger.y - lastAt.y);
    if (this.rubbed > RUBBED) this.showMotion();
  }

  /** Off the glass, and onto it again. */
  protected override showMotion(): void {
    this.rubbed = 0;
    hop(this.node, 70);
  }

  private get lint(): Node {
    return this.map.parts.of(this.steps[0]!)[0]!;
  }

  override onHoming(): void {
    const { lint } = this;
    this.workedAt = this.workPoint;
    this.lastAt = null;
    this.rubbed = 0;
    if (this.due.length > 0 && wipe(lint, this.workedAt)) this.gather();
    Lite.audio?.playAudio('粘纸');
    if (this.due.length === 0 && this.isClothDue && wipedShare(lint) >= TOO_EARLY) this.err();
    super.onHoming();
  }

  private gather(): void {
    this.presses += 1;
    const { children } = this.node.need('look');
    GATHERS.forEach((presses, index) => (children[index]!.active = this.presses >= presses));
  }

  private get isClothDue(): boolean {
    return this.map.progress.due[0]?.tool === 'chabu_2';
  }
}
