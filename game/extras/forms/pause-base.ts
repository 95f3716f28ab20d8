import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Press } from '../../core/ui/presses';
import { UIForm } from '../../core/ui/ui-form';
import { UIForms } from '../../core/ui/ui-forms';

/** Go on, again, or home. */
export class pauseBase extends UIForm {
  btnContinue!: Node;
  btnReplay!: Node;
  btnBackHome!: Node;

  // The game fills these.
  onContinue(): void {}
  onReplay(): void {}
  onBackHome(): void {}

  protected override presses(): readonly Press[] {
    return [
      [this.btnContinue, this.onContinue],
      [this.btnReplay, this.onReplay],
      [this.btnBackHome, this.onBackHome],
    ];
  }

  openNative(next: () => void): void {
    if (Lite.config.getKey<number>('mx_click_switch', 0) === 1) Lite.ui.pushUIForm(UIForms.NativeForm, { callback: next });
    else next();
  }
}
