import { Component, frames, Node, Sprite } from '../../../engine';

/** How far the light from the upper left throws it, and how much farther while the thing is held up. */
const THROW = { x: 4, y: -7, held: 2.6, growth: 0.08 };

/** The soft shade below a thing, whichever way that leans: the picture of the thing's name with "-shade" behind it. */
export class Shadow extends Component {
  bundle = '';
  private readonly shade = new Node('shade');
  private angle = NaN;
  private height = NaN;

  override onLoad(): void {
    const picture = this.node.getComponent(Sprite)?.frame;
    if (!picture) return;
    this.shade.addComponent(Sprite).frame = frames.get(`${picture.name}-shade`, this.bundle);
    // Not a child: those lie above their parent's own picture.
    this.node.art.addChildAt(this.shade.view, 0);
  }

  override lateUpdate(): void {
    const { angle, scale } = this.node;
    if (angle === this.angle && scale === this.height) return;
    this.angle = angle;
    this.height = scale;
    const radians = (angle * Math.PI) / 180;
    const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
    const isHeld = scale > 1;
    const far = isHeld ? THROW.held : 1;
    this.shade.position = { x: (THROW.x * cos + THROW.y * sin) * far, y: (THROW.y * cos - THROW.x * sin) * far };
    this.shade.scale = isHeld ? 1 + THROW.growth : 1;
  }
}
