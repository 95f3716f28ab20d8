import { backOut, by, forever, sineInOut, sineOut, to, wait, type Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { reveal } from '../../gameform/level/moves';
import { course } from './course';
import { ornaments } from './places';
import { tools } from './tools';

export class levelMap112 extends courseMap {
  board!: Node;
  pots!: Node;
  /** All that it will wear, on a tray. */
  wardrobe!: Node;
  eyes!: Node;
  smile!: Node;
  shine!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** Each lies there only while it is due. */
  protected override readonly ownRules = { misuse: 'never' } as const;

  protected override get win(): WinEnding {
    const { board, roleNode, shine, wardrobe } = this;
    return {
      scene: [
        { leaves: wardrobe, over: 'right' },
        { after: 0.3, leaves: board, moves: roleNode, to: { x: -20, y: -30, scale: 1.24 } },
        { after: 0.5, shows: shine },
        { after: 0.9, does: () => this.wakeUp() },
      ],
      cat: { plays: 'dances', at: [350, -335], after: 1.9 },
      after: 1.3,
      result: 4.2,
    };
  }

  /** Sleeves are cut from the same cloth as the gown, and hair is hair. */
  dye(): void {
    for (const { name, like } of ornaments) {
      if (!like) continue;
      const { color } = this.roleNode.need(`${like}/ticket_mask`).children[0]!;
      for (const holder of [this.roleNode.need('hideNode'), this.wardrobe.need('showNode')]) holder.need(`${name}/look`).color = color;
    }
  }

  /** One eye is quicker than the other. Then it looks about, and hops. */
  private wakeUp(): void {
    const { eyes, roleNode, smile } = this;
    eyes.active = true;
    for (const [index, eye] of eyes.children.entries()) {
      eye.scaleY = 0;
      const blink = [to(0.07, { scaleY: 0.1 }), to(0.1, { scaleY: 1 })];
      eye.run(wait(index * 0.35), to(0.3, { scaleY: 1 }, backOut), wait(0.5 - index * 0.35), ...blink, wait(0.12), ...blink);
    }
    this.scheduleOnce(() => reveal(smile, 0.2), 0.7);
    const hop = [by(0.16, { y: 34 }, sineOut), by(0.16, { y: -34 }, sineInOut)];
    roleNode.run(wait(1.2), forever(to(0.16, { angle: 5 }), ...hop, to(0.16, { angle: -5 }), ...hop));
  }
}
