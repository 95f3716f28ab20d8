import { forever, hide, repeat, sineInOut, sineOut, to, toAndFro, wait, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import { standIn } from '../../gameform/tools/stand-in';
import { course } from './course';
import { tools } from './tools';

/** The lamp flashes, goes out, and what has become hard is seen before it leaves. */
const LIGHT = { flash: 0.5, times: 4, rests: 0.5, leaves: 0.5 };

export class levelMap86 extends courseMap {
  stand!: Node;
  lamp!: Node;
  lampOn!: Node;
  /** What it shines. */
  rays!: Node;
  /** The first coat, when it is hard: smooth, and clearer. */
  hard!: Node;
  pots!: Node;
  sheet!: Node;
  /** Drawn by the sticker. */
  white!: Node;
  /** The pond, when all coats are hard. */
  pond!: Node;
  koi!: Node;
  charms!: Node;
  /** What the sun throws through the fan onto the wall. */
  light!: Node;
  override readonly course = course;
  override readonly toolRows = tools;

  protected override get win(): WinEnding {
    const { charms, light, roleNode, stand, white } = this;
    return {
      scene: [
        { leaves: charms, over: 'right', clip: '变干净' },
        { leaves: stand, moves: roleNode, to: { x: 40, y: 40 } },
        { after: 0.4, shows: light, fades: white, does: () => this.comeAlive() },
      ],
      cat: { plays: 'photographs', at: [-420, -335] },
      after: 1,
      result: 4.2,
      clips: ['收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  /** Out of the hand, and over the fan. */
  hang(tool: Node): number {
    const { lamp } = this;
    Lite.audio?.playAudio('物品吸附音效');
    standIn(lamp, tool, 2.2);
    return 0.8;
  }

  shine(harden: () => void): number {
    const { lamp, lampOn, rays } = this;
    const { flash, times, rests, leaves } = LIGHT;
    const seconds = flash * 2 * times;
    Lite.audio?.playAudio('开关');
    loop(lamp, '加热器');
    lampOn.active = rays.active = true;
    rays.opacity = 0;
    rays.run(repeat(times, to(flash, { opacity: 255 }, sineInOut), to(flash, { opacity: 0 }, sineInOut)));
    this.scheduleOnce(() => {
      hush(lamp);
      lampOn.active = false;
      harden();
    }, seconds);
    this.scheduleOnce(() => fade(lamp, leaves), seconds + rests);
    return seconds + rests + leaves;
  }

  setGlue(): void {
    reveal(this.hard, 0.6);
  }

  /** All coats are one now. */
  setWater(): void {
    reveal(this.pond, 0.8);
  }

  /** The sheet is pressed on, and goes; what was on it stays. */
  stick(tool: Node): number {
    const { sheet, white } = this;
    Lite.audio?.playAudio('物品吸附音效');
    standIn(sheet, tool, 2.2);
    reveal(white, 0.6);
    sheet.run(wait(0.5), to(1.5, { opacity: 0, y: sheet.y + 60, angle: 12 }, sineOut), hide);
    return 2;
  }

  bringPots(): void {
    enter(this.pots, 'bottom', { seconds: 0.5 });
  }

  makeRoom(): void {
    leave(this.pots, 'bottom', { seconds: 0.5 });
    enter(this.charms, 'right', { seconds: 0.8, after: 0.4 });
  }

  /** The carps were only waiting to be let go. */
  private comeAlive(): void {
    const { koi, roleNode } = this;
    koi.run(forever(to(9, { angle: -360 }), to(0, { angle: 0 })));
    roleNode.run(toAndFro(1.5, { angle: 3 }, { angle: -3 }));
  }
}
