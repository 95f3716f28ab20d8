import { Graphics } from 'pixi.js';
import type { Node } from '../scene/node';
import type { Point } from '../scene/matrix';

/** Cuts a node out along a polygon in its own space: it shows and takes touches only inside. Again with other points, anew. */
export function cutOut(node: Node, points: readonly Point[]): void {
  const mask = node.view.mask instanceof Graphics ? node.view.mask : new Graphics();
  mask
    .clear()
    .poly(points.map(({ x, y }) => ({ x, y: -y })))
    .fill(0xffffff);
  node.art.addChild(mask);
  node.view.mask = mask;
  node.touchShape = node.touchLimit = (point) => liesInside(points, point);
}

function liesInside(points: readonly Point[], { x, y }: Point): boolean {
  let inside = false;
  points.forEach((one, index) => {
    const other = points.at(index - 1)!;
    if (one.y > y !== other.y > y && x < one.x + ((y - one.y) / (other.y - one.y)) * (other.x - one.x)) inside = !inside;
  });
  return inside;
}
