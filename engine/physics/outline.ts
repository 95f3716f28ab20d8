import { BoxShape, ChainShape, CircleShape, PolygonShape, type Body, type Shape } from 'planck';
import type { BodyShape, PhysicsBody } from './physics-body';

/** Units per metre: the simulation is at its best with things between 0.1 and 10 m. */
export const METRE = 100;

/** The shapes of a body, made anew when what they depend on changes. */
export class Outline {
  private madeFor = { scaleX: 0, scaleY: 0, width: 0, height: 0, sensor: false, shapes: null as readonly BodyShape[] | null };

  constructor(
    private readonly body: Body,
    private readonly part: PhysicsBody,
  ) {}

  fit(scaleX: number, scaleY: number): void {
    const { madeFor, part } = this;
    const { shapes, sensor, node } = part;
    const width = shapes.length > 0 ? 0 : node.width;
    const height = shapes.length > 0 ? 0 : node.height;
    const same = Math.abs(scaleX - madeFor.scaleX) + Math.abs(scaleY - madeFor.scaleY) < 1e-3;
    if (same && width === madeFor.width && height === madeFor.height && sensor === madeFor.sensor && shapes === madeFor.shapes) return;
    this.madeFor = { scaleX, scaleY, width, height, sensor, shapes };
    this.make();
  }

  private make(): void {
    const { body, part } = this;
    for (let old = body.getFixtureList(); old; old = body.getFixtureList()) body.destroyFixture(old);
    const { scaleX, scaleY, width, height } = this.madeFor;
    // Squashed flat, for instance while it grows from nothing, it has no shape at all.
    if (Math.abs(scaleX * scaleY) < 1e-6 || (part.shapes.length === 0 && width * height === 0)) return;
    const { density, friction, bounce: restitution, sensor: isSensor } = part;
    for (const shape of part.shapes.length > 0 ? part.shapes : [this.rectangle()]) {
      body.createFixture({ shape: this.scaled(shape, scaleX / METRE, scaleY / METRE), density, friction, restitution, isSensor });
    }
  }

  private rectangle(): BodyShape {
    const { x, y, width, height } = this.part.node.box;
    return { box: [width, height], at: { x: x + width / 2, y: y + height / 2 } };
  }

  private scaled(shape: BodyShape, x: number, y: number): Shape {
    const middle = { x: (shape.at?.x ?? 0) * x, y: (shape.at?.y ?? 0) * y };
    if ('polygon' in shape) {
      const points = shape.polygon.map((point) => ({ x: middle.x + point[0] * x, y: middle.y + point[1] * y }));
      return this.part.type === 'static' ? new ChainShape(points, true) : new PolygonShape(points);
    }
    if ('circle' in shape) return new CircleShape(middle, shape.circle * Math.abs(x));
    return new BoxShape((shape.box[0] / 2) * Math.abs(x), (shape.box[1] / 2) * Math.abs(y), middle);
  }
}
