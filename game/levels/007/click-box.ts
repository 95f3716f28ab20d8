import { clock, Component, Sprite, type Node, type Point, type SpriteFrame, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';

/** A touch that is longer, or goes farther, is a drag. */
const TAP = { milliseconds: 150, units: 30 };

/** A lid, or a panel. */
export class Door extends Component {
  isOpen = false;
}

export const isOpen = (thing: Node): boolean => thing.getComponent(Door)?.isOpen === true;

/** The lid of a box: a tap opens and closes it, and so does the book that is put in. */
export class level7ClickBox extends Door {
  /** Open, closed, and open with what belongs in it. */
  sprite: SpriteFrame[] = [];
  mClickTime = 0;
  private pressedAt: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { node } = this;
    node.events.on('touchstart', this.onTouchStart, this);
    node.events.on(['touchend', 'touchcancel'], this.onTouchEnd, this);
    events.on(FrameworkEvent.LEVEL7_BOOK_CHANGE, this, this.onBook);
    this.show(true);
  }

  override onDestroy(): void {
    events.offAll(this);
  }

  onTouchStart({ location }: TouchEvent): void {
    this.mClickTime = clock.now();
    this.pressedAt = location;
  }

  onTouchEnd({ location }: TouchEvent): void {
    const way = Math.hypot(location.x - this.pressedAt.x, location.y - this.pressedAt.y);
    if (way <= TAP.units && clock.now() - this.mClickTime <= TAP.milliseconds) this.toggle();
  }

  onBook(box: string): void {
    if (box !== this.node.name) return;
    const [, , full] = this.sprite;
    if (full) this.sprite[0] = full;
    this.toggle();
    events.send(FrameworkEvent.LEVEL7_SPECIAL_BOX_CHANGE);
  }

  /** Falls shut for a moment: that is what is missing. */
  flap(): void {
    this.node.getComponent(Sprite)!.frame = this.sprite[1]!;
    this.scheduleOnce(() => this.show(this.isOpen), 0.4);
  }

  private toggle(): void {
    this.show(!this.isOpen);
    Lite.audio?.playAudio(this.isOpen ? '盒子打开' : '盒子关上');
  }

  private show(isOpen: boolean): void {
    this.isOpen = isOpen;
    this.node.getComponent(Sprite)!.frame = this.sprite[isOpen ? 0 : 1]!;
  }
}
