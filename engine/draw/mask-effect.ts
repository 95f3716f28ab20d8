import { Texture, type Container, type Effect, type Matrix, type TextureSource } from 'pixi.js';
import type { Box } from '../scene/matrix';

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
  readonly pipe = 'mask';
  readonly priority = 0;
  shape = NO_SHAPE;
  inverted = false;
  /** The texture holds distances to an edge at one half, not opacities. */
  isDistance = false;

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

  /** Turns the texture's value into what stays visible: (value − ½) × slope + lift. */
  get slope(): number {
    return (this.inverted ? -1 : 1) * (this.isDistance ? 2 : 1);
  }
  get lift(): number {
    return this.isDistance ? 0 : 0.5;
  }

  destroy(): void {}
}
