import { to, backOut, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { showPicture } from '../../gameform/level/changes';
import { enter, leave } from '../../gameform/level/moves';
import { complain } from './cooking';
import { course } from './course';
import { tools } from './tools';

export class levelMap102 extends courseMap {
  stalk!: Node;
  tile!: Node;
  skewers!: Node;
  kebabs!: Node;
  /** The first one that is done. */
  treat!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], near: [1, 0.6], misuse: 'never', brush: 130 } as const;

  protected override get win(): WinEnding {
    const { showItemNode, treat, view } = this;
    return {
      scene: [
        { does: () => this.dishUp(view.need('part3/rack').children), leaves: showItemNode, over: 'right' },
        { fades: ['孜然ticket', '辣椒ticket'].map((name) => view.find(name)!) },
        { after: 2.1, does: () => this.bite() },
      ],
      cat: { plays: 'dares', with: { thing: treat, scale: 0.86, angle: -78, at: [-34, 44] }, at: [430, -330], scale: 1.2 },
      after: 0.8,
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    return { ...usualLoss(this), sweeps: [this.roleNode], curtain: true };
  }

  bringTile(): void {
    enter(this.tile, 'bottom', { seconds: 0.6 });
  }

  /** The stalk is empty: what came out of it is looked at from near. */
  clearTable(): void {
    leave(this.stalk, 'top', { seconds: 0.8 });
    this.tile.run(to(0.8, { x: -40, y: -140, scale: 1.14 }, backOut));
  }

  clean(): void {
    for (const grub of this.tile.need('chongNode').children) showPicture(grub, 'grub');
  }

  bringSkewers(): void {
    // Some don't like to be picked up.
    for (const [index, grub] of this.tile.need('chongNode').children.entries()) if (index % 2) grub.events.on('touchstart', complain, this);
    this.tile.run(to(0.6, { x: -226, scale: 0.8 }, backOut));
    enter(this.skewers, 'right', { seconds: 0.8 });
  }

  /** All are done, and the first one is for whoever dares. */
  private dishUp([first, ...others]: readonly Node[]): void {
    for (const kebab of others) showPicture(kebab.need('1'), 'doneKebab');
    first!.active = false;
  }

  private bite(): void {
    showPicture(this.treat, 'tasted');
    Lite.audio?.playAudio('咀嚼');
  }
}
