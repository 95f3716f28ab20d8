import { hide, to, type Node } from '../../../../engine';
import { Lite } from '../../../core/lite';
import type { Step } from '../../course/step';
import { unfold } from '../../items/feedback';
import type { WorkTool } from '../work-tool';
import type { Hand } from './hand';

/** A spoon, a ladle, a shovel: it is filled in one vessel and emptied in another. Its child "load" is what lies on it. */
export class Scoop implements Hand {
  private isFull: boolean;
  /** The vessel is full: that counts when the spoon is let go. */
  private hasEnough = false;

  constructor(private readonly tool: WorkTool) {
    this.isFull = tool.node.need('load').active;
  }

  goals(step: Step): readonly Node[] {
    const { parts } = this.tool.map;
    if (this.hasEnough) return [];
    return this.isFull ? parts.named(step, step.into).filter((one) => step.isRipe?.(one) ?? true) : parts.of(step);
  }

  work(step: Step): void {
    const { tool } = this;
    const vessel = this.goals(step).find((one) => tool.meets(one, tool.rules.used, step.share));
    if (!vessel) return;
    if (this.isFull) this.empty(step, vessel);
    else this.fill(true);
  }

  /** What was on it is back where it came from. */
  judge(step: Step): void {
    if (this.hasEnough) {
      this.hasEnough = false;
      this.tool.report(step);
    }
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
      this.hasEnough = true;
      Lite.entity.showEntity('particle', tool.map.roleNode, tool.map.roleNode.toLocal(vessel.worldPosition));
    } else tool.map.waitFor(seconds, () => tool.report(step));
    tool.showWay();
  }
}
