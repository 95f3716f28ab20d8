import { by, call, to, wait, type Node } from '../../../engine';
import { Common } from '../../core/common/common';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { appear } from '../../gameform/items/appear';
import { hop } from '../../gameform/items/feedback';
import { ConditionMap } from '../../gameform/storage/condition-map';
import type { ItemKind } from '../../gameform/storage/storage-map';
import { SlidingDoors } from './doors';
import { level43PutItem, level43PutItem1 } from './items';

const LID = { height: 50, seconds: 0.05 };
const POP = { height: 300, seconds: 0.07, spread: 96 };

const isLadys = ({ name }: Node): boolean => name.includes('女鞋子');

/** A sneaker shop: shoes come out of a box one by one, and stand behind sliding panes. */
export class levelMap43 extends ConditionMap {
  /** The shoes that are still in the box. */
  maskNode!: Node;
  boxNode!: Node;
  doorNode!: Node;
  /** Loose shoes lie in here, before everything else. */
  placeNode!: Node;
  /** The lights over the shelves: they go on when all is done. */
  endItemNode!: Node;
  maxRemoveProp = 0;
  curRemoveProp = 0;
  /** A shoe is coming out. */
  isClick = false;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    Lite.audio?.playAudioMusic('bgm');
    this.boxNode.events.on('touchstart', this.onShowItem, this);
    events.on('remove_Prop', this, this.onRemoveProp);
    events.on('OPEN_DOOR', this, this.gameOver);
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    this.boxNode.events.off('touchstart', this.onShowItem, this);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const shoes = [...this.showItemNode.children].reverse();
    this.itemNumTotal = this.hideItemNode.children.length;
    this.maxRemoveProp = shoes.filter(isLadys).length;
    for (const shoe of shoes) {
      shoe.moveInto(this.maskNode);
      shoe.position = { x: 0, y: -shoe.height / 2 };
      shoe.touchShape = () => false;
    }
  }

  onRemoveProp(): void {
    this.curRemoveProp += 1;
    this.gameOver();
  }

  /** The box is tapped: any one of its shoes jumps out. */
  onShowItem(): void {
    const { boxNode, maskNode } = this;
    const [shoe] = Common.getRandomArrayElements(maskNode.children, 1);
    if (this.isSettled || this.isClick || !shoe) return;
    this.isClick = true;
    shoe.touchShape = null;
    shoe.moveInto(this.placeNode);
    if (maskNode.children.length === 0) {
      const hide = (): void => {
        boxNode.active = false;
        maskNode.active = false;
      };
      boxNode.run(to(0.5, { opacity: 0 }), call(hide));
    }
    // Side by side, or a second one would hide the first.
    const x = Common.randomNumBoth(-POP.spread, POP.spread);
    boxNode.need('盖').run(
      by(LID.seconds, { y: LID.height }),
      call(() => shoe.run(by(POP.seconds, { x, y: POP.height - shoe.height / 2 }))),
      wait(POP.seconds),
      by(LID.seconds, { y: -LID.height }),
      call(() => (this.isClick = false)),
    );
  }

  protected override get isReady(): boolean {
    return this.curRemoveProp === this.maxRemoveProp && !this.panes.some((pane) => pane.getIsClick());
  }

  protected override showDone(): void {
    appear(this.endItemNode);
    for (const pane of this.panes) pane.onEnd();
  }

  protected override kindOf(shoe: Node): ItemKind {
    return { item: isLadys(shoe) ? level43PutItem1 : level43PutItem };
  }

  /** The loose shoes first, then the box, and at last the panes that stand open. */
  protected override remind(): void {
    if (this.isSettled) return;
    const loose = this.placeNode.children.filter(({ active }) => active);
    const next = loose.at(-1) ?? (this.boxNode.active ? this.boxNode : this.panes.find((pane) => pane.isClick)?.node);
    if (next) hop(next, 12);
  }

  private get panes(): readonly SlidingDoors[] {
    return this.doorNode.children.map((pane) => pane.getComponent(SlidingDoors)!);
  }
}
