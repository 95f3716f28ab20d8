import type { TouchEvent } from '../../../engine';
import { WorkTool } from '../../gameform/tools/work-tool';

/** It may begin to spread the medicine as soon as a wound has had enough of it, and not before. */
export class Swab extends WorkTool {
  override onItemMove(event: TouchEvent): void {
    const { due } = this.map.progress;
    const open = due.filter(({ tool }) => tool !== this.node.name).flatMap((step) => this.unfinished(step));
    if (this.due.length > 0 && open.some((layer) => this.meets(layer, this.rules.used))) this.err();
    else super.onItemMove(event);
  }
}
