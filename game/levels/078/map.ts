import { call, change, easeIn, Label, sineInOut, to, wait, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { fallInto } from '../../gameform/items/fall';
import { gleamOver } from '../../gameform/items/feedback';
import { rise } from '../../gameform/level/changes';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, leave, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

const MELTS = 4;
const FREEZES = 3;
/** From the bell until the door opens, and how long that swings. */
const RINGS = 0.5;
const SWINGS = 0.25;
/** Until arrows show where to pull. */
const WONDERS = 1.5;
/** An open door, seen nearly from its edge. */
const AJAR = -0.24;

export class levelMap78 extends courseMap {
  cup!: Node;
  foam!: Node;
  heater!: Node;
  beaker!: Node;
  freezer!: Node;
  lipstick!: Node;
  dish!: Node;
  /** The mould has to be pulled off. */
  lifts!: Node;
  /** For the cat. */
  lips!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** Lipstick is all over the tube, and four things wash it. */
  protected override readonly ownRules = { lit: true } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;

  protected override get win(): WinEnding {
    return {
      scene: [
        { leaves: this.dish, over: 'right' },
        { after: 0.9, moves: this.lipstick, to: { x: 40, scale: 1.04 } },
        { after: 1.3, does: () => gleamOver(this.lipstick.need('完整口红')) },
      ],
      cat: { plays: 'wears', with: { thing: this.lips, at: [0, -112], scale: 0.56 }, at: [-330, -335], after: 1.4 },
      after: 1,
      result: 4,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  collect(piece: Node, cup: Node): void {
    const next = cup.need('pieces').children.find(({ active }) => !active);
    fallInto(piece, cup, () => next && reveal(next, 0.15));
  }

  clearCup(): void {
    leave(this.cup, 'right', { seconds: 0.6, after: 0.4 });
  }

  /** It swells out of the mouth, and runs down. */
  foamUp(share: number): void {
    this.foam.scale = 0.6 + 0.4 * share;
  }

  melt(): number {
    const { beaker, heater } = this;
    const solid = beaker.need('粉');
    const shown = heater.need('celsius').getComponent(Label)!;
    Lite.audio?.playAudio('开关');
    loop(heater, '加热器');
    for (const light of [heater.need('hot'), heater.need('lamp')]) reveal(light, MELTS);
    heater.run(change(MELTS, 20, 85, (degrees) => (shown.text = `${Math.round(degrees)}°C`)));
    rise(beaker.need('load/熔液'), MELTS);
    solid.run(to(MELTS, { scaleY: 0, opacity: 0 }, easeIn(2)));
    this.scheduleOnce(() => {
      hush(heater);
      for (const light of [heater.need('hot'), heater.need('lamp')]) fade(light, 0.5);
    }, MELTS);
    return MELTS;
  }

  freeze(): void {
    const { freezer } = this;
    const [hand, lamp] = [freezer.need('dial/hand'), freezer.need('lamp')];
    this.swing(false);
    this.keepBusy(FREEZES + RINGS + SWINGS);
    loop(freezer, '时钟');
    hand.run(to(FREEZES, { angle: -360 }));
    reveal(lamp, 2);
    this.scheduleOnce(() => {
      hush(freezer);
      Lite.audio?.playAudio('叮');
      fade(lamp, 0.5);
      freezer.need('places/磨具/frost').active = true;
    }, FREEZES);
    this.scheduleOnce(() => this.swing(true), FREEZES + RINGS);
    this.scheduleOnce(() => this.finish('冰柜'), FREEZES + RINGS + SWINGS);
  }

  /** The mould sits on the tube, with the new lipstick in it. */
  fit(): void {
    this.lipstick.need('完整口红').active = true;
  }

  /** For whoever doesn't pull by themselves. */
  pointUp(): void {
    this.scheduleOnce(() => (this.lifts.active = true), WONDERS);
  }

  /** The door turns on its left edge: one sees its back, then its front. */
  private swing(opens: boolean): void {
    const [back, front] = [this.freezer.need('door/back'), this.freezer.need('door/front')];
    const [first, last] = opens ? [front, back] : [back, front];
    Lite.audio?.playAudio(opens ? '开门' : '关门');
    first.run(
      to(SWINGS / 2, { scaleX: 0 }),
      call(() => {
        first.active = false;
        Object.assign(last, { active: true, scaleX: 0 });
        last.run(to(SWINGS, { scaleX: opens ? AJAR : 1 }, sineInOut));
      }),
      wait(0),
    );
  }
}
