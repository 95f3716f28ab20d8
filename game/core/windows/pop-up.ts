import { popOut } from './pop';
import { WindowEntity } from './window-entity';

/** A window before a darkened screen: it shrinks away when it is hidden. */
export abstract class PopUp<Data extends object = object> extends WindowEntity<Data> {
  override readonly isPopUp = true;

  override hideAnim(done: () => void): void {
    popOut(this.node, done);
  }
}
