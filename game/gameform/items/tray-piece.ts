import { centreIn } from './fits';
import { depthBySize } from './geometry';
import { levelPutItem } from './level-put-item';

const liesOn = centreIn();

/** It lies small on its tray, and is as small again wherever nothing takes it: nobody thinks that it is in. */
export class TrayPiece extends levelPutItem {
  protected override missed(): void {
    super.missed();
    this.sizeTo(this.initScale);
    this.node.zIndex = depthBySize(this.node);
    // Small on one that looks the same, nobody would see it.
    if (this.places.some((place) => place.lock && liesOn(this.node, place))) this.goHome();
  }

  /** What lies loose on its place goes back to the tray: nobody would see what is in now. */
  protected override placed(): void {
    super.placed();
    for (const other of this.parentNode!.children) {
      const piece = other.getComponent(TrayPiece);
      if (piece && !piece.isPutOver && liesOn(other, this.node)) piece.goHome();
    }
  }
}
