import { Component, frames, Node, Sprite, type SpriteFrame } from '../../../engine';
import { rotate } from '../items/geometry';

/** How far the light from the upper left throws it, and how much farther while the thing is held up. */
const THROW = { x: 4, y: -7, held: 2.6, growth: 0.08 };

const shadeOf = (picture: SpriteFrame): string => `${picture.name}-shade`;

/** The soft shade below a thing, whichever way that leans: the picture of the thing's name with "-shade" behind it. */
export class Shadow extends Component {
  bundle = '';
  private readonly shade = new Node('shade');
  private picture: SpriteFrame | null = null;
  private angle = NaN;
  private height = NaN;

  override onLoad(): void {
    this.picture = this.getComponent(Sprite)?.frame ?? null;
    if (!this.picture) return;
    this.shade.addComponent(Sprite).frame = frames.get(shadeOf(this.picture), this.bundle);
    // Not a child: those lie above their parent's own picture.
    this.node.art.addChildAt(this.shade.view, 0);
  }

  override lateUpdate(): void {
    this.follow(this.getComponent(Sprite)?.frame ?? null);
    const { angle, scale } = this.node;
    if (angle === this.angle && scale === this.height) return;
    this.angle = angle;
    this.height = scale;
    const { x, y } = rotate(THROW, -angle);
    const isHeld = scale > 1;
    const far = isHeld ? THROW.held : 1;
    this.shade.position = { x: x * far, y: y * far };
    this.shade.scale = isHeld ? 1 + THROW.growth : 1;
  }

  /** A thing that looks different now keeps its shade, unless there is one for that look. */
  private follow(picture: SpriteFrame | null): void {
    if (!picture || picture === this.picture) return;
    this.picture = picture;
    const shade = frames.in(this.bundle, shadeOf(picture));
    if (shade) this.shade.getComponent(Sprite)!.frame = shade;
  }
}
