import type { Node, Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelBub } from './level-bub';
import { inStep, type ToolFoam } from './tool-row';

/** Rubbed closer to an older bubble than it has room, that one swells: a layer never carries more than a phone can draw. */
const ROOM = 44;
/** A quick hand leaves no gaps, up to this many bubbles at a time. */
const MOST = 4;

/** The foam that a tool rubs up on its way. */
export class Lather {
  /** Where the last bubble of this drag came up. */
  private last: Point | null = null;

  /** The tool is lifted anew. */
  begin(): void {
    this.last = null;
  }

  rub(layer: Node, worldPoint: Point, foam: ToolFoam, step: number): void {
    const holder = layer.child('ticket_mask')!;
    const end = holder.toLocal(worldPoint);
    const start = this.last ?? end;
    const count = Math.min(MOST, Math.max(1, Math.round(Math.hypot(end.x - start.x, end.y - start.y) / (foam.room ?? ROOM))));
    for (let index = 1; index <= count; index++) {
      const part = index / count;
      bubbleAt(holder, { x: start.x + (end.x - start.x) * part, y: start.y + (end.y - start.y) * part }, foam, step);
    }
    this.last = end;
  }
}

function bubbleAt(holder: Node, { x, y }: Point, { name, type, scale, room = ROOM }: ToolFoam, step: number): void {
  const older = holder.children.find((one) => one.name === name && Math.hypot(one.x - x, one.y - y) < room);
  if (older) {
    older.getComponent(levelBub)?.swell();
    return;
  }
  const flip = holder.children.length % 2 === 0 ? 1 : -1;
  Lite.entity.showEntity(name, holder, { x, y, random: flip, type: inStep(type, step, 0), scale: inStep(scale, step, 1) });
}
