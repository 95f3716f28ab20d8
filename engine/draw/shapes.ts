import { Graphics } from 'pixi.js';
import { Component } from '../scene/component';
import type { Box, Point } from '../scene/matrix';

/** Colours as 0xrrggbb; a shape can be filled, outlined or both. */
export interface Ink {
  fill?: number;
  line?: number;
  /** Of the line, in units. */
  width?: number;
  /** 0 to 1. */
  opacity?: number;
}

/** Draws lines and plain shapes on its node, in the node's space: trails, clock hands, marks. */
export class Shapes extends Component {
  private graphics: Graphics | null = null;

  /** Through the points, with round ends and corners. */
  line(points: readonly Point[], ink: Ink): void {
    this.draw(ink, (pen) => trace(pen, points));
  }

  polygon(points: readonly Point[], ink: Ink): void {
    this.draw(ink, (pen) => trace(pen, points).closePath());
  }

  circle({ x, y }: Point, radius: number, ink: Ink): void {
    this.draw(ink, (pen) => pen.circle(x, -y, radius));
  }

  rectangle({ x, y, width, height }: Box, ink: Ink): void {
    this.draw(ink, (pen) => pen.rect(x, -(y + height), width, height));
  }

  clear(): void {
    this.graphics?.clear();
  }

  override onDestroy(): void {
    if (this.graphics && !this.graphics.destroyed) this.graphics.destroy();
    this.graphics = null;
  }

  private draw({ fill, line, width = 4, opacity = 1 }: Ink, shape: (pen: Graphics) => unknown): void {
    if (!this.graphics) {
      this.graphics = new Graphics();
      this.node.art.addChild(this.graphics);
    }
    shape(this.graphics);
    if (fill !== undefined) this.graphics.fill({ color: fill, alpha: opacity });
    if (line !== undefined) this.graphics.stroke({ color: line, alpha: opacity, width, cap: 'round', join: 'round' });
  }
}

function trace(pen: Graphics, points: readonly Point[]): Graphics {
  points.forEach(({ x, y }, index) => (index === 0 ? pen.moveTo(x, -y) : pen.lineTo(x, -y)));
  return pen;
}
