import type { Node, Point } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { isLayer, isWithin } from './layer';

/*
 * Whether a tool's tip is at something. Boxes are measured by their nodes' own sizes, whatever their scale and turn;
 * boxes that only touch do not meet.
 */

/** On screen, where a smaller view has smaller boxes. The shares say how much of each counts to either side: a half is the box itself. */
export function isNear(tip: Node, target: Node, tipShare: number, targetShare: number): boolean {
  const at = tip.worldPosition;
  const there = target.worldPosition;
  const scale = Lite.myGame.view_scale;
  return (
    Math.abs(at.x - there.x) < (tip.width * tipShare + target.width * targetShare) * scale &&
    Math.abs(at.y - there.y) < (tip.height * tipShare + target.height * targetShare) * scale
  );
}

/** From a point on screen to the middle of a place. */
export const farFrom = ({ x, y }: Point, { worldPosition: at }: Node): number => Math.hypot(at.x - x, at.y - y);

/** Of several places, the one whose middle is the nearest to a point on screen. */
export function nearestTo(point: Point, places: readonly Node[]): Node | null {
  return [...places].sort((one, other) => farFrom(point, one) - farFrom(point, other))[0] ?? null;
}

/** In the tool's own space, turned as it is in the hand. */
export function meetsInTool(tool: Node, tip: Node, target: Node, tipShare = 0.5, targetShare = 0.5): boolean {
  const there = Common.toNodeSpaceAR(target, tool);
  return (
    Math.abs(tip.x - there.x) < tip.width * tipShare + target.width * targetShare &&
    Math.abs(tip.y - there.y) < tip.height * tipShare + target.height * targetShare
  );
}

const ACROSS = [0, 0.5, 1];

/** To the eye, whatever the scale and turn: what works of a tool, or one of these points, lies on something. */
export function isOn(place: Node, tip: Node, points: readonly Point[]): boolean {
  const corners = ACROSS.flatMap((across) => ACROSS.map((up) => tip.pointIn(across, up)));
  return [...points, ...corners].some((point) => isWithin(place, point)) || (!isLayer(place) && tip.holds(place.worldPosition));
}
