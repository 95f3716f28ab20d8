import { backOut, sineInOut, to, wait, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { hop } from '../../gameform/items/feedback';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, liftOff, lower, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** So long the cups draw. */
const DRAWS = 3;
/** So much higher does the tray lie above the cups. */
const ROOM = 190;

export class levelMap135 extends courseMap {
  box!: Node;
  clock!: Node;
  knots!: Node;
  marks!: Node;
  sigh!: Node;
  /** One cup has found somebody else. */
  hat!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 110, cell: 110, lit: true } as const;

  protected override get win(): WinEnding {
    return {
      scene: [{ after: 0.3, does: () => this.breathe(1.6) }],
      cat: { plays: 'wears', with: { thing: this.hat, at: [0, 84], scale: 1.8 }, after: 2.2 },
      after: 0.6,
      result: 4.4,
    };
  }
  protected override get loss(): LossEnding {
    const { box, showItemNode } = this;
    return { ...super.loss, sweeps: [showItemNode, ...(box.active ? [box] : [])] };
  }

  /** Warm skin is pink for a moment. */
  flush(): void {
    const redness = this.roleNode.need('hong');
    redness.active = true;
    fade(redness, 1.6);
  }

  /** The tray makes room for them. */
  bringCups(): void {
    enter(this.box, 'right', { seconds: 0.8 });
    this.showItemNode.run(to(0.5, { y: ROOM }, backOut));
  }

  /** Under the cups the knots let go. */
  letDraw(): void {
    const { box, clock, knots, marks, roleNode } = this;
    this.keepBusy(DRAWS);
    roleNode.need('罐位').touchLimit = () => !this.isWaiting;
    leave(box, 'right', { seconds: 0.7 });
    this.showItemNode.run(to(0.7, { y: 0 }, sineInOut));
    lower(clock, { seconds: 0.5 });
    loop(clock, '时钟');
    clock.need('snoddle').run(to(DRAWS, { angle: -360 }));
    clock.need('mnoddle').run(to(DRAWS, { angle: -90 }));
    clock.need('hnoddle').run(to(DRAWS, { angle: -68 }));
    for (const cup of roleNode.need('罐位').children) cup.need('warmth').run(to(DRAWS, { opacity: 50 }));
    for (const knot of knots.children) fade(knot, DRAWS * 0.8);
    for (const mark of marks.children) reveal(mark, DRAWS);
    this.scheduleOnce(() => this.ring(), DRAWS);
  }

  private ring(): void {
    hush(this.clock);
    Lite.audio?.playAudio('叮');
    liftOff(this.clock);
    // They have hopped once already, when everybody was looking at the clock.
    this.scheduleOnce(() => this.remind(), 0.5);
  }

  pop(cup: Node): void {
    hop(this.marks.children[cup.siblingIndex]!, 14);
  }

  /** What warm hands are going to do can be seen then. */
  soakInOil(): void {
    fade(this.marks, 1);
    fade(this.roleNode.need('镊子ticket'), 1);
  }

  /** In through the nose, and all that was heavy goes out. */
  breathe(depth: number): void {
    const { roleNode, sigh } = this;
    const { scale, y } = roleNode;
    const full = { scaleX: scale * (1 + 0.035 * depth), scaleY: scale * (1 + 0.015 * depth), y: y + 10 * depth };
    roleNode.run(
      to(0.7 * depth, full, sineInOut),
      wait(0.15),
      to(0.9 * depth, { scaleX: scale, scaleY: scale * 0.985, y: y - 6 }, sineInOut),
      to(0.4, { scaleY: scale, y }),
    );
    this.scheduleOnce(() => {
      Lite.audio?.playAudio('松口气');
      reveal(sigh, 0.3);
      sigh.scale = 0.4;
      sigh.run(to(0.9 * depth, { scale: 0.7 + 0.3 * depth }, sineInOut), wait(0.5), to(0.5, { opacity: 0 }));
    }, 0.75 * depth);
  }
}
