import { frames } from '../assets/frames';
import { Sprite } from '../draw/sprite';
import { Node } from '../scene/node';
import type { Bone } from './puppet';

/** A bone as a node of the scene. */
export class Limb {
  readonly node: Node;
  private sprite: Sprite | null = null;
  private shown: string | null = null;

  constructor(
    name: string,
    private readonly bone: Bone,
    parent: Bone | null,
    private readonly bundle: string,
  ) {
    const { pivot, z = 0, angle = 0, scale = [1, 1], color = 0xffffff } = bone;
    this.node = new Node(name);
    this.node.position = { x: pivot[0] - (parent?.pivot[0] ?? 0), y: pivot[1] - (parent?.pivot[1] ?? 0) };
    this.node.angle = angle;
    [this.node.scaleX, this.node.scaleY] = scale;
    this.node.zIndex = z;
    this.node.color = color;
    this.show();
  }

  /** Without a name, the bone's usual picture. */
  show(picture: string | null = this.bone.shows ?? null): void {
    if (picture === this.shown) return;
    this.shown = picture;
    const frame = picture === null ? null : frames.get(picture, this.bundle);
    this.sprite ??= this.node.addComponent(Sprite);
    this.sprite.frame = frame;
    if (!frame) return;
    const { pivot, middle = pivot } = this.bone;
    this.node.setAnchor(0.5 + (pivot[0] - middle[0]) / frame.width, 0.5 + (pivot[1] - middle[1]) / frame.height);
  }
}
