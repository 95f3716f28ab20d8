import { Component, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import type { Pose } from '../items/pose';
import { TouchGraphics } from '../recognizer/touch-graphics';

/** As it is held; it lies as the scene has it. */
const HELD = { angle: -38, scale: 1.06 };
/** Part of the way that is left after a sixtieth of a second: into the hand, and back to where it lay. */
const QUICK = 0.35;
const SLOW = 0.86;
/** Seconds without writing after which it is laid down. */
const PATIENCE = 1.2;
const STILL = 0.5;

/** Writes where the finger does: its anchor is its point. */
export class Pencil extends Component {
  board!: Node;
  private rest!: Pose;
  private goal!: Pose;
  private left = SLOW;

  override onLoad(): void {
    const { x, y, angle, scale } = this.node;
    this.rest = { x, y, angle, scale };
  }

  override start(): void {
    const pad = this.board.findComponent(TouchGraphics)!.node;
    pad.events.on(['draw-start', 'draw-move'], this.write, this);
    pad.events.on(['touchend', 'touchcancel'], this.pause, this);
  }

  private write(drawing: TouchGraphics): void {
    this.unschedule(this.layDown);
    const tip = this.node.parent!.toLocal(drawing.node.toWorld(drawing.getTrailPoints().at(-1)!));
    this.goTo({ ...tip, ...HELD }, QUICK);
    if (drawing.getTrailPoints().length > 1) loop(this.node, '铅笔');
  }

  private pause(): void {
    hush(this.node);
    this.scheduleOnce(this.layDown, PATIENCE);
  }

  private readonly layDown = (): void => this.goTo(this.rest, SLOW);

  private goTo(goal: Pose, left: number): void {
    this.goal = goal;
    this.left = left;
    this.schedule(this.glide);
  }

  /** Scheduled only until it has arrived. */
  private readonly glide = (dt: number): void => {
    const { node, goal } = this;
    const part = 1 - this.left ** (dt * 60);
    const way = Math.abs(goal.x - node.x) + Math.abs(goal.y - node.y) + Math.abs(goal.angle - node.angle);
    for (const key of ['x', 'y', 'angle', 'scale'] as const) node[key] += (goal[key] - node[key]) * part;
    if (way < STILL) this.unschedule(this.glide);
  };
}
