import { easeIn, hide, repeat, sineInOut, to, type Action, type Node } from '../../../engine';
import { hush } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { BEFORE_CAT } from '../../gameform/level/joke';
import { reveal, vanish } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

const WHIRL = 0.2;

export class levelMap106 extends courseMap {
  /** The bowl, when all of it is in. */
  served!: Node;
  noodle!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** No recipe says what goes into the pot first. */
  protected override readonly ownRules = { used: [0.5, 0.5], lit: true } as const;
  isBeaten = false;

  protected override get win(): WinEnding {
    const { served, view } = this;
    view.need('layer3').zIndex = BEFORE_CAT;
    return {
      scene: [
        { moves: served, to: { y: -190, scale: 1.12 }, leaves: view.need('layer3/shelves') },
        { after: 1.25, does: () => this.slurp() },
      ],
      cat: { plays: 'sniffs', at: [20, -90], scale: 1.3 },
      after: 0.6,
      result: 4,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return { ...usualLoss(this), sweeps: [this.showItemNode] };
  }

  whirls(seconds: number): Action {
    const turns = seconds / WHIRL / 2;
    return repeat(turns, to(WHIRL, { angle: 20 }, sineInOut), to(WHIRL, { angle: -20 }, sineInOut));
  }

  /** Three long noodles, one after the other. */
  private slurp(): void {
    const { noodle } = this;
    const up = [to(0.05, { scaleY: 1, opacity: 255 }), to(0.62, { scaleY: 0.05 }, easeIn(2)), to(0.05, { opacity: 0 })];
    noodle.zIndex = BEFORE_CAT;
    noodle.active = true;
    noodle.run(repeat(3, ...up));
    Lite.audio?.playAudio('嗦粉');
    this.scheduleOnce(() => Lite.audio?.playAudio('嗦粉'), 0.8);
  }

  /** The bowl can be taken now, and the whisk has done its work. */
  beaten(whisk: Node): void {
    hush(whisk);
    this.isBeaten = true;
    whisk.run(to(0.3, { opacity: 0 }), hide);
  }

  /** The egg is in the pot, and will soon want to get out. */
  setPlate(): void {
    vanish(this.view.find('蛋液碗')!, 0.3);
    reveal(this.roleNode.need('盘子'), 0.4);
  }
}
