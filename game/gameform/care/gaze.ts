import { Component, type Node, type Point, type TouchEvent } from '../../../engine';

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
  private rests: Point[] = [];
  private seen: Point | null = null;

  override onLoad(): void {
    this.rests = this.eyes.map(({ position }) => position);
  }

  override onEnable(): void {
    this.view.events.on('touchpass', this.watch, this);
  }

  override onDisable(): void {
    this.view.events.off('touchpass', this.watch, this);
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
    for (const [index, eye] of this.eyes.entries()) {
      const { x, y } = this.goalOf(eye, this.rests[index]!);
      way += Math.abs(x - eye.x) + Math.abs(y - eye.y);
      eye.x += (x - eye.x) * part;
      eye.y += (y - eye.y) * part;
    }
    if (way < STILL) this.unschedule(this.turn);
  };

  private goalOf(eye: Node, rest: Point): Point {
    if (!this.seen) return rest;
    const there = eye.parent!.toLocal(this.seen);
    const [dx, dy] = [there.x - rest.x, there.y - rest.y];
    const turn = this.reach / Math.max(NEAR, Math.hypot(dx, dy));
    return { x: rest.x + dx * turn, y: rest.y + dy * turn };
  }
}
