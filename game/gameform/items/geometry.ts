import type { Node, Point } from '../../../engine';
import { Common } from '../../core/common/common';

/** How a thing lies to another: both by their own width and height, in the space of the thing's parent. */
export const placeOf = (other: Node, thing: Node): Point => Common.toNodeSpaceAR(other, thing.parent);

/** Boxes that only touch do not overlap. */
export function boxesOverlap(thing: Node, other: Node): boolean {
  const place = placeOf(other, thing);
  return Math.abs(thing.x - place.x) < (thing.width + other.width) / 2 && Math.abs(thing.y - place.y) < (thing.height + other.height) / 2;
}

/** The thing's anchor lies inside the other's box, or inside the middle share of it. */
export function centreLiesIn(thing: Node, other: Node, share = 1): boolean {
  return pointLiesIn(thing, placeOf(other, thing), { width: other.width * share, height: other.height * share });
}

/** The thing's lower edge is over an area on which it can stand. */
export function standsIn(thing: Node, area: Node): boolean {
  return pointLiesIn({ x: thing.x, y: thing.y - thing.height / 2 }, placeOf(area, thing), area);
}

export function pointLiesIn(point: Point, centre: Point, box: { width: number; height: number }): boolean {
  return Math.abs(point.x - centre.x) < box.width / 2 && Math.abs(point.y - centre.y) < box.height / 2;
}

/** The `zIndex` with which nothing small lies hidden under something large. */
export const depthBySize = ({ width, height }: Node): number => -Math.round((width * height) / 100);

/** As seen from a thing's own middle when that turns. */
export function rotate({ x, y }: Point, degrees: number): Point {
  const radians = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}

/** What the player sees of them overlaps. Boxes that only touch do not. */
export function seenOver({ worldBox: a }: Node, { worldBox: b }: Node): boolean {
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}
