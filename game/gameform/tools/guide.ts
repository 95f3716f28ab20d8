import { call, Component, forever, frames, Node, sineInOut, Sprite, to, wait, type Running } from '../../../engine';

/*
 * Shows without words which tool is due and where it works. Only pictures move: whoever counts or measures finds
 * everything where it belongs.
 */

/** On the light below a tool: as long as that shines, the tool breathes. */
export class Beckon extends Component {
  private breath: Running | null = null;

  override onEnable(): void {
    const look = this.node.parent!.child('look');
    this.breath = look && look.run(forever(to(0.45, { scale: 1.12 }, sineInOut), to(0.45, { scale: 1 }, sineInOut), wait(0.5)));
  }

  /** Only the breath ends: a hand that has taken the tool may be moving it already. */
  override onDisable(): void {
    if (!this.breath?.node.isValid) return;
    this.breath.stopped = true;
    this.breath.node.scale = 1;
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
