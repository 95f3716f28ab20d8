import { to, type Node } from '../../../engine';
import { lowerLimb } from '../../gameform/care/lower-limb';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { openInto } from '../../gameform/level/open-into';
import { course } from './course';
import { tools } from './tools';

export class levelMap72 extends courseMap {
  /** In its sandal. */
  endItemNode!: Node;
  strap!: Node;
  otherSandal!: Node;
  /** The nails in there. */
  shown!: Node;
  /** Both sandals, before. */
  waiting!: Node;
  override readonly course = course;
  override readonly toolRows = tools;

  protected override get win(): WinEnding {
    const { endItemNode, otherSandal, roleNode, shown, strap, view } = this;
    const show = (): void => {
      roleNode.active = false;
      endItemNode.active = true;
    };
    return {
      scene: [
        { after: 0.8, clip: '变干净', does: () => openInto('gleam', view, show) },
        { after: 1.4, enters: strap, over: 'top' },
        ...shown.children.map((nail, index) => ({ after: 2.1 + index * 0.14, does: () => gleamOver(nail) })),
      ],
      cat: { plays: 'sitsDown', onto: otherSandal, at: [0, -150], scale: 1.05, after: 2.2 },
      after: 1.6,
      result: 4,
      clips: ['收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  override onShowLevelAnim(): void {
    lowerLimb(this, this.roleNode, () => this.LogicData?.cb?.());
  }

  soothe(): void {
    for (const name of ['pusNode', 'sore']) fade(this.roleNode.need(name), 1);
  }

  /** The nail lets go of the toe; what was too much of it can be cut off now. */
  straighten(): void {
    const nail = this.roleNode.need('cutNail');
    reveal(nail.need('nailNode2'), 0.8);
    fade(nail.need('nailNode1'), 1.2);
    this.scheduleOnce(() => fade(this.roleNode.need('纠甲器'), 0.6), 0.6);
    nail.run(to(0.2, { scale: 1.06 }), to(0.3, { scale: 1 }));
  }
}
