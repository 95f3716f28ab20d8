import { by, forever, to, wait, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { UIToggle } from '../../core/widgets/ui-toggle';
import type { WinEnding } from '../../gameform/level/ending';
import { fade, leave, enter, reveal } from '../../gameform/level/moves';
import { shortCircuit } from '../../gameform/level/short-circuit';
import { levelStageMap } from '../../gameform/stage/stage-map';
import { course } from './course';
import { level59PutPlug } from './plug';
import { level59PutItem } from './put-item';
import { Tear59Down2 } from './tear-down';
import { tools } from './tools';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** The fan runs. */
    FAN_ON: object;
  }
}

/** The frames of its keys. */
const KEY = { lit: 0, pressed: 1, dark: 2 };
/** Seconds after the fan was switched on. */
const RUN = { hums: 1, dinner: 2, ends: 3.6 };
const slowly = (part: number): number => part ** 3;
const beats = [1.1, 1, 1.1, 1].map((scale) => to(0.15, { scale }));

export class levelMap59 extends levelStageMap {
  /** The three screws and the three parts on the fan, and all of them on their way back. */
  screwNode!: Node;
  fanPartNode!: Node;
  itemPartNode!: Node;
  /** The foot with its neck, on which the others are mounted. */
  bodyNode!: Node;
  fanBladeNode!: Node;
  fanBtnListNode!: Node;
  plugNode!: Node;
  /** What the fan blows about. */
  windNode!: Node;
  /** Dinner is ready. */
  eatMealNode!: Node;
  /** Shows which way the parts come off. */
  pullSign!: Node;
  /** The plug has been in the socket too early before. */
  isHome = false;

  override readonly course = course;
  override readonly toolRows = tools;
  override readonly stepEvent = 'Next_Step_59';
  protected override readonly ownRules = { brush: 100, cell: 100, spares: 'all', lingers: true } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;
  protected override readonly effects = ['dianhu', 'fx_dianyan'];
  private speed = 1;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.plugNode.need('插头').getComponent(level59PutPlug)!.setData({ uuid: this.node.uuid });
    for (const [index, key] of this.fanBtnListNode.children.entries()) {
      key.getComponent(UIToggle)!.setToggle(KEY.dark);
      key.events.on('touchend', () => this.onClickFan(key, index), this);
    }
  }

  /** The plug is next. */
  get isWhole(): boolean {
    return this.progress.due.some(({ placed }) => placed === '插头');
  }

  /** The first time costs nothing but the mistake. */
  onSmoke(): void {
    if (this.isHome) shortCircuit(this, this.view, this.plugNode.need('插头2').position);
    this.isHome = true;
  }

  loosenParts(): void {
    this.pullSign.active = true;
    for (const part of this.fanPartNode.children) part.ensure(Tear59Down2).onTearDown();
  }

  /** All that came off comes back, clean. */
  bringParts(): void {
    const { itemPartNode, screwNode, fanPartNode } = this;
    enter(itemPartNode, 'left');
    const places = [...screwNode.children, ...fanPartNode.children];
    for (const part of itemPartNode.children) {
      const targetNodeArr = places.filter(({ name }) => name === part.name);
      part.getComponent(level59PutItem)!.setData({ targetNodeArr });
    }
  }

  clearTray(): void {
    leave(this.itemPartNode, 'left', { seconds: 0.6 });
  }

  /** There is power. */
  lightKeys(): void {
    for (const key of this.fanBtnListNode.children) key.getComponent(UIToggle)!.setToggle(KEY.lit);
  }

  /** Keys can be played with at any time; the first one only switches off. */
  private onClickFan(key: Node, index: number): void {
    if (this.isSettled) return;
    const hasPower = this.progress.due.some(({ event }) => event === 'FAN_ON');
    const released = hasPower ? KEY.lit : KEY.dark;
    Lite.audio?.playAudio('风扇开关');
    for (const one of this.fanBtnListNode.children) one.getComponent(UIToggle)!.setToggle(one === key ? KEY.pressed : released);
    if (index === 0) this.scheduleOnce(() => key.getComponent(UIToggle)!.setToggle(released), 0.1);
    else if (hasPower) {
      this.speed = 1 + index / 2;
      events.send('FAN_ON', {});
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
      cat: { plays: 'sings', at: [-318, -300], scale: 0.76, clip: '对着风扇喵', after: 0.5 },
      after: RUN.ends,
      clips: ['收纳成功'],
    };
  }

  private run(): void {
    const { fanBladeNode, speed } = this;
    fanBladeNode.run(by(2 / speed, { angle: -1080 }, slowly), forever(by(0.4 / speed, { angle: -360 })));
    const whirl = fanBladeNode.need('whirl');
    Object.assign(whirl, { active: true, opacity: 0 });
    whirl.run(wait(1.2 / speed), to(0.8, { opacity: 255 }));
  }

  private callToDinner(): void {
    const { eatMealNode } = this;
    Object.assign(eatMealNode, { active: true, scale: 0 });
    eatMealNode.run(to(0.4, { scale: 1.3 }), forever(...beats, wait(0.3)));
  }

  /** The fan without its head goes before anything is clean, and takes its plug along. */
  protected override dismiss(thing: Node): void {
    if (thing === this.bodyNode) {
      leave(thing, this.ways.out);
      fade(this.plugNode, 0.3);
    } else super.dismiss(thing);
  }

  protected override bringIn(thing: Node): void {
    super.bringIn(thing);
    if (thing === this.bodyNode) reveal(this.plugNode);
  }
}
