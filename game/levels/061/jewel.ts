import { levelPutItem } from '../../gameform/items/level-put-item';

/** A piece of jewellery looks in the hand as it will where it goes: worn, or laid down. */
export class Jewel extends levelPutItem {
  override swaps = true;
  override showsPlace = true;
  override goesHome = true;

  override onAreaAngle(): void {
    this.showFitted(true);
  }

  /** On its velvet it stays there until it may come back. */
  protected override get isFrozen(): boolean {
    return super.isFrozen || !this.data;
  }
}
