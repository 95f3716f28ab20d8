import { World, type Body, type Contact } from 'planck';
import type { Point } from '../scene/matrix';
import type { Node } from '../scene/node';
import { tell } from '../scene/tell';
import type { BodyContact, BodyTouch, PhysicsBody } from './physics-body';
import { METRE } from './outline';
import { Solid } from './solid';

export class Simulation {
  private readonly world = new World();
  private space: Node | null = null;
  private begun: BodyContact[] = [];
  /** Contacts of bodies that pass through each other. */
  private readonly passing = new WeakSet<Contact>();

  constructor() {
    this.world.on('begin-contact', (contact) => {
      if (blocks(contact)) this.passing.delete(contact);
      else this.passing.add(contact);
      this.note(contact);
    });
    this.world.on('pre-solve', (contact) => {
      if (this.passing.has(contact)) contact.setEnabled(false);
    });
  }

  run(bodies: readonly PhysicsBody[], gravity: Point, step: number, steps: number): void {
    const space = spaceOf(bodies);
    if (space !== this.space) for (const body of bodies) body.forget();
    this.space = space;
    let awake = false;
    for (const body of bodies) {
      body.solid ??= new Solid(this.world, body, space);
      body.solid.follow(space, step * steps);
      awake ||= body.solid.awake;
    }
    if (!awake) return;
    const down = space ? pullWithin(space, gravity) : gravity;
    this.world.setGravity({ x: down.x / METRE, y: down.y / METRE });
    for (let count = 0; count < steps; count++) this.world.step(step);
    for (const body of bodies) body.solid!.carry(space);
    this.report();
  }

  /** Kept until the step is over: a listener may destroy what the step still works on. */
  private note(contact: Contact): void {
    const one = contact.getFixtureA().getBody();
    const other = contact.getFixtureB().getBody();
    if (touchElsewhere(one, other, contact)) return;
    this.begun.push({ one: one.getUserData() as PhysicsBody, other: other.getUserData() as PhysicsBody });
  }

  private report(): void {
    if (this.begun.length === 0) return;
    const contacts = this.begun;
    this.begun = [];
    for (const contact of contacts) {
      const { one, other } = contact;
      tell(one.node, 'onBeginContact', contact, one, other);
      tell(other.node, 'onBeginContact', contact, other, one);
    }
  }
}

/** What holds all bodies: where that goes, turns or grows, as with a window that changes, is nothing to them. */
function spaceOf(bodies: readonly PhysicsBody[]): Node | null {
  let space = bodies[0]!.node.parent;
  while (space && !bodies.every(({ node }) => node.isBelow(space!))) space = space.parent;
  return space;
}

/** Down is down on screen, however that is turned; on a small screen the same things fall in the same time. */
function pullWithin(space: Node, pull: Point): Point {
  const [from, to] = [space.toLocal({ x: 0, y: 0 }), space.toLocal(pull)];
  const [x, y] = [to.x - from.x, to.y - from.y];
  const stretch = Math.hypot(pull.x, pull.y) / (Math.hypot(x, y) || 1);
  return { x: x * stretch, y: y * stretch };
}

/** Whether two bodies touched already, by other shapes or edges. */
function touchElsewhere(one: Body, other: Body, contact: Contact): boolean {
  for (let edge = one.getContactList(); edge; edge = edge.next) {
    if (edge.other === other && edge.contact !== contact && edge.contact.isTouching()) return true;
  }
  return false;
}

/** Whether each lets itself be hit by the other. */
function blocks(contact: Contact): boolean {
  const bodies = [contact.getFixtureA().getBody(), contact.getFixtureB().getBody()];
  return bodies.every((self, index) => {
    const part = self.getUserData() as PhysicsBody;
    return !part.blocks || part.blocks(touchesOf(contact, self, bodies[1 - index]!));
  });
}

function touchesOf(contact: Contact, self: Body, other: Body): BodyTouch[] {
  const points = contact.getWorldManifold(null)?.points.slice(0, contact.getManifold().pointCount) ?? [];
  const { scale } = (self.getUserData() as PhysicsBody).solid!;
  return points.map((point) => {
    const [own, its] = [self, other].map((body) => body.getLinearVelocityFromWorldPoint(point));
    const speed = self.getLocalVector({ x: its!.x - own!.x, y: its!.y - own!.y });
    const at = self.getLocalPoint(point);
    return { at: { x: (at.x * METRE) / scale.x, y: (at.y * METRE) / scale.y }, speed: { x: speed.x * METRE, y: speed.y * METRE } };
  });
}
