import { backOut, by, call, easeIn, hide, sineInOut, to, together, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, liftOff, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

const FLUSH = 1.5;
/** What has been in the way for years takes longer. */
const GURGLE = 3.5;
const PUMP = { aims: 0.15, down: 0.16, up: 0.28, times: 3 };
/** From its cup to the hand. */
const HELD = 70;
/** How much of the box around the bowl is rinsed when its water gets dirtier, in percent. */
const DIRTIER = [30, 46, 62];
/** The cat has found the button by then. */
const AGAIN = 1.5;

export class levelMap119 extends courseMap {
  lid!: Node;
  swirl!: Node;
  bin!: Node;
  button!: Node;
  /** What was in the way. */
  lost!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true };

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_LEVEL11_WATER, this, ({ progerss }) => this.dirty(progerss));
  }

  protected override get win(): WinEnding {
    return {
      scene: [{ after: AGAIN, does: () => this.flush() }],
      // On the seat, where it reaches the button.
      cat: { plays: 'signs', at: [26, 2], scale: 0.86, after: 0.2 },
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  openCistern(): void {
    Lite.audio?.playAudio('拖动音效');
    liftOff(this.lid);
  }

  shutCistern(): void {
    Lite.audio?.playAudio('拖动音效');
    reveal(this.lid, 0.4);
  }

  bringBin(): void {
    enter(this.bin, 'left', { seconds: 0.6 });
  }

  drain(): void {
    leave(this.bin, 'left', { seconds: 0.6, after: 0.3 });
    fade(this.inCistern('1污水'), 1);
  }

  fillCistern(): void {
    Lite.audio?.playAudio('抽水');
    reveal(this.inCistern('干净的水'), 2);
  }

  /** What is rinsed off the bowl stays in it. */
  private dirty(rinsed: number): void {
    if (!this.progress.due.some(({ wipes }) => wipes === 'ticket9')) return;
    for (const [index, water] of this.roleNode.need('污水list').children.entries())
      if (!water.active && rinsed > DIRTIER[index]!) reveal(water, 0.4);
  }

  pump(plunger: Node): number {
    const { aims, down, up, times } = PUMP;
    const { x, y } = plunger.parent!.toLocal(this.roleNode.need('马桶范围').worldPosition);
    const strokes = Array.from({ length: times }, () => [
      call(() => Lite.audio?.playAudio('啵')),
      to(down, { scaleY: 0.8 }),
      by(down, { y: -24 }),
      together(by(up, { y: 24 }), to(up, { scaleY: 1 }, backOut)),
    ]).flat();
    const pumped = aims + times * (down * 2 + up);
    plunger.run(to(aims, { x: x + HELD, y: y + HELD }, sineInOut), ...strokes);
    return pumped;
  }

  /** Out comes what was in the way: the chick has seen things. */
  free(): void {
    const { lost } = this;
    this.keepBusy(GURGLE);
    for (const name of ['污水', '污水list']) fade(this.roleNode.need(name), GURGLE / 2);
    this.flush(GURGLE);
    Object.assign(lost, { active: true, scale: 0.3 });
    lost.run(
      together(by(0.4, { y: 190, angle: 200 }, sineInOut), to(0.4, { scale: 1 })),
      together(by(0.6, { x: -330, y: -420, angle: 300 }, easeIn(2)), wait(0.6)),
      hide,
    );
  }

  /** Round and round, down, and clear water comes back. */
  flush(seconds = FLUSH): number {
    const { button, swirl } = this;
    const { scaleX, scaleY } = swirl;
    Lite.audio?.playAudio('冲水');
    button.run(to(0.08, { scale: 0.86 }), to(0.2, { scale: 1 }, backOut));
    Object.assign(swirl, { active: true, opacity: 0 });
    swirl.need('swirl').run(by(seconds, { angle: 600 * seconds }, sineInOut));
    swirl.run(
      to(0.2, { opacity: 255 }),
      wait(seconds - 0.8),
      together(to(0.35, { scaleX: scaleX * 0.2, scaleY: scaleY * 0.2 }, easeIn(2)), to(0.35, { opacity: 0 }, easeIn(3))),
      call(() => Object.assign(swirl, { active: false, scaleX, scaleY })),
    );
    return seconds;
  }

  private inCistern(name: string): Node {
    return this.view.need(`水箱里/${name}`);
  }
}
