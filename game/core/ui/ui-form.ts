import { Component, type TouchEvent } from '../../../engine';
import { events } from '../event/events';
import { Lite } from '../lite';
import { deafen, hear, type Press } from './presses';

export type FormData = object | null | undefined;

/**
 * A screen, or a layer over the screen. `UIModule` shows and hides it and keeps it for the next time. It lists its buttons
 * once; they answer while it is shown, and so do the events that it hears.
 */
export class UIForm<Data extends object = object> extends Component {
  isPopEffect = false;
  isMask = false;
  fullView = true;
  formName = '';
  maskName = 'maskLayer';
  private data: Data | null = null;

  override start(): void {
    if (this.isMask) this.addMask();
  }

  addMask(): void {
    if (this.node.child(this.maskName)) {
      this.node.active = true;
      return;
    }
    const mask = Lite.entity.showEntity('maskLayer', this.node);
    if (mask) mask.node.zIndex = -1;
  }

  removeMask(): void {
    if (this.node.child(this.maskName)) this.node.active = false;
  }

  onMaskMouseDown(event: TouchEvent): void {
    event.stopPropagation();
  }

  /** What is pressed, and what then happens. */
  protected presses(): readonly Press[] {
    return [];
  }

  /** From here on no button answers, and no event is heard. */
  protected deafen(): void {
    deafen(this.presses(), this);
    events.offAll(this);
  }

  hide(): void {}

  /** The browser's "back". False where nothing lies behind the screen: the page is left. */
  goBack(): boolean {
    return false;
  }

  get FormData(): Data | null {
    return this.data;
  }

  willShow(data?: FormData): void {
    this.data = (data ?? null) as Data | null;
    hear(this.presses(), this);
  }

  onShow(_data?: FormData): void {}
  willHide(_data?: FormData): void {
    this.deafen();
  }
  onHide(_data?: FormData): void {}

  /** A form that animates its exit calls `done` when that ends. */
  hideAnim(done: () => void): void {
    done();
  }
}
