import { backOut, clock, easeIn, hide, sineOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { hop } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** A lid that stands on its edge. */
const FLAT = 0.06;
/** Milliseconds until it is open: a finger that is still wiping the case leaves the earbuds alone. */
const OPENS = 500;

export class levelMap99 extends courseMap {
  lid!: Node;
  lidInside!: Node;
  /** In the case, as it was found. */
  earbuds!: Node;
  /** And clean. */
  slots!: Node;
  /** What the cat dances to. */
  music!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 160, cell: 100 } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;

  protected override get win(): WinEnding {
    const { music, roleNode } = this;
    return {
      scene: [
        { after: 0.35, does: () => this.snapShut() },
        { after: 1.3, shows: music },
      ],
      cat: { plays: 'dances', onto: roleNode, at: [0, 112], scale: 0.66, after: 1.3 },
      after: 0.6,
      clips: ['变干净', '收纳成功'],
      result: 3.8,
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  open(): void {
    const { lid, lidInside, earbuds, roleNode } = this;
    Lite.audio?.playAudio('盒子打开');
    lid.run(to(0.16, { scaleY: FLAT }, easeIn(2)), hide);
    Object.assign(lidInside, { active: true, opacity: 0, scaleY: FLAT });
    lidInside.run(wait(0.16), to(0.01, { opacity: 255 }), to(0.3, { scaleY: 1 }, backOut));
    this.scheduleOnce(() => {
      for (const layer of ['ticket2', 'ticket2_1', 'ticket3']) reveal(roleNode.need(layer), 0.2);
      Object.assign(earbuds, { active: true, y: -70 });
      earbuds.run(to(0.3, { y: 0 }, backOut));
    }, 0.18);
    const opensAt = clock.now() + OPENS;
    earbuds.touchLimit = () => clock.now() > opensAt;
  }

  /** By itself, as good cases do. */
  private snapShut(): void {
    const { lid, lidInside, slots, roleNode } = this;
    slots.run(to(0.2, { y: -70 }, easeIn(2)));
    lidInside.run(to(0.14, { scaleY: FLAT }, easeIn(2)), hide);
    Object.assign(lid, { active: true, opacity: 0, scaleY: FLAT });
    lid.run(wait(0.14), to(0.01, { opacity: 255 }), to(0.09, { scaleY: 1.04 }, sineOut), to(0.12, { scaleY: 1 }));
    this.scheduleOnce(() => {
      Lite.audio?.playAudio('盒子关上');
      slots.active = false;
      hop(roleNode, 22);
    }, 0.22);
  }
}
