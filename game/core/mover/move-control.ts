import { Component, type Box, type BoxCollider, type CollisionListener, type Point } from '../../../engine';

/** The group of what carries and blocks a character. */
const ROAD = 'road';
/** Speeds and gravity were made for so many frames a second. */
const FRAMES = 60;
/** The tag of a road piece that is solid on every side; all others carry from above only. */
const SOLID = 1;

/**
 * Moves its node like a character of a platform game. The character's own script sets the velocity, in units per
 * second, and `down` to drop through the platform below.
 */
export class MoveControl extends Component implements CollisionListener {
  /** Set by the game flow. */
  static isPaused: () => boolean = () => false;

  speed = 300;
  /** Added to the vertical velocity sixty times a second. */
  gravity = -60;
  velocity: Point = { x: 0, y: 0 };
  down = false;
  /** Held: the node stays where it is. */
  JinGu = false;
  private grounded = false;

  get onGround(): boolean {
    return this.grounded;
  }

  set velocityX(x: number) {
    this.velocity.x = x;
  }

  set velocityY(y: number) {
    this.velocity.y = y;
  }

  addVelocity(x: number, y: number): void {
    this.setVelocity(this.velocity.x + x, this.velocity.y + y);
  }

  setVelocity(x: number, y: number): void {
    this.velocity.x = x;
    this.velocity.y = y;
  }

  override onLoad(): void {
    this.JinGu = false;
  }

  override update(dt: number): void {
    if (this.JinGu || MoveControl.isPaused()) return;
    this.node.x += this.velocity.x * dt;
    // Faster and slower screens follow the same curve: a jump ends where it was meant to.
    const frames = dt * FRAMES;
    this.node.y += (this.velocity.y + (this.gravity * (frames - 1)) / 2) * dt;
    this.velocity.y += this.gravity * frames;
  }

  onCollisionEnter(other: BoxCollider, self: BoxCollider): void {
    if (other.group === ROAD) this.collisionGround(other, self);
  }

  onCollisionStay(other: BoxCollider, self: BoxCollider): void {
    this.onCollisionEnter(other, self);
  }

  onCollisionExit(other: BoxCollider): void {
    if (other.group !== ROAD) return;
    this.down = false;
    this.grounded = false;
  }

  /** The one unit of overlap that landing and the right wall leave keeps the contact alive. */
  private collisionGround(other: BoxCollider, self: BoxCollider): void {
    const { node, velocity } = this;
    const { worldBox: own, previousBox: ownBefore } = self;
    const { worldBox: road, previousBox: roadBefore } = other;
    const solid = other.tag === SOLID;
    if (!overlap(own, roadBefore)) return;
    if (velocity.y < 0 && isAbove(own, roadBefore)) {
      if (this.down && !solid) return;
      node.y += top(roadBefore) - own.y - 1;
      velocity.y = 0;
      this.grounded = true;
    }
    if (!solid) return;
    if (velocity.x < 0 && isRightOf(ownBefore, roadBefore)) {
      node.x += right(road) - own.x + 1;
      velocity.x = 0;
    }
    if (velocity.x > 0 && isRightOf(roadBefore, ownBefore)) {
      node.x -= right(own) - road.x - 1;
      velocity.x = 0;
    }
    if (velocity.y > 0 && isAbove(roadBefore, ownBefore)) {
      velocity.y = 0;
      node.y -= roadBefore.y - top(ownBefore) + 1;
    }
  }
}

const top = (box: Box) => box.y + box.height;
const right = (box: Box) => box.x + box.width;
const isAbove = (one: Box, other: Box) => one.y > other.y && top(one) > top(other);
const isRightOf = (one: Box, other: Box) => one.x > other.x && right(one) > right(other);

function overlap(one: Box, other: Box): boolean {
  return one.x <= right(other) && other.x <= right(one) && one.y <= top(other) && other.y <= top(one);
}
