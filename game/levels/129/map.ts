import { backOut, by, call, easeIn, sineOut, to, together, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import type { EntityData } from '../../core/entity/entity-logic';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** When the first drop lets go, and how long it falls. */
const DROP = { swells: 0.8, falls: 0.24 };
/** Whoever was still stirring when the question came has not answered it. */
const READS = 1.1;

export class levelMap129 extends courseMap {
  /** Somebody cannot wait. */
  question!: Node;
  btnOK!: Node;
  nights!: Node;
  served!: Node;
  flask!: Node;
  drop!: Node;
  treat!: Node;
  private canAnswer = false;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], shown: 90, lit: true } as const;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.btnOK.events.on('touchstart', this.openTooEarly, this);
  }

  protected override get win(): WinEnding {
    const { roleNode, served, treat } = this;
    return {
      scene: [
        { does: () => leave(roleNode, 'left', { seconds: 0.7 }) },
        { after: 0.3, does: () => enter(served, 'right', { seconds: 0.7 }) },
        { after: 1.2, does: () => this.pourFirstDrop() },
      ],
      cat: { plays: 'feasts', with: { thing: treat, scale: 0.9 }, at: [-330, -310], scale: 1.3, after: 3.2 },
      after: 3,
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    return { ...usualLoss(this), sweeps: [this.roleNode, this.showItemNode], curtain: true };
  }

  clearHeap(): void {
    fade(this.roleNode.need('黄豆1'), 0.3);
  }

  ask(): void {
    this.question.active = true;
    this.scheduleOnce(() => (this.canAnswer = true), READS);
  }

  /** A jar that is opened on its first day holds salt water with beans. */
  private openTooEarly(): void {
    if (!this.isSettled && this.canAnswer) this.lose();
  }

  /** Nobody is asked any more when the time is up, either. */
  override onGameOver(isWin: boolean): void {
    if (this.question.active) fade(this.question, 0.2);
    super.onGameOver(isWin);
  }

  /** It swells at the bottle's mouth, takes its time, and falls. */
  private pourFirstDrop(): void {
    const { drop, flask, served } = this;
    const { falls, swells } = DROP;
    flask.run(by(0.4, { x: -41, y: 156, angle: 112 }, backOut), wait(swells + 1), by(0.4, { x: 41, y: -156, angle: -112 }, sineOut));
    Object.assign(drop, { active: true, scale: 0 });
    const land = (): void => {
      Lite.audio?.playAudio('滴');
      drop.active = false;
      const ring = served.need('ring');
      Object.assign(ring, { active: true, scale: 0.2 });
      ring.run(together(to(0.5, { scale: 1.1 }, sineOut), to(0.5, { opacity: 0 })));
      reveal(served.need('sauce'), 0.6);
    };
    drop.run(wait(0.4), to(swells, { scale: 1.2 }, sineOut), by(falls, { y: -110 }, easeIn(2)), call(land));
  }
}
