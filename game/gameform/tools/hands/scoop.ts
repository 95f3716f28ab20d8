import { hide, to, type Node } from '../../../../engine';
import { Lite } from '../../../core/lite';
import type { Step } from '../../course/step';
import { unfold } from '../../items/feedback';
import type { WorkTool } from '../work-tool';
import type { Hand } from './hand';

/** A spoon, a ladle, a shovel: it is filled in one vessel and emptied in another. Its child "load" is what lies on it. */
export class Scoop implements Hand {
  private isFull: boolean;

  constructor(private readonly tool: WorkTool) {
    this.isFull = tool.node.need('load').active;
  }

  goals(step: Step): readonly Node[] {
    const { map, unfinished } = this.tool;
    const from = unfinished(step);
    return this.isFull && from.length > 0 ? map.parts.named(step, step.into).filter((one) => step.isRipe?.(one) ?? true) : from;
  }

  work(step: Step): void {
    const { tool } = this;
    const isAt = (one: Node): boolean => tool.meets(one, tool.rules.used, step.share);
    const vessel = this.goals(step).find(isAt);
    if (!vessel) return;
    if (this.isFull) this.empty(step, vessel);
    // Held where it reaches both, it would ladle by itself.
    else if (!tool.map.parts.named(step, step.into).some(isAt)) this.fill(true);
  }

  /** What was on it is back where it came from. */
  judge(): void {
    if (this.isFull && !this.tool.row.keepsLoad) this.fill(false);
  }

  private fill(isFull: boolean): void {
    const { tool } = this;
    const load = tool.node.need('load');
    this.isFull = isFull;
    load.stopActions();
    Object.assign(load, { active: isFull, opacity: 255, scale: 1 });
    if (!isFull) return;
    unfold(load, 0.3);
    Lite.audio?.playAudio(tool.row.grips ?? '物品吸附音效');
    tool.showWay();
  }

  private empty(step: Step, vessel: Node): void {
    const { tool } = this;
    this.isFull = false;
    tool.node.need('load').run(to(0.15, { scale: 0.3, opacity: 0 }), hide);
    Lite.audio?.playAudio('物品吸附音效');
    const seconds = step.does?.(vessel, tool.node, tool.map);
    if (step.atRelease && tool.map.progress.isAlmostDone(step)) {
      // That counts when the spoon is let go.
      for (const from of tool.map.parts.of(step)) tool.map.progress.finish(step, from);
      tool.twinkle(vessel.worldPosition);
    } else tool.map.waitFor(seconds, () => tool.report(step));
    tool.showWay();
  }
}
