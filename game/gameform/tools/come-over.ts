import type { Node, Place, Point } from '../../../engine';
import { follow } from '../items/feedback';

/** A tool comes over its work by itself: its tip to this point on screen, or so far beside it. */
export function comeOver(tool: Node, point: Point, [aside, up]: Place = [0, 0]): void {
  const tip = tool.need('trigger');
  const { x, y } = tool.parent!.toLocal(point);
  follow(tool, () => (tool.position = { x: x + aside - tip.x, y: y + up - tip.y }));
}
