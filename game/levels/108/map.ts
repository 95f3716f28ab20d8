import { sineInOut, to, type Node } from '../../../engine';
import { lowerLimb } from '../../gameform/care/lower-limb';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

export class levelMap108 extends courseMap {
  /** The mask, as it is worn. */
  glove!: Node;
  /** What one sees of it while it works. */
  warmth!: Node;
  /** What hard work has done to the skin. */
  dry!: Node;
  rawNails!: Node;
  neatNails!: Node;
  /** Which nail belongs where. */
  marks!: Node;
  /** The new nails, in their places. */
  set!: Node;
  box!: Node;
  rays!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { misuse: 'never', shown: 90 } as const;

  protected override get win(): WinEnding {
    const { box, glove, rays } = this;
    return {
      scene: [
        { leaves: box, over: 'right', shows: rays },
        { after: 0.3, does: () => this.turnInTheLight() },
      ],
      cat: { plays: 'wears', with: { thing: glove, at: [0, 90], scale: 0.36 }, after: 1.9 },
      result: 4.4,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  override onShowLevelAnim(): void {
    lowerLimb(this, this.roleNode, () => this.LogicData?.cb?.());
  }

  /** Done from near, and seen when the view is back. */
  showNeatNails(): void {
    this.rawNails.active = false;
    this.neatNails.active = true;
  }

  openBox(): void {
    enter(this.box, 'right', { seconds: 0.8 });
    reveal(this.marks, 0.6);
  }

  /** To one side, to the other, and every nail catches the light in turn. */
  private turnInTheLight(): void {
    const { marks, roleNode, set } = this;
    marks.active = false;
    const turns = [
      { scaleX: 0.72, angle: 7 },
      { scaleX: 1.04, angle: 0 },
      { scaleX: 0.72, angle: -7 },
      { scaleX: 1, angle: 0 },
    ];
    roleNode.run(...turns.map((turn) => to(0.42, turn, sineInOut)));
    for (const [index, nail] of set.children.entries()) this.scheduleOnce(() => gleamOver(nail), 0.3 + index * 0.18);
  }
}
