import { clock, type Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { lower } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** Seconds from which on a way is a long one. */
const LONG = 2;

export class levelMap116 extends courseMap {
  /** Where the canvas is torn. */
  mark!: Node;
  /** As good as new. */
  frame!: Node;
  /** The same that was worn for the portrait. */
  hat!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { left: 12, brush: 150, cell: 100 } as const;

  protected override get win(): WinEnding {
    const { frame, hat, roleNode } = this;
    return {
      scene: [
        { moves: roleNode, to: { y: frame.y }, fades: roleNode.need('ticket9'), does: () => lower(frame, { seconds: 0.6 }) },
        { after: 0.9, does: () => gleamOver(frame) },
      ],
      cat: { plays: 'wears', with: { thing: hat, scale: 0.95, at: [28, 62] }, at: [-425, -335], scale: 1, after: 0.9 },
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  /** On the long way to the tear there is nothing to be done. */
  protected override lay(step: number, swaps = false): void {
    const seconds = (this.restsAt - clock.now()) / 1000;
    if (seconds < LONG) {
      super.lay(step, swaps);
      return;
    }
    this.layTools([]);
    this.scheduleOnce(() => super.lay(step, swaps), seconds);
  }

  /** It lies below its patch, and would shine through when that fades. */
  forgetTear(): void {
    const tear = this.roleNode.need('tear');
    this.mark.active = false;
    this.scheduleOnce(() => (tear.active = false), 0.5);
  }
}
