import { Component, type Node, type Point, type TouchEvent } from '../../../engine';
import { showAside } from '../items/pose';

/** A thing has to be so near for an eye to turn as far as it can. */
const NEAR = 260;
/** Part of the way that an eye turns in a sixtieth of a second. */
const QUICKNESS = 0.2;
const STILL = 0.2;

/** Eyes that follow the tip of the tool, or the finger. */
export class Gaze extends Component {
  /** Whose touches it sees; a tool that is held lies there. */
  view!: Node;
  eyes: Node[] = [];
  /** How far they can turn. */
  reach = 22;
  /** How far each eye has turned. Only its look does, so that others can go on moving it. */
  private readonly turned = new Map<Node, Point>();
  private seen: Point | null = null;
  /** Where they look when there is nothing to follow. */
  private idle: Point = { x: 0, y: 0 };

  override onEnable(): void {
    this.view.events.on('touchpass', this.watch, this);
  }

  override onDisable(): void {
    this.view.events.off('touchpass', this.watch, this);
  }

  /** In parts of the way that they can turn. */
  rest(x: number, y: number): void {
    if (x === this.idle.x && y === this.idle.y) return;
    this.idle = { x, y };
    this.schedule(this.turn);
  }

  private watch({ type, location }: TouchEvent): void {
    const isOver = type === 'touchend' || type === 'touchcancel';
    this.seen = isOver ? null : (this.view.children.at(-1)?.child('trigger')?.worldPosition ?? location);
    this.schedule(this.turn);
  }

  /** Scheduled only until the eyes have arrived. */
  private readonly turn = (dt: number): void => {
    let way = 0;
    const part = 1 - (1 - QUICKNESS) ** (dt * 60);
    for (const eye of this.eyes) {
      const { x, y } = this.turned.get(eye) ?? { x: 0, y: 0 };
      const goal = this.goalOf(eye);
      way += Math.abs(goal.x - x) + Math.abs(goal.y - y);
      const turned = { x: x + (goal.x - x) * part, y: y + (goal.y - y) * part };
      this.turned.set(eye, turned);
      showAside(eye, { ...turned, angle: 0, scale: 1 });
    }
    if (way < STILL) this.unschedule(this.turn);
  };

  private goalOf(eye: Node): Point {
    if (!this.seen) return { x: this.idle.x * this.reach, y: this.idle.y * this.reach };
    const there = eye.parent!.toLocal(this.seen);
    const [x, y] = [there.x - eye.x, there.y - eye.y];
    const turn = this.reach / Math.max(NEAR, Math.hypot(x, y));
    return { x: x * turn, y: y * turn };
  }
}
