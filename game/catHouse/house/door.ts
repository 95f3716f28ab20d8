import { call, Component, easeIn, Mask, screen, sineOut, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { UIForms } from '../../core/ui/ui-forms';

const SECONDS = { open: 0.4, close: 0.3 };
/** So much larger than the screen's diagonal is the cat's head when nothing of its edge can be seen. */
const FULL = 1.5;

/** One comes in through a door in the shape of a cat's head, which grows out of the screen before. */
export class Door extends Component {
  open(): void {
    const { node, mask } = this;
    const size = Math.hypot(screen.width, screen.height) * FULL;
    mask.enabled = true;
    node.stopActions();
    node.setSize(0, 0);
    node.run(
      to(SECONDS.open, { width: size, height: size }, easeIn(2)),
      call(() => {
        mask.enabled = false;
        this.setHomeAwake(false);
      }),
    );
  }

  close(done: () => void): void {
    const { node, mask } = this;
    this.setHomeAwake(true);
    mask.enabled = true;
    node.stopActions();
    node.run(to(SECONDS.close, { width: 0, height: 0 }, sineOut), call(done));
  }

  /** Covered as a whole, the home screen need not be drawn. */
  setHomeAwake(isAwake: boolean): void {
    const home: Node | undefined = Lite.ui.getUIForm(UIForms.HomeForm)?.node;
    if (home) home.active = isAwake;
  }

  private get mask(): Mask {
    return this.node.getComponent(Mask)!;
  }
}
