import { Component, type Node } from '../../../engine';
import { Lite } from '../../core/lite';

/** More than any list has. */
const CARDS = 60;
const PAUSE = 0.1;
/** The home screen itself settles first. */
const DELAY = 2;

/**
 * Makes the cards of the lists one by one while the player looks at the home screen. The first list that opens puts
 * them into the pool, and takes them out again.
 */
export class CardStock extends Component {
  /** Stays hidden. */
  store!: Node;

  override start(): void {
    this.schedule(this.make, PAUSE, CARDS, DELAY);
  }

  private readonly make = (): void => {
    Lite.entity.showEntity('levelSelectItem', this.store, { ID: 0, index: 0 });
    Lite.entity.showEntity('levelSelectItemShow', this.store, { ID: 0 });
  };
}
