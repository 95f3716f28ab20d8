import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { appear } from '../../gameform/items/appear';
import { callFor } from '../../gameform/items/level-drop-item';
import { Basket } from '../../gameform/storage/basket';
import { usualLoss, type LossEnding } from '../../gameform/level/ending';
import { ConditionMap } from '../../gameform/storage/condition-map';
import type { ItemKind } from '../../gameform/storage/storage-map';
import { SlidingDoors } from './doors';
import { level43PutItem, level43PutItem1 } from './items';

const isLadys = ({ name }: Node): boolean => name.includes('女鞋子');

/** A sneaker shop: shoes come out of a box one by one, and stand behind sliding panes. */
export class levelMap43 extends ConditionMap {
  boxNode!: Node;
  doorNode!: Node;
  /** Loose shoes lie in here, before everything else. */
  placeNode!: Node;
  /** The lights over the shelves: they go on when all is done. */
  endItemNode!: Node;
  maxRemoveProp = 0;
  curRemoveProp = 0;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    Lite.audio?.playAudioMusic('bgm');
    events.on('remove_Prop', this, this.onRemoveProp);
    events.on('OPEN_DOOR', this, this.gameOver);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const shoes = this.showItemNode.children;
    this.itemNumTotal = this.hideItemNode.children.length;
    this.maxRemoveProp = shoes.filter(isLadys).length;
    this.boxNode.getComponent(Basket)!.fill(shoes);
  }

  onRemoveProp(): void {
    this.curRemoveProp += 1;
    this.gameOver();
  }

  protected override get isReady(): boolean {
    return this.curRemoveProp === this.maxRemoveProp && !this.panes.some((pane) => pane.isClick);
  }

  protected override get loss(): LossEnding {
    return { ...usualLoss(this), sweeps: [this.placeNode, this.showItemNode, this.dropItemNode] };
  }

  protected override showDone(): void {
    appear(this.endItemNode);
    for (const pane of this.panes) pane.onEnd();
  }

  protected override kindOf(shoe: Node): ItemKind {
    // Loose ones lie before the panes, those in their places behind them.
    return isLadys(shoe) ? { item: level43PutItem1 } : { item: level43PutItem, rules: { into: this.showItemNode } };
  }

  /** The loose shoes first, then the box, and at last the panes that stand open. */
  protected override remind(): void {
    if (this.isSettled) return;
    const loose = this.placeNode.children.filter(({ active }) => active);
    const next = loose.at(-1) ?? (this.boxNode.active ? this.boxNode : null);
    if (next) callFor(next);
    else for (const pane of this.panes) pane.callToShut();
  }

  private get panes(): readonly SlidingDoors[] {
    return this.doorNode.children.map((pane) => pane.getComponent(SlidingDoors)!);
  }
}
