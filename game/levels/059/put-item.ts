import { levelInstallItem } from '../../gameform/stage/install-item';

/** Before its turn it would lie in the way of the others. */
export class level59PutItem extends levelInstallItem {
  override onHoming(): void {
    this.goesHome = this.places.some((place) => this.isOn(place));
    super.onHoming();
  }
}
