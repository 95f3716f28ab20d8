import { by, hide, Label, to, together, type Node } from '../../../engine';
import { UIForm } from './ui-form';

/** Room for the text within its panel, left and right. */
const SIDES = 44;

/** A short message that rises and fades. */
export class ToastForm extends UIForm {
  msgText!: Node;
  panel: Node | null = null;

  show(text: string, seconds = 1, y = 0): void {
    const { node, msgText, panel } = this;
    node.zIndex = 9999;
    msgText.getComponent(Label)!.text = text;
    if (panel) panel.width = msgText.width + SIDES * 2;
    node.active = true;
    node.y = y;
    node.opacity = 255;
    node.scale = 1;
    node.stopActions();
    node.run(to(0.1, { scale: 1.1 }), to(0.1, { scale: 1 }));
    this.scheduleOnce(this.hide, seconds);
  }

  override readonly hide = (): void => {
    this.node.stopActions();
    this.node.run(together(by(0.5, { y: 100 }), to(0.5, { opacity: 0 })), hide);
  };
}
