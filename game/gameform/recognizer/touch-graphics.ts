import { Shapes, type Point, type TouchEvent } from '../../../engine';
import { smooth } from './curve';

/** Units: points closer than this to the last one say nothing new. */
const NEAR = 4;
/** `revoke` takes back this many points at a time, with so many seconds between. */
const REVOKED = 4;
const REVOKE_PAUSE = 0.03;
/** Pieces between two points: a fast finger leaves them far apart. */
const PIECES = 3;

/** Draws the way of the finger, and tells of it by "draw-start", "draw-move" and "draw-end" on its node. */
export class TouchGraphics extends Shapes {
  lineWidth = 14;
  strokeColor = 0x3b3b4f;
  private points: Point[] = [];
  /** One drawing for each stroke: only the running one has to be made anew when it grows. */
  private readonly lines = new Map<readonly Point[], Shapes>();

  override onLoad(): void {
    const { events } = this.node;
    events.on('touchstart', this.begin, this);
    events.on('touchmove', this.extend, this);
    events.on('touchend', this.finish, this);
  }

  /** `location` in the world. */
  drawGraphics(location: Point): void {
    const point = this.node.toLocal(location);
    const last = this.points.at(-1);
    if (!last) {
      this.points.push(point);
      this.drawLine(this.points);
      this.node.events.emit('draw-start', this);
      return;
    }
    const isOrigin = point.x === 0 && point.y === 0;
    if (isOrigin || Math.hypot(point.x - last.x, point.y - last.y) < NEAR) return;
    this.points.push(point);
    const line = this.lines.get(this.points);
    line?.clear();
    // Without one, the board was wiped under the finger.
    if (line) line.line(smooth(this.points, PIECES), this.ink);
    else this.drawLine(this.points);
    this.node.events.emit('draw-move', this);
  }

  drawLine(points: readonly Point[]): void {
    const line = this.node.addComponent(Shapes);
    line.line(points, this.ink);
    this.lines.set(points, line);
  }

  getTrailPoints(): readonly Point[] {
    return this.points;
  }

  override clear(): void {
    super.clear();
    for (const stroke of this.lines.keys()) this.erase(stroke);
  }

  /** Takes one stroke off, which is given as `getTrailPoints` gave it. */
  erase(stroke: readonly Point[]): void {
    const line = this.lines.get(stroke);
    if (line) this.node.removeComponent(line);
    this.lines.delete(stroke);
  }

  /** Takes the trail back from its end, and calls `done` with 1 once it is gone. */
  revoke(done: (end?: number) => void): void {
    let left = this.points.length;
    if (left === 0) {
      done();
      return;
    }
    const step = () => {
      this.clear();
      left -= REVOKED;
      if (left <= 0) {
        done(1);
        return;
      }
      this.drawLine(this.points.slice(0, left));
      this.scheduleOnce(step, REVOKE_PAUSE);
    };
    step();
  }

  private get ink() {
    return { line: this.strokeColor, width: this.lineWidth };
  }

  private begin({ location }: TouchEvent): void {
    this.points = [];
    this.drawGraphics(location);
  }

  private extend({ location }: TouchEvent): void {
    this.drawGraphics(location);
  }

  private finish({ location }: TouchEvent): void {
    this.drawGraphics(location);
    this.node.events.emit('draw-end', this);
  }
}
