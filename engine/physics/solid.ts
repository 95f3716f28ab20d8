import type { Body, World } from 'planck';
import type { Matrix, Point } from '../scene/matrix';
import { matrixWithin } from '../scene/matrix-within';
import type { Node } from '../scene/node';
import { METRE, Outline } from './outline';
import type { PhysicsBody } from './physics-body';

/** Metres. What is moved further than this within one frame jumps there instead of pushing what is on its way. */
const LONGEST_PUSH = 1;
/** Metres and radians: less is a rounding error. */
const STILL = 1e-4;

const matrix: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

/** The simulated counterpart of a node. */
export class Solid {
  /** How much larger than in its own space the node is in the simulation. */
  readonly scale: Point = { x: 1, y: 1 };
  private readonly body: Body;
  private readonly outline: Outline;
  /** The node's place as the simulation left it: it differs when game code has put the node elsewhere. */
  private left: Point;
  private angleBefore = 0;

  constructor(
    world: World,
    private readonly part: PhysicsBody,
    space: Node | null,
  ) {
    const { a, b, tx, ty } = matrixWithin(part.node, space, matrix);
    this.body = world.createBody({
      // Kinematic ones stand as firmly as static ones, and can push.
      type: part.type === 'dynamic' ? 'dynamic' : 'kinematic',
      position: { x: tx / METRE, y: ty / METRE },
      angle: Math.atan2(b, a),
      bullet: part.bullet,
      userData: part,
    });
    this.outline = new Outline(this.body, part);
    this.left = part.node.position;
  }

  get awake(): boolean {
    return this.body.isAwake();
  }

  wake(): void {
    this.body.setAwake(true);
  }

  setActive(active: boolean): void {
    this.body.setActive(active);
  }

  destroy(): void {
    this.body.getWorld().destroyBody(this.body);
  }

  /** Takes over what happened to the node, before `seconds` are simulated. */
  follow(space: Node | null, seconds: number): void {
    const { body, part } = this;
    const { a, b, c, d, tx, ty } = matrixWithin(part.node, space, matrix);
    const { scale } = this;
    scale.x = Math.hypot(a, b);
    scale.y = scale.x && (a * d - b * c) / scale.x;
    this.outline.fit(scale.x, scale.y);
    const way = { x: tx / METRE - body.getPosition().x, y: ty / METRE - body.getPosition().y };
    const turn = shortest(Math.atan2(b, a) - body.getAngle());
    const moved = Math.hypot(way.x, way.y) + Math.abs(turn) > STILL;
    if (part.type === 'dynamic') this.drop(moved, way, turn);
    else if (Math.hypot(way.x, way.y) > LONGEST_PUSH) this.jump(way, turn);
    else {
      body.setLinearVelocity(moved ? { x: way.x / seconds, y: way.y / seconds } : { x: 0, y: 0 });
      body.setAngularVelocity(moved ? turn / seconds : 0);
    }
  }

  /** Gives the node the place that its body has reached. */
  carry(space: Node | null): void {
    const { body, part, left } = this;
    const { node, velocity } = part;
    if (part.type !== 'dynamic' || !body.isAwake()) return;
    const { a, b, c, d, tx, ty } = matrixWithin(node.parent!, space, matrix);
    const determinant = a * d - b * c;
    if (determinant === 0) return;
    const x = body.getPosition().x * METRE - tx;
    const y = body.getPosition().y * METRE - ty;
    left.x = node.x = (d * x - c * y) / determinant;
    left.y = node.y = (a * y - b * x) / determinant;
    node.angle += (Math.sign(determinant) * (body.getAngle() - this.angleBefore) * 180) / Math.PI;
    velocity.x = body.getLinearVelocity().x * METRE;
    velocity.y = body.getLinearVelocity().y * METRE;
  }

  private drop(moved: boolean, way: Point, turn: number): void {
    const { body, left } = this;
    const { node, velocity } = this.part;
    if (moved) this.jump(way, turn);
    // Carried along by its parents it keeps its speed.
    if (moved && (node.x !== left.x || node.y !== left.y)) {
      velocity.x = velocity.y = 0;
      body.setAngularVelocity(0);
    }
    const speed = { x: velocity.x / METRE, y: velocity.y / METRE };
    const before = body.getLinearVelocity();
    // Setting a speed keeps a body awake: only when it is news.
    if (Math.hypot(speed.x - before.x, speed.y - before.y) > STILL) body.setLinearVelocity(speed);
    this.angleBefore = body.getAngle();
  }

  private jump(way: Point, turn: number): void {
    const { x, y } = this.body.getPosition();
    this.body.setTransform({ x: x + way.x, y: y + way.y }, this.body.getAngle() + turn);
    this.body.setAwake(true);
  }
}

/** The same turn, by half a circle at most. */
function shortest(angle: number): number {
  return angle - Math.round(angle / (2 * Math.PI)) * 2 * Math.PI;
}
