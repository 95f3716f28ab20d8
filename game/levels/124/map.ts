import { backOut, later, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { lightUp } from '../../gameform/level/changes';
import { enter } from '../../gameform/level/moves';
import { course } from './course';
import { wobble } from './handwork';
import { tools } from './tools';

export class levelMap124 extends courseMap {
  /** Clean, with all pins but eight. */
  cushion!: Node;
  dish!: Node;
  /** The cat's. */
  hairAgain!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { shown: 65, brush: 130, cell: 100, lit: true } as const;

  protected override get win(): WinEnding {
    const { dish, hairAgain, roleNode } = this;
    return {
      scene: [
        { leaves: dish, does: () => this.strum() },
        { after: 1.8, does: () => lightUp(hairAgain.children, 0.12) },
      ],
      cat: { plays: 'rollsUp', onto: roleNode, at: [0, -110], scale: 1, after: 1.2 },
      result: 4,
    };
  }

  /** It sits askew, and one sees that something is behind it. */
  loosen(): void {
    this.roleNode
      .need('shuzimian')
      .run(wait(0.5), to(0.12, { angle: 4 }), to(0.12, { angle: -1 }), to(0.3, { x: -10, y: 12, angle: 3.5 }, backOut));
  }

  /** The cushion drops back into its place; what it has lost lies beside it. */
  putTogether(): void {
    enter(this.cushion, 'top', { seconds: 0.8 });
    enter(this.dish, 'left', { seconds: 0.8, after: 0.5 });
  }

  /** Every pin stands clear: one can play a tune on them. */
  private strum(): void {
    Lite.audio?.playAudio('弹簧');
    for (const pin of this.cushion.children)
      if (pin.name !== 'rubber' && pin.name !== 'hole') later((pin.x + 240) / 500, () => wobble(pin));
  }
}
