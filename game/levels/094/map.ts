import { toAndFro, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

export class levelMap94 extends courseMap {
  mould!: Node;
  /** Of the mould. */
  bottom!: Node;
  /** What the table stands on. */
  legs!: Node;
  /** It has taken the sea for a real one. */
  fish!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { misuse: 'never', brush: 110 } as const;

  protected override get win(): WinEnding {
    const { fish, legs } = this;
    return {
      scene: [{ shows: legs }, { after: 0.3, does: () => this.comeAlive() }, { after: 0.6, shows: fish }],
      cat: { plays: 'feasts', at: [330, -330], scale: 0.95, with: fish, after: 1.2 },
      result: 4,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  /** Bubbles come with the resin, and the haze when it has set. */
  override onShow(data?: EntityData): void {
    super.onShow(data);
    for (const later of ['ticket2', 'ticket11']) this.roleNode.need(later).opacity = 0;
  }

  takeOffMould(): void {
    for (const part of [this.mould, this.bottom]) fade(part, 0.6);
  }

  /** The surf runs up the beach and back. */
  private comeAlive(): void {
    this.roleNode.need('ticket7').run(toAndFro(0.9, { y: -16 }, { y: 6 }));
  }
}
