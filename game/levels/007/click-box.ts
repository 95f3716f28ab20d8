import { clock, Component, Sprite, type SpriteFrame } from '../../../engine';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';
import { Lite } from '../../script/lite';

declare module '../../../engine/scene/node' {
  interface NodeValues {
    /** A lid, or a panel. */
    isOpen?: boolean;
  }
}

/** Milliseconds: a longer touch is a drag. */
const TAP = 150;

/** The lid of a box: a tap opens and closes it, and so does the book that is put in. */
export class level7ClickBox extends Component {
  /** Open, closed, and open with what belongs in it. */
  sprite: SpriteFrame[] = [];
  mClickTime = 0;

  override onLoad(): void {
    const { node } = this;
    node.events.on('touchstart', () => (this.mClickTime = clock.now()), this);
    for (const type of ['touchend', 'touchcancel']) node.events.on(type, this.onTouchEnd, this);
    events.on(FrameworkEvent.LEVEL7_BOOK_CHANGE, this, this.onBook);
    this.show(true);
  }

  override onDestroy(): void {
    for (const type of ['touchstart', 'touchend', 'touchcancel']) this.node.events.off(type, undefined, this);
    events.offAll(this);
  }

  onTouchEnd(): void {
    if (clock.now() - this.mClickTime <= TAP) this.toggle();
  }

  onBook(box: string): void {
    if (box !== this.node.name) return;
    const [, , full] = this.sprite;
    if (full) this.sprite[0] = full;
    this.toggle();
    events.send(FrameworkEvent.LEVEL7_SPECIAL_BOX_CHANGE);
  }

  private toggle(): void {
    this.show(!this.node.isOpen);
    Lite.audio?.playAudio(this.node.isOpen ? '盒子打开' : '盒子关上');
  }

  private show(isOpen: boolean): void {
    this.node.isOpen = isOpen;
    this.node.getComponent(Sprite)!.frame = this.sprite[isOpen ? 0 : 1]!;
  }
}
