import { backOut, forever, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { lightUp } from '../../gameform/level/changes';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, zoom } from '../../gameform/level/moves';
import { breakLoose, calm } from '../../gameform/level/storm';
import { course } from './course';
import { tools } from './tools';

/** Of the sky: the storm is over, but the sun isn't out yet. */
const CLOUDY = 44;
/** The bath, when it is worth a look. */
const NEAR = { x: -430, y: -222, scale: 1.34 };

export class levelMap109 extends courseMap {
  sun!: Node;
  gloom!: Node;
  storm!: Node;
  /** Where somebody waits for hot water, and what there will be then. */
  tub!: Node;
  bath!: Node;
  foam!: Node;
  steam!: Node;
  duck!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** There is much to wash, and little time. */
  protected override readonly ownRules = { brush: 220, cell: 150, shown: 90 } as const;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    breakLoose(this.storm);
    // A finger between two pipes means one of them.
    for (const part of this.named('水箱', '支架')) part.isBackground = true;
    this.scheduleOnce(() => Lite.audio?.playAudio('打雷'), 1);
  }

  /** It has rained enough. */
  calm(): void {
    calm(this.storm);
    this.gloom.run(to(1.5, { opacity: CLOUDY }));
  }

  /** The sun comes out, and the stand is where it was. */
  clearUp(): void {
    fade(this.gloom, 1.5);
    this.roleNode.need('支架').active = true;
  }

  protected override get win(): WinEnding {
    const { sun, foam, duck, steam, bath } = this;
    return {
      scene: [
        { after: 0.2, does: () => this.rise() },
        { after: 0.8, does: () => lightUp(this.heats, 0.16) },
        { after: 2, clip: '放水', does: () => zoom(this.tub, NEAR.scale, NEAR, 0.7) },
        { after: 2.2, shows: [bath, steam, foam] },
      ],
      cat: { plays: 'wears', with: { thing: duck, at: [0, 46] }, onto: this.tub, at: [-4, 8], scale: 0.56, inside: true, after: 2.8 },
      sparkle: { on: sun },
      after: 2,
      result: 5,
      clips: ['变干净', '收纳成功'],
    };
  }

  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  /** What a pipe looks like when it is full of sun. */
  private get heats(): readonly Node[] {
    return this.roleNode.children.filter(({ name }) => name === '水管斜').map((pipe) => pipe.need('heat'));
  }

  private rise(): void {
    const { sun } = this;
    const { y } = sun;
    Object.assign(sun, { active: true, y: y - 360, scale: 0.7 });
    sun.run(to(1.1, { y, scale: 1 }, backOut));
    sun.run(forever(to(12, { angle: 12 }), to(12, { angle: -12 })));
  }
}
