import { Component, Sprite, type Node, type SpriteFrame, type TouchEvent } from '../../../engine';

export type ToggleEvent = TouchEvent & { toggle: UIToggle };

/** One of several states, each with a picture and, if given, a node. With handlers, a tap goes on to the next one. */
export class UIToggle extends Component {
  Frams: SpriteFrame[] = [];
  attach: Node[] = [];
  clickEvents: ((event: ToggleEvent) => void)[] = [];
  index = 0;

  override onLoad(): void {
    if (this.clickEvents.length > 0) this.node.events.on('touchend', this.tap, this);
  }

  getIndex(): number {
    return this.index;
  }

  setToggle(state: number): void {
    const { Frams: frames, attach } = this;
    // Levels count down as well as up.
    this.index = frames.length > 0 ? ((state % frames.length) + frames.length) % frames.length : 0;
    const sprite = this.node.getComponent(Sprite);
    if (sprite && frames.length > 0) sprite.frame = frames[this.index]!;
    if (attach.length > this.index) attach.forEach((node, position) => (node.active = position === this.index));
  }

  private tap(event: TouchEvent): void {
    const toggled = Object.assign(event, { toggle: this });
    this.setToggle(this.index + 1);
    for (const handler of this.clickEvents) handler(toggled);
  }
}
