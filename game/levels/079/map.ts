import { by, call, forever, hide, sineInOut, to, wait, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import type { Step } from '../../gameform/course/step';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { liftOff, reveal } from '../../gameform/level/moves';
import { Aims } from '../../gameform/tools/aims';
import { course } from './course';
import { tools } from './tools';

/** Seconds in which the tubs fill, in which the water gets dirty, and in which it runs off. */
const FILL = 2;
const DIRTY = 2;
const DRAIN = 1;
const MURK = 0x3a4048;
const CLEAN = 0xffffff;

export class levelMap79 extends courseMap {
  tap!: Node;
  hasWater = false;
  scum!: Node;
  laundry!: Node;
  bubbles!: Node;
  basket!: Node;
  /** Round the tap or a button, as long as nothing but that is due. */
  private readonly aims = new Aims();
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true, spares: 'all', shown: 90 } as const;

  get lids(): readonly Node[] {
    return ['左盖autoMoveput', '右盖autoMoveput'].map((name) => this.roleNode.need(name));
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.tap.events.on('touchstart', this.turnTap, this);
  }

  /** At any time. */
  private turnTap(): void {
    if (this.isSettled) return;
    this.hasWater = !this.hasWater;
    Lite.audio?.playAudio('风扇开关');
    this.tap.need('handle').run(to(0.25, { angle: this.hasWater ? 90 : 0 }, sineInOut));
    if (this.isTurnOf('水龙头')) this.seeWater();
    else if (this.dueHere.some(({ tool }) => tool === '水枪')) this.seeDrought();
  }

  /** The gun is due, and nothing would come out of it. */
  seeDrought(): void {
    if (this.hasWater) this.aims.clear();
    else this.aims.show([this.tap]);
  }

  ringButton(name: string): void {
    this.aims.show([this.roleNode.need(name)]);
  }

  /** The machine is whole again, and nobody leaves the water on. */
  seeWater(): void {
    if (this.hasWater) {
      this.aims.show([this.tap]);
      return;
    }
    this.aims.clear();
    this.scheduleOnce(() => this.finish('水龙头'));
  }

  /** Without water the gun waits for the tap. */
  override calling(step: Step): readonly Node[] {
    return step.tool === '水枪' && !this.hasWater ? [this.tap.need('handle')] : super.calling(step);
  }

  override onGameOver(isWin: boolean): void {
    this.aims.clear();
    super.onGameOver(isWin);
  }

  unscrew(screw: Node): void {
    Lite.audio?.playAudio('螺丝刀');
    screw.run(by(0.4, { angle: -360 }));
    liftOff(screw, { after: 0.4 });
  }

  /** The rest comes off by hand, also when the lid is still on. */
  clearTray(): void {
    this.layTools([]);
  }

  /** A wash with nothing in it: all that is loose goes into the water. */
  wash(): number {
    const { roleNode, scum } = this;
    Lite.audio?.playAudio('排水');
    this.turn('开机按钮');
    this.run();
    for (const side of this.waters) side.run(wait(FILL), to(DIRTY, { color: MURK }));
    for (const layer of [scum, roleNode.need('底部泡沫ticket')]) layer.run(wait(FILL), to(DIRTY, { opacity: 0 }), hide);
    return FILL + DIRTY;
  }

  drain(): number {
    Lite.audio?.playAudio('排水');
    this.turn('排水按钮');
    hush(this.node);
    const { roleNode } = this;
    roleNode.stopActions();
    roleNode.run(to(0.2, { angle: 0 }));
    for (const water of this.waters) {
      water.stopActions();
      water.run(
        to(DRAIN, { scale: 0, angle: 360 }),
        call(() => Object.assign(water, { active: false, scale: 1, angle: 0, color: CLEAN })),
      );
    }
    return DRAIN;
  }

  protected override get win(): WinEnding {
    return {
      scene: [
        { after: 0.3, does: () => this.fillIn() },
        { after: 1.2, does: () => this.run() },
      ],
      cat: { plays: 'dazzled', at: [424, -335], after: 3 },
      sparkle: { on: this.roleNode },
      after: 2.8,
      result: 4,
    };
  }

  protected override get loss(): LossEnding {
    return { ...lossWithCurtain(this), sweeps: [this.roleNode, this.showItemNode] };
  }

  private get waters(): readonly Node[] {
    return ['左水', '右水'].map((name) => this.roleNode.need(name));
  }

  private turn(button: string): void {
    this.aims.clear();
    Lite.audio?.playAudio('风扇开关');
    this.roleNode.need(button).run(to(0.2, { angle: -90 }, sineInOut));
  }

  /** Water comes in and turns, and the whole machine with it. */
  private run(): void {
    loop(this.node, '洗衣机转动');
    for (const water of this.waters) {
      Object.assign(water, { active: true, scale: 0 });
      water.run(to(FILL, { scale: 1 }));
      const swirl = water.need(`${water.name}转`);
      swirl.active = true;
      swirl.run(forever(by(0.7, { angle: -540 }, sineInOut), wait(0.1), by(0.7, { angle: 540 }, sineInOut), wait(0.1)));
    }
    this.roleNode.run(wait(0.6), forever(to(0.1, { angle: -0.8 }), to(0.2, { angle: 0.8 }), to(0.1, { angle: 0 })));
  }

  /** What lay in the basket jumps in: the machine is clean enough for it. */
  private fillIn(): void {
    const { basket, laundry, bubbles } = this;
    const [lid] = this.lids;
    lid!.run(by(0.25, { y: 130, angle: -10 }, sineInOut), wait(0.7), by(0.25, { y: -130, angle: 10 }, sineInOut));
    const tub = basket.toLocal(this.waters[0]!.worldPosition);
    for (const [index, name] of ['socks', 'shirt', 'blouse'].entries()) {
      const piece = basket.need(name);
      piece.run(wait(0.2 + index * 0.12), to(0.2, { y: 190 }, sineInOut), to(0.3, { ...tub, angle: 200 }, sineInOut), hide);
    }
    reveal(laundry, 1);
    laundry.run(forever(by(1.5, { angle: -360 })));
    bubbles.active = true;
  }
}
