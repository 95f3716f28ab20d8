import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { course } from './course';
import { tools } from './tools';

/** Make yellow corners green, and red. */
const GOOD = 0x59ff9e;
const AWRY = 0xff6a6a;

/** Nothing is forgiven here: a tool that is only taken out of its turn loses, and so does a film that lies awry. */
export class levelMap18 extends courseMap {
  /** Marks where the film's corners go. */
  cornerNode!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** The pad takes the dirt off just where it wets the glass: whoever sees none left may take the cloth. */
  protected override readonly ownRules = { lit: true, misuse: 'released', cell: 100, brush: 100 } as const;

  protected override get win(): WinEnding {
    return { scene: [{ shows: this.roleNode.need('liangping') }], cat: { plays: 'dazzled' }, clips: ['收纳成功', '变干净'] };
  }
  protected override get loss(): LossEnding {
    return { ...usualLoss(this), margin: 500 };
  }

  /** The tablet. */
  get carpetNode(): Node {
    return this.roleNode;
  }

  isDue(tool: string): boolean {
    return this.dueFor(tool).length > 0;
  }

  showCorners(isShown: boolean): void {
    this.cornerNode.active = isShown;
    this.showFit(false);
  }

  /** Whether the film lies well when it is let go now. */
  showFit(fits: boolean): void {
    for (const corner of this.cornerNode.children) corner.color = fits ? GOOD : AWRY;
  }

  onFilm(isStraight: boolean): void {
    if (!isStraight) {
      // Beside its corners, one sees how far it is off.
      this.showCorners(true);
      this.gameOver();
      return;
    }
    this.showItemNode.need('tiemo_4').active = false;
    this.roleNode.need('film').active = true;
    this.report(this.progress.due[0]!, this.roleNode.worldPosition);
  }

  override onErrorGameOver(): void {
    this.callForDue();
    this.gameOver();
  }

  /** The cat cries out, and a second later all is over. What is done meanwhile counts no more. */
  gameOver(): void {
    events.send(FrameworkEvent.SHOW_MIAO_ANIM);
    this.decide(false);
    this.scheduleOnce(() => {
      events.send(FrameworkEvent.COUNTDOWN_OVER);
      this.onGameOver(false);
    }, 1);
  }
}
