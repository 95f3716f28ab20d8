import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { ClothItem } from '../../gameform/items/cloth-item';
import { wipedShare } from '../../gameform/tools/layer';
import type { levelMap52 } from './map';

/** Percent of the mirror. */
const CLEAN = 70;

/** Wipes the mirror, wherever that stands, and goes home when it is let go. */
export class level52Item extends ClothItem<levelMap52> {
  override goesHome = true;

  protected override get stains(): readonly Node[] {
    const { isWipe, dirt } = this.map;
    return isWipe ? [] : [dirt];
  }

  /** As long as there is something to wipe, wherever it is. */
  protected override get isHeard(): boolean {
    return !this.map.isWipe;
  }

  protected override isGone(stain: Node): boolean {
    return wipedShare(stain) >= CLEAN;
  }

  protected override wiped(): void {
    events.send('LEVEL_52_END');
  }
}
