import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { UIForms } from '../../core/ui/ui-forms';
import { bind } from './buttons';

/** Go on, again, or home. */
export class pauseBase extends UIForm {
  btnContinue!: Node;
  btnReplay!: Node;
  btnBackHome!: Node;
  private letGo = (): void => {};

  // ---- for the game to fill ----
  onContinue(): void {}
  onReplay(): void {}
  onBackHome(): void {}

  override onShow(data?: FormData): void {
    super.onShow(data);
    this.letGo = bind(this, [
      [this.btnContinue, () => this.onContinue(), 'touchstart'],
      [this.btnReplay, () => this.onReplay(), 'touchstart'],
      [this.btnBackHome, () => this.onBackHome(), 'touchstart'],
    ]);
  }

  override onHide(data?: FormData): void {
    super.onHide(data);
    this.letGo();
  }

  openNative(next: () => void): void {
    if (Lite.config.getKey<number>('mx_click_switch', 0) === 1) Lite.ui.pushUIForm(UIForms.NativeForm, { callback: next });
    else next();
  }
}
