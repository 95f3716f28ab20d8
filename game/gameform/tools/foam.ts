import type { Node, Point } from '../../../engine';
import { Lite } from '../../script/lite';
import { levelBub } from './level-bub';
import { inStep, type ToolFoam } from './tool-row';

/** Closer than this to an older bubble, rubbing swells that one: so a layer never carries more than a phone can draw. */
const ROOM = 46;

/** Rubs up foam on a layer, at a point of the world. */
export function rubUp(layer: Node, worldPoint: Point, { name, type, scale }: ToolFoam, step: number): void {
  const holder = layer.child('ticket_mask')!;
  const { x, y } = holder.toLocal(worldPoint);
  const older = holder.children.find((bubble) => Math.hypot(bubble.x - x, bubble.y - y) < ROOM);
  if (older) older.getComponent(levelBub)?.swell();
  else {
    const random = holder.children.length % 2 === 0 ? 1 : -1;
    Lite.entity.showEntity(name, holder, { x, y, random, type: inStep(type, step, 0), scale: inStep(scale, step, 1) });
  }
}
