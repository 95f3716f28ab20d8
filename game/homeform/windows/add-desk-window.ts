import type { Node } from '../../../engine';
import { ttHost } from '../../../host/tt-host';
import { Lite } from '../../core/lite';
import { PopUp } from '../../core/windows/pop-up';

/** Puts the game on the desktop of the tt host, which allows that only from inside a touch of its own. */
export class addDeskWindow extends PopUp {
  view!: Node;
  btnAdd!: Node;

  protected presses() {
    return [
      [this.btnClose, () => this.hide()],
      [this.btnAdd, this.onAdd],
    ] as const;
  }

  override willHide(): void {
    super.willHide();
    ttHost?.offTouchEnd(this.request);
  }

  onAdd(): void {
    // Once, however often it is tapped: one removal must be enough when the window closes.
    ttHost?.offTouchEnd(this.request);
    ttHost?.onTouchEnd(this.request);
  }

  private readonly request = (): void => {
    ttHost?.addShortcut({
      success: () => {
        console.log('添加成功');
        Lite.ui.showToast('添加桌面成功');
      },
      fail: (error) => {
        Lite.ui.showToast('添加桌面失败');
        console.log('添加失败', error);
      },
    });
  };
}
