import { by, forever, repeat, to, toAndFro, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { lightUp } from '../../gameform/level/changes';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { Watcher } from '../../gameform/tools/watching-cat';
import { course } from './course';
import { tools } from './tools';

export class levelMap125 extends courseMap {
  phone!: Node;
  /** What its screen shows. */
  player!: Node;
  empty!: Node;
  charging!: Node;
  notes!: Node;
  /** Lint that looks out of the port. */
  peep!: Node;
  /** The charger, where it belongs. */
  plug!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 240, lit: true } as const;

  protected override get win(): WinEnding {
    const { charging, empty, player } = this;
    return {
      scene: [
        { fades: empty, shows: charging, clip: '充电' },
        { after: 0.4, does: () => lightUp(charging.need('list').children, 0.22) },
        { after: 1.2, does: () => this.sing() },
        { after: 1.7, shows: player },
      ],
      cat: { plays: 'dances', at: [-455, -335], after: 0.9 },
      after: 0.5,
      clips: ['变干净', '收纳成功'],
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  startMusic(): void {
    const { player } = this;
    Object.assign(player.need('播放按钮'), { active: false });
    player.need('pause').active = true;
    player.need('蝶片').run(forever(by(1, { angle: -360 })));
    player.need('唱针').run(toAndFro(0.8, { angle: -15 }, { angle: 0 }));
    this.sing();
    this.cat.feel('dances');
  }

  /** In the best part of the song. */
  stopMusic(): void {
    const { empty, notes, phone, player } = this;
    hush(phone);
    Lite.audio?.playAudio('低电量');
    notes.active = false;
    fade(player, 0.2);
    reveal(empty, 0.2);
    empty.run(repeat(3, to(0.3, { opacity: 110 }), to(0.3, { opacity: 255 })));
    this.cat.feel('idle');
  }

  private sing(): void {
    loop(this.phone, '节奏');
    this.notes.active = true;
  }

  private get cat(): Watcher {
    return this.node.findComponent(Watcher)!;
  }
}
