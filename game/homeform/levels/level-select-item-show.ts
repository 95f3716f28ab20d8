import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';

/** The marks are the trail of a cat that walks to the right: left paw, right paw. */
const TRAIL = { aside: 9, turn: -90, toes: 12 };

/** The mark below a card, lit while its level is playable. */
export class levelSelectItemShow extends EntityLogic<{ ID: number; index: number }> {
  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.LEVEL_CHANGED, this, (level) => {
      if (level === this.LogicData?.ID) this.light(true);
    });
  }

  override willHide(): void {
    events.off(FrameworkEvent.LEVEL_CHANGED, this);
  }

  override onShow(): void {
    const { ID, index } = this.LogicData!;
    const side = index % 2 ? -1 : 1;
    for (const paw of this.node.children) {
      paw.y = side * TRAIL.aside;
      paw.angle = TRAIL.turn + side * TRAIL.toes;
    }
    this.light(ID in Lite.data.getUserLevel() && Lite.data.getLevelIsLock(ID));
  }

  private light(isPlayable: boolean): void {
    this.node.child('select')!.active = isPlayable;
  }
}
