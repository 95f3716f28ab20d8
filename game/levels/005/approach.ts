import type { Node, Point } from '../../../engine';
import { itemOf } from './row';

/** Where a dragged doll was just before it touched others, by their names. All stand on their anchors, in one space. */
export type Approaches = Record<string, Point>;

export function boxesMeet(one: Node, other: Node): boolean {
  return Math.abs(one.x - other.x) < (one.width + other.width) / 2 && one.y < other.y + other.height && other.y < one.y + one.height;
}

/** It hangs over the other one, or has come down to where it is from there. */
export function isAbove(dragged: Node, doll: Node, from: Point | undefined): boolean {
  if (Math.abs(dragged.x - doll.x) >= doll.width / 2) return false;
  return from ? Math.abs(dragged.y - from.y) > Math.abs(dragged.x - from.x) : dragged.y >= doll.y + doll.height;
}

/** It has come down so far that its foot is this close to the other's. */
export function isDownOn(dragged: Node, doll: Node, from: Point | undefined, reach: number): boolean {
  return from !== undefined && isAbove(dragged, doll, from) && Math.abs(dragged.y - doll.y) < reach;
}

/** It is before the other one's middle or above it, wherever it came from. */
export const isOver = (dragged: Node, doll: Node): boolean => Math.abs(dragged.x - doll.x) < doll.width / 2;

/** It moves along the row and has left the other one behind. Both know their places in the row. */
export function hasPassed(dragged: Node, doll: Node, from: Point | undefined): boolean {
  const isBeside = dragged.y < doll.y + doll.height / 2 && dragged.y + dragged.height > doll.y;
  const cameFromSide = !from || Math.abs(doll.x - from.x) > Math.abs(doll.y - from.y);
  return isBeside && cameFromSide && (itemOf(doll).index > itemOf(dragged).index ? dragged.x > doll.x : dragged.x < doll.x);
}
