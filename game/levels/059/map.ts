import { by, forever, to, wait, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { UIToggle } from '../../core/widgets/ui-toggle';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { level59PutPlug } from './plug';
import { tools } from './tools';

/** The frames of its keys. */
const KEY = { lit: 0, pressed: 1, dark: 2 };
/** Seconds after the fan was switched on. */
const RUN = { hums: 1, dinner: 2.4, ends: 4.5 };
const slowly = (part: number): number => part ** 3;
const beats = [1.1, 1, 1.1, 1].map((scale) => to(0.15, { scale }));

export class levelMap59 extends courseMap {
  /** The foot with its neck, on which all else is mounted, and the keys on it. */
  bodyNode!: Node;
  keys!: Node;
  plugNode!: Node;
  /** What the fan blows about. */
  windNode!: Node;
  /** Dinner is ready. */
  eatMealNode!: Node;
  /** Shows which way the parts come off. */
  pullSign!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 100, cell: 100, spares: 'all', lingers: true, lit: true } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;
  private speed = 1;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.plugNode.need('插头').getComponent(level59PutPlug)!.setData({ uuid: this.node.uuid });
    for (const [index, key] of this.keys.children.entries()) {
      key.getComponent(UIToggle)!.setToggle(KEY.dark);
      key.events.on('touchend', () => this.press(key, index), this);
    }
  }

  /** There is power. */
  lightKeys(): void {
    for (const key of this.keys.children) key.getComponent(UIToggle)!.setToggle(KEY.lit);
  }

  /** Keys can be played with at any time; the first one only switches off. */
  private press(key: Node, index: number): void {
    if (this.isSettled) return;
    const hasPower = this.isTurnOf('keys');
    const released = hasPower ? KEY.lit : KEY.dark;
    Lite.audio?.playAudio('风扇开关');
    for (const one of this.keys.children) one.getComponent(UIToggle)!.setToggle(one === key ? KEY.pressed : released);
    if (index === 0) this.scheduleOnce(() => key.getComponent(UIToggle)!.setToggle(released), 0.1);
    else {
      this.speed = 1 + index / 2;
      this.finish('keys');
    }
  }

  /** The cat sings into the wind, and then dinner is ready. */
  protected override get win(): WinEnding {
    return {
      scene: [
        { clip: '电风扇启动', does: () => this.run() },
        { after: RUN.hums, shows: this.windNode, does: () => loop(this.node, '持续转动') },
        { after: RUN.dinner, does: () => this.callToDinner() },
        { after: RUN.ends, does: () => hush(this.node) },
      ],
      cat: { plays: 'sings', at: [-228, -300], scale: 0.76, clip: '对着风扇喵', after: 0.5 },
      after: RUN.ends,
      clips: ['收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  private run(): void {
    const { bodyNode, speed } = this;
    const blades = bodyNode.need('扇叶');
    blades.run(by(2 / speed, { angle: -1080 }, slowly), forever(by(0.4 / speed, { angle: -360 })));
    const whirl = blades.need('whirl');
    Object.assign(whirl, { active: true, opacity: 0 });
    whirl.run(wait(1.2 / speed), to(0.8, { opacity: 255 }));
  }

  private callToDinner(): void {
    const { eatMealNode } = this;
    Object.assign(eatMealNode, { active: true, scale: 0 });
    eatMealNode.run(to(0.4, { scale: 1.3 }), forever(...beats, wait(0.3)));
  }

  /** The plug hangs on the foot. */
  override dismiss(thing: Node): void {
    super.dismiss(thing);
    if (thing === this.bodyNode) fade(this.plugNode, 0.3);
  }

  override bringIn(thing: Node): void {
    super.bringIn(thing);
    if (thing === this.bodyNode) reveal(this.plugNode);
  }
}
