import { Texture, type Container, type Effect, type Matrix, type TextureSource } from 'pixi.js';
import type { Box } from '../scene/matrix';
import { MARGIN, PLAIN_EDGE, SHADOW, SOFT } from './mask-edge';

/** A texture, and the rectangle of the masked node's space that it lies over. Its opacity says what belongs to the shape. */
export interface MaskShape {
  source: TextureSource;
  /** The part of the texture: left, top, width and height, each from 0 to 1. */
  part: readonly [number, number, number, number];
  area: Box;
}

export const WHOLE: MaskShape['part'] = [0, 0, 1, 1];
export const NO_SHAPE: MaskShape = { source: Texture.WHITE.source, part: WHOLE, area: { x: 0, y: 0, width: 1, height: 1 } };

/** What `Mask` hangs on a container, for the mask pipe to find. */
export class MaskEffect implements Effect {
  /** While pixels are read. */
  static isExact = false;
  readonly pipe = 'mask';
  readonly priority = 0;
  shape = NO_SHAPE;
  inverted = false;
  /** The texture holds distances to an edge at one half, not opacities. */
  isDistance = false;
  edge = PLAIN_EDGE;

  constructor(readonly container: Container) {}

  /** Carries a point of the container's render group to 0…1 over the shape's area. */
  writeMatrix(matrix: Matrix): void {
    const { x, y, width, height } = this.shape.area;
    matrix
      .copyFrom(this.container.groupTransform)
      .invert()
      .translate(-x, y + height)
      .scale(1 / width, 1 / height);
  }

  /** Carries 0…1 to all that can be seen: the shape's area, or the whole content when that shows around it. */
  writeQuad(matrix: Matrix): void {
    const { x, y, width, height } = this.shape.area;
    if (this.inverted) {
      const content = this.container.getLocalBounds();
      matrix.set(content.width, 0, 0, content.height, content.x, content.y);
    } else matrix.set(width, 0, 0, height, x, -(y + height));
    matrix.prepend(this.container.groupTransform);
  }

  /**
   * What turns the texture's value into what stays visible, (value − ½) × slope + lift; how thick that is; and which
   * channel has the value. Where pixels are counted, strokes end at their own outline.
   */
  writeEdge(edge: Float32Array, channel: Float32Array, shadow: Float32Array): void {
    const isExact = MaskEffect.isExact && this.isDistance;
    const { soft = SOFT, thick = 0 } = isExact ? PLAIN_EDGE : this.edge;
    edge[0] = (this.inverted ? -1 : 1) * (this.isDistance ? (2 * MARGIN) / soft : 1);
    edge[1] = isExact ? 0 : 0.5;
    edge[2] = this.isDistance ? thick : 0;
    channel[0] = isExact ? 1 : 0;
    channel[3] = isExact ? 0 : 1;
    shadow[0] = SHADOW / this.shape.area.width;
    shadow[1] = SHADOW / this.shape.area.height;
  }

  destroy(): void {}
}
