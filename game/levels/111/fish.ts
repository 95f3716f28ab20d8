import { Component, random, type Node, type Place, type Point } from '../../../engine';

/** Near enough to where it wanted to go. */
const THERE = 10;
/** How fast it turns round: from one side to the other in half a second. */
const TURNS = 4;

/** Swims about in the water that it is put into, and nowhere else. */
export class Fish extends Component {
  /** How far it goes from the middle of its water. */
  room: Place = [290, 34];
  pace = 46;
  private water: Node | null = null;
  /** At its own depth it is in nobody's way. */
  private depth = 0;
  private goal: Point = { x: 0, y: 0 };

  override start(): void {
    this.swimIn(this.node.parent!, this.room, this.node.y);
  }

  swimIn(water: Node, room: Place, depth = 0): void {
    Object.assign(this, { water, room, depth });
    this.choose();
  }

  override update(dt: number): void {
    const { node, goal, pace } = this;
    if (node.parent !== this.water) return;
    const [x, y] = [goal.x - node.x, goal.y - node.y];
    const left = Math.hypot(x, y);
    if (left < THERE) {
      this.choose();
      return;
    }
    const step = Math.min(1, (pace * dt) / left);
    node.x += x * step;
    node.y += y * step;
    // It is drawn as it looks to the left.
    const size = node.scaleY;
    const turn = (x < 0 ? 1 : -1) * TURNS * size * dt;
    node.scaleX = Math.max(-size, Math.min(size, node.scaleX + turn));
  }

  private choose(): void {
    const [x, y] = this.room;
    this.goal = { x: (random() * 2 - 1) * x, y: this.depth + (random() * 2 - 1) * y };
  }
}
