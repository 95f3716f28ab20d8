import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { land } from '../../gameform/items/feedback';
import { centreIn } from '../../gameform/items/fits';
import { levelPutItem } from '../../gameform/items/level-put-item';

/** Until it shuts after what has just been put in. */
const SHUTS = 0.35;
const liesOn = centreIn(0.5);

/** The upper half of a radish. Laid on the lower one too early, it looks shut: it goes on by itself once all is in. */
export class UpperHalf extends levelPutItem {
  override onEnable(): void {
    super.onEnable();
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, () => this.scheduleOnce(this.shut, SHUTS));
  }

  override onDisable(): void {
    super.onDisable();
    events.off(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this);
  }

  private readonly shut = (): void => {
    const { node, freePlace, isNext, takenAt } = this;
    if (freePlace && isNext && !takenAt && liesOn(node, freePlace)) land(node, () => this.onHoming());
  };
}
