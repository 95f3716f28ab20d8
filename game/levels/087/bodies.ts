import { Component, Node, PhysicsBody, random, type BodyShape } from '../../../engine';
import { Lite } from '../../core/lite';
import { FLOOR, glass, JAR, STOOL } from './places';

/** Two of a kind never stand one on the other. */
const STRAY = 16;

const solid = (name: string, [x, y]: readonly [number, number], shape: BodyShape, view: Node): Node => {
  const node = new Node(name);
  view.addChild(node);
  node.position = { x, y };
  Object.assign(node.addComponent(PhysicsBody), { type: 'static', shapes: [shape], friction: 0.25 });
  return node;
};

/** The floor, the stool and the jar on it, which can be shaken. */
export function stand(view: Node): { jar: Node; floor: Node } {
  const floor = solid('floor', FLOOR.at, { box: [FLOOR.width, FLOOR.height] }, view);
  solid('floordesk', STOOL.at, { box: [STOOL.width, STOOL.height] }, view);
  return { floor, jar: solid('pingZi', JAR.at, { polygon: glass }, view) };
}

/** It is heard where it first touches something. */
class Thud extends Component {
  private isDown = false;

  onBeginContact(): void {
    if (!this.isDown) Lite.audio?.playAudio('水果落');
    this.isDown = true;
  }
}

/** From here on it has weight. */
export function letFall(fruit: Node, radius: number): void {
  fruit.x += (random() * 2 - 1) * STRAY;
  fruit.ensure(Thud);
  Object.assign(fruit.addComponent(PhysicsBody), { shapes: [{ circle: radius }], friction: 0.12, bounce: 0.12, bullet: true });
}
