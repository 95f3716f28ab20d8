import type { Node } from '../../../engine';
import { likeness } from '../../gameform/items/likeness';
import { shimmer } from '../../gameform/tools/guide';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap128 } from './map';

/** As long as it is held, a shade of its tape lies along each edge that is still bare: light alone is lost on the pale case. */
export class TapeRoll extends WorkTool<levelMap128> {
  private shades: Node[] = [];

  override showWay(): void {
    if (!this.isHeld || this.shades.length > 0) return;
    this.shades = this.goals.map((strip) => likeness(strip, strip.parent!));
    this.shades.forEach(shimmer);
  }

  clearShades(): void {
    for (const shade of this.shades) shade.destroy();
    this.shades = [];
  }

  protected override rest(): void {
    super.rest();
    this.clearShades();
  }
}
