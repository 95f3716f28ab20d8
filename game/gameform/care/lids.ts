import { call, Component, hide, Sprite, wait, type Node, type SpriteFrame } from '../../../engine';

const LOOK_SECONDS = 0.1;
const SHUT_SECONDS = 0.16;

/** Eyes that are not open, or not quite: while they are shown, the open ones are not. */
export class Lids extends Component {
  /** The open eyes. */
  open: Node | null = null;
  /** What a blink goes through; without them, what it shows anyway. */
  looks: SpriteFrame[] = [];
  shut: SpriteFrame | null = null;

  override onEnable(): void {
    if (this.open) this.open.active = false;
  }

  override onDisable(): void {
    if (this.open?.isValid) this.open.active = true;
  }

  blink(): void {
    const { node, looks } = this;
    node.stopActions();
    node.active = true;
    const steps = looks.flatMap((look) => [call(() => this.show(look)), wait(LOOK_SECONDS)]);
    node.run(...(steps.length > 0 ? steps : [wait(SHUT_SECONDS)]), hide);
  }

  /** Until the next blink. */
  close(): void {
    this.node.stopActions();
    this.node.active = true;
    if (this.shut) this.show(this.shut);
  }

  private show(look: SpriteFrame | null): void {
    this.getComponent(Sprite)!.frame = look;
  }
}
