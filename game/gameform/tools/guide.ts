import { call, Component, forever, frames, Node, sineInOut, Sprite, to, wait } from '../../../engine';

/*
 * Shows without words which tool is due and where it works. Only pictures move: whoever counts or measures finds
 * everything where it belongs.
 */

/** On the light below a tool: as long as that shines, the tool breathes. */
export class Beckon extends Component {
  private look: Node | null = null;

  override onEnable(): void {
    this.look = this.node.parent!.child('look');
    this.look?.run(forever(to(0.45, { scale: 1.12 }, sineInOut), to(0.45, { scale: 1 }, sineInOut), wait(0.5)));
  }

  override onDisable(): void {
    if (!this.look?.isValid) return;
    this.look.stopActions();
    this.look.scale = 1;
  }
}

/** What fills the screen needs less light. */
const LARGE = 420;

/** A soft light over the place where the held tool works. */
export function pointOut({ parent, position, width, height, scale }: Node): void {
  const light = new Node('light');
  const sprite = light.addComponent(Sprite);
  sprite.sizeMode = 'custom';
  sprite.frame = frames.get('glow', '');
  light.setSize(width * scale * 1.4, height * scale * 1.4);
  light.position = position;
  light.opacity = 0;
  parent!.addChild(light);
  light.run(
    to(0.25, { opacity: Math.max(width, height) * scale > LARGE ? 70 : 160 }),
    to(0.5, { opacity: 0 }),
    call(() => light.destroy()),
  );
}
