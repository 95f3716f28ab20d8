import type { Node, Point, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { complete, wipe } from '../tools/layer';
import { levelPutItem } from './level-put-item';

/** Something to be put away, like anything else, that wipes what it passes. */
export abstract class ClothItem extends levelPutItem {
  private rubs: number | undefined;

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    if (this.isFrozen) return;
    const { worldPosition } = this.node;
    for (const stain of this.stains) wipe(stain, worldPosition);
    this.sound(this.stains.some((stain) => stain.holds(worldPosition)));
  }

  override onTouchEnd(event?: TouchEvent): void {
    const { worldPosition } = this.node;
    this.sound(false);
    super.onTouchEnd(event);
    if (this.isFrozen) return;
    for (const stain of this.stains) if (this.isGone(stain)) this.finish(stain, worldPosition);
  }

  /** Where the dirt is, it has its work. */
  override get isMisplaced(): boolean {
    return false;
  }

  /** What is still dirty. */
  protected abstract get stains(): readonly Node[];

  /** What little is left goes by itself. */
  protected abstract isGone(stain: Node): boolean;

  /** One of them is clean. */
  protected abstract wiped(stain: Node): void;

  private finish(stain: Node, from: Point): void {
    this.wiped(stain);
    complete(stain, from, () => (stain.active = false));
  }

  private sound(isRubbing: boolean): void {
    if (isRubbing) this.rubs ??= Lite.audio?.playAudio('毛巾擦', true);
    else {
      Lite.audio?.stopSound(this.rubs);
      this.rubs = undefined;
    }
  }
}
