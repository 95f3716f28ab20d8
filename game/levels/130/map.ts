import { backOut, bezierTo, by, easeIn, forever, repeat, sineInOut, sineOut, to, together, wait, call, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { hush, loop } from '../../core/audio/loop';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { throb } from '../../gameform/items/feedback';
import { becomes } from '../../gameform/level/changes';
import { fade, unroll } from '../../gameform/level/moves';
import { drain, rise } from '../../gameform/tools/dirty-water';
import { standIn } from '../../gameform/tools/stand-in';
import { course } from './course';
import { arch, DOTS, ring, start, TAPS } from './places';
import { tools } from './tools';

const PUMPS = 3.6;
/** Seconds for which the finished ball is looked at. */
const ADMIRED = 2.2;
/** Until a gleam hides everything. */
const COVERED = 0.16;
const DRIBBLE = { low: 150, seconds: 0.16 };
/** Small enough for the ring. */
const FAR = 0.36;
/** A dot on its way that has been earned. */
const LIT = 0xffb21e;

export class levelMap130 extends courseMap {
  /** What runs out of the mud. */
  water!: Node;
  wet!: Node;
  pump!: Node;
  handle!: Node;
  tape!: Node;
  cat!: Node;
  /** Of the ball, to the ring. */
  way!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** Eight tools wait for the ball in the bathroom. */
  protected override readonly ownRules = { lit: true } as const;
  private throws = 0;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_LEVEL11_WATER, this, ({ progerss }) => rise(this.water, progerss));
    events.on(FrameworkEvent.HIDE_LEVEL11_WATER, this, () => drain(this.water));
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    Lite.audio?.playAudioMusic('bgm');
  }

  protected override get win(): WinEnding {
    const ball = this.roleNode.need('lanqiu');
    return {
      cat: { plays: 'wears', with: { thing: ball, scale: 0.46, at: [0, 46] }, after: 0 },
      after: 0.5,
      result: 3.6,
      sparkle: null,
      clips: [],
    };
  }

  /** Another room is behind everything when it can be seen again. */
  goTo(room: string): void {
    this.scheduleOnce(() => {
      for (const name of ['garden', 'bathroom', 'court']) this.node.need(name).active = name === room;
    }, COVERED);
  }

  /** Three breaths, and it is round. */
  inflate(tool: Node): number {
    const { handle, pump, roleNode } = this;
    const stages = ['浴室篮球', '浴室篮球1', '浴室篮球2', '浴室篮球3'].map((name) => roleNode.need(name));
    standIn(pump, tool, PUMPS + 0.6);
    loop(pump, '打气');
    handle.run(repeat(PUMPS / 0.6, by(0.3, { y: -70 }, sineInOut), by(0.3, { y: 70 }, sineInOut)));
    for (const [index, stage] of stages.slice(1).entries()) {
      this.scheduleOnce(() => becomes(stages[index]!, stage, 0.4), 0.8 + index * 1.1);
    }
    this.scheduleOnce(() => {
      hush(pump);
      pump.run(to(0.3, { opacity: 0 }));
    }, PUMPS);
    return PUMPS + 0.4;
  }

  layStrip(): void {
    const strip = this.tape.children.find(({ active }) => !active);
    if (!strip) return;
    Lite.audio?.playAudio('胶带');
    unroll(strip, 'top', 0.3);
  }

  /** What the pen has drawn over the tape goes along with it: the lines are as sharp as that. */
  admire(): void {
    for (const [index, strip] of this.tape.children.entries())
      strip.run(wait(0.4 + index * 0.12), together(by(0.5, { x: 120, y: 180, angle: 60 }, sineOut), to(0.5, { opacity: 0 })));
    this.scheduleOnce(() => {
      Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 0 });
      Lite.audio?.playAudio('变干净');
    }, 0.9);
    this.scheduleOnce(() => this.finish('篮球'), ADMIRED);
  }

  enterCourt(): void {
    this.goTo('court');
    this.scheduleOnce(() => {
      Object.assign(this.cat, { x: ring.x, y: -335, scale: 0.7 });
      Lite.audio?.playAudioMusic('投篮曲');
    }, COVERED);
    this.roleNode.need('lanqiu').run(wait(0.8), forever(...this.bounce, wait(0.7)));
  }

  /** Two taps dribble, the third one throws. */
  play(ball: Node): number {
    ball.stopActions();
    ball.position = start;
    this.throws += 1;
    this.lightWay();
    if (this.throws < TAPS) {
      ball.run(...this.bounce);
      // It waits in the air for the next one.
      this.scheduleOnce(() => throb(ball), 1.2);
      return DRIBBLE.seconds * 2;
    }
    for (const name of ['shadow', 'finger']) fade(this.roleNode.need(name), 0.2);
    const thud = call(() => Lite.audio?.playAudio('投篮'));
    ball.run(
      ...this.bounce,
      together(bezierTo(1, [...arch]), to(1, { scale: FAR, angle: -540 })),
      thud,
      to(0.3, { y: ring.y - 110 }, easeIn(1.6)),
      to(0.12, { y: ring.y - 124 }, backOut),
    );
    return this.endAfter(DRIBBLE.seconds * 2 + 1.36);
  }

  /** Each tap lights up its part of the way: one sees how many it takes. The ball takes the dots along. */
  private lightWay(): void {
    const dots = this.way.children;
    const part = dots.length / TAPS;
    for (const [index, dot] of dots.slice((this.throws - 1) * part, this.throws * part).entries())
      dot.run(
        wait(index * 0.07),
        call(() => (dot.color = LIT)),
        to(0.1, { scale: 1.7 }),
        to(0.2, { scale: 1.2 }),
      );
    if (this.throws < TAPS) return;
    const { seconds } = DRIBBLE;
    for (const [index, dot] of dots.entries()) this.scheduleOnce(() => fade(dot, 0.1), seconds * 2 + 0.2 + index * DOTS.apart);
  }

  private get bounce() {
    const { low, seconds } = DRIBBLE;
    return [
      to(seconds, { y: start.y - low }, easeIn(1.6)),
      call(() => Lite.audio?.playAudio('拍球')),
      to(seconds, { y: start.y }, sineOut),
    ];
  }
}
