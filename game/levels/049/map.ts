import { backOut, by, hide, to, type Node } from '../../../engine';
import { levelInstallItem } from '../../gameform/stage/install-item';
import type { DoorSwitch } from '../../gameform/stage/door-switch';
import { levelStageMap } from '../../gameform/stage/stage-map';
import { TearDown1 } from '../../gameform/stage/tear-down';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { level49Item1 } from './bin';
import { level49PutItem } from './rubbish';
import { level49Item } from './tools';

/** Widths of the brushes on the layers of the fridge, and on those of its parts. */
const FRIDGE = { ticket2: 60, ticket3: 50, ticket4: 180, ticket5: 110 };
const PART = { ticket2: 50, ticket4: 75, ticket5: 75, ticket6: 75, ticket7: 75 };
const WALL = { ticket8: 150 };
const TUB_WAY = 760;

/** A fridge is emptied, taken apart, washed piece by piece and put together again. */
export class levelMap49 extends levelStageMap {
  /** What is washed, in its order: the fridge, its shelves, drawers and the box of its door. */
  thingItemNode!: Node;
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
  /** Both drawers of the freezer are out. */
  isFreezer = false;

  override readonly stepEvent = 'Next_Step_49';
  protected override readonly effects = ['ef_001', 'ef_010', 'level49Shui', 'bubbleNode'];
  protected override readonly steps = {
    2: () => this.bucketNode.run(to(0.5, { opacity: 0 }), hide),
    3: () => this.parts.forEach((part) => part.onTearDown()),
    7: () => {
      this.tubNode.active = true;
      this.tubNode.run(by(0.8, { y: TUB_WAY }, backOut));
      this.lay('清洁剂_5', '清洁刷_9', '刮水器_10', '铲子_2', '水管_6');
      this.nextPart();
    },
    12: () => {
      this.lay('清洁剂_5', '清洁刷_9', '刮水器_10', '刷子_7', '水管_6');
      this.nextPart();
    },
    17: () => this.nextPart(),
    22: () => this.nextPart(),
    27: () => {
      this.lay('清洁剂_5', '海绵擦_4', null, '水管_6');
      this.nextPart();
    },
    30: () => this.nextPart(),
    33: () => {
      this.lay('清洁剂_3', '海绵擦_4', null, '水管_6');
      this.nextPart();
    },
    36: () => this.showWall(),
    37: () => this.putTogether(),
  };

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.countTo(this.doorNodeList.length, 'OPEN_DOOR', () => this.opened());
    this.countTo(this.rubbishNode.children.length, 'PROGRESSS_SHUA_49', () => this.nextStep());
    this.countTo(this.disassembleNode.children.length, 'TEAR_DOWN', () => this.nextStep());
    this.countTo(2, 'ON_FREEZER', () => (this.isFreezer = true));
    this.countTo(this.showPartNode.children.length, 'ON_INSTALL', () => events.send('Next_Step_End', {}));
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    for (const door of this.doorNodeList) {
      door.onClick();
      door.init();
    }
    const { bucketNode, rubbishNode } = this;
    bucketNode.addComponent(level49Item1).setData({ targetNodeArr: [this.propItemNode] });
    for (const piece of rubbishNode.children)
      piece.addComponent(level49PutItem).setData({ targetNodeArr: [bucketNode], uuid: this.node.uuid, isRecoverPos: true });
    this.workOn(this.thingItemNode.children[0]!, FRIDGE);
    this.equip(level49Item);
  }

  protected override finish(): void {
    for (const node of this.closingNodes) node.run(to(0.3, { opacity: 0 }));
    super.finish();
  }

  private get parts(): TearDown1[] {
    return this.disassembleNode.children.map((part) => part.getComponent(TearDown1)!);
  }

  /** The one step that begins without a happy cat: what comes out of there is no joy. */
  private opened(): void {
    this.curNextStep += 1;
    this.animNode.active = true;
    this.scheduleOnce(() => (this.animNode.active = false), 1);
  }

  private nextPart(): void {
    const next = this.thingItemNode.children[this.washItem.siblingIndex + 1]!;
    Lite.entity.hideAllEntity('bubbleNode');
    this.slideOut(this.washItem);
    this.slideIn(next);
    this.workOn(next, PART);
  }

  private showWall(): void {
    this.lay('毛巾_8');
    this.tubeNode.active = false;
    this.tubNode.run(by(0.5, { y: -TUB_WAY }), hide);
    this.slideOut(this.washItem);
    this.workOn(this.wallNode, WALL);
  }

  /** The fridge comes back, and its parts wait beside it. */
  private putTogether(): void {
    const { disassembleNode, showPartNode, areaNode } = this;
    const [fridge] = this.thingItemNode.children;
    this.showItemNode.active = false;
    for (const node of [...this.closingNodes, showPartNode]) node.active = true;
    this.slideIn(fridge!);
    for (const part of showPartNode.children) {
      const targetNodeArr = disassembleNode.children.filter(({ name }) => name === part.name);
      part.addComponent(levelInstallItem).setData({ targetNodeArr, areaNode });
    }
  }
}
