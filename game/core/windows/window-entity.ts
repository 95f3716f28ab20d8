import type { Node } from '../../../engine';
import { backButton } from '../../../host/back-button';
import { EntityLogic, type EntityData } from '../entity/entity-logic';
import { events } from '../event/events';
import { Lite } from '../lite';
import { deafen, hear, type Press } from '../ui/presses';

/**
 * A small window over a screen. It lists its buttons once; they answer while it is shown, and so do the events that it
 * hears.
 */
export abstract class WindowEntity<Data extends object = object> extends EntityLogic<Data> {
  btnClose!: Node;

  /** What is pressed, and what then happens. */
  protected abstract presses(): readonly Press<() => void>[];

  override willShow(data?: EntityData): void {
    super.willShow(data);
    backButton.guard();
    hear(this.presses(), this);
  }

  override willHide(): void {
    deafen(this.presses(), this);
    events.offAll(this);
  }

  /** As by its cross. Without one, the window wants an answer. */
  goBack(): void {
    const close = this.presses().find(([button]) => button === this.btnClose);
    if (this.btnClose?.awake) close?.[1].call(this);
  }

  protected hide(destroy = false): void {
    Lite.entity.hideEntity(this, null, destroy);
  }
}
