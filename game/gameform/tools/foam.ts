import { random, type Mask, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelBub } from './level-bub';
import type { ToolFoam } from './tool-row';

/** Rubbed closer to an older bubble than it has room, that one swells: a layer never carries more than a phone can draw. */
const ROOM = 30;
/** A quick hand leaves no gaps, up to this many bubbles at a time. */
const MOST = 8;
/** Puffs lie beside the tool's way as well, up to this share of their room. */
const STRAY = 0.7;
/** So near to the end of the thing, on screen, they are small. */
const BORDER = 30;
/** Water that comes this near to the middle of a puff takes it along. */
const GRIP = 26;

/** Which of a level's bubbles, and how large. */
export type FoamKind = number | { type: number; scale: number };

/** The foam that a tool rubs up on its way. */
export class Lather {
  /** Where the last bubble of this drag came up. */
  private last: Point | null = null;

  /** The tool is lifted anew. */
  begin(): void {
    this.last = null;
  }

  /** `isOn` says whether there is something to foam on, at a point of the world. */
  rub(layer: Node, worldPoint: Point, foam: ToolFoam, kind: FoamKind = 0, isOn: Test = () => true): void {
    const holder = layer.need('ticket_mask');
    const end = holder.toLocal(worldPoint);
    const start = this.last ?? end;
    const room = foam.room ?? ROOM;
    const count = Math.min(MOST, Math.max(1, Math.round(Math.hypot(end.x - start.x, end.y - start.y) / room)));
    for (let index = 1; index <= count; index++) {
      const part = index / count;
      const stray = () => (random() * 2 - 1) * room * STRAY;
      bubbleAt(
        holder,
        { x: start.x + (end.x - start.x) * part + stray(), y: start.y + (end.y - start.y) * part + stray() },
        foam,
        kind,
        isOn,
      );
    }
    this.last = end;
  }
}

type Test = (worldPoint: Point) => boolean;

const SIDES = [
  [BORDER, 0],
  [-BORDER, 0],
  [0, BORDER],
  [0, -BORDER],
] as const;

function bubbleAt(holder: Node, point: Point, { name, room = ROOM }: ToolFoam, kind: FoamKind, isOn: Test): void {
  const place = holder.toWorld(point);
  if (!isOn(place)) return;
  const older = holder.children.find((one) => one.name === name && Math.hypot(one.x - point.x, one.y - point.y) < room);
  if (older) {
    older.getComponent(levelBub)?.swell();
    return;
  }
  const isSmall = !SIDES.every(([dx, dy]) => isOn({ x: place.x + dx, y: place.y + dy }));
  const flip = holder.children.length % 2 === 0 ? 1 : -1;
  Lite.entity.showEntity(name, holder, { ...point, random: flip, isSmall, ...(typeof kind === 'number' ? { type: kind } : kind) });
}

/** The strokes after the first `from` were water, or a cloth: what foam they have hit runs off the thing. */
export function washOff(layer: Node, { strokes, inverted, node }: Mask, from: number): void {
  if (!inverted || strokes.count === from) return;
  const grip = GRIP / layer.scale;
  for (const puff of [...node.children]) {
    const bubble = puff.getComponent(levelBub);
    if (bubble && strokes.holds(puff.x, puff.y, grip, from)) bubble.runOff(layer.parent!);
  }
}

/** The layer goes, and the last of the foam with it: a later wash would begin with what is still there. */
export function washAway(layer: Node, { inverted, node }: Mask): void {
  if (!inverted) return;
  for (const puff of [...node.children]) puff.getComponent(levelBub)?.runOff(layer.parent!);
}
