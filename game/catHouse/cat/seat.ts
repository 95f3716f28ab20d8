import type { Node, Point } from '../../../engine';

const LEAP = { speed: 560, shortest: 0.28, height: 50, stretch: 0.12 };

/**
 * Lets the cat be seen elsewhere than on its road: it leaps onto a piece of furniture and back, while its node stays
 * where the walk has left it and goes on from there.
 */
export class Seat {
  /** From the node, in its parent's space: the node itself is mirrored as the cat turns. */
  private from: Point = { x: 0, y: 0 };
  private to: Point = { x: 0, y: 0 };
  private seconds = 0;
  private time = 0;
  private readonly size: number;

  constructor(
    private readonly node: Node,
    private readonly figure: Node,
  ) {
    this.size = figure.scaleY;
  }

  /** Null: the floor. */
  leapTo(place: Point | null): void {
    const { node } = this;
    const to = place ? { x: place.x - node.x, y: place.y - node.y } : { x: 0, y: 0 };
    if (to.x === this.to.x && to.y === this.to.y) return;
    this.from = this.offset;
    this.to = to;
    this.time = 0;
    this.seconds = Math.max(LEAP.shortest, Math.hypot(to.x - this.from.x, to.y - this.from.y) / LEAP.speed);
  }

  /** At once, without a leap. */
  reset(): void {
    this.from = { x: 0, y: 0 };
    this.to = { x: 0, y: 0 };
    this.seconds = 0;
    this.update(0);
  }

  update(dt: number): void {
    this.time = Math.min(this.time + dt, this.seconds);
    const { figure, node, size } = this;
    const { x, y } = this.offset;
    figure.x = x * node.scaleX;
    figure.y = y;
    // In the air it is long and thin.
    const stretch = this.rise * LEAP.stretch;
    figure.scaleX = size * (1 - stretch * 0.6);
    figure.scaleY = size * (1 + stretch);
  }

  private get offset(): Point {
    const { from, to, part } = this;
    const height = LEAP.height + Math.hypot(to.x - from.x, to.y - from.y) * 0.15;
    return { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part + height * this.rise };
  }

  private get part(): number {
    return this.seconds === 0 ? 1 : this.time / this.seconds;
  }

  /** 0 on the ground, 1 at the top of the leap. */
  private get rise(): number {
    return 4 * this.part * (1 - this.part);
  }
}
