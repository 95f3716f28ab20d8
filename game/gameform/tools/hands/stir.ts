import type { Node, Point } from '../../../../engine';
import type { Step } from '../../course/step';
import type { WorkTool } from '../work-tool';
import type { Hand } from './hand';

/** Units that a whisk, a rolling pin, a spoon has to go. */
const USUAL_WAY = 4000;
/** More than that in one move is no stirring, but a way in. */
const LONGEST = 250;
/** Let go after that many percent, it looks done, and is. A step may want more, or all of it: `shown`. */
const NEARLY = 70;

/** Nearer to the middle than this, the smallest move would be half a turn. */
const NEAREST = 40;

/** It is moved about in a vessel, and what is in there slowly becomes something else. A "swirl" in there goes round with it. */
export class Stir implements Hand {
  private last: Point | null = null;
  private readonly moved = new Map<Step, number>();

  constructor(private readonly tool: WorkTool) {}

  goals(step: Step): readonly Node[] {
    return this.tool.map.parts.of(step);
  }

  work(step: Step): void {
    const { tool, last } = this;
    const [vessel] = this.goals(step);
    const isIn = vessel !== undefined && tool.meets(vessel, [0, 0.5]);
    const { x, y } = tool.workPoint;
    this.last = isIn ? { x, y } : null;
    if (isIn && last) turn(vessel.child('swirl'), last, { x, y });
    if (!isIn || !last || tool.map.progress.isFinished(step, vessel)) return;
    const moved = (this.moved.get(step) ?? 0) + Math.min(LONGEST, Math.hypot(x - last.x, y - last.y));
    this.moved.set(step, moved);
    const share = Math.min(1, moved / (step.way ?? USUAL_WAY));
    if (share === 1 && step.atRelease) tool.twinkle(vessel.worldPosition);
    this.reach(step, vessel, share);
  }

  judge(step: Step): void {
    const { tool } = this;
    const [vessel] = this.goals(step);
    this.last = null;
    if (!vessel || tool.map.progress.isFinished(step, vessel)) return;
    const { shown = NEARLY, way = USUAL_WAY } = step;
    if ((this.moved.get(step) ?? 0) >= (shown / 100) * way) this.reach(step, vessel, 1);
  }

  private reach(step: Step, vessel: Node, share: number): void {
    const { tool } = this;
    this.show(step, share);
    tool.map.progress.begun.set(step, share);
    step.meanwhile?.(share, tool.map);
    const swirl = vessel.child('swirl');
    // It is there as long as the one can still be told from the other.
    if (swirl) Object.assign(swirl, { active: share < 1, opacity: 255 * Math.min(1, share * 8, (1 - share) * 2) });
    if (share === 1) tool.finish(step, vessel, step.does?.(vessel, tool.node, tool.map));
  }

  private show(step: Step, share: number): void {
    const { parts } = this.tool.map;
    for (const node of parts.named(step, step.becomes)) Object.assign(node, { active: true, opacity: 255 * share });
    // The old one goes after the new one has covered it, or the ground would show through.
    const rest = Math.min(1, 2 - 2 * share);
    for (const node of parts.named(step, step.from)) Object.assign(node, { active: rest > 0, opacity: 255 * rest });
  }
}

/** As far round the middle as the spoon has gone. What lies in a vessel is seen from the side: its picture turns flat. */
function turn(swirl: Node | null, from: Point, to: Point): void {
  if (!swirl) return;
  const [before, now] = [from, to].map(({ x, y }) => {
    const middle = swirl.worldPosition;
    return { x: x - middle.x, y: (y - middle.y) * (swirl.scaleX / swirl.scaleY) };
  }) as [Point, Point];
  const across = before.x * now.y - before.y * now.x;
  const turned = across / Math.max(NEAREST ** 2, Math.hypot(now.x, now.y) ** 2);
  for (const streaks of swirl.children) streaks.angle += (turned * 180) / Math.PI;
}
