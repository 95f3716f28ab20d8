import type { Node, Point } from '../../../engine';

/** Leads the cat along its road, round after round, and turns it to where it goes. */
export class Walk {
  paths: readonly Point[] = [];
  /** Stays as it is while the cat house is closed: the cat is found a little further on. */
  walk_to_next = 0;
  readonly moveSpeed = 100;
  private vx = 0;
  private vy = 0;
  private walk_total_time = 0;
  private walked_time = 0;
  private curPos: Point;

  constructor(private readonly node: Node) {
    this.curPos = node.position;
  }

  /** Puts the cat on its road. */
  begin(paths: readonly Point[]): void {
    this.paths = paths;
    this.curPos = this.node.position;
    this.node.position = this.nextPoint();
  }

  update(dt: number): void {
    const { node } = this;
    this.walked_time += dt;
    node.x += this.vx * dt;
    node.y += this.vy * dt;
    if (this.walked_time >= this.walk_total_time) this.start_walk();
    this.face();
  }

  /** Every second point is enough for a smooth round. */
  private start_walk(): void {
    this.walk_to_next += 1;
    const { x, y } = this.nextPoint();
    const [dx, dy] = [x - this.node.x, y - this.node.y];
    const length = Math.hypot(dx, dy);
    this.walk_total_time = length / this.moveSpeed;
    this.walked_time = 0;
    this.vx = length && (dx / length) * this.moveSpeed;
    this.vy = length && (dy / length) * this.moveSpeed;
  }

  private nextPoint(): Point {
    if (this.walk_to_next >= this.paths.length) this.walk_to_next = 0;
    return this.paths[this.walk_to_next++]!;
  }

  /** It is drawn looking to the left. Up and down count as to the right. */
  private face(): void {
    const { x, y } = this.node;
    const [dx, dy] = [x - this.curPos.x, y - this.curPos.y];
    this.curPos = { x, y };
    if (dx === 0 && dy === 0) return;
    const degrees = Math.floor((Math.atan2(-dy, dx) * 180) / Math.PI);
    this.node.scaleX = Math.abs(degrees) <= 90 ? -1 : 1;
  }
}
