import type { Node } from '../../../engine';
import type { Face } from '../../gameform/care/face';
import { courseMap } from '../../gameform/course/course-map';
import { turnOver } from '../../gameform/level/changes';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import { course } from './course';
import type { FlyingHair } from './flying-hair';
import { tools } from './tools';

/** When she turns round. */
const FRONT = { x: 50, y: -30, scale: 0.82 };

export class levelMap75 extends courseMap {
  mirror!: Node;
  /** Her face, in there. */
  lady!: Face;
  locks!: FlyingHair;
  clipBox!: Node;
  jewelBox!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 110, cell: 110, lit: true } as const;

  clearBox(): void {
    leave(this.clipBox, 'bottom', { seconds: 0.5, after: 0.5 });
  }

  /** The mirror shows it, too. */
  untangle(): void {
    fade(this.lady.node.need('messy'), 0.4);
    this.lady.feel('glad');
  }

  /** The colour is back. */
  rinse(): void {
    fade(this.lady.node.need('unwashed'), 0.6);
  }

  /** It is nearly dry, and light enough to fly. Some stars have held on. */
  letHang(): void {
    const { roleNode, locks } = this;
    for (const name of ['crown', 'list1']) reveal(roleNode.need(name), 0.4);
    reveal(locks.node, 0.4);
    for (const name of ['combed', 'ticket5_1', 'ticket2']) fade(roleNode.need(name), 0.5);
  }

  blow(way: -1 | 1): void {
    this.locks.blow(way);
    if (this.lady.feels !== 'delighted') this.lady.feel('delighted');
  }

  bringJewels(): void {
    enter(this.jewelBox, 'right', { seconds: 0.6 });
  }

  protected override get win(): WinEnding {
    const { jewelBox, mirror } = this;
    const chosen = this.roleNode.need('list4').children.find(({ active }) => active)!.name;
    const left = jewelBox.need('首饰盒_9').children.find(({ name }) => name !== chosen)!;
    return {
      scene: [
        { clip: '变干净' },
        { after: 0.7, leaves: mirror, over: 'left' },
        // The face that she turns is the one in there.
        { after: 1, does: () => this.turnRound(chosen) },
        { after: 1.4, leaves: jewelBox, over: 'right' },
      ],
      cat: { plays: 'wears', with: { thing: left, scale: 0.8 }, at: [-310, -335], after: 1.3 },
      after: 1,
      clips: ['收纳成功'],
      result: 3.5,
    };
  }
  protected override get loss(): LossEnding {
    const { showItemNode, clipBox, jewelBox } = this;
    return { ...usualLoss(this), sweeps: [showItemNode, clipBox, jewelBox].filter(({ active }) => active) };
  }

  /** What she wears at the back she wears at the front as well. */
  private turnRound(chosen: string): void {
    const { lady, roleNode, view } = this;
    const { node } = lady;
    lady.feel('delighted');
    node.moveInto(view);
    Object.assign(node, FRONT, { active: false });
    node.need(chosen).active = true;
    turnOver(roleNode, node, 0.5);
  }
}
