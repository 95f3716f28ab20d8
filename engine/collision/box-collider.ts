import { Component } from '../scene/component';
import type { Box, Matrix, Point } from '../scene/matrix';
import { matrixWithin } from '../scene/matrix-within';
import { collisions } from './collisions';

const matrix: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

/**
 * A rectangle that notices others like it. The components of its node hear of them by the methods of
 * `CollisionListener`. A turned one counts as the upright rectangle around it.
 */
export class BoxCollider extends Component {
  /** Its middle, from the node's anchor. */
  offset: Point = { x: 0, y: 0 };
  /** Without one it covers the node's own rectangle. */
  size: { width: number; height: number } | null = null;
  group = 'default';
  tag = 0;
  /** In the world, in this frame and in the one before. */
  readonly worldBox: Box = { x: 0, y: 0, width: 0, height: 0 };
  readonly previousBox: Box = { x: 0, y: 0, width: 0, height: 0 };
  /** What it overlaps, kept by `collisions`. */
  readonly touching = new Set<BoxCollider>();
  private fresh = true;

  override onEnable(): void {
    this.fresh = true;
    collisions.add(this);
  }

  /** A new frame: what was now is before. The first one has no before, wherever the node was until then. */
  follow(): void {
    if (!this.fresh) copy(this.worldBox, this.previousBox);
    this.measure();
    if (this.fresh) copy(this.worldBox, this.previousBox);
    this.fresh = false;
  }

  private measure(): void {
    const { node, size, offset, worldBox } = this;
    const width = size?.width ?? node.width;
    const height = size?.height ?? node.height;
    const x = offset.x + (size ? 0 : (0.5 - node.anchorX) * width);
    const y = offset.y + (size ? 0 : (0.5 - node.anchorY) * height);
    const { a, b, c, d, tx, ty } = matrixWithin(node, null, matrix);
    worldBox.width = Math.abs(a) * width + Math.abs(c) * height;
    worldBox.height = Math.abs(b) * width + Math.abs(d) * height;
    worldBox.x = a * x + c * y + tx - worldBox.width / 2;
    worldBox.y = b * x + d * y + ty - worldBox.height / 2;
  }
}

function copy(from: Box, to: Box): void {
  to.x = from.x;
  to.y = from.y;
  to.width = from.width;
  to.height = from.height;
}
