import { to, type Node, type TouchEvent } from '../../../engine';

/** Makes a button of a node that has none: it shrinks under the finger, and a tap calls back. */
export class clickQueneItem {
  clicking = false;

  constructor(
    readonly node: Node,
    readonly callback: () => void | Promise<void>,
    readonly stopPropagation = true,
    /** One click at a time: taps are ignored while the callback still works. */
    readonly once = true,
  ) {
    node.events.on(['touchstart', 'touchend', 'touchcancel'], this.hear, this);
  }

  unbind(): void {
    this.node.events.offAll(this);
  }

  private hear(event: TouchEvent): void {
    if (this.stopPropagation) event.stopPropagation();
    this.node.run(to(0.1, { scale: event.type === 'touchstart' ? 0.7 : 1 }));
    if (event.type === 'touchend') void this.click();
  }

  private async click(): Promise<void> {
    if (this.once && this.clicking) return;
    this.clicking = true;
    try {
      await this.callback();
    } finally {
      this.clicking = false;
    }
  }
}
