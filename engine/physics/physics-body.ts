import type { Place } from '../scene/describe';
import { Component } from '../scene/component';
import type { Point } from '../scene/matrix';
import { physics } from './physics';
import type { Solid } from './solid';

/** Lengths and places in the node's own space. `at` is the shape's middle, or a polygon's zero: by default the node's anchor. */
export type BodyShape =
  | { circle: number; at?: Point }
  | { box: readonly [width: number, height: number]; at?: Point }
  /** A static body's may be hollow like a jar; that of a dynamic one must be convex and have 12 corners at most. */
  | { polygon: readonly Place[]; at?: Point };

/** What components of a node with a body may have. */
export interface ContactListener {
  /** Two bodies begin to touch. */
  onBeginContact?(contact: BodyContact, self: PhysicsBody, other: PhysicsBody): void;
}

export interface BodyContact {
  one: PhysicsBody;
  other: PhysicsBody;
}

/** Where another body meets this one, in its node's own space, and how fast it moves against it, as this one sees it. */
export interface BodyTouch {
  at: Point;
  speed: Point;
}

/**
 * Makes its node solid. A dynamic one falls, rolls and bounces, from rest wherever game code puts it. A static one
 * stays with its node, and pushes what it touches when that or a parent is moved.
 */
export class PhysicsBody extends Component {
  type: 'dynamic' | 'static' = 'dynamic';
  /** None: the node's rectangle. */
  shapes: readonly BodyShape[] = [];
  density = 1;
  friction = 0.3;
  /** How much of its speed is left after a bounce, 0 to 1. */
  bounce = 0.1;
  /** Touches without being in the way. */
  sensor = false;
  /** For small fast things: never passes through another moving one. */
  bullet = false;
  /** Units per second; may be changed in place. */
  velocity: Point = { x: 0, y: 0 };
  /** Whether it is in the way of a body that begins to touch it. None: of each. */
  blocks: ((touches: readonly BodyTouch[]) => boolean) | null = null;
  /** Its counterpart in the simulation, once that runs. */
  solid: Solid | null = null;

  override onEnable(): void {
    physics.add(this);
  }

  override onDisable(): void {
    physics.remove(this);
  }

  override onDestroy(): void {
    this.forget();
  }

  /** It begins anew where its node is, as fast as it was. */
  forget(): void {
    this.solid?.destroy();
    this.solid = null;
  }
}
