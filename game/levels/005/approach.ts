import type { Node, Point } from '../../../engine';

/** How a dragged doll meets another one. Both stand on their anchors, and places are in one space. */
export interface Approach {
  doll: Node;
  /** Where the dragged doll was when it first touched the other one. */
  from: Point;
}

export function boxesMeet(one: Node, other: Node): boolean {
  return Math.abs(one.x - other.x) < (one.width + other.width) / 2 && one.y < other.y + other.height && other.y < one.y + one.height;
}

/** It came from above or below, and its foot is this close to the other's. */
export function comesDown({ x, y }: Node, { doll, from }: Approach, reach: number): boolean {
  const isOver = Math.abs(x - doll.x) < doll.width / 2 && Math.abs(y - doll.y) < reach;
  return isOver && Math.abs(y - from.y) > Math.abs(x - from.x);
}

/** It moves along the row and has left the other one behind. Both know their places in the row. */
export function hasPassed(dragged: Node, doll: Node, approach: Approach | undefined): boolean {
  const isBeside = dragged.y < doll.y + doll.height / 2 && dragged.y + dragged.height > doll.y;
  const cameFromSide = !approach || Math.abs(doll.x - approach.from.x) > Math.abs(doll.y - approach.from.y);
  return isBeside && cameFromSide && (doll.index! > dragged.index! ? dragged.x > doll.x : dragged.x < doll.x);
}
