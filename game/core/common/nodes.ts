import {
  backIn,
  backOut,
  by,
  call,
  Component,
  readPixels,
  scenes,
  sequence,
  to,
  together,
  wait,
  type ComponentClass,
  type Node,
  type Point,
} from '../../../engine';
import { Lite } from '../lite';
import { randomNumBoth } from './chance';
import { distanceToPolygon, pointInPolygon } from './geometry';

/** Where `node` would stand as a child of `target`, its anchor keeping its place on screen. */
export function toNodeSpaceAR(node: Node | null | undefined, target: Node | null | undefined): Point {
  if (!node || !target) return { x: 0, y: 0 };
  return target.toLocal(node.worldPosition);
}

/** Four bytes for each unit of a node's picture, from the top row, or without `flip` from the bottom. Null when hidden. */
export function getPixelsData(node: Node, flip = true): Uint8Array | null {
  const pixels = readPixels(node);
  if (!pixels || flip) return pixels;
  const row = Math.floor(node.width) * 4;
  const fromBottom = new Uint8Array(pixels.length);
  for (let at = 0; at < pixels.length; at += row) fromBottom.set(pixels.subarray(at, at + row), pixels.length - row - at);
  return fromBottom;
}

interface PolygonCollider {
  node: Node;
  offset: Point;
  points: readonly Point[];
}

const shiftedPoints = ({ points, offset }: PolygonCollider) => points.map(({ x, y }) => ({ x: x + offset.x, y: y + offset.y }));

export function pointInPolygonCollider(collider: PolygonCollider, worldPoint: Point): boolean {
  return pointInPolygon(collider.node.toLocal(worldPoint), shiftedPoints(collider));
}

export function pointMinDistancePolygon(collider: PolygonCollider, worldPoint: Point): number {
  return distanceToPolygon(collider.node.toLocal(worldPoint), shiftedPoints(collider));
}

/** The first one below a node, the nearest children first. */
export function FindChildComponent<T extends Component>(type: ComponentClass<T>, node: Node): T | null {
  for (const child of node.children) {
    const found = child.getComponent(type);
    if (found) return found;
  }
  for (const child of node.children) {
    const found = FindChildComponent(type, child);
    if (found) return found;
  }
  return null;
}

export function FindComponent<T extends Component>(type: ComponentClass<T>, node: Node | null = null): T | null {
  const start = node ?? scenes.root;
  return start.getComponent(type) ?? FindChildComponent(type, start);
}

const near = (point: Point) => ({ x: point.x + randomNumBoth(-100, 100), y: point.y + randomNumBoth(-100, 100) });

export function addCoin(parent: Node, point: Point): void {
  for (let count = randomNumBoth(5, 8); count > 0; count--) Lite.entity.showEntity('coin', parent, near(point));
}

/** Thirty coins fly to a node; `done` follows when the last has landed. */
export function addHomeCoin(parent: Node, target: Node, done?: () => void): void {
  const end = toNodeSpaceAR(target, parent);
  for (let count = 0; count < 30; count++) {
    const coin = Lite.entity.showEntity('homeCoin', parent, near({ x: 0, y: 0 }));
    coin?.node.run(
      wait(randomNumBoth(0, 100) / 200),
      together(to(1, end), to(1, { opacity: 0 }), sequence(to(0.8, { scale: 1.2 }), to(0.8, { scaleX: 0.8, scaleY: 9.8 }))),
      call(() => Lite.entity.hideEntity(coin, null, true)),
    );
  }
  Lite.myGame.scheduleOnce(() => done?.(), 2.1);
}

export function shakeEffect(): void {
  const camera = scenes.canvas?.child('Main Camera');
  if (!camera || !Lite.data.getVibrateSetting()) return;
  camera.stopActions();
  camera.run(by(0.02, { y: 5 }), by(0.02, { y: -5 }));
}

export function enemyBeAttackShakeEffect(): void {}

export function popOpenAnim(node: Node): void {
  node.scale = 0.5;
  node.run(to(0.25, { scale: 1 }, backOut));
}

export function popCloseAnim(node: Node): Promise<void> {
  return new Promise((resolve) => node.run(to(0.2, { scale: 0.5 }, backIn), call(resolve)));
}
