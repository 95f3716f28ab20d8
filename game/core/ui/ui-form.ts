import { Component, type TouchEvent } from '../../../engine';
import { Lite } from '../lite';

export type FormData = object | null | undefined;

/** A screen, or a layer over the screen. `UIModule` shows and hides it and keeps it for the next time. */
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
  }

  onShow(_data?: FormData): void {}
  willHide(_data?: FormData): void {}
  onHide(_data?: FormData): void {}

  /** A form that animates its exit calls `done` when that ends. */
  hideAnim(done: () => void): void {
    done();
  }
}
