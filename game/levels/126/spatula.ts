import type { TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { unfold } from '../../gameform/items/feedback';
import { WorkTool } from '../../gameform/tools/work-tool';

/** It takes glue whenever it comes to the pot, though there may be no mould for it yet. */
export class Spatula extends WorkTool {
  override onItemMove(event: TouchEvent): void {
    super.onItemMove(event);
    const load = this.node.need('load');
    const pot = this.map.roleNode.child('锅胶');
    if (!pot?.active || load.active || this.due.length > 0 || !this.meets(pot, this.rules.used)) return;
    Object.assign(load, { active: true, opacity: 255, scale: 1 });
    unfold(load, 0.3);
    Lite.audio?.playAudio('铲');
  }
}
