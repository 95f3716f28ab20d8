import { backOut, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { faceMap } from '../../gameform/care/face-map';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { WHOLE } from './places';
import { tools } from './tools';

export class levelMap93 extends faceMap {
  maskJar!: Node;
  oilJar!: Node;
  /** On the swab. */
  ointment!: Node;
  /** What the cat gets. */
  kissMark!: Node;
  mouth!: Node;
  laughing!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** In units of the face, which is seen from near. */
  protected override readonly ownRules = { misuse: 'never', shown: 90, brush: 27, cell: 27 } as const;

  protected override get win(): WinEnding {
    const { kissMark, roleNode } = this;
    return {
      scene: [
        { after: 0.5, does: () => this.laugh() },
        { after: 0.9, moves: roleNode, to: WHOLE },
      ],
      cat: { plays: 'dazzled', with: { thing: kissMark, on: 'head', at: [-68, 26], scale: 0.46, angle: -20 }, after: 1.5 },
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode, this.maskJar, this.oilJar);
  }

  /** From near, open eyes would look in over the edge of taller screens. */
  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.face.closeEyes();
  }

  /** One sees it from near first: all this was done for it. */
  private laugh(): void {
    fade(this.mouth, 0.2);
    reveal(this.laughing, 0.15);
    this.laughing.scaleY = 0.6;
    this.laughing.run(to(0.4, { scaleY: 1 }, backOut));
    this.onChangeRoleEys();
  }
}
