import type { TouchEvent } from '../../../engine';
import { wipe } from '../../gameform/tools/layer';
import { SlenderTool } from './slender-tool';

/** It leaves cream on the pimple whenever it passes: out of turn as well, and that counts later. */
export class CreamTool extends SlenderTool {
  override onItemMove(event: TouchEvent): void {
    const [dab] = this.map.roleNode.children.filter(({ name }) => name === 'ticket5');
    if (dab && !this.goals.includes(dab)) wipe(dab, this.workPoint);
    super.onItemMove(event);
  }
}
