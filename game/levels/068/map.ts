import { clock, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave } from '../../gameform/level/moves';
import { Watcher } from '../../gameform/tools/watching-cat';
import { level68Item2 } from './cleaner';
import { course } from './course';
import { tools } from './tools';

/** Seconds: the finished cleaner is looked at, then it goes, and the carpet comes. */
const LOOK = 2;
const CHANGE = 1;
/** Where the cat tries the carpet. */
const SEAT = [170, -150] as const;

export class levelMap68 extends courseMap {
  /** The cleaner with all its parts, and the workbenches, of which one is there at a time. */
  machineNode!: Node;
  cleanNode!: Node;
  /** The carpet, the cleaner on it, and what its gears are good for. */
  carpetNode!: Node;
  towelNode!: Node;
  catNode!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { shown: 95, left: 5, spares: 'all', lit: true } as const;
  protected override readonly ways = { out: 'right', in: 'left' } as const;

  protected override get win(): WinEnding {
    return {
      scene: [{ does: () => this.unveil(), moves: this.roleNode, to: { x: 0, scale: 1.12 } }],
      cat: { plays: 'kneads', onto: this.roleNode, at: SEAT, scale: 0.84 },
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    const { roleNode, machineNode, cleanNode, showItemNode } = this;
    return { ...lossWithCurtain(this), sweeps: [roleNode === machineNode ? machineNode : cleanNode, showItemNode] };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on('LEVEL_68_GEAR_CHANGE', this, this.onGearChange);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    for (const card of this.gearCards)
      card.events.on('touchstart', () => this.carpetNode.need('吸尘器').getComponent(level68Item2)?.showButton(), this);
  }

  override dismiss(thing: Node): void {
    if (thing !== this.machineNode || this.progress.done < this.progress.steps.length - 1) {
      super.dismiss(thing);
      return;
    }
    Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 0 });
    for (const part of thing.need('inPlace').children) gleamOver(part);
    leave(thing, this.ways.out, { after: LOOK, seconds: CHANGE });
    this.scheduleOnce(() => fade(this.towelNode, CHANGE / 2), LOOK);
  }

  override bringIn(thing: Node): void {
    if (thing.parent !== this.carpetNode) {
      super.bringIn(thing);
      return;
    }
    const { carpetNode } = this;
    enter(carpetNode, this.ways.in, { after: LOOK + CHANGE / 2, seconds: CHANGE });
    // What is taken from it on its way would be left behind.
    this.restsAt = clock.now() + (LOOK + CHANGE * 1.5) * 1000;
    carpetNode.touchLimit = () => clock.now() > this.restsAt;
  }

  /** Nothing else tells that the cleaner isn't finished yet. */
  lightLatches(): void {
    for (const { name, children } of this.machineNode.children) if (name === 'latch') children[0]!.active = true;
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
