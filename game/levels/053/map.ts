import { forever, hide, to, toAndFro, wait, type Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import { appear } from '../../gameform/items/appear';
import { leave, twitch } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** The cat has the feather in its paw by then. */
const TICKLE_AFTER = 1.1;

export class levelMap53 extends courseMap {
  /** Says how good that was. */
  shuangNode!: Node;
  feather!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { shown: 95, left: 5, cell: 50, brush: 50, lit: true } as const;

  dropWart(): void {
    twitch(this.roleNode);
    // The pliers may still be in the hand.
    this.view.find('钳子/疣')!.run(to(0.25, { scale: 0, opacity: 0 }), hide);
  }

  /** It draws back from the wrong tool. */
  override onErrorGameOver(payload?: { isNoShow?: boolean } | void): void {
    if (!this.isSettled) twitch(this.roleNode);
    super.onErrorGameOver(payload);
  }

  protected override onAllDone(): void {
    super.onAllDone();
    leave(this.showItemNode, 'right', { seconds: 0.5 });
    appear(this.shuangNode);
    this.scheduleOnce(() => this.tickle(), TICKLE_AFTER);
  }

  /** The cat has waited for this. */
  private tickle(): void {
    const { feather, roleNode } = this;
    const { angle } = feather;
    feather.run(toAndFro(0.14, { angle: angle + 9 }, { angle: angle - 9 }));
    roleNode.run(forever(to(0.09, { angle: 1.6 }), to(0.09, { angle: -1.6 })));
    for (const [index, toe] of roleNode.need('脚').need('toes').children.entries()) {
      const { y } = toe;
      toe.run(wait(index * 0.05), toAndFro(0.12, { angle: 9, y: y + 9 }, { angle: -9, y: y - 5 }));
    }
  }
}
