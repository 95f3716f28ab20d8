import { popOut } from './pop';
import { WindowEntity } from './window-entity';

/** A window before a darkened screen. Closed, it answers no more, and is gone when it has shrunk. */
export abstract class PopUp<Data extends object = object> extends WindowEntity<Data> {
  /** For whoever finds it out of place. */
  leave(): void {
    this.hide();
  }

  protected override hide(destroy = false): void {
    this.deafen();
    popOut(this.node, () => super.hide(destroy));
  }
}
