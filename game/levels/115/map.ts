import { Armature, type Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { enter, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

export class levelMap115 extends courseMap {
  /** Full of jewels. */
  box!: Node;
  /** Where they belong, as the player sees it. */
  slots!: Node;
  /** Somebody looks out of the mirror. */
  reflection!: Node;
  hairdo!: Node;
  sign!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** The mirror is large, and it is gone over a dozen times. */
  protected override readonly ownRules = { brush: 240, cell: 110 } as const;

  protected override get win(): WinEnding {
    const { box, reflection, sign, view } = this;
    return {
      scene: [
        { leaves: box, over: 'right', shows: view.need('backdrop') },
        { after: 0.5, moves: reflection, to: { opacity: 255 }, does: () => this.adorn() },
        { after: 2, shows: sign },
      ],
      cat: { plays: 'dazzled', after: 2.4 },
      after: 3,
      result: 4,
    };
  }

  /** The mirror is clean, and one sees what it lacks. */
  makeRoom(): void {
    reveal(this.slots, 0.5);
    enter(this.box, 'right', { seconds: 0.8, after: 0.4 });
  }

  /** Its reflection has done its hair as one did when the mirror was new. */
  private adorn(): void {
    const { hairdo, reflection } = this;
    const figure = reflection.getComponent(Armature)!;
    hairdo.moveInto(figure.bone('worn'));
    Object.assign(hairdo, { position: { x: 0, y: 20 }, scale: 0.8, active: true });
    figure.play('proud');
  }
}
