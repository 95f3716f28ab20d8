import { Graphics } from 'pixi.js';
import type { Node } from '../scene/node';

export type FillShape = 'right' | 'left' | 'up' | 'down' | 'clockwise';

/** The shape that lets a share of a picture show: a bar that grows, a clock that runs. */
export class Fill {
  private readonly graphics = new Graphics();
  private share = 1;
  private grows: FillShape = 'right';

  constructor(private readonly node: Node) {
    // Only ever a mask, also before and after a picture wears it.
    this.graphics.includeInBuild = this.graphics.measurable = false;
    node.art.addChild(this.graphics);
  }

  get range(): number {
    return this.share;
  }
  set range(range: number) {
    this.share = Math.min(1, Math.max(0, range));
    this.draw();
  }

  get shape(): FillShape {
    return this.grows;
  }
  set shape(shape: FillShape) {
    this.grows = shape;
    this.draw();
  }

  draw(): Graphics {
    const { width, height, ...box } = this.node.box;
    const { x } = box;
    const top = -(box.y + height);
    const across = width * this.share;
    const along = height * this.share;
    this.graphics.clear();
    if (this.grows === 'clockwise') this.drawPie(x + width / 2, top + height / 2, Math.hypot(width, height));
    else if (this.grows === 'right') this.graphics.rect(x, top, across, height);
    else if (this.grows === 'left') this.graphics.rect(x + width - across, top, across, height);
    else if (this.grows === 'down') this.graphics.rect(x, top, width, along);
    else this.graphics.rect(x, top + height - along, width, along);
    this.graphics.fill(0xffffff);
    return this.graphics;
  }

  private drawPie(x: number, y: number, radius: number): void {
    const start = -Math.PI / 2;
    if (this.share <= 0) this.graphics.rect(x, y, 0, 0);
    else
      this.graphics
        .moveTo(x, y)
        .arc(x, y, radius, start, start + this.share * Math.PI * 2)
        .closePath();
  }
}
