import { Component } from '../scene/component';
import type { TouchEvent } from '../touch/touch-event';

/** Calls its handler when a finger is lifted on it. A finger that has left the button by then changes its mind. */
export class Button extends Component {
  clicked: ((event: TouchEvent) => void) | null = null;

  override onEnable(): void {
    this.node.events.on(['touchstart', 'touchmove', 'touchend', 'touchcancel'], this.hear, this);
  }

  override onDisable(): void {
    this.node.events.offAll(this);
  }

  private hear(event: TouchEvent): void {
    // A press on a button is no press on the panel around it.
    event.stopPropagation();
    if (event.type === 'touchend') this.clicked?.(event);
  }
}
