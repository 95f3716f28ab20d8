import { forever, sineInOut, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { gleamOver } from '../../gameform/items/feedback';
import type { WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave } from '../../gameform/level/moves';
import { levelSkillMap } from '../../gameform/skill/skill-map';
import { Watcher } from '../../gameform/tools/watching-cat';
import { level68Item2 } from './cleaner';
import { course } from './course';
import { tools } from './tools';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** One of the two latches is pressed in. */
    LATCH_SHUT: object;
  }
}

/** Seconds: the finished cleaner is looked at, then it goes, and the carpet comes. */
const LOOK = 2;
const CHANGE = 1;
/** Where the cat tries the carpet. */
const SEAT = [170, -150] as const;

export class levelMap68 extends levelSkillMap {
  /** They hold the cleaner together. */
  btn1!: Node;
  btn2!: Node;
  /** The carpet, the cleaner on it, and what its gears are good for. */
  carpetNode!: Node;
  towelNode!: Node;
  catNode!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { shown: 95, left: 5, spares: 'all', lit: true } as const;

  protected override get win(): WinEnding {
    return {
      scene: [{ does: () => this.unveil(), moves: this.roleNode, to: { x: 0, scale: 1.12 } }],
      cat: { plays: 'kneads', onto: this.roleNode, at: SEAT, scale: 0.84 },
      result: 4,
    };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on('LEVEL_68_GEAR_CHANGE', this, this.onGearChange);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    for (const latch of this.latches) latch.events.on('touchstart', () => this.onClickBtn(latch), this);
    for (const card of this.gearCards)
      card.events.on('touchstart', () => this.carpetNode.need('吸尘器').getComponent(level68Item2)?.showButton(), this);
  }

  // ---- the latches ----

  private get latches(): readonly Node[] {
    return [this.btn1, this.btn2];
  }

  private get isWhole(): boolean {
    return this.progress.due.some(({ event }) => event === 'LATCH_SHUT');
  }

  offerLatches(): void {
    for (const latch of this.latches)
      latch.run(forever(to(0.35, { scale: 1.25 }, sineInOut), to(0.35, { scale: 1 }, sineInOut), wait(0.2)));
  }

  /** While the cleaner is in pieces there is nothing to hold: parts show that they want to be pulled, or put back. */
  private onClickBtn(latch: Node): void {
    if (this.isSettled) return;
    if (!this.isWhole) {
      this.beckon();
      return;
    }
    Lite.audio?.playAudio('物品吸附音效');
    latch.active = false;
    events.send('LATCH_SHUT', {});
  }

  // ---- the carpet ----

  protected override dismiss(thing: Node): void {
    if (thing !== this.machineNode || this.progress.done < this.progress.steps.length - 1) {
      super.dismiss(thing);
      return;
    }
    this.keepOff(thing, Infinity);
    Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 0 });
    for (const part of thing.need('hideItemNode').children) gleamOver(part);
    leave(thing, this.ways.out, { after: LOOK, seconds: CHANGE });
    this.scheduleOnce(() => fade(this.towelNode, CHANGE / 2), LOOK);
  }

  protected override bringIn(thing: Node): void {
    if (thing.parent !== this.carpetNode) {
      super.bringIn(thing);
      return;
    }
    enter(this.carpetNode, this.ways.in, { after: LOOK + CHANGE / 2, seconds: CHANGE });
    this.keepOff(this.carpetNode, LOOK + CHANGE * 1.5);
  }

  onSetCarpet(): void {
    this.equip(this.carpetNode);
  }

  private onGearChange(gear: number): void {
    for (const card of this.gearCards) for (const mark of ['选中框', '选中']) card.need(mark).active = card.name === String(gear);
  }

  private get gearCards(): readonly Node[] {
    return this.carpetNode.need('档位').children;
  }

  /** Somebody doesn't like the noise. */
  scare(isRunning: boolean): void {
    if (!this.isSettled) this.catNode.getComponent(Watcher)!.feel(isRunning ? 'startled' : 'idle');
  }

  private unveil(): void {
    const { carpetNode } = this;
    for (const name of ['档位', '吸尘器']) fade(carpetNode.need(name), 0.4);
    gleamOver(carpetNode.need('地毯/carpet'));
    const logo = carpetNode.need('地毯/logo');
    logo.run(to(0.2, { scale: 1.25 }), to(0.3, { scale: 1 }));
    gleamOver(logo);
  }
}
