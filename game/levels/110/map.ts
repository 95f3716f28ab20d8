import { backOut, to, type Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

export class levelMap110 extends courseMap {
  puddle!: Node;
  towel!: Node;
  /** Where brushes are dipped. */
  basin!: Node;
  /** The shoe as the cat takes it. */
  imgEnd!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { misuse: 'never', brush: 120 } as const;

  protected override get win(): WinEnding {
    const { imgEnd, roleNode, showItemNode, towel } = this;
    const handOver = (): void => {
      imgEnd.position = roleNode.position;
      imgEnd.active = true;
      roleNode.active = false;
    };
    return {
      scene: [
        { leaves: showItemNode, over: 'right', does: () => [roleNode, towel].forEach((one) => one.run(to(0.8, { x: 0 }, backOut))) },
        { after: 1.6, does: handOver },
      ],
      cat: { plays: 'wears', at: [-20, -345], scale: 1.3, with: { thing: imgEnd, scale: 0.42 }, after: 1.65 },
      result: 4.4,
    };
  }

  /** Under all that foam: the water brings it to light. */
  wet(): void {
    this.roleNode.need('ticket5').active = true;
  }

  /** Nothing holds it in the puddle any more. */
  lift(): void {
    fade(this.puddle, 0.6);
    reveal(this.towel, 0.6);
  }
}
