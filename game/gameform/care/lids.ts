import { call, Component, hide, Sprite, wait, type Node, type SpriteFrame } from '../../../engine';

const LOOK_SECONDS = 0.1;

/** Eyes that are not open, or not quite: while they are shown, the open ones are not. */
export class Lids extends Component {
  /** The open eyes. */
  open: Node | null = null;
  /** What a blink goes through. */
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
    node.run(...looks.flatMap((look) => [call(() => this.show(look)), wait(LOOK_SECONDS)]), hide);
  }

  /** Until the next blink. */
  close(): void {
    this.node.stopActions();
    this.node.active = true;
    this.show(this.shut);
  }

  private show(look: SpriteFrame | null): void {
    this.getComponent(Sprite)!.frame = look;
  }
}
