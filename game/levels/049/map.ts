import { backOut, by, hide, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import type { WinEnding } from '../../gameform/level/ending';
import type { DoorSwitch } from '../../gameform/stage/door-switch';
import { levelInstallItem } from '../../gameform/stage/install-item';
import { levelStageMap } from '../../gameform/stage/stage-map';
import { TearDown1 } from '../../gameform/stage/tear-down';
import { level49Item1 } from './bin';
import { course } from './course';
import { level49PutItem } from './rubbish';
import { tools } from './tools';

const TUB_WAY = 760;

export class levelMap49 extends levelStageMap {
  doorNodeList: DoorSwitch[] = [];
  /** Where the bin belongs, and the bin. */
  propItemNode!: Node;
  bucketNode!: Node;
  rubbishNode!: Node;
  /** The parts in their places, and the clean ones on their way back. */
  disassembleNode!: Node;
  showPartNode!: Node;
  /** What helps to put them together: their empty places, and the mat on which they wait. */
  closingNodes: Node[] = [];
  wallNode!: Node;
  tubNode!: Node;
  tubeNode!: Node;
  /** Comes out of the fridge when all its doors are open. */
  animNode!: Node;
  /** What one smells of it before. */
  leakNode!: Node;
  /** Both drawers of the freezer are out. */
  isFreezer = false;

  override readonly course = course;
  override readonly toolRows = tools;
  override readonly stepEvent = 'Next_Step_49';
  /** There is much to wash, and little time. */
  protected override readonly ownRules = { left: 8, cell: 100, brush: 170, misuse: 'moved', lit: true } as const;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    let drawers = 0;
    events.on('ON_FREEZER', this, () => (this.isFreezer = ++drawers === 2));
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    for (const door of this.doorNodeList) {
      door.onClick();
      door.init();
    }
    const { bucketNode, rubbishNode } = this;
    bucketNode.ensure(level49Item1).setData({ targetNodeArr: [this.propItemNode] });
    for (const node of rubbishNode.children) {
      const piece = node.ensure(level49PutItem);
      piece.setData({ targetNodeArr: [bucketNode], uuid: this.node.uuid });
      piece.tooEarly = () => this.peek();
    }
  }

  /** Whoever has taken a tool to a closed fridge sees where to begin. */
  override onErrorGameOver(payload?: { isNoShow?: boolean } | void): void {
    super.onErrorGameOver(payload);
    this.peek();
  }

  private peek(): void {
    for (const door of this.doorNodeList) if (!door.isState) door.peek();
  }

  opened(): void {
    this.propItemNode.active = true;
    this.leakNode.active = false;
    this.animNode.active = true;
    this.scheduleOnce(() => (this.animNode.active = false), 1);
  }

  emptied(): void {
    this.bucketNode.run(to(0.5, { opacity: 0 }), hide);
  }

  /** A tap takes them off now. */
  loosenParts(): void {
    for (const part of this.disassembleNode.children) part.getComponent(TearDown1)!.onTearDown();
  }

  /** The fridge has rolled away: now one sees where it has stood. */
  bringTub(): void {
    this.wallNode.active = true;
    this.tubNode.active = true;
    this.tubNode.run(by(0.8, { y: TUB_WAY }, backOut));
  }

  clearTub(): void {
    this.tubeNode.active = false;
    this.tubNode.run(by(0.5, { y: -TUB_WAY }), hide);
  }

  /** The fridge is back, and its parts wait beside it. */
  putTogether(): void {
    const { disassembleNode, showPartNode, areaNode } = this;
    this.showItemNode.active = false;
    for (const node of [...this.closingNodes, showPartNode]) node.active = true;
    for (const part of showPartNode.children) {
      const targetNodeArr = disassembleNode.children.filter(({ name }) => name === part.name);
      part.ensure(levelInstallItem).setData({ targetNodeArr, areaNode });
    }
  }

  /** The wall stays where it is. */
  protected override dismiss(thing: Node): void {
    if (thing !== this.wallNode) super.dismiss(thing);
  }

  protected override bringIn(thing: Node): void {
    if (thing !== this.wallNode) super.bringIn(thing);
  }

  /** The fridge is full again. One cake less won't be noticed. */
  protected override get win(): WinEnding {
    return {
      ...super.win,
      scene: [{ fades: this.closingNodes, shows: this.endNode, clip: '变干净' }],
      cat: { plays: 'feasts', with: this.endNode.need('shortcake'), after: 1.2 },
    };
  }
}
