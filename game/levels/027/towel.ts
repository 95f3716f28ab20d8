import type { Node, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { complete, shownShare, wipe } from '../../gameform/tools/layer';
import type { levelMap27 } from './map';

/** Of a stain that counts as gone, in percent. */
const TRACE = 5;

/** Belongs on its hook like anything else, but before that it wipes the walls clean. */
export class level27TicketItem extends levelPutItem {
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
    for (const stain of this.stains) if (shownShare(stain) <= TRACE) this.finish(stain, worldPosition);
  }

  /** On the walls it has its work. */
  override get isMisplaced(): boolean {
    return false;
  }

  private get stains(): readonly Node[] {
    return (this.levelMap as levelMap27).stains;
  }

  private finish(stain: Node, from: { x: number; y: number }): void {
    this.count(true);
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
