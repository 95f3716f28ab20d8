import { backOut, by, forever, sineInOut, sineOut, to, wait, type Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import { slideFrom } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, leave, reveal, zoom } from '../../gameform/level/moves';
import { course } from './course';
import { views } from './places';
import { tools } from './tools';

/** From the wardrobe to beyond the edge of the screen. */
const ASIDE = 560;

export class levelMap112 extends courseMap {
  board!: Node;
  pots!: Node;
  /** What it will wear, one after the other. */
  wardrobe!: Node;
  eyes!: Node;
  smile!: Node;
  shine!: Node;
  override readonly course = course;
  override readonly toolRows = tools;

  protected override get win(): WinEnding {
    const { board, roleNode, shine, wardrobe } = this;
    return {
      scene: [
        { leaves: wardrobe, over: 'right' },
        { after: 0.3, leaves: board, moves: roleNode, to: { x: -20, y: -30, scale: 1.24 } },
        { after: 0.5, shows: shine },
        { after: 0.9, does: () => this.wakeUp() },
      ],
      cat: { plays: 'dances', at: [350, -335], after: 1.9 },
      after: 1.3,
      result: 4.2,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  look(from: keyof typeof views): void {
    const { figure, board } = views[from];
    zoom(this.roleNode, figure.scale, figure);
    zoom(this.board, board.scale, board);
    this.keepBusy(1);
  }

  /** What it wears next. The first comes with the wardrobe. */
  offer(name: string): void {
    const { wardrobe } = this;
    const ornament = wardrobe.need(`showNode/${name}`);
    ornament.active = true;
    if (wardrobe.active) slideFrom(ornament.children[0]!, ASIDE);
    else this.dress();
  }

  private dress(): void {
    leave(this.pots, 'bottom', { seconds: 0.5 });
    this.look('far');
    enter(this.wardrobe, 'right', { seconds: 0.8 });
  }

  /** One eye is quicker than the other. Then it looks about, and hops. */
  private wakeUp(): void {
    const { eyes, roleNode, smile } = this;
    eyes.active = true;
    for (const [index, eye] of eyes.children.entries()) {
      eye.scaleY = 0;
      const blink = [to(0.07, { scaleY: 0.1 }), to(0.1, { scaleY: 1 })];
      eye.run(wait(index * 0.35), to(0.3, { scaleY: 1 }, backOut), wait(0.5 - index * 0.35), ...blink, wait(0.12), ...blink);
    }
    this.scheduleOnce(() => reveal(smile, 0.2), 0.7);
    const hop = [by(0.16, { y: 34 }, sineOut), by(0.16, { y: -34 }, sineInOut)];
    roleNode.run(wait(1.2), forever(to(0.16, { angle: 5 }), ...hop, to(0.16, { angle: -5 }), ...hop));
  }
}
