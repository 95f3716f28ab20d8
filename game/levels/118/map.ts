import { Armature, by, easeIn, forever, type Node } from '../../../engine';
import { loop } from '../../core/audio/loop';
import { courseMap } from '../../gameform/course/course-map';
import { lightUp } from '../../gameform/level/changes';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

export class levelMap118 extends courseMap {
  /** On the screen, where nothing has moved for a while. */
  hero!: Node;
  stuck!: Node;
  /** All the colours of the fans, on the desk. */
  shine!: Node;
  /** The room goes dark for them. */
  night!: Node;
  pad!: Node;
  /** On the card's own board: the new chip, and the old one with its dust. */
  chip!: Node;
  worn!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true, spares: 'all', shown: 90 } as const;

  /** What was done to the board on the workbench. */
  mend(): void {
    this.chip.active = true;
    this.worn.active = false;
  }

  protected override get win(): WinEnding {
    return {
      scene: [
        { after: 0.2, does: () => this.spinUp() },
        { after: 1.2, fades: this.stuck, does: () => this.hero.getComponent(Armature)!.play('dances') },
      ],
      cat: { plays: 'dances', with: this.pad, at: [432, -335], after: 1.8 },
      sparkle: { on: this.roleNode },
      result: 5,
    };
  }

  protected override get loss(): LossEnding {
    return { ...lossWithCurtain(this), sweeps: [this.roleNode, this.showItemNode] };
  }

  private spinUp(): void {
    const front = this.roleNode.need('卡1moveput');
    loop(this.node, '转动');
    const parts = (wanted: string): Node[] => front.children.filter(({ name }) => name === wanted);
    for (const fan of parts('风扇')) fan.run(by(1.4, { angle: -900 }, easeIn(2)), forever(by(0.3, { angle: -360 })));
    const halos = parts('halo');
    lightUp(halos, 0.25);
    for (const halo of halos) halo.run(forever(by(1.6, { angle: 360 })));
    reveal(this.night, 1.2, 130);
    reveal(this.shine, 1.2, 150);
  }
}
