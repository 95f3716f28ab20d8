import { backOut, hide, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { dropIn } from '../../gameform/items/feedback';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { usualLoss } from '../../gameform/level/ending';
import { fade, leave, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { pound } from './paste';
import { Pestle } from './pestle';
import { Stem } from './silk';
import { tools } from './tools';

/** Of the pestle. */
const STROKES = 3;

export class levelMap104 extends courseMap {
  leaf!: Node;
  stem!: Node;
  /** As long as it is whole. */
  joint!: Node;
  silk!: Node;
  hanks!: Node;
  pull!: Node;
  lift!: Node;
  painting!: Node;
  /** Another artist signs too. */
  paw!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5] } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;

  protected override get win(): WinEnding {
    const { painting, paw, roleNode, showItemNode } = this;
    return {
      scene: [
        { leaves: [showItemNode, roleNode.need('碗2')], over: 'right' },
        { moves: painting, to: { x: -130, y: -20, scale: 1.06 } },
        {
          after: 2,
          does: () => {
            Lite.audio?.playAudio('盖章');
            reveal(paw, 0.06);
          },
        },
        { after: 2.6, clip: '收纳成功' },
      ],
      cat: { plays: 'signs', at: [306, -240], scale: 1.3 },
      after: 0.6,
      result: 5,
    };
  }
  protected override get loss(): LossEnding {
    return { ...usualLoss(this), sweeps: [this.showItemNode] };
  }

  /** The halves hang together by threads that nobody sees yet. */
  letGo(): void {
    const { pull, silk, stem } = this;
    pull.active = silk.active = true;
    stem.ensure(Stem).begin(silk.children, () => {
      pull.active = false;
      this.finish('莲藕杆');
    });
  }

  /** Without the halves that held it, it curls up. */
  gatherSilk(): void {
    const { hanks, leaf, silk, stem } = this;
    leave(leaf, 'left', { seconds: 0.7, after: 0.2 });
    leave(stem, 'right', { seconds: 0.7, after: 0.2 });
    fade(silk, 0.5);
    for (const [index, hank] of hanks.children.entries()) {
      Object.assign(hank, { active: true, opacity: 0, scaleX: 2, scaleY: 0.2 });
      hank.run(wait(0.2 + index * 0.1), to(0.4, { opacity: 255, scaleX: 1, scaleY: 1 }, backOut));
    }
  }

  bring(name: string): void {
    const thing = this.roleNode.need(name);
    thing.active = true;
    dropIn(thing, 600);
  }

  letPound(): void {
    const { lift, roleNode } = this;
    const mortar = roleNode.need('臼');
    this.bring('臼/棒子_10');
    lift.active = true;
    mortar
      .need('棒子_10')
      .ensure(Pestle)
      .begin(
        STROKES,
        (stroke) => {
          lift.active = false;
          pound(mortar, stroke / STROKES);
        },
        () => this.finish('棒子_10'),
      );
  }

  /** The paste is ready: the pestle leaves, and a fine bowl comes. */
  serve(): void {
    const pestle = this.roleNode.need('臼/棒子_10');
    pestle.run(to(0.4, { y: pestle.y + 700 }), hide);
    this.bring('碗2');
  }
}
