import { backOut, by, call, easeIn, repeat, sineInOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { Watcher } from '../../gameform/tools/watching-cat';
import { course } from './course';
import { tools } from './tools';

/** From one rib of the wheel to the next. */
const RIB = 13;
/** Seconds in which nothing at all is heard. */
const SILENCE = 2;
/** Seconds in which the mouse turns back. */
const BACK = 1.6;

export class levelMap136 extends courseMap {
  /** Behind its window in the shell. */
  ribs!: Node;
  shell!: Node;
  /** What looks out of the wheel. */
  fluff!: Node;
  /** One can see it squeak, too. */
  cries!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 110, spares: 'all', lit: true } as const;

  protected override get win(): WinEnding {
    return {
      scene: [{ after: 1, does: () => Lite.audio?.playAudioMusic('bgm') }],
      cat: { plays: 'fallsAsleep', at: [330, -335], after: 0.2 },
      after: 1,
      clips: ['变干净', '收纳成功'],
      result: 3.6,
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  /** One hears it in the whole house. The cat covers its ears: a cross one would say that the tap was wrong. */
  squeak(): number {
    const { cries, ribs, roleNode } = this;
    const cat = this.node.findComponent(Watcher)!;
    const cry = call(() => {
      Lite.audio?.playAudio('吱吱');
      Object.assign(cries, { active: true, opacity: 255, scale: 0.9 });
      cries.run(to(0.3, { scale: 1.06 }, backOut), to(0.2, { opacity: 0 }));
    });
    const click = call(() => Lite.audio?.playAudio('鼠标点击'));
    cat.feel('hides');
    ribs.run(repeat(3, cry, by(0.12, { y: -RIB }), to(0.06, { y: 0 }), wait(0.42)));
    roleNode.run(
      repeat(3, by(0.06, { x: 12, angle: 2 }), by(0.12, { x: -24, angle: -4 }), by(0.06, { x: 12, angle: 2 }), click, wait(0.36)),
    );
    this.scheduleOnce(() => cat.feel('idle'), 2.4);
    return 1.9;
  }

  /** The shell falls back into its place. */
  close(): void {
    const { shell, roleNode } = this;
    const { y } = shell;
    Object.assign(shell, { active: true, opacity: 255, scale: 1, angle: 0, y: y + 320 });
    shell.run(
      to(0.4, { y }, easeIn(2)),
      call(() => {
        Lite.audio?.playAudio('安键');
        roleNode.run(to(0.07, { scaleY: 0.96 }), to(0.2, { scaleY: 1 }, backOut));
      }),
      wait(0.4),
      call(() => this.finish('鼠标壳')),
    );
  }

  /** Once it lies there again. */
  turnSilently(): void {
    this.scheduleOnce(() => this.turn(), BACK);
    this.endAfter(BACK + SILENCE);
  }

  private turn(): void {
    const turns = Math.round(SILENCE / 0.05);
    Lite.audio?.stopMusic();
    this.ribs.run(
      repeat(
        turns,
        by(0.05, { y: -RIB }),
        call(() => (this.ribs.y += RIB)),
      ),
    );
    this.roleNode.run(to(SILENCE / 2, { scale: 1.05 }, sineInOut), to(SILENCE / 2, { scale: 1 }, sineInOut));
  }
}
