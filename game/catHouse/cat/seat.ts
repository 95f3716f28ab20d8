import type { Node, Point } from '../../../engine';

const LEAP = { speed: 520, shortest: 0.28, height: 70 };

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

  constructor(
    private readonly node: Node,
    private readonly figure: Node,
  ) {}

  get place(): Point {
    return { x: this.node.x + this.to.x, y: this.node.y + this.to.y };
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
    const { x, y } = this.offset;
    this.figure.x = x * this.node.scaleX;
    this.figure.y = y;
  }

  private get offset(): Point {
    const { from, to } = this;
    const part = this.seconds === 0 ? 1 : this.time / this.seconds;
    return { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part + LEAP.height * 4 * part * (1 - part) };
  }
}
