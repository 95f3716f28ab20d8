import type { Node, Point } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Step } from '../course/step';
import { refuse } from '../items/feedback';
import { Blows } from './blows';
import { nearestTo } from './contact';
import type { WorkTool } from './work-tool';

/** Seconds at a spot that only keep a tool from working while it passes: letting go there is as good. */
const BRIEF = 0.15;

/** The spots that a tool touches: some at once, some after a moment or several strokes. */
export class Spots {
  private readonly blows = new Blows();
  /** For how long it has been at each. */
  private readonly stayed = new Map<Node, number>();

  constructor(private readonly tool: WorkTool) {}

  touch(step: Step): void {
    const { tool } = this;
    const { isRipe = () => true, share, pace = 0, stay = 0, strokes = 1, does = hide } = step;
    if (!this.blows.isDue(pace)) return;
    const met = tool.unfinished(step).filter((spot) => isRipe(spot) && tool.meets(spot, tool.rules.used, share));
    const hit = met.filter((spot) => (this.stayed.get(spot) ?? 0) >= stay);
    // One at a time: what the tip is on, and not what it touches at the edge.
    const nearest = nearestTo(tool.tip.worldPosition, hit);
    for (const spot of pace && nearest ? [nearest] : hit) {
      this.reach(spot);
      const struck = this.blows.strike(spot);
      if (struck < strokes) {
        if (step.during) step.during(spot, struck / strokes, tool.map);
        else refuse(spot);
        continue;
      }
      this.stayed.delete(spot);
      tool.finish(step, spot, does(spot, tool.node, tool.map));
    }
  }

  /** The tip is held beside the finger. Whoever lets the tool go with the finger on a spot meant that one. */
  drop(step: Step, finger: Point): void {
    const { tool } = this;
    const { map } = tool;
    const { isRipe = () => true, does = hide } = step;
    if ((step.stay ?? 0) > BRIEF || step.strokes || map.holdsUp(step)) return;
    const spot = tool.unfinished(step).find((one) => one.parent?.awake && one.active && isRipe(one) && one.holds(finger));
    if (!spot) return;
    this.reach(spot);
    map.progress.finish(step, spot);
    const isOver = (): boolean => tool.unfinished(step).length === 0 && !map.progress.isDone(step);
    map.waitFor(does(spot, tool.node, map), () => isOver() && tool.report(step));
  }

  private reach(spot: Node): void {
    const { tool } = this;
    tool.workedAt = spot.worldPosition;
    if (tool.row.grips) Lite.audio?.playAudio(tool.row.grips);
  }

  /** It is at some spots for a moment longer: what that does to them adds up, however often it is put down. */
  stay(step: Step, needed: number, seconds: number): void {
    const { tool } = this;
    for (const spot of tool.unfinished(step)) {
      if (!tool.meets(spot, tool.rules.used, step.share)) continue;
      const stayed = (this.stayed.get(spot) ?? 0) + seconds;
      this.stayed.set(spot, stayed);
      step.during?.(spot, Math.min(1, stayed / needed), tool.map);
    }
  }
}

const hide = (spot: Node): void => void (spot.active = false);
