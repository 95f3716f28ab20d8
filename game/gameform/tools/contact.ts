import type { Node, Point } from '../../../engine';
import { Common } from '../../core/common/common';

/*
 * Whether a tool's tip is at something. Boxes are measured by their nodes' own sizes, whatever their scale and turn;
 * boxes that only touch do not meet.
 */

/** On screen. The shares say how much of each box's size counts to either side: a half is the box itself. */
export function isNear(tip: Node, target: Node, tipShare: number, targetShare: number): boolean {
  const at = tip.worldPosition;
  const there = target.worldPosition;
  return (
    Math.abs(at.x - there.x) < tip.width * tipShare + target.width * targetShare &&
    Math.abs(at.y - there.y) < tip.height * tipShare + target.height * targetShare
  );
}

/** Of several places, the one whose middle is the nearest to a point on screen. */
export function nearestTo({ x, y }: Point, places: readonly Node[]): Node | null {
  const farFrom = ({ worldPosition: at }: Node): number => Math.hypot(at.x - x, at.y - y);
  return [...places].sort((one, other) => farFrom(one) - farFrom(other))[0] ?? null;
}

/** In the tool's own space, turned as it is in the hand. */
export function meetsInTool(tool: Node, tip: Node, target: Node, tipShare = 0.5, targetShare = 0.5): boolean {
  const there = Common.toNodeSpaceAR(target, tool);
  return (
    Math.abs(tip.x - there.x) < tip.width * tipShare + target.width * targetShare &&
    Math.abs(tip.y - there.y) < tip.height * tipShare + target.height * targetShare
  );
}
