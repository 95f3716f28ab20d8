import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { courseMap } from '../course/course-map';
import { lossWithCurtain, type LossEnding } from '../level/ending';
import { leave } from '../level/moves';
import { MachinePart } from './machine-part';

const partsIn = (node: Node): Node[] => [...(node.getComponent(MachinePart) ? [node] : []), ...node.children.flatMap(partsIn)];

/** Seconds until the machine stands before the player again. */
const ARRIVAL = 1.4;
/** Seconds until the machine shows that it comes apart. */
const FIRST_CALL = 1.6;

/** A machine is taken apart, cleaned part by part, and put together again: `takeApart` and `putTogether` in its course. */
export abstract class levelSkillMap extends courseMap {
  /** The machine and all its parts. */
  machineNode!: Node;
  /** The workbenches "clean1", "clean2", …: there is one at a time. */
  cleanNode!: Node;
  protected override readonly ways = { out: 'right', in: 'left' } as const;

  protected override get loss(): LossEnding {
    const { roleNode, machineNode, cleanNode, showItemNode } = this;
    return { ...lossWithCurtain(this), sweeps: [roleNode === machineNode ? machineNode : cleanNode, showItemNode] };
  }

  get machineParts(): readonly Node[] {
    return partsIn(this.machineNode);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.scheduleOnce(() => this.beckon(), FIRST_CALL);
  }

  protected override remind(): void {
    this.beckon();
  }

  protected beckon(): void {
    if (this.roleNode !== this.machineNode || this.isSettled) return;
    const parts = this.machineParts.map((part) => part.getComponent(MachinePart)!);
    parts
      .filter(({ isDue }) => isDue)
      .at(-1)
      ?.beckon();
  }

  /** Everything comes back clean, and goes where it belongs. */
  onSetPut(): void {
    events.send('CHANGE_SPRI', undefined);
  }

  /** In pieces there is nothing to gleam yet. */
  protected override dismiss(thing: Node): void {
    if (thing !== this.machineNode) {
      super.dismiss(thing);
      return;
    }
    this.keepOff(thing, Infinity);
    leave(thing, this.ways.out, { seconds: 0.5 });
  }

  protected override bringIn(thing: Node): void {
    super.bringIn(thing);
    if (thing === this.machineNode) this.keepOff(thing, ARRIVAL);
  }

  /** Nothing can be taken from what is on its way: it would be left behind. */
  protected keepOff(thing: Node, seconds: number): void {
    thing.touchLimit = () => false;
    if (seconds < Infinity) this.scheduleOnce(() => (thing.touchLimit = null), seconds);
  }
}
