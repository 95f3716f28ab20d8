import { backOut, by, later, sineInOut, to, type Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { Lite } from '../../core/lite';
import { course } from './course';
import { tools } from './tools';

/** The cat has put the strip on by then, and both paws before its eyes. */
const PLUCKED = 2.5;

export class levelMap101 extends courseMap {
  anklet!: Node;
  rays!: Node;
  /** A strip for a cat, and what will be under it. */
  waxed!: Node;
  override readonly course = course;
  override readonly toolRows = tools;

  protected override get win(): WinEnding {
    const { anklet, rays, roleNode, waxed } = this;
    return {
      scene: [
        { shows: rays },
        { after: 0.2, enters: anklet, over: 'top' },
        { after: 0.9, does: () => (gleamOver(roleNode.need('leg')), this.wiggle()) },
        { after: PLUCKED, does: () => this.pluck() },
      ],
      cat: { plays: 'braces', with: { thing: waxed, scale: 1 }, after: 1 },
      after: 0.6,
      result: 4.6,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  /** The leg lies there already. */
  override onShowLevelAnim(): void {
    this.view.y = this.restsAtHeight;
    this.scheduleOnce(() => this.LogicData?.cb?.());
  }

  /** That hurt. */
  kick(): void {
    const { roleNode } = this;
    roleNode.run(to(0.07, { angle: 2.5 }), to(0.1, { angle: -1 }, sineInOut), to(0.25, { angle: 0 }, backOut));
    this.wiggle();
  }

  private wiggle(): void {
    for (const [index, toe] of this.named('toe').entries()) {
      const spread = 12 + index * 10;
      toe.run(...[spread, -spread, spread, -spread].map((angle) => by(0.09, { angle }, sineInOut)));
    }
  }

  /** The cat had to try it. */
  private pluck(): void {
    const strip = this.waxed.need('strip');
    Lite.audio?.playAudio('脱毛');
    strip.run(by(0.12, { y: -30, angle: 8 }), by(0.7, { x: 130, y: -420, angle: 160 }, sineInOut));
    later(0.7, () => strip.isValid && (strip.active = false));
  }
}
