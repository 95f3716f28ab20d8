import type { TouchEvent } from '../../../engine';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap117 } from './map';

/** So much of the brow's size to either side of its middle. */
const SHARP = 0.35;

/** It takes off what it meets, also a brow. That is no mistake: the pencil draws another. */
export class Razor extends WorkTool<levelMap117> {
  override onItemMove(event: TouchEvent): void {
    const { map } = this;
    if (!this.meets(map.brow, [0, SHARP])) super.onItemMove(event);
    else if (this.due.length > 0) map.guaTouch();
    else this.err();
  }
}
