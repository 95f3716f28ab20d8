import type { Node, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap117 } from './map';

/** Paints with or without a visit to the palette; what it has touched there is seen on its tip. */
export class ShadowBrush extends WorkTool<levelMap117> {
  private pan: Node | null = null;

  override onItemMove(event: TouchEvent): void {
    super.onItemMove(event);
    const { palette } = this.map;
    const pan = palette.active && palette.children.find((one) => one !== this.pan && one.holds(this.tip.worldPosition));
    if (!this.isHeld || !pan) return;
    this.pan = pan;
    Lite.audio?.playAudio('刮黑头');
    for (const tip of this.node.need('load').children) tip.active = tip.name === pan.name;
  }
}
