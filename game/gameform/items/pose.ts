import type { Node, Point } from '../../../engine';
import { rotate } from './geometry';

/** Where something stands on screen, how it is turned and how large it is. */
export interface Pose extends Point {
  angle: number;
  scale: number;
}

const AT_REST: Readonly<Pose> = { x: 0, y: 0, angle: 0, scale: 1 };

/** By how much a thing's look differs from how it is: as its parent sees it. */
const lags = new WeakMap<Node, Readonly<Pose>>();

const lagOf = (node: Node): Readonly<Pose> => lags.get(node) ?? AT_REST;

export const isAtRest = (node: Node): boolean => !lags.has(node);

/** As the player sees it now, on its way or not. */
export function poseOf(node: Node): Pose {
  const lag = lagOf(node);
  let angle = node.angle + lag.angle;
  let scale = node.scale * lag.scale;
  for (let parent = node.parent; parent; parent = parent.parent) {
    angle += parent.angle;
    scale *= parent.scale;
  }
  const place = { x: node.x + lag.x, y: node.y + lag.y };
  return { ...(node.parent?.toWorld(place) ?? place), angle, scale };
}

/** What has to be added to a node's look so that it is seen in another pose. */
export function lagBehind(node: Node, seen: Pose): Pose {
  const is = poseOf(node);
  const lag = lagOf(node);
  const place = node.parent?.toLocal(seen) ?? seen;
  return {
    x: place.x - node.x,
    y: place.y - node.y,
    // The short way round.
    angle: ((((seen.angle - is.angle + lag.angle) % 360) + 540) % 360) - 180,
    scale: is.scale === 0 ? 1 : (seen.scale / is.scale) * lag.scale,
  };
}

/** Shows a thing elsewhere than it is. Whoever moves, counts or measures it does not notice. */
export function showAside(node: Node, lag: Readonly<Pose>): void {
  const { view, scaleX, scaleY } = node;
  const turn = (-lag.angle * Math.PI) / 180;
  const radians = view.rotation + turn;
  const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
  const [x, y] = [scaleX * lag.scale || 1, scaleY * lag.scale || 1];
  view.scale.set(scaleX * lag.scale, scaleY * lag.scale);
  view.skew.set(-turn, turn);
  view.pivot.set((-cos * lag.x + sin * lag.y) / x, (sin * lag.x + cos * lag.y) / y);
  lags.set(node, lag);
}

/** Where the player sees a point of a thing, on its way or not. */
export function pointOn(thing: Node, at: Point): Point {
  const { x, y, angle, scale } = poseOf(thing);
  const way = rotate(at, angle);
  return { x: x + way.x * scale, y: y + way.y * scale };
}

/** Goes along with the look of another thing, at a point of that. */
export function showFastened(node: Node, carrier: Node, at: Point): void {
  if (isAtRest(carrier)) {
    showAsIs(node);
    return;
  }
  const { angle, scale } = poseOf(carrier);
  showAside(node, lagBehind(node, { ...pointOn(carrier, at), angle, scale }));
}

export function showAsIs(node: Node): void {
  if (isAtRest(node)) return;
  showAside(node, AT_REST);
  lags.delete(node);
}
