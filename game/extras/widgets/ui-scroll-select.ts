import { UIScrollSelectNew } from '../../core/selector/ui-scroll-select-new';

/** A row of items that is turned from side to side, like the wheel that lies on end. */
export class UIScrollSelect extends UIScrollSelectNew {
  static readonly EventType = UIScrollSelectNew.EventTypeNew;
  protected override readonly axis = 'x';

  /** What its buttons do, the game says. */
  protected override bindButtons(): void {}
}
