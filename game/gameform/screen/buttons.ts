import { backIn, call, to, type Node } from '../../../engine';
import { settle } from '../items/feedback';

/** From its place until nothing of a button can be seen, on phones with a notch as well. */
const ABOVE = 180;
const SECONDS = 0.25;

/** What is pressed during a level: it slides in over the upper edge as the level begins, and out when that is over. */
export class Buttons {
  isShown = false;

  constructor(
    private readonly node: Node,
    /** Begins and ends to listen: what leaves cannot be pressed any more. */
    private readonly listen: (isOn: boolean) => void,
  ) {}

  show(): void {
    if (this.isShown) return;
    this.hide();
    const { node } = this;
    node.active = true;
    const { x, y } = node.worldPosition;
    settle(node, { x, y: y + ABOVE });
    this.change(true);
  }

  slideOut(): void {
    if (!this.isShown) return;
    this.change(false);
    this.node.run(
      to(SECONDS, { y: ABOVE }, backIn),
      call(() => this.hide()),
    );
  }

  /** At once, behind a curtain. */
  hide(): void {
    const { node } = this;
    node.stopActions();
    Object.assign(node, { active: false, y: 0 });
    if (this.isShown) this.change(false);
  }

  private change(isShown: boolean): void {
    this.isShown = isShown;
    this.listen(isShown);
  }
}
