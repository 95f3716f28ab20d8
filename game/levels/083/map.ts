import { backOut, to, type Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

export class levelMap83 extends courseMap {
  /** The wall around the window, and all that hangs there. */
  room!: Node;
  gloom!: Node;
  /** Behind the hills until one can see it. */
  sun!: Node;
  /** Where the clean parts belong. */
  places!: Node;
  ending!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 150, lit: true, lingers: true } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;

  protected override get win(): WinEnding {
    const { ending, gloom, sun } = this;
    return {
      scene: [
        { does: () => sun.run(to(1, { y: 66, scale: 1 }, backOut)), fades: gloom, clip: '阳光明媚' },
        { after: 0.5, shows: ending },
      ],
      cat: { plays: 'fallsAsleep', at: [210, -330], scale: 0.84 },
      result: 4,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  makeRoom(): void {
    reveal(this.places, 0.5);
  }

  /** The wall stays where it is: one goes out into the garden, and comes back. */
  override dismiss(thing: Node): void {
    if (thing === this.room) for (const one of this.indoors) fade(one, 0.5);
    else super.dismiss(thing);
  }

  override bringIn(thing: Node): void {
    if (thing === this.room) for (const one of this.indoors) reveal(one, 0.5);
    else super.bringIn(thing);
  }

  private get indoors(): readonly Node[] {
    return [this.node.need('wall'), this.room];
  }
}
