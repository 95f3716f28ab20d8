import { call, to } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { levelBub } from '../tools/level-bub';

/** A puff of foam that a tool leaves behind, until the layer below is done. Its types begin with 1. */
export class bubbleNode extends levelBub {
  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.HIDE_BUBBLE, this, this.fade);
  }

  override willHide(): void {
    super.willHide();
    events.off(FrameworkEvent.HIDE_BUBBLE, this);
  }

  private fade(): void {
    this.node.stopActions();
    this.node.run(
      to(1, { opacity: 0 }),
      call(() => Lite.entity.hideEntity(this)),
    );
  }
}
