import { by, call, easeIn, hide, repeat, sineInOut, sineOut, to, toAndFro, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** Where the three run to that have sat under the large one. */
const RUNS = [
  { x: 0, y: -400 },
  { x: 500, y: -400 },
  { x: -500, y: -400 },
];
/** Somebody is at home. */
const SQUEAKS = 1.5;
/** From beyond the screen to where the mouse sits in the end. */
const FAR = 800;
/** So fast a cockroach moves its feet. */
const PATTER = 0.06;

export class levelMap82 extends courseMap {
  /** Of whoever sits under the fourth pillow. */
  feelers!: Node;
  splat!: Node;
  /** In the evening, by the light of the lamp. */
  night!: Node;
  light!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { shown: 90 } as const;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.scheduleOnce(() => Lite.audio?.playAudio('老鼠叫'), SQUEAKS);
  }

  swat(spider: Node, swatter: Node): number {
    const hit = (): void => {
      Lite.audio?.playAudio('苍蝇拍子');
      spider.active = false;
      reveal(this.splat, 0.05);
    };
    swatter
      .need('look')
      .run(by(0.16, { angle: -50 }, sineOut), by(0.08, { angle: 62 }, easeIn(2)), call(hit), wait(0.2), by(0.16, { angle: -12 }));
    return 1;
  }

  /** Some pillows were somebody's roof. */
  uncover(pillow: string): void {
    const { roleNode, feelers } = this;
    if (pillow.includes('蘑菇')) Lite.audio?.playAudio('戴美瞳');
    if (pillow.includes('老鼠')) {
      Lite.audio?.playAudio('老鼠叫');
      roleNode.need('老鼠').run(by(0.12, { y: 30 }, sineOut), by(0.12, { y: -30 }), by(0.6, { x: -700, y: -180 }, easeIn(2)), hide);
    }
    if (pillow.includes('蟑螂')) {
      feelers.active = false;
      const cockroach = roleNode.need('蟑螂Click');
      cockroach.active = true;
      // Beside the pizza: under it, nobody could tap it.
      cockroach.run(by(0.5, { x: 8, y: -40 }, sineInOut), toAndFro(0.3, { angle: 8 }, { angle: -8 }));
    }
  }

  /** It was not alone. */
  scatter(): number {
    const cockroach = this.roleNode.need('蟑螂Click');
    cockroach.stopActions();
    cockroach.run(to(0.1, { angle: -10 }), to(0.2, { angle: 10 }), to(0.1, { angle: 0 }), hide);
    for (const [index, way] of RUNS.entries()) {
      const one = this.roleNode.need(`蟑螂move${index + 1}`);
      one.angle = 180 + Math.sign(way.x) * 50;
      // Nothing moves as long as it is hidden: it can't come out by itself.
      this.scheduleOnce(() => {
        one.active = true;
        one.run(by(0.6, way), hide);
        one.run(repeat(4, by(PATTER, { angle: 6 }), by(PATTER, { angle: -6 })));
      }, 0.4);
    }
    return 1;
  }

  protected override get win(): WinEnding {
    const { roleNode, night, light } = this;
    return {
      scene: [
        { after: 0.4, clip: '开关', does: () => reveal(light, 0.4) },
        { after: 0.4, does: () => reveal(night, 1.2, 80) },
        { after: 2.2, does: () => this.comeBack() },
      ],
      cat: { plays: 'fallsAsleep', onto: roleNode, at: [-10, -92], scale: 0.86, after: 1 },
      sparkle: { on: roleNode },
      after: 1,
      result: 5,
    };
  }

  protected override get loss(): LossEnding {
    return { ...lossWithCurtain(this), sweeps: [this.roleNode, this.showItemNode] };
  }

  /** Somebody would like to know whether there is room for two. */
  private comeBack(): void {
    const mouse = this.roleNode.need('老鼠');
    mouse.stopActions();
    Object.assign(mouse, { active: true, x: -250 - FAR, y: -196, scaleX: -1 });
    mouse.run(by(1, { x: FAR }, sineOut));
    mouse.run(repeat(4, by(0.12, { y: 12 }, sineOut), by(0.12, { y: -12 })));
  }
}
