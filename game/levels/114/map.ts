import { backOut, by, call, easeIn, hide, repeat, screen, sineOut, to, toAndFro, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { turnOver } from '../../gameform/level/changes';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** It comes in on foot, and has its say before anything else happens. */
const WALK = { after: 0.5, seconds: 5, step: 0.16, says: 1.5 };
const SHAKES = 10;
const JUMPS = 2.5;

export class levelMap114 extends courseMap {
  /** Seen from near: its face, and its other side. */
  front!: Node;
  back!: Node;
  /** What is left of it. */
  shorn!: Node;
  /** And of its coat. */
  wig!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { left: 20, lit: true } as const;

  protected override get win(): WinEnding {
    const { back, shorn, wig } = this;
    return {
      scene: [{ does: () => turnOver(back, shorn) }, { after: 0.4, shows: wig, does: () => this.leap() }],
      cat: { plays: 'wears', at: [330, -330], scale: 0.9, with: { thing: wig, scale: 0.9, at: [0, 6] }, after: JUMPS },
      after: JUMPS,
      result: 5,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }

  /** The sheep walks in before its tools come, and says what it thinks. */
  override onShowLevelAnim(): void {
    const { roleNode, showItemNode, view } = this;
    const { x } = roleNode;
    const waddles = toAndFro(WALK.step, { angle: 3 }, { angle: -3 });
    const edge = screen.width / 2 / view.scale;
    Object.assign(view, { opacity: 255, y: 0 });
    this.isGreeting = true;
    showItemNode.x += edge;
    roleNode.x = -edge - roleNode.width;
    roleNode.run(waddles);
    this.bleat(roleNode, WALK.after + WALK.seconds - 1);
    const stand = (): void => {
      roleNode.stopActions();
      roleNode.run(to(0.1, { angle: 0 }));
      this.bleat(roleNode, WALK.says);
      this.scheduleOnce(begin, WALK.says);
    };
    const begin = (): void => {
      showItemNode.run(to(0.5, { x: showItemNode.x - edge }, backOut));
      this.isGreeting = false;
      this.LogicData?.cb?.();
    };
    roleNode.run(wait(WALK.after), to(WALK.seconds, { x }), call(stand));
  }

  /** Whoever stands near gets wet. */
  shakeDry(): void {
    const { roleNode } = this;
    Lite.audio?.playAudio('抖');
    roleNode.run(repeat(SHAKES, to(0.05, { angle: 4 }), to(0.05, { angle: -4 })), to(0.05, { angle: 0 }));
  }

  cheerUp(): void {
    reveal(this.roleNode.need('gladSide'), 0.2);
    this.roleNode.need('sadSide').active = false;
  }

  override dismiss(thing: Node): void {
    if (thing !== this.front) super.dismiss(thing);
  }

  /** It turns round to have its other side shorn as well. */
  override bringIn(thing: Node): void {
    if (thing === this.back) turnOver(this.front, thing);
    else super.bringIn(thing);
    this.scheduleOnce(() => this.bleat(thing), 1);
  }

  private bleat(sheep: Node, seconds = 1.2): void {
    const bubble = sheep.need('气泡');
    Lite.audio?.playAudio('咩');
    Object.assign(bubble, { active: true, scale: 0 });
    bubble.run(to(0.2, { scale: 1 }, backOut), wait(seconds), to(0.15, { scale: 0 }), hide);
  }

  /** Twice, as high as never before. */
  private leap(): void {
    const { shorn } = this;
    const spring = call(() => Lite.audio?.playAudio('弹簧'));
    const squash = [to(0.12, { scaleY: 0.84 }), spring, to(0.08, { scaleY: 1.08 })];
    shorn.run(
      repeat(
        2,
        ...squash,
        by(0.32, { y: 190 }, sineOut),
        by(0.3, { y: -190 }, easeIn(2)),
        to(0.08, { scaleY: 0.9 }),
        to(0.12, { scaleY: 1 }),
      ),
      // Out of breath.
      toAndFro(0.5, { scaleY: 0.97 }, { scaleY: 1 }),
    );
  }
}
