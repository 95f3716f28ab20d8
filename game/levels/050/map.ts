import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { reveal } from '../../gameform/level/moves';
import { openInto } from '../../gameform/level/open-into';
import type { level50Map2 } from './cooking';
import type { Step } from '../../gameform/course/step';
import { course } from './course';
import { tools } from './tools';
import { level50Item4 } from './vein';

export class levelMap50 extends courseMap {
  xiaXianNode!: Node;
  /** Where its back is cut open. */
  cutNode!: Node;
  /** The stove, which comes when the crayfish is clean. */
  cooking!: level50Map2;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 100, cell: 100 } as const;
  protected override readonly ways = { out: 'left', in: 'bottom' } as const;

  /** When the steam thins, dinner is served, and somebody has put on a bib. */
  protected override get win(): WinEnding {
    return {
      scene: [{ after: 0.2, does: () => openInto('steam', this.view, () => this.cooking.serve()) }],
      cat: { plays: 'feasts', at: [-400, -300], after: 1 },
      clips: ['变干净', '收纳成功'],
      after: 1,
    };
  }
  protected override get loss(): LossEnding {
    const { tiaoLiaoNode, peiCaiNode, xiaNode } = this.cooking;
    const swept = this.cooking.node.active ? [tiaoLiaoNode, peiCaiNode, xiaNode].filter(({ active }) => active) : [this.showItemNode];
    return { ...usualLoss(this), sweeps: swept };
  }

  /** The shell is open, and shows what has to come out. */
  bareVein(): void {
    reveal(this.xiaXianNode, 0.4);
    this.xiaXianNode.getComponent(level50Item4)!.setData({ uuid: this.node.uuid });
  }

  /** Whether it is the turn of something for the wok. If not, that was a mistake, and nothing comes of it. */
  onAddStep(stepName: string): boolean {
    const isDue = this.finish(stepName);
    if (!isDue) events.send(FrameworkEvent.ERROR_GAME_OVER, undefined);
    // One crayfish is not enough: all that are left hop.
    else this.scheduleOnce(() => this.isTurnOf(stepName) && this.callForDue(), 0.4);
    return isDue;
  }

  protected override begin(step: Step): void {
    super.begin(step);
    const { cooking } = this;
    if (!cooking.node.active) return;
    // The knob lights the stove, and puts it out at the end.
    const name = step.taps && cooking.fireNode.active ? '关火' : (step.tool ?? step.taps ?? step.done ?? '');
    cooking.showStep([name].flat()[0]!);
  }

  override calling(step: Step): readonly Node[] {
    return step.done ? this.cooking.dueThings(step.done) : super.calling(step);
  }
}
